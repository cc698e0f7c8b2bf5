/*
 * Turns the platform's app state changes into two signals, leaving and returning. Both share one
 * platform listener, which is added with the first subscription and removed with the last.
 */
import { AppState } from 'react-native';
import { createBroadcast } from './broadcast';
import { msSince } from './elapsed';

const leaves = createBroadcast();
const returns = createBroadcast<number>();
/**
 * Zero means the app is not away. A repeated 'background' therefore keeps the first time, and an
 * 'active' without a 'background' before it tells nobody.
 */
let leftAt = 0;
let binding: { remove(): void } | null = null;

export function subscribeForegroundLeave(listener: () => void): () => void {
  // The fresh wrapper lets one function subscribe twice; the set of listeners would otherwise
  // merge them.
  return bound(leaves.subscribe(() => listener()));
}

/** The listener hears for how many milliseconds the app was away. */
export function subscribeForegroundReturn(listener: (awayMs: number) => void): () => void {
  return bound(returns.subscribe((awayMs) => listener(awayMs)));
}

function bound(unsubscribe: () => void): () => void {
  bind();
  return () => {
    unsubscribe();
    if (leaves.listening() === 0 && returns.listening() === 0) release();
  };
}

function bind(): void {
  if (binding) return;
  try {
    binding = AppState.addEventListener('change', onStateChange);
  } catch {
    // Stays unbound: the next subscription tries again.
  }
}

function release(): void {
  binding?.remove();
  binding = null;
  leftAt = 0;
}

function onStateChange(state: string): void {
  if (state === 'background' && leftAt === 0) {
    leftAt = Date.now();
    leaves.emit();
  } else if (state === 'active' && leftAt !== 0) {
    const awayMs = msSince(leftAt);
    leftAt = 0;
    returns.emit(awayMs);
  }
}
