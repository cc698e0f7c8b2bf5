import { SNAPSHOT_MAX_NODES, SNAPSHOT_TEXT_MAX } from '@/kernel/ghost/script/limits';
import { isShown, nameOf, readValue, roleOf, slotsOf } from './read-element';

/** What a person could do something with, and what the page itself points out. */
const OF_INTEREST =
  'a[href], button, input, select, textarea, [role], [data-gt], [data-gt-slot], h1, h2';

let known: Element[] = [];
let taken = 0;

/** The page as an agent sees it. A `ref` holds until the next snapshot. */
export function takeSnapshot() {
  taken += 1;
  known = [...document.querySelectorAll(OF_INTEREST)].filter(isShown).slice(0, SNAPSHOT_MAX_NODES);
  return {
    title: document.title.slice(0, SNAPSHOT_TEXT_MAX),
    nodes: known.map((element, at) => ({
      ref: `${taken}.${at}`,
      role: roleOf(element),
      name: nameOf(element).slice(0, SNAPSHOT_TEXT_MAX),
      gt: element.getAttribute('data-gt') ?? undefined,
      slot: slotsOf(element)[0],
      value: element.matches('input, select, textarea') ? shorten(readValue(element)) : undefined,
    })),
  };
}

export function elementOfRef(ref: unknown): Element | null {
  const [of, at] = String(ref).split('.').map(Number);
  const element = of === taken && at !== undefined ? known[at] : undefined;
  return element?.isConnected ? element : null;
}

function shorten(value: unknown): unknown {
  return typeof value === 'string' ? value.slice(0, SNAPSHOT_TEXT_MAX) : value;
}
