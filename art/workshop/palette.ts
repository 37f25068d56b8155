/*
 * Holds the colours in tables keyed by name and builds from them the looks that form paints with.
 * The tables are checked against their interfaces yet keep their exact keys; Tone and Sweet are
 * read off those keys, so a new entry widens them by itself. clothIn and toyIn look up a tone and
 * hand its base, shade and ink to cloth or toy. Its light is left behind there, so a lit body must
 * ask for it through the extra settings. The paint module is imported for its types alone and is
 * not loaded from here at run time.
 */
import type { Look, Paint } from './paint.ts';

/**
 * Each colour has its role: base fills hands and closed lids, shade is the crescent on a hand,
 * crease draws the folds of lids and palms, and ink is the outline of the hand.
 */
export interface Skin {
  light: string;
  base: string;
  shade: string;
  crease: string;
  ink: string;
  cheek: string;
}
/**
 * An entry lacking one of the six colours fails type checking, and so does asking for a name that
 * is not here.
 */
export const skins = {
  family: { light: '#FFF3E8', base: '#FFD9C0', shade: '#F4AE90', crease: '#E58B6E', ink: '#A9573F', cheek: '#FF8C7E' },
  tan: { light: '#FFE3C6', base: '#F0BE92', shade: '#D99A6C', crease: '#BF7B50', ink: '#8A4E30', cheek: '#F08A6C' },
  sunny: { light: '#FFEBD2', base: '#FFD9B4', shade: '#EFAE80', crease: '#D98B58', ink: '#9C5A36', cheek: '#FF8F7A' },
  brown: { light: '#D9996E', base: '#B9764C', shade: '#96583A', crease: '#7C4229', ink: '#552A1C', cheek: '#D9614A' },
} satisfies Record<string, Skin>;

/**
 * strand also paints the brows of the grown-ups, so changing it for a hair colour changes their
 * brows too.
 */
export interface Hair {
  light: string;
  top: string;
  base: string;
  shade: string;
  strand: string;
  ink: string;
}
export const hairs = {
  copper: { light: '#FFB668', top: '#EC8A40', base: '#DD7233', shade: '#BC5529', strand: '#95401F', ink: '#6E2B16' },
  dark: { light: '#8C6257', top: '#5A3A36', base: '#452A2B', shade: '#321D22', strand: '#28161C', ink: '#1F1018' },
  sand: { light: '#FFF0C4', top: '#F0D08C', base: '#DDB36A', shade: '#BC8C48', strand: '#94682F', ink: '#6F4A22' },
  honey: { light: '#FFEBB0', top: '#F9CF72', base: '#EDB24B', shade: '#CC8A33', strand: '#A86A26', ink: '#7C4A1B' },
} satisfies Record<string, Hair>;

/** dark at the top, light at the bottom */
export const irises = {
  green: ['#0F4B49', '#1F8C7C', '#86E0AE'],
  brown: ['#2E1410', '#7A3F1E', '#D98F4B'],
  blue: ['#1B3F73', '#3C7FC4', '#A4D6F7'],
} as const;
/**
 * Shared by all skins: the eyes and mouths of the grown-ups read these directly. darkEyed has only
 * two of these keys and cannot replace the whole object.
 */
export const face = { pupil: '#0E2A2C', white: '#FFFDFB', mouth: '#B8404A', tongue: '#FF8C8C', lips: '#8E2F33', lash: '#5B2615' };
/** the same beside brown eyes */
export const darkEyed = { pupil: '#120B0D', lash: '#25121A' };

/**
 * Four steps of one colour, from the lightest to the outline.
 */
export interface Tones {
  light: string;
  base: string;
  shade: string;
  ink: string;
}
/** Clothes and things by the names of the art direction. */
export const tones = {
  teal: { light: '#93E8DC', base: '#2DB5AE', shade: '#1B8E95', ink: '#0F5565' },
  sun: { light: '#FFE486', base: '#FFC93F', shade: '#EFA02E', ink: '#A8691C' },
  coral: { light: '#FFC3B0', base: '#FF7A66', shade: '#DE5158', ink: '#9A3340' },
  white: { light: '#FFFFFF', base: '#FFFDF8', shade: '#D5E2EE', ink: '#8296AC' },
  denim: { light: '#A9C8F7', base: '#5C93E6', shade: '#3B6CC4', ink: '#23407F' },
  cream: { light: '#FFFBEA', base: '#FFF3CF', shade: '#EBCB8E', ink: '#9C7438' },
  raspberry: { light: '#FFD3D6', base: '#E0607F', shade: '#BC3F67', ink: '#7C2148' },
  apple: { light: '#D9F2BE', base: '#8CCB5C', shade: '#66A840', ink: '#3E6B2A' },
  lilac: { light: '#DCCBFA', base: '#B79BE8', shade: '#9274CB', ink: '#543C86' },
  sky: { light: '#BFE3FA', base: '#7CC4F0', shade: '#559FD6', ink: '#2C5F93' },
  apricot: { light: '#FFC9AC', base: '#FF9A6B', shade: '#E87247', ink: '#93391F' },
  violet: { light: '#D6C4FF', base: '#A98AEF', shade: '#8566D3', ink: '#4B3590' },
  orange: { light: '#FFCB94', base: '#FF9F45', shade: '#E67C27', ink: '#8F4412' },
  moss: { light: '#94BFA0', base: '#5D8F6B', shade: '#43704F', ink: '#25442F' },
  wood: { light: '#F3D2A4', base: '#E2B07A', shade: '#C48E58', ink: '#7C5230' },
} satisfies Record<string, Tones>;
export type Tone = keyof typeof tones;

/** Round sweets: buttons and what goes with them. */
export const sweets = {
  sun: { light: '#FFD45A', base: '#FFAE35', shade: '#F08A24', ink: '#A4501A' },
  teal: { light: '#5AD6CB', base: '#2DB5AE', shade: '#1B8E95', ink: '#0F5565' },
  coral: { light: '#FF9C86', base: '#FF7A66', shade: '#DE5158', ink: '#9A3340' },
  violet: { light: '#C3A9FF', base: '#A98AEF', shade: '#8566D3', ink: '#4B3590' },
  green: { light: '#B0E57E', base: '#8CCB5C', shade: '#66A840', ink: '#3E6B2A' },
  blue: { light: '#8FBEFF', base: '#5C93E6', shade: '#3B6CC4', ink: '#23407F' },
} satisfies Record<string, Tones>;
/**
 * A name found in both tables need not mean the same colours: the base of sun is #FFAE35 here but
 * #FFC93F in tones. The values are copies, so green here does not follow a change to apple there.
 */
export type Sweet = keyof typeof sweets;

/** the shadow on the ground, outdoors and in rooms */
export const shadows = { lawn: '#23473A', floor: '#3C4A5E' };

/** clothes, skin and hair: a clean crescent of shade */
export const cloth = (base: Paint, shade: string, ink: string, more: Partial<Look> = {}): Look => ({
  fill: base,
  shade,
  ink,
  line: 2.6,
  shadeX: -4,
  shadeY: -4,
  shadeSoft: false,
  lightSoft: false,
  ...more,
});
/** toys and props: a finer line and a softer shade */
export const toy = (base: Paint, shade: string, ink: string, line = 1.8, more: Partial<Look> = {}): Look => ({
  fill: base,
  shade,
  ink,
  line,
  shadeX: -3,
  shadeY: -3.6,
  drop: [0.3, 0.7],
  ...more,
});
/** the same two by a name of the palette */
export const clothIn = (tone: Tone, more?: Partial<Look>) => cloth(tones[tone].base, tones[tone].shade, tones[tone].ink, more);
/**
 * Undefined for line falls back to the 1.8 of toy, so the extra settings can be given without a
 * width. They are spread last and win: a line among them beats the argument. The shade is soft
 * because toy leaves shadeSoft out and form then takes true, whereas cloth sets it to false.
 */
export const toyIn = (tone: Tone, line?: number, more?: Partial<Look>) => toy(tones[tone].base, tones[tone].shade, tones[tone].ink, line, more);
