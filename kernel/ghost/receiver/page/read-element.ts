import { NEVER_TAP_SLOTS } from '@/kernel/ghost/script/slots';

export type TextField = HTMLInputElement | HTMLTextAreaElement;

const TAG_ROLES: Readonly<Record<string, string>> = {
  a: 'link',
  button: 'button',
  h1: 'heading',
  h2: 'heading',
  h3: 'heading',
  img: 'img',
  li: 'listitem',
  select: 'combobox',
  textarea: 'textbox',
};
const INPUT_ROLES: Readonly<Record<string, string>> = {
  button: 'button',
  checkbox: 'checkbox',
  radio: 'radio',
  range: 'slider',
  reset: 'button',
  submit: 'button',
};
const STATES = ['aria-checked', 'aria-pressed', 'aria-selected', 'aria-expanded'];
const SECRET_WORDS = /password|one-time-code|\bcc-/;

export const tidy = (text: string | null | undefined) => (text ?? '').replace(/\s+/g, ' ').trim();

export function slotsOf(element: Element): string[] {
  return tidy(element.getAttribute('data-gt-slot')).split(' ').filter(Boolean);
}

/** By the element's own mark or that of one around it. A mark that warns comes before all others. */
export function slotAround(element: Element): string | undefined {
  const slots: string[] = [];
  for (let at: Element | null = element; at; at = at.parentElement) slots.push(...slotsOf(at));
  return slots.find((slot) => NEVER_TAP_SLOTS.has(slot)) ?? slots[0];
}

export function roleOf(element: Element): string {
  const tag = element.tagName.toLowerCase();
  if (tag === 'input') {
    const { type } = element as HTMLInputElement;
    return element.getAttribute('role') ?? INPUT_ROLES[type] ?? 'textbox';
  }
  return element.getAttribute('role') ?? TAG_ROLES[tag] ?? '';
}

/** What a screen reader would call it. */
export function nameOf(element: Element): string {
  const named = element
    .getAttribute('aria-labelledby')
    ?.split(/\s+/)
    .map((id) => document.getElementById(id)?.textContent)
    .join(' ');
  const labels = 'labels' in element ? (element as TextField).labels : null;
  const words = [
    element.getAttribute('aria-label'),
    named,
    labels?.[0]?.textContent,
    element.getAttribute('alt'),
    element.getAttribute('placeholder'),
    textOf(element),
    element.getAttribute('title'),
  ];
  return words.map(tidy).find(Boolean) ?? '';
}

export function isShown(element: Element): boolean {
  return element.getClientRects().length > 0 && getComputedStyle(element).visibility !== 'hidden';
}

/** Passwords, codes and cards never leave the page. */
export function isSecret(element: Element): boolean {
  if (!(element instanceof HTMLInputElement)) return false;
  return element.type === 'password' || SECRET_WORDS.test(element.autocomplete ?? '');
}

/** As a person reads it: the text of a field is what stands in it. */
export function textOf(element: Element): string {
  if (isSecret(element)) return '';
  if (element instanceof HTMLSelectElement) return tidy(element.selectedOptions[0]?.text);
  if (element instanceof HTMLInputElement || element instanceof HTMLTextAreaElement) {
    return tidy(element.value);
  }
  // biome-ignore lint/performance/useDomNodeTextContent: only what is drawn can be read
  return tidy((element as HTMLElement).innerText ?? element.textContent);
}

/** Whether it is on, for what can be on or off. */
export function stateOf(element: Element): boolean | null {
  if (element instanceof HTMLInputElement && /^(checkbox|radio)$/.test(element.type)) {
    return element.checked;
  }
  const state = STATES.map((name) => element.getAttribute(name)).find((value) => value !== null);
  return state === undefined || state === null ? null : state === 'true';
}

export function readValue(element: Element): unknown {
  if (isSecret(element)) return null;
  if (element instanceof HTMLSelectElement || element instanceof HTMLTextAreaElement) {
    return element.value;
  }
  const state = stateOf(element);
  if (state !== null) return state;
  return element instanceof HTMLInputElement ? element.value : textOf(element);
}
