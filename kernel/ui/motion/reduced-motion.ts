import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';
import { createBroadcast } from '@/kernel/signals/broadcast';

const changes = createBroadcast();
let reduced = false;
let watching = false;

/** Whether the person asked the system for less motion. Things then appear and go without travelling. */
export function useReducedMotion(): boolean {
  return useSyncExternalStore(subscribe, readReduced, readReduced);
}

function readReduced(): boolean {
  return reduced;
}

function subscribe(listener: () => void): () => void {
  watch();
  return changes.subscribe(listener);
}

// Once asked for, it is watched for good: nearly every screen moves something.
function watch(): void {
  if (watching) return;
  watching = true;
  AccessibilityInfo.addEventListener('reduceMotionChanged', keep);
  AccessibilityInfo.isReduceMotionEnabled().then(keep, () => {});
}

function keep(next: boolean): void {
  if (next === reduced) return;
  reduced = next;
  changes.emit();
}
