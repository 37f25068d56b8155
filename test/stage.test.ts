/*
 * Tests the stage without a canvas: how clips play, go to frames and show their children, where
 * points and bounds lie, and how presses find their target. A test describes a few tiny classes,
 * and play puts the first of them on a stage. The scripts write a word with the frame number into
 * a shared log, so a result such as 'p0 c0 p1 c1' shows both which frames were entered and in what
 * order. Presses are sent as stage coordinates, and only the last group goes through events of an
 * element.
 */
import { describe, expect, test } from 'vitest';
import { type Clip, type ClipArt, Library, listenTo, makeButton, oval, rect, Stage } from '../src/stage/index.ts';

/** a 10 × 10 picture with its left half drawn */
const pictures = {
  // Only the id 'half' has a size; any other counts as a picture that is not there.
  size: (id: string) => (id === 'half' ? ([10, 10] as const) : undefined),
  solid: (_: string, x: number, y: number) => x >= 0 && x < 5 && y >= 0 && y < 10,
};
type Log = string[];
const say = (word: string) => (log: Log, self: Clip) => void log.push(word + self.currentFrame);
/**
 * Puts a script on each frame from 0 on. Where a class states no length, these scripts also give
 * it one, so scripted('c', 3) makes a clip of three frames.
 */
const scripted = (word: string, frames: number) => Object.fromEntries(Array.from({ length: frames }, (_, i) => [i, say(word)]));

function play(arts: ClipArt<Log>[], first = arts[0].name) {
  const log: Log = [];
  // The log is the object that the library hands to every script as its first argument.
  const library = new Library<Log>(pictures, log).define(...arts);
  const stage = new Stage(library);
  const clip = stage.root.add(library.create(first));
  const said = (ticks: number) => {
    // Emptied in place rather than replaced, because the library and the scripts hold on to this
    // very array. What was logged before these ticks is dropped.
    log.length = 0;
    stage.tick(ticks);
    return log.join(' ');
  };
  return { library, stage, clip, said, log };
}
const sole = { of: 'sole', name: 'sole' };
const child = (frames = 3): ClipArt<Log> => ({ name: 'sole', scripts: scripted('c', frames) });

describe('a playing clip', () => {
  test('enters its first frame on its first turn, wraps, and is followed by its children and its listeners', () => {
    const { clip, said, log } = play([{ name: 'p', layers: [sole], scripts: scripted('p', 2) }, child()]);
    // Being put on the stage runs no script; frame 0 is entered with the first tick.
    expect(log).toEqual([]);
    clip.on('tick', () => log.push('tick'));
    expect(said(3)).toBe('p0 c0 tick p1 c1 tick p0 c2 tick');
  });
  test('a one-frame clip runs its script once a showing', () => {
    // The child is off on frame 2 of each round of three, so seven ticks show it three times.
    // Without the gap its script would run just once.
    const { said } = play([{ name: 'p', layers: [{ ...sole, keys: { 2: { on: false } } }], frames: 3 }, child(1)]);
    expect(said(7)).toBe('c0 c0 c0');
  });
  test('front children have their turn first', () => {
    const { said } = play([
      { name: 'p', layers: [{ of: 'front' }, { of: 'back' }] },
      { name: 'front', scripts: scripted('f', 1) },
      { name: 'back', scripts: scripted('b', 1) },
    ]);
    expect(said(1)).toBe('f0 b0');
  });
  test('gives each child one turn, and none to whom another takes off before', () => {
    // On the first tick front speaks and sends its parent to frame 1, whose script runs at once
    // and whose key takes back away before its turn. Middle still has its turn, and on the second
    // tick only it has a new frame to enter.
    const { said } = play([
      { name: 'p', layers: [{ of: 'front' }, { of: 'middle' }, { of: 'back', keys: { 1: { on: false } } }], scripts: { 1: say('p') } },
      { name: 'front', scripts: { 0: (log, self) => (log.push('f'), self.parent!.stopAt(1)) } },
      { name: 'middle', scripts: scripted('m', 3) },
      { name: 'back', scripts: scripted('b', 3) },
    ]);
    expect(said(2)).toBe('f p1 m0 m1');
  });
  test('a last frame that jumps to the first makes the round a tick shorter', () => {
    // The jump enters frame 0 within the tick that reached frame 3, so a round takes three ticks
    // although the clip has four frames.
    const { said } = play([{ name: 'p', scripts: { 0: say('a'), 3: (log, self) => (log.push('end'), self.playFrom(0)) } }]);
    expect(said(7)).toBe('a0 end a0 end a0');
  });
  test('a script may take its own clip off the stage and still run to its end', () => {
    // The script writes its word after the removal, and the four ticks left find nothing to play.
    const { said, stage } = play([{ name: 'p', scripts: { 1: (log, self) => (self.remove(), log.push('on')) } }]);
    expect(said(5)).toBe('on');
    expect(stage.root.children).toEqual([]);
  });
});

describe('going to a frame', () => {
  const labelled = { name: 'p', labels: { calm: 0, glad: 2 }, frames: 5, scripts: scripted('p', 5) };
  test.each<[string, (clip: Clip) => void, string, number, string]>([
    ['acts at once and then stands', c => c.stopAt('glad'), 'p2', 2, ''],
    ['plays on from there', c => c.playFrom(3), 'p3', 3, 'p4 p0'],
    ['enters frame 0 at once when it comes before the first turn', c => c.stopAt(0), 'p0', 0, ''],
    ['an unknown label moves nothing but still stops', c => c.stopAt('cross'), '', 0, 'p0'],
  ])('%s', (_, act, atOnce, frame, later) => {
    // Each row gives what the call itself logs, the frame it leaves, and what two further ticks
    // log. After an unknown label the clip is stopped but has not had its first turn, so p0 still
    // comes once.
    const { clip, said, log } = play([labelled]);
    act(clip);
    expect([log.join(' '), clip.currentFrame]).toEqual([atOnce, frame]);
    expect(said(2)).toBe(later);
  });
  test('to the frame already shown does nothing, and restarts no child', () => {
    const { clip, said, log } = play([{ ...labelled, layers: [sole] }, child()]);
    clip.stopAt('glad');
    // Takes the child to c1. The second call goes to the frame already shown, so the next tick
    // must bring c2 and not c0.
    said(2);
    log.length = 0;
    clip.stopAt('glad');
    expect([log.length, said(1)]).toEqual([0, 'c2']);
  });
  test('an unlabelled frame has the nearest label before it', () => {
    const { clip } = play([labelled]);
    expect([0, 1, 2, 4].map(frame => (clip.stopAt(frame), clip.currentLabel))).toEqual(['calm', 'calm', 'glad', 'glad']);
  });
});

describe('a child', () => {
  test('starts again when it is shown anew, and keeps its playhead while it stays, also over the end of the round', () => {
    const states = { name: 'p', layers: [{ ...sole, keys: { 3: { on: false } } }], frames: 4 };
    // Off on frame 3, the child starts over with the next round. Without that key, in the line
    // below, it plays on past the parent's end.
    expect(play([states, child(9)]).said(6)).toBe('c0 c1 c2 c0 c1');
    expect(play([{ ...states, layers: [sole] }, child(9)]).said(6)).toBe('c0 c1 c2 c3 c4 c5');
  });
  test('loses a label that is sent while it is off, but keeps what else code gave it', () => {
    const { clip, said } = play([
      { name: 'p', layers: [{ ...sole, x: 5, keys: { 0: { on: false }, 1: { on: true } } }], frames: 2, scripts: { 1: (_, self) => self.stop() } },
      child(),
    ]);
    // The child can be reached while it is off the stage. Its playhead is reset when it appears,
    // so it begins at c0 and not at frame 2, but the place and the switches set by code outlast
    // the layer's own x of 5.
    const off = clip.child('sole');
    off.stopAt(2);
    Object.assign(off, { name: 'sole', visible: false, x: 99, mouseEnabled: false });
    expect(said(2)).toBe('c0');
    expect(off).toMatchObject({ name: 'sole', visible: false, x: 99, mouseEnabled: false });
  });
  test('that was held on a frame plays from its first one when it is shown anew by itself', () => {
    // At first the parent holds the child on frame 2, without scripts. It is off on frame 1 and
    // comes back in a mode of its own, which must not begin from the held frame.
    const keys = { 1: { on: false }, 2: { on: true, mode: 'own' } } as const;
    expect(play([{ name: 'p', layers: [{ ...sole, mode: 'single', start: 2, keys }], frames: 9 }, child()]).said(4)).toBe('c0 c1');
  });
  test('holds on all its frames what it holds on all its frames: its eyes do not start again with it', () => {
    const { said } = play([
      { name: 'p', layers: [{ of: 'body', keys: { 2: { on: false } } }], frames: 3 },
      { name: 'body', layers: [sole], frames: 9 },
      child(9),
    ]);
    // Body is away on the third tick and starts again on the fourth, but its child stands on all
    // of body's frames and so goes on with c2.
    expect(said(5)).toBe('c0 c1 c2 c3');
  });
  test.each([
    ['single', { mode: 'single', start: 2 }, [2, 2, 2, 2, 2]],
    ['synched', { mode: 'synched', start: 1 }, [1, 2, 0, 1, 2]],
    ['synched, held at its end', { mode: 'synched', start: 1, loop: false }, [1, 2, 2, 2, 2]],
    ['synched, counted from the latest key', { mode: 'synched', start: 1, keys: { 2: { start: 0 } } }, [1, 2, 0, 1, 2]],
  ] as const)('in mode %s shows its frames without their scripts', (_, mode, frames) => {
    const { clip, stage, log } = play([{ name: 'p', layers: [{ ...sole, ...mode }], frames: 5 }, child()]);
    // Synched, the child's frame is its start plus the parent's frames since the latest key,
    // wrapped at three: from 1 that gives 1, 2, 0. With loop false it stays on the last frame.
    expect(frames.map(() => (stage.tick(), clip.child('sole').currentFrame))).toEqual(frames);
    expect(log).toEqual([]);
  });
  test('numbers move to a key in a straight line or eased, all else changes on the key', () => {
    const { clip } = play([
      { name: 'p', layers: [{ ...sole, mode: 'single', keys: { 4: { x: 16, start: 1 }, 8: { x: 0, ease: 1 }, 9: { x: 5, jump: true } } }] },
      child(),
    ]);
    // From key 4 to key 8 x eases from 16 to 0, where the rest of the way shrinks by its square:
    // 16 x 0.75² = 9, then 4, then 1. The start frame waits for its key, and the jump to 5 has no
    // steps between.
    const at = Array.from({ length: 10 }, (_, i) => (clip.stopAt(i), [clip.child('sole').x, clip.child('sole').currentFrame]));
    expect(at).toEqual([
      [0, 0],
      [4, 0],
      [8, 0],
      [12, 0],
      [16, 1],
      [9, 1],
      [4, 1],
      [1, 1],
      [0, 1],
      [5, 1],
    ]);
  });
  test('in two lists is one child, drawn in the order of each', () => {
    const a = { of: 'half', name: 'a' };
    const b = { of: 'half', name: 'b' };
    // The entry with 'same' stands for the child a, not for a second one, so frame 1 changes its
    // order and place and keeps the clip itself.
    const { clip } = play([{ name: 'p', layers: [{ states: { 0: [a, b], 1: [b, { same: a, x: 7 }], 2: [b] } }] }]);
    const order = () => clip.children.map(c => ['a', 'b'].find(n => clip.find(n) === c)).join('');
    expect([0, 1, 2].map(frame => (clip.stopAt(frame), order()))).toEqual(['ab', 'ba', 'b']);
    clip.stopAt(1);
    expect(clip.find('a')!.x).toBe(7);
  });
  test('that a clip lacks takes every call', () => {
    const { clip } = play([{ name: 'p' }]);
    // child gives something to call even where there is nobody, and so does the child of that. To
    // learn whether a child is there, code must use find, which gives undefined.
    clip.child('nobody').child('none').stopAt('nowhere');
    expect(clip.find('nobody')).toBeUndefined();
  });
});

test('bounds that a class does not state are those of its first frame; where that is empty there are none', () => {
  const { library, clip } = play([{ name: 'p', layers: [{ draw: rect(10, 20, 30, 40), fill: 'red', x: 5, scale: 2, keys: { 3: { x: 90 } } }] }]);
  library.define({ name: 'late', layers: [{ of: 'p', keys: { 0: { on: false }, 1: { on: true } } }] });
  clip.stopAt(3);
  // The bounds stay those of frame 0 although frame 3 is shown: 5 + 2 x 10 = 25 and 2 x 20 = 40,
  // with the size doubled to 60 x 80.
  expect([clip, library.create('late')].map(c => c.nominalBounds)).toEqual([[25, 40, 60, 80], undefined]);
});
test('a further name has bounds of its own; a clone stands and plays as its original does', () => {
  const { library, clip } = play([{ name: 'p', bounds: [0, 0, 9, 9], frames: 9, scripts: { 5: (_, self) => self.stop() } }]);
  // who is asked for too early is there all the same when he has come
  library.create('q');
  library.define({ name: 'q', same: 'p', bounds: [1, 1, 5, 5] });
  expect([clip, library.create('q'), library.create('none')].map(c => c.nominalBounds)).toEqual([[0, 0, 9, 9], [1, 1, 5, 5], undefined]);
  // playFrom returns nothing the test needs; it leaves the clip playing at frame 4, and the clone
  // must take over that playhead along with the placement.
  Object.assign(clip, { x: 7, rotation: 30, alpha: 0.5 }).playFrom(4);
  expect(library.clone(clip)).toMatchObject({ className: 'p', x: 7, rotation: 30, alpha: 0.5, currentFrame: 4, playing: true });
  const held = library.create('p', 'single', 5, false);
  expect(library.clone(held)).toMatchObject({ mode: 'single', startFrame: 5, loop: false, currentFrame: 5 });
});

describe('places', () => {
  test('a point lands where scale, skew, turn and registration take it', () => {
    const { clip } = play([{ name: 'p', layers: [{ ...sole, x: 200, y: 300, scale: 2, turn: 90, rx: 10, ry: 5 }] }, child()]);
    const inside = clip.child('sole');
    const round = (p: readonly number[]) => p.map(n => Math.round(n * 1000) / 1000);
    // The registration point (10, 5) is what lands on x and y. One unit to its right, doubled and
    // turned by 90 degrees, lies 2 below it.
    expect(round(inside.toStage(10, 5))).toEqual([200, 300]);
    expect(round(inside.toStage(11, 5))).toEqual([200, 302]);
    expect(round(inside.toOwn(200, 302))).toEqual([11, 5]);
    // With skews set, the turn no longer counts. The clip's x axis now points left and its y axis
    // down, so one unit along each, doubled, moves 2 left and 2 down.
    Object.assign(inside, { skewX: 0, skewY: 180 });
    expect(round(inside.toStage(11, 6))).toEqual([198, 302]);
  });
  const square = { name: 'square', layers: [{ draw: rect(-55.6, -55.5, 111.3, 111.1), fill: '#fff' }] };
  test.each([
    ['a leaning square', { x: -9.3, y: -42.5, sx: 0.939, sy: 0.97, kx: 76.9, ky: 29.6 }, { x: 347, y: 437.2, scale: 0.815 }, [260, 372, 419, 434]],
    [
      'a square in a figure that is turned and mirrored',
      { x: 25.4, y: -3.4, sx: 2.73, sy: 1.633 },
      { x: 577.9, y: 344.2, scale: 0.391, kx: -83.1, ky: 96.9, rx: 37.9, ry: -9.6 },
      [539, 276, 623, 403],
    ],
  ])('%s covers its part of the stage', (_, inner, outer, box) => {
    const { clip } = play([
      { name: 'p', layers: [{ of: 'figure', name: 'figure', ...outer }] },
      { name: 'figure', layers: [{ of: 'square', name: 'area', ...inner }] },
      square,
    ]);
    const area = clip.child('figure').child('area');
    // The four corners of the square, from -55.6 to -55.6 + 111.3 = 55.7 across and in the same
    // way down. Their extremes are its box on the stage: left, top, right, bottom.
    const corners = [-55.6, 55.7].flatMap(x => [-55.5, 55.6].map(y => area.toStage(x, y)));
    const [x, y] = [0, 1].map(side => corners.map(corner => corner[side]));
    expect([Math.min(...x), Math.min(...y), Math.max(...x), Math.max(...y)].map(Math.round)).toEqual(box);
  });
});

describe('presses', () => {
  // Nearly clear, but still a fill, and so still something to press.
  const pad = { draw: rect(-10, -10, 20, 20), fill: 'rgba(213, 228, 236, 0.008)' };
  // Top covers 40 to 60 both ways, and low is a circle of radius 30 beneath it, so a press that
  // top does not take falls to low.
  const scene = (over: object = {}): ClipArt<Log>[] => [
    {
      name: 'p',
      layers: [
        { of: 'top', name: 'top', x: 50, y: 50, ...over },
        { of: 'low', name: 'low', x: 50, y: 50 },
      ],
    },
    { name: 'top', layers: [pad] },
    { name: 'low', layers: [{ draw: oval(0, 0, 30), fill: '#123456' }] },
  ];
  function setUp(over?: object) {
    const game = play(scene(over));
    const [top, low] = ['top', 'low'].map(name => game.clip.child(name));
    // With mouseChildren off the clip itself becomes the target of a press, not what lies inside
    // it.
    for (const [clip, name] of [
      [top, 'top'],
      [low, 'low'],
    ] as const)
      Object.assign(clip, { name, mouseChildren: false });
    const heard: string[] = [];
    // Listening on the scene is enough, because presses on its children come up to it.
    for (const kind of ['press', 'release', 'click'] as const) game.clip.on(kind, touch => heard.push(`${kind} ${touch.target.name}`));
    return { ...game, top, low, heard };
  }
  test.each<[string, (top: Clip) => void, string]>([
    ['a faint fill takes the press', () => {}, 'top'],
    ['also under a faded parent', top => (top.alpha = 0.1), 'top'],
    ['a hidden clip is passed over', top => (top.visible = false), 'low'],
    ['a clip without mouse input is passed over with its children', top => (top.mouseEnabled = false), 'low'],
  ])('%s', (_, change, name) => {
    const { stage, top, heard } = setUp();
    change(top);
    stage.press(55, 55);
    expect(heard).toEqual([`press ${name}`]);
  });
  test('a press on nothing reaches the scene', () => {
    const { stage, heard } = setUp();
    stage.press(300, 300);
    expect(heard).toEqual(['press ']);
  });
  test('a finger that slides a little off a button has clicked it', () => {
    const { stage, heard } = setUp();
    // The pad ends at 40, so both places are outside it and over low. Release and click must still
    // go to top, where the finger went down.
    for (const x of [36, 24]) {
      stage.press(42, 50);
      stage.release(x, 50);
    }
    expect(heard).toEqual(['press top', 'release top', 'click top', 'press top', 'release top', 'click top']);
  });
  test('every finger counts by itself; a click ends where it began; a touch that is taken away ends without one', () => {
    const { stage, heard } = setUp();
    // Finger 1 goes down on low and comes up over top, and the click is neither's: its release
    // goes to low alone. The cancelled third finger also gives a release without a click.
    stage.press(25, 50, 1);
    stage.press(50, 50, 2);
    stage.release(51, 51, 2);
    stage.release(50, 50, 1);
    stage.press(50, 50, 3);
    stage.cancel(3);
    expect(heard).toEqual(['press low', 'press top', 'release top', 'click top', 'release low', 'press top', 'release top']);
  });
  test('a drop is tested on what is drawn, whether or not the target shows or takes presses', () => {
    const { clip, library, stage } = play([
      { name: 'p', layers: [{ of: 'box', name: 'box', scale: 2 }] },
      { name: 'box', layers: [{ of: 'half', name: 'left' }] },
    ]);
    const box = clip.child('box');
    Object.assign(box, { visible: false, mouseEnabled: false });
    // Box is doubled, so stage x 9 is 4.5 in the picture, inside its drawn half, and 11 is 5.5,
    // outside it. Box itself may be hidden for this test, but a hidden child inside it does not
    // count.
    expect([box.hits(9, 5), box.hits(11, 5)]).toEqual([true, false]);
    box.find('left')!.visible = false;
    expect(box.hits(9, 5)).toBe(false);
    expect([library.missing.size, stage.draw().items.length]).toEqual([0, 0]);
  });
  test('a masked child is drawn and pressed inside its mask only', () => {
    const { clip, stage } = play([{ name: 'p', layers: [{ of: 'half', mask: { 0: rect(0, 0, 2, 10), 1: null } }] }]);
    // Both points lie on the drawn half of the picture, but the mask is only 2 wide.
    expect([clip.hits(1, 5), clip.hits(3, 5)]).toEqual([true, false]);
    expect(stage.draw().items.map(item => item.kind)).toEqual(['clip', 'picture', 'unclip']);
  });
  test('a button shows its looks, never plays, and takes presses by its hit area', () => {
    // Frames 0, 1 and 2 are the looks at rest, under the mouse and pressed; frame 3 is never shown
    // and gives the area. All the looks are empty here, so the presses can only land by that area.
    const { clip, library, stage, said } = play([
      { name: 'p', layers: [{ of: 'button', name: 'b' }] },
      { name: 'button', layers: [{ states: { 0: [], 3: [pad] } }] },
    ]);
    const button = clip.child('b');
    makeButton(button, library.create('button'));
    const looks = [() => said(3), () => stage.move(5, 5, 0, true), () => stage.press(5, 5), () => stage.release(5, 5), () => stage.move(50, 50, 0, true)];
    expect(looks.map(act => (act(), button.currentFrame))).toEqual([0, 1, 2, 1, 0]);
  });
});

describe('an element that the stage listens to', () => {
  test('hands over each finger by itself, follows it outside, and shows the hand of a link', () => {
    const { stage, clip } = play([{ name: 'p', layers: [{ draw: rect(0, 0, 10, 10), fill: '#fff' }] }]);
    const captured: number[] = [];
    // As much of an element as is used: events, a cursor, and capture, which keeps a finger's
    // events coming after it has left the element.
    const element = Object.assign(new EventTarget(), { style: { cursor: '' }, setPointerCapture: (id: number) => captured.push(id) });
    const heard: string[] = [];
    for (const kind of ['press', 'release', 'click'] as const) clip.on(kind, ({ finger, x }) => heard.push(`${kind} ${finger} at ${x}`));
    // The function turns a place on the page into one on the stage; halving makes it visible in
    // the log that it was used.
    const end = listenTo(element as unknown as HTMLElement, stage, (x, y) => [x / 2, y / 2]);
    const send = (type: string, pointerId: number, clientX: number, more = {}) =>
      element.dispatchEvent(Object.assign(new Event(type), { pointerId, clientX, clientY: 2, button: 0, pointerType: 'touch', ...more }));
    // Finger 8 goes down and up while 7 is still held, so each must be kept apart. The press with
    // button 2 is neither captured nor heard, and losing the capture after a release adds nothing.
    // The cancelled finger has no place, hence NaN, and makes no click.
    send('pointerdown', 7, 4);
    send('pointerdown', 8, 8);
    send('pointerdown', 1, 4, { button: 2 });
    send('pointerup', 8, 8);
    send('lostpointercapture', 8, 8);
    send('pointercancel', 7, 4);
    expect([captured, heard]).toEqual([
      [7, 8],
      ['press 7 at 2', 'press 8 at 4', 'release 8 at 4', 'click 8 at 4', 'release 7 at NaN'],
    ]);
    clip.buttonMode = true;
    const cursors = ['pointermove', 'pointerleave'].map(type => (send(type, 1, 4, { pointerType: 'mouse' }), element.style.cursor));
    expect(cursors).toEqual(['pointer', '']);
    // Takes the listeners off again, so the press that follows must leave the five entries as they
    // are.
    end();
    send('pointerdown', 7, 4);
    expect(heard).toHaveLength(5);
  });
});
