import type { GhostRect } from '@/kernel/ghost/run/run-types';
import type { GhostTarget, GhostText } from '@/kernel/ghost/script/script-types';
import { isShown, nameOf, roleOf, slotAround, slotsOf, tidy } from './read-element';
import { elementOfRef } from './snapshot';

/** Where a finger lands, in pixels of the page's window. */
export interface Spot {
  element: Element;
  x: number;
  y: number;
}

/** For some slot names that scripts use, other names that pages may have given to the same thing. */
const STAND_INS: Readonly<Record<string, readonly string[]>> = {
  'item.card': ['kanban.card', 'list.item'],
  'column.target': ['kanban.column'],
  'counter.inc': ['counter.plus'],
};

/** Elements that people see as one thing to press, whichever part of it they touch. */
const PRESSED =
  'button, a, input, select, textarea, label, [role=button], [role=link], [role=checkbox], [role=switch], [role=tab], [role=option], [role=menuitem]';

/** Brings the target into view. Null when the page does not show it. */
export function findSpot(target: GhostTarget = {}): Spot | null {
  const { point } = target;
  if (!hasWords(target)) {
    if (!point) return null;
    const x = point.x * innerWidth;
    const y = point.y * innerHeight;
    const element = document.elementFromPoint(x, y);
    return element && { element, x, y };
  }
  const element = findElement(target);
  if (!element) return null;
  const box = showElement(element);
  return { element, x: box.left + box.width / 2, y: box.top + box.height / 2 };
}

/** What lies under the finger: a part of the target, or the target itself where something covers it. */
export function touchedAt({ element, x, y }: Spot): Element {
  const touched = document.elementFromPoint(x, y);
  return touched && element.contains(touched) ? touched : element;
}

export function rectOf(target: GhostTarget): GhostRect | null {
  const spot = findSpot(target);
  if (!spot) return null;
  const touched = touchedAt(spot);
  const slot = slotAround(touched);
  const box = spot.element.getBoundingClientRect();
  const isPoint = !!target.point && !hasWords(target);
  // If only a point was given, a large part of the page may lie under it. That is not one thing to press.
  const pressed =
    touched.closest(PRESSED) ?? (isPoint && touched.children.length > 0 ? null : spot.element);
  const name = pressed && nameOf(pressed);
  return {
    x: (isPoint ? spot.x : box.left) / innerWidth,
    y: (isPoint ? spot.y : box.top) / innerHeight,
    w: isPoint ? 0 : box.width / innerWidth,
    h: isPoint ? 0 : box.height / innerHeight,
    ...(slot && { slot }),
    ...(name && { name }),
  };
}

function hasWords({ ref, gt, slot, role }: GhostTarget): boolean {
  return [ref, gt, slot, role].some((word) => word !== undefined);
}

/** Finds the element that fits everything the target says. If only a part fits, it may be a different element. */
function findElement({ ref, gt, slot, role, name, nth }: GhostTarget): Element | null {
  if (ref !== undefined) return elementOfRef(ref);
  const marked = slot === undefined ? (gt === undefined ? '*' : '[data-gt]') : '[data-gt-slot]';
  const fitting = [...document.querySelectorAll(marked)].filter(
    (element) =>
      (gt === undefined || element.getAttribute('data-gt') === gt) &&
      (role === undefined || roleOf(element) === role) &&
      (name === undefined || isNamed(element, name)) &&
      isShown(element),
  );
  if (slot === undefined) return pick(fitting, nth);
  for (const word of [slot, ...(STAND_INS[slot] ?? [])]) {
    const found = fitting.filter((element) => slotsOf(element).includes(word));
    if (found.length > 0) return pick(found, nth);
  }
  return null;
}

/** Picks one of several matches. A page may have numbered them itself. */
function pick(elements: readonly Element[], nth = 0): Element | null {
  const numbered = elements.find((element) => element.getAttribute('data-gt-nth') === `${nth}`);
  return numbered ?? elements[nth] ?? null;
}

/** In whichever language the page is. */
function isNamed(element: Element, name: GhostText): boolean {
  const names = typeof name === 'string' ? [name] : Object.values(name);
  return names.map(tidy).includes(nameOf(element));
}

function showElement(element: Element): DOMRect {
  const { top, bottom, left, right } = element.getBoundingClientRect();
  if (top < 0 || left < 0 || bottom > innerHeight || right > innerWidth) {
    element.scrollIntoView({ block: 'center', inline: 'nearest', behavior: 'instant' });
  }
  return element.getBoundingClientRect();
}
