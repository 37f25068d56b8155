/** The page's layers, by the ids of their elements. */
export type LayerId =
  | 'container'
  | 'margins'
  | 'animation_container'
  | 'canvas'
  | 'dom_overlay_container'
  | 'blackpatch'
  | 'portraitHint'
  | 'adContent'
  | 'splash-screen'
  | 'splashImage'
  | 'playBtnImg'
  | 'preloader_wynna'
  | 'progress_div'
  | 'progress_count'
  | 'again'
  | 'ad_img';

export const layer = (id: LayerId): HTMLElement => document.getElementById(id)!;
export function show(id: LayerId, shown = true): void {
  // set anew, it would be looked through anew
  const element = layer(id);
  if (element.hidden === shown) element.hidden = !shown;
}

export function showPreloader(shown: boolean): void {
  show('progress_div', shown);
  show('preloader_wynna', shown);
}

/** The pause curtain: 1 lowers it, anything else raises it. */
export const showBlackPatch = (shown: number): void => void layer('blackpatch').classList.toggle('raised', shown !== 1);

export const preventDrag = (event: Event): void => event.preventDefault();

/** No menu at a long press, no scrolling, no zoom, no picture that comes off the page. */
export function guardInput(): void {
  const hard = { capture: true, passive: false };
  document.addEventListener(
    'contextmenu',
    event => {
      event.preventDefault();
      event.stopPropagation();
    },
    hard,
  );
  document.addEventListener('touchmove', preventDrag, hard);
  document.addEventListener('dragstart', preventDrag, hard);
  // a touch that is stopped never becomes a click
  const stopTouch = (event: Event) => event.target === layer('again') || preventDrag(event);
  for (const id of ['margins', 'animation_container', 'portraitHint', 'splashImage', 'preloader_wynna'] as const)
    layer(id)?.addEventListener('touchstart', stopTouch, hard);
}
