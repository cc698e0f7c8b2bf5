import { type Spot, touchedAt } from './find-element';
import { pause } from './timing';

type Phase = 'start' | 'move' | 'end';

const POINTER = { start: 'pointerdown', move: 'pointermove', end: 'pointerup' };
const MOUSE = { start: 'mousedown', move: 'mousemove', end: 'mouseup' };
const FOCUSABLE = 'input, textarea, select, button, a[href], [tabindex], [contenteditable]';
const STEP_MS = 16;

/** Presses as a finger does: pages listen for any of the three kinds of events. */
export async function press(spot: Spot, stop: AbortSignal, holdMs = 40): Promise<void> {
  const element = touchedAt(spot);
  const wanted = finger(element, 'start', spot);
  if (wanted) element.closest<HTMLElement>(FOCUSABLE)?.focus({ preventScroll: true });
  try {
    await pause(holdMs, stop);
  } catch (error) {
    finger(element, 'end', spot);
    throw error;
  }
  const isLong = holdMs >= 500;
  if (isLong) element.dispatchEvent(new MouseEvent('contextmenu', at(spot)));
  // A page that has dealt with the touch itself gets no click after it, nor does one that was held.
  if (finger(element, 'end', spot) && wanted && !isLong) {
    element.dispatchEvent(new MouseEvent('click', { ...at(spot), detail: 1 }));
  }
}

/** Draws a finger over the page. What is under it when it leaves takes what can be dropped. */
export async function slide(spot: Spot, to: Spot, ms: number, stop: AbortSignal): Promise<void> {
  const element = touchedAt(spot);
  const carried = element.closest('[draggable="true"]');
  const data = carried && typeof DataTransfer === 'function' ? new DataTransfer() : null;
  const drop = (target: Element, type: string, place: Spot) =>
    data && target.dispatchEvent(new DragEvent(type, { ...at(place), dataTransfer: data }));

  finger(element, 'start', spot);
  if (carried) drop(carried, 'dragstart', spot);
  let place = spot;
  const steps = Math.max(4, Math.round(ms / STEP_MS));
  try {
    for (let step = 1; step <= steps; step++) {
      await pause(STEP_MS, stop);
      const way = step / steps;
      place = { ...spot, x: spot.x + (to.x - spot.x) * way, y: spot.y + (to.y - spot.y) * way };
      finger(element, 'move', place);
    }
    const under = document.elementFromPoint(to.x, to.y) ?? to.element;
    drop(under, 'dragenter', to);
    drop(under, 'dragover', to);
    drop(under, 'drop', to);
  } finally {
    finger(element, 'end', place);
    if (carried) drop(carried, 'dragend', place);
  }
}

/** Two fingers that part, or meet for a scale below 1. */
export async function pinch(spot: Spot, scale: number, stop: AbortSignal): Promise<void> {
  const element = touchedAt(spot);
  const steps = 10;
  const reach = (step: number) => 40 * (1 + ((scale - 1) * step) / steps);
  touch(element, 'start', spot, reach(0));
  for (let step = 1; step <= steps; step++) {
    await pause(STEP_MS, stop);
    touch(element, 'move', spot, reach(step));
    // With a mouse or a touch pad a page is zoomed by the wheel.
    const deltaY = ((1 - scale) * 100) / steps;
    element.dispatchEvent(new WheelEvent('wheel', { ...at(spot), deltaY, ctrlKey: true }));
  }
  touch(element, 'end', spot, reach(steps));
}

export function hover(spot: Spot): void {
  const element = touchedAt(spot);
  for (const type of ['pointerover', 'pointerenter', 'pointermove']) {
    element.dispatchEvent(new PointerEvent(type, { ...at(spot), pointerId: 1 }));
  }
  for (const type of ['mouseover', 'mouseenter', 'mousemove']) {
    element.dispatchEvent(new MouseEvent(type, at(spot)));
  }
}

/** False when the page has taken the event for itself. */
function finger(element: Element, phase: Phase, spot: Spot): boolean {
  const held = { ...at(spot), buttons: phase === 'end' ? 0 : 1 };
  const pointer = { ...held, pointerId: 1, pointerType: 'touch', isPrimary: true };
  element.dispatchEvent(new PointerEvent(POINTER[phase], pointer));
  if (!touch(element, phase, spot)) return false;
  element.dispatchEvent(new MouseEvent(MOUSE[phase], held));
  return true;
}

function touch(element: Element, phase: Phase, { x, y }: Spot, apart = 0): boolean {
  if (!('ontouchstart' in window) || typeof Touch !== 'function') return true;
  const fingers = (apart ? [x - apart, x + apart] : [x]).map(
    (clientX, identifier) => new Touch({ identifier, target: element, clientX, clientY: y }),
  );
  const touches = phase === 'end' ? [] : fingers;
  return element.dispatchEvent(
    new TouchEvent(`touch${phase}`, {
      bubbles: true,
      cancelable: true,
      touches,
      targetTouches: touches,
      changedTouches: fingers,
    }),
  );
}

function at({ x, y }: Spot) {
  return { bubbles: true, cancelable: true, composed: true, clientX: x, clientY: y };
}
