/** Matt on the floor, at table and on the horse, as the rooms hold him. */
import type { Classes, Holder } from '../../library/game.ts';
import { type State, states } from '../motion/states.ts';
import { moodSounds } from './states.ts';

/** the playroom keeps his sobs apart from those of the park */
const sounds: readonly Holder[] = [...moodSounds, 'mattsobbingSND'];
const sobs = { keeps: ['mattsobSND', 'mattsobbingSND'] } as const;

const inRoom = (art: Omit<Parameters<typeof states>[0], 'at' | 'sounds'>) => states({ at: {}, sounds, ...art });
const whole = { name: 'mhit', x: -5, y: 50, sx: 1.9, sy: 2.6 };
const moods: readonly State[] = [
  ['normal', 'matt_normal'],
  ['tense', 'matt_tensesit', { keeps: 'matttenseSND' }],
  ['sobbing', 'matt_sobbingsit', sobs],
  ['laugh', 'matt_happy', { keeps: 'matthappySND' }],
  ['clap', 'matt_clap', { keeps: 'mattclapSND' }],
];

export const seatedStates: Classes = [
  inRoom({
    name: 'matt_sitstep03copy2',
    rows: [
      ...moods,
      ['playpiano', 'matt_normalcopy'],
      ['', 'matt_normalplacepiano', { keeps: 'all' }],
      ['pickred', 'matt_normalcopy2'],
      ['', 'mattfdffd'],
      ['lookwynna', 'matt_lookwynna'],
      ['blank'],
      ['placepiano', 'matt_normalcopy4'],
    ],
    hit: { ...whole, keys: { 11: { on: false } } },
  }),
  inRoom({
    name: 'matt_sitstep04',
    rows: [
      ['normal', 'matt_normal'],
      ['', 'matt_cry', { keeps: 'mattcrySND' }],
      ['laugh', 'matt_happy', { keeps: 'matthappySND' }],
      ['', 'matt_clap', { keeps: 'mattclapSND' }],
      ['Expnormalbib', 'matt_normalbib'],
      ['cry', 'matt_crybib', { keeps: 'mattcrySND' }],
      ['normaldirty', 'matt_normalbibdirty'],
      ['drink', 'matt_normalbibdrink'],
      ['', 'matt_happybib', { keeps: 'all' }],
      ['clap', 'matt_clapbib', { keeps: 'all' }],
      ['yawn', 'matt_normalyawning'],
      ['normalsleep', 'matt_sleepy'],
      ['blank'],
    ],
    // bib and bottle are given to him above the table
    hit: { ...whole, y: 20, sy: 2, keys: { 12: { on: true } } },
  }),
  inRoom({
    name: 'matt_sitstep05copy',
    rows: [...moods, ['removerattle', 'matt_rattle'], ['normalrattle', 'matt_normalcopy5']],
    hit: whole,
  }),
  // without him the horse stays, and can't be pressed
  inRoom({
    name: 'horseani',
    rows: [
      ['blank', 'rockhorsecopy3'],
      ['playrockhorse', 'rockhorse'],
      ['normal', 'rockhorsenormal'],
      ['tense', 'rockhorsetense', { keeps: 'matttenseSND' }],
      ['sobbing', 'rockhorsesobbing', sobs],
      ['', 'rockhorsecopy', { keeps: 'all' }],
    ],
    hit: { name: 'mhit', x: 10, y: -112, sx: 1.1, sy: 1.6, keys: { 0: { on: false }, 1: { on: true }, 5: { on: false } } },
  }),
];
