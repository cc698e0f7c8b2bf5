import type { GhostStep, GhostTarget } from '@/kernel/ghost/script/script-types';
import { isSecret, isShown, nameOf, roleOf, slotsOf, textOf } from './read-element';

/** Tells each thing that the user does as a step that would do it again. */
export function recordSteps(tell: (step: GhostStep) => void): () => void {
  function onClick({ target, isTrusted }: MouseEvent) {
    if (!isTrusted || !(target instanceof Element)) return;
    const pressed = target.closest('button, a[href], [role], [data-gt], [data-gt-slot]') ?? target;
    if (!pressed.matches('input, textarea, select')) tell({ op: 'tap', target: targetOf(pressed) });
  }
  function onChange({ target, isTrusted }: Event) {
    if (!isTrusted || !(target instanceof Element) || isSecret(target)) return;
    const isList = target instanceof HTMLSelectElement;
    const text = textOf(target);
    if (isList) tell({ op: 'select', target: targetOf(target), value: text });
    else if (target.matches('[type=checkbox], [type=radio]')) {
      tell({ op: 'toggle', target: targetOf(target), state: (target as HTMLInputElement).checked });
    } else tell({ op: 'type', target: targetOf(target), text });
  }
  document.addEventListener('click', onClick, true);
  document.addEventListener('change', onChange, true);
  return () => {
    document.removeEventListener('click', onClick, true);
    document.removeEventListener('change', onChange, true);
  };
}

/** By the page's own marks where it has them. */
function targetOf(element: Element): GhostTarget {
  const gt = element.getAttribute('data-gt');
  if (gt) return { gt };
  const [slot] = slotsOf(element);
  if (slot) {
    const alike = [...document.querySelectorAll('[data-gt-slot]')].filter(
      (one) => slotsOf(one).includes(slot) && isShown(one),
    );
    const marked = element.getAttribute('data-gt-nth');
    return { slot, nth: marked === null ? alike.indexOf(element) : Number(marked) };
  }
  const role = roleOf(element);
  const name = nameOf(element);
  if (role && name) return { role, name };
  const { left, top, width, height } = element.getBoundingClientRect();
  const share = (value: number) => Math.min(Math.max(value, 0), 1);
  return {
    point: {
      x: share((left + width / 2) / innerWidth),
      y: share((top + height / 2) / innerHeight),
    },
  };
}
