type KeyTier = 'layer' | 'screen' | 'app';

export interface KeyShot {
  key: string;
  meta: boolean;
  ctrl: boolean;
  alt: boolean;
  shift: boolean;
  repeat: boolean;
  target: unknown;
}

/** Answers whether it handled the key. */
type KeyHandler = (shot: KeyShot) => boolean;

/** What a source of keys hands over; a browser's own key event fits. */
interface KeyDownEvent {
  key?: string;
  keyCode?: number;
  isComposing?: boolean;
  metaKey?: boolean;
  ctrlKey?: boolean;
  altKey?: boolean;
  shiftKey?: boolean;
  repeat?: boolean;
  target?: unknown;
  preventDefault?: () => void;
}

/** What input methods report for every key of a text that is still being composed. */
const COMPOSING_KEY_CODE = 229;

const handlers: Record<KeyTier, KeyHandler[]> = { layer: [], screen: [], app: [] };

export function addKeyHandler(tier: KeyTier, handler: KeyHandler): () => void {
  // An entry of its own, so that a handler added twice is also removed twice.
  const entry: KeyHandler = (shot) => handler(shot);
  handlers[tier] = [...handlers[tier], entry];
  return () => {
    handlers[tier] = handlers[tier].filter((known) => known !== entry);
  };
}

/** To be called by a source of key events. So far there is none, on the phone or in the browser. @public */
export function dispatchKeyDown(event: KeyDownEvent): boolean {
  if (event.isComposing || event.keyCode === COMPOSING_KEY_CODE) return false;
  const shot = readShot(event);
  const asked = [...handlers.app, ...handlers.screen, ...handlers.layer].reverse();
  const handled = asked.some((handler) => handler(shot));
  if (handled) event.preventDefault?.();
  return handled;
}

function readShot(event: KeyDownEvent): KeyShot {
  return {
    key: event.key ?? '',
    meta: event.metaKey ?? false,
    ctrl: event.ctrlKey ?? false,
    alt: event.altKey ?? false,
    shift: event.shiftKey ?? false,
    repeat: event.repeat ?? false,
    target: event.target,
  };
}
