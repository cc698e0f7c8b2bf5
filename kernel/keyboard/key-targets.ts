/**
 * Tells which targets of key events need the keys themselves. Both checks go through readTarget,
 * which turns any value, null included, into a tag, a type and a flag. What takes typing also
 * counts as eating arrow keys, but not the reverse: a range input only eats them.
 */
const NON_TYPING_INPUTS = new Set([
  'button',
  'checkbox',
  'color',
  'file',
  'image',
  'radio',
  'range',
  'reset',
  'submit',
]);
const KEY_EATING_INPUTS = new Set(['radio', 'range']);

/** Whether what a key event points at takes typed text. */
export function isTypingTarget(target: unknown): boolean {
  const { tag, type, editable } = readTarget(target);
  // An input without a type counts as typing, since HTML treats it as a text field.
  return editable || tag === 'TEXTAREA' || (tag === 'INPUT' && !NON_TYPING_INPUTS.has(type));
}

/** Whether it needs the arrow keys itself. */
export function isKeyEatingTarget(target: unknown): boolean {
  const { tag, type } = readTarget(target);
  return (
    tag === 'SELECT' || (tag === 'INPUT' && KEY_EATING_INPUTS.has(type)) || isTypingTarget(target)
  );
}

function readTarget(target: unknown): { tag: string; type: string; editable: boolean } {
  if (typeof target !== 'object' || target === null) return { tag: '', type: '', editable: false };
  const element = target as { tagName?: unknown; type?: unknown; isContentEditable?: unknown };
  return {
    tag: String(element.tagName ?? '').toUpperCase(),
    type: String(element.type ?? '').toLowerCase(),
    editable: element.isContentEditable === true,
  };
}
