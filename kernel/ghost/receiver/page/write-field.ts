import type { TextField } from './read-element';
import { pause } from './timing';

const NO_TEXT = ['checkbox', 'radio', 'button', 'submit', 'reset', 'file', 'hidden'];
// One ":not" each: older web views take no list in it.
const FIELD = [
  `input${NO_TEXT.map((type) => `:not([type=${type}])`).join('')}`,
  'textarea',
  '[contenteditable]:not([contenteditable=false])',
].join();
/** These fields accept only a complete value, so it can't be typed letter by letter. */
const WHOLE = /^(date|time|datetime-local|month|week|color|range|number)$/;
const STROKE_MS = { demo: 32, live: 16 };
/** Long texts come in bigger pieces, or the host would take the page for lost. */
const MOST_STROKES = 40;

/** The field that a target is, holds or names. */
export function fieldOf(element: Element): HTMLElement | null {
  if (element.matches(FIELD)) return element as HTMLElement;
  const inside = element.querySelector<HTMLElement>(FIELD);
  return inside ?? element.closest('label')?.control ?? null;
}

/** False when the field does not take the text. */
export async function typeText(
  field: HTMLElement,
  text: string,
  mode: 'demo' | 'live',
  stop: AbortSignal,
): Promise<boolean> {
  if (field.matches(':disabled, [readonly]')) return false;
  field.focus({ preventScroll: true });
  if (!isTextField(field)) return typeRichText(field, text);

  const most = field.maxLength < 0 ? undefined : field.maxLength;
  const before = startOf(field);
  const all = (before + text).slice(0, most);
  if (WHOLE.test(field.type)) setValue(field, all);
  else {
    const letters = [...all.slice(before.length)];
    const piece = Math.ceil(letters.length / MOST_STROKES) || 1;
    for (let at = 0; at < letters.length; at += piece) {
      const written = letters.slice(at, at + piece);
      const key = { key: written[written.length - 1], bubbles: true };
      field.dispatchEvent(new KeyboardEvent('keydown', key));
      setValue(field, before + letters.slice(0, at).join('') + written.join(''));
      field.dispatchEvent(new KeyboardEvent('keyup', key));
      await pause(STROKE_MS[mode], stop);
    }
  }
  field.dispatchEvent(new Event('change', { bubbles: true }));
  return field.value !== '' || all === '';
}

export function clearField(field: HTMLElement): void {
  if (isTextField(field)) {
    setValue(field, '');
    field.dispatchEvent(new Event('change', { bubbles: true }));
  } else {
    field.textContent = '';
    field.dispatchEvent(new InputEvent('input', { bubbles: true }));
  }
}

/**
 * Sets the value with the browser's own setter. Some frameworks replace the one on the element, and would then miss the
 * change.
 */
export function setValue(field: TextField | HTMLSelectElement, value: string): void {
  const { set } = Object.getOwnPropertyDescriptor(Object.getPrototypeOf(field), 'value') ?? {};
  if (set) set.call(field, value);
  else field.value = value;
  field.dispatchEvent(new InputEvent('input', { bubbles: true, inputType: 'insertText' }));
}

/**
 * Where typing begins. A single-line field is emptied first. A larger one may hold the user's own text, so the new text
 * goes below it.
 */
function startOf(field: TextField): string {
  if (field instanceof HTMLInputElement) return '';
  const before = field.value.trimEnd();
  return before && `${before}\n`;
}

function typeRichText(field: HTMLElement, text: string): boolean {
  const selection = getSelection();
  selection?.selectAllChildren(field);
  selection?.collapseToEnd();
  // The only way by which editors take a text for one that was typed.
  if (document.execCommand?.('insertText', false, text)) return true;
  field.append(text);
  return field.dispatchEvent(new InputEvent('input', { bubbles: true, data: text }));
}

function isTextField(field: Element): field is TextField {
  return field instanceof HTMLInputElement || field instanceof HTMLTextAreaElement;
}
