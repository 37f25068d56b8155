import type { Point } from './matrix.ts';
import type { Stage } from './stage.ts';

/** Hands an element's touches and mouse to the stage, each finger by itself. Returns what ends it. */
export function listenTo(element: HTMLElement, stage: Stage, toUnits: (clientX: number, clientY: number) => Point): () => void {
  const hears: Partial<Record<keyof HTMLElementEventMap, (event: PointerEvent) => void>> = {
    pointerdown(event) {
      if (event.button) return;
      // the release comes here also when the finger has left the element
      element.setPointerCapture(event.pointerId);
      stage.press(...toUnits(event.clientX, event.clientY), event.pointerId);
    },
    pointermove: event => stage.move(...toUnits(event.clientX, event.clientY), event.pointerId, event.pointerType === 'mouse'),
    pointerup: event => stage.release(...toUnits(event.clientX, event.clientY), event.pointerId),
    pointercancel: event => stage.cancel(event.pointerId),
    lostpointercapture: event => stage.cancel(event.pointerId),
    pointerleave: event => stage.leave(event.pointerId),
  };
  const listeners = Object.entries(hears).map(([type, hear]) => {
    const listener = (event: Event) => {
      hear(event as PointerEvent);
      element.style.cursor = stage.cursor ? 'pointer' : '';
    };
    element.addEventListener(type, listener);
    return () => element.removeEventListener(type, listener);
  });
  // the browser would take a moving finger for scrolling and cancel it
  element.style.touchAction = 'none';
  return () => {
    for (const off of listeners) off();
  };
}
