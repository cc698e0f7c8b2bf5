import { SLOTS } from '@/kernel/ghost/script/slots';
import { isShown, slotsOf, textOf } from './read-element';

/** Stays below the host's limit for one value, even for letters that take several bytes. */
const LONGEST = 600;

/** Tells what the page shows as its outcome, whenever that has changed. */
export function createResults(tell: (key: string, value: string) => void) {
  const told = new Map<string, string>();
  return () => {
    for (const slot of [SLOTS.MAIN_RESULT, SLOTS.STATUS]) {
      const shown = [...document.querySelectorAll('[data-gt-slot]')].find(
        (element) => slotsOf(element).includes(slot) && isShown(element),
      );
      const text = shown && textOf(shown).slice(0, LONGEST);
      if (!text || told.get(slot) === text) continue;
      told.set(slot, text);
      tell(slot, text);
    }
  };
}
