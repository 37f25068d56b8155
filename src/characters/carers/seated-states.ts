/** The seated carer as the rooms hold her: with the storybook, on the carpet and by the tray, at the lunch table. */
import type { Classes } from '../../library/game.ts';
import { also } from '../../library/stills.ts';
import type { Placed } from '../../stage/index.ts';
import { pressedAt, type State, states } from '../motion/states.ts';

const at = { x: -9.1, y: 0.4 };

const reading = states({
  name: 'teacher1copy3',
  rows: [['readbook', 'teachernormalcopy3'], ['lookdoor', 'teacherlookdoor'], ['normal', 'teachernormalbook'], ['tense', 'teachertensebook'], ['blank']],
  at,
  hit: { name: 'chit', x: -22.4, y: -112.2, sx: 1.415, sy: 1.877 },
});

const onTheFloor = states({
  name: 'teacher1copy2',
  rows: [
    ['normal', 'teachernormalcopy2'],
    ['laugh', 'teacherluagh'],
    ['tense', 'teachertense'],
    ['clap', 'teacherclap'],
    ['lookwynna', 'teacherlookwynna'],
    ['foodtalk', 'teacherIllgetfood'],
    ['removetalk', 'teachernormaldg'],
    ['removetoy', 'teachernormalremove', { name: 'removetoycaretaker' }],
    ['thumbsup', 'teacherthumbsup'],
    ['removeoctopus', 'teachernormalremovecopy'],
    ['right', 'teacherthumbsuph', { name: 'rightcaretake' }],
    ['no', 'teacherno'],
    ['selecttalk', 'teacherselecttoy'],
    ['blank'],
    // with the octopus in her hand she is pressed there
    ...pressedAt({ x: -46, y: -112, sx: 0.9, sy: 1.1 }, [
      ['Expnormalocta', 'teacherlookwynnacopy'],
      ['givereward', 'teacherIllgetfoodcopy2'],
    ]),
  ],
  at,
  hit: { name: 'chit', x: -9.1, y: -75.6, sx: 1.096, sy: 2.081, rx: 0.2 },
});

const bowl: Placed = { of: 'bvbvb', x: 270.5, y: 415, mode: 'single', start: 0 };
const atTable: readonly State[] = [
  ['normal', 'teachernormalcopy4'],
  ['laugh', 'teacherluaghcopy'],
  ['tense', 'teachertensecopy'],
  ['clap', 'teacherclapcopy'],
  ["I'll get food", 'teacherIllgetfoodcopy'],
  ['feedmatt', 'teachernormalcopy5', { with: [bowl] }],
  ['cleanface', 'teachercleanmattface', { with: [bowl] }],
  ['pamper', 'teachernormalmatt'],
  ['Expnormalmatt', 'teachernormallookdoor'],
  ['Exptensematt', 'teachertensesitwthmat'],
  ['hello', 'teachernormalHello'],
  ['doortalk', 'teachernormaldoorknock'],
  ['blank'],
  ['', 'teachersomeb', { hit: false }],
];
const onAChair = (name: string, hit: string) => states({ name, rows: atTable, at, hit: { name: hit, x: -2.5, y: -110.8, sx: 0.921, sy: 1.596 } });

export const seatedStates: Classes = [
  reading,
  ...also('teacher1copy3', 'teacher1copy'),
  onTheFloor,
  onAChair('teacher1copy_1', 'chit_1'),
  onAChair('teacher1copy6caretecker4_new', 'chit'),
];
