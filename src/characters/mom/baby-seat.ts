/** Matt's seat in the car: a shell behind him, and the belt over his shoulders. */
import type { Classes } from '../../library/game.ts';

const shell = 'M-8-128C34-132 60-96 62-48C64-6 66 40 50 66C40 82-20 84-40 72C-58 58-62 10-60-40C-58-92-44-124-8-128Z';
const cushion = 'M-6-116C28-118 50-88 52-46C54-8 54 34 42 54C32 66-18 68-32 58C-48 46-50 6-50-38C-48-82-38-112-6-116Z';
const straps = 'M-22-53L-14-56L-8-8H-16ZM10-56L18-53L5-8H-3Z';

export const babySeat: Classes = [
  {
    name: 'babySeat',
    layers: [
      { draw: cushion, fill: '#FFF3CF' },
      { draw: shell, fill: '#2DB5AE' },
      { draw: shell, fill: '#0F5565', scale: 1.035 },
    ],
  },
  { name: 'babyBelt', layers: [{ draw: straps, fill: '#8FA0C2' }] },
];
