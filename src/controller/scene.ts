import type { Clip } from '../stage/index.ts';
import type { Play } from './state.ts';

/** The running scene's children by path, and whether they take presses. A press goes by the name of the pressed clip, which it gets here. */
export function sceneOf(g: Play) {
  const scene = (path: string): Clip => {
    let clip = g.currentStep ?? g.library.nobody();
    for (const name of path.split('.')) clip = clip.child(name);
    return clip;
  };
  const name = (paths: string[], pressable: boolean) =>
    paths.map(path => Object.assign(scene(path), { name: path.slice(path.lastIndexOf('.') + 1), mouseEnabled: pressable, mouseChildren: false }));
  return {
    scene,
    open: (...paths: string[]) => void name(paths, true),
    shut: (...paths: string[]) => void name(paths, false),
    hide(...paths: string[]) {
      for (const clip of name(paths, false)) {
        clip.visible = false;
        clip.stopAt('blank');
      }
    },
  };
}
