import { holderNames } from '../library/game.ts';
import type { Level } from '../library/level.ts';
import type { ShellServices } from '../library/shell.ts';
import type { Controller } from './state.ts';

const music = holderNames.filter(name => name.endsWith('MSC'));

/** One piece of music for every place, in an endless round, and the switch for all sound. */
export function musicOf(g: Controller, shell: ShellServices) {
  const showSwitch = () => {
    const button = g.welcome?.child('BtnSound');
    for (const [icon, on] of [
      ['s1', true],
      ['s2', false],
    ] as const) {
      const picture = button?.find(icon);
      if (picture) picture.visible = on === shell.isSound;
    }
  };
  const begin = ({ id, holder, volume }: Level['music']) => {
    const sound = g.playSound(id, true);
    sound.volume = volume;
    g[holder] = sound;
  };
  return {
    decideMusic() {
      if (g.level) begin(g.level.music);
    },
    /** as softly as when the page began */
    titleMusic: () => begin({ id: 'WelcomeSound_Playden', holder: 'welcomeMSC', volume: 0.2 }),
    winMusic: () => begin({ id: 'WinSound_Playden', holder: 'winMSC', volume: 1 }),
    stopOtherMusic() {
      for (const holder of music) {
        g.stopSound(g[holder]);
        g[holder] = undefined;
      }
    },
    /** Wynna's sounds must not outlive a level */
    stopAllSounds() {
      for (const holder of ['sobbingSND', 'WatchSND', 'tensedSND', 'talkSND'] as const) g.stopSound(g[holder]);
    },
    toggleSound() {
      shell.isSound = !shell.isSound;
      if (shell.isSound) shell.unmuteByHand();
      else shell.mute();
      showSwitch();
    },
    /** what a pause or an ad may have left silent is heard again on the next screen */
    setSound() {
      if (shell.isSound) shell.unmute();
      else shell.mute();
      showSwitch();
    },
  };
}
export type Music = ReturnType<typeof musicOf>;
