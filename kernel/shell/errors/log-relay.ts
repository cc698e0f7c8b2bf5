/*
 * Puts a wrapper around React Native's global error handler and around `console.error`; each one
 * calls `relay` first and then the function it replaced. Both share the count and the `relaying`
 * flag, so the limit holds for their sum.
 */
import { LogBox } from 'react-native';
import { createOnce } from '@/kernel/signals/single-flight';
import { track } from '@/kernel/telemetry/track';

/**
 * Counts for as long as the module lives, since `relayed` is never set back.
 */
const MOST_RELAYED = 24;
const LONGEST_REASON = 96;

type LogKind = 'fatal' | 'error' | 'console';

let relayed = 0;
let relaying = false;

/** Reports uncaught errors and console errors, which are otherwise handled as before. */
export const installLogRelay = createOnce(() => {
  LogBox.ignoreAllLogs(false);
  relayUncaughtErrors();
  relayConsoleErrors();
});

function relayUncaughtErrors(): void {
  // React Native's own; a browser has none.
  if (typeof ErrorUtils === 'undefined') return;
  // Read before the new handler is set, or that one would call itself.
  const previous = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error: unknown, isFatal?: boolean) => {
    relay(isFatal ? 'fatal' : 'error', reasonOf(error));
    previous?.(error, isFatal);
  });
}

function relayConsoleErrors(): void {
  const target = globalThis.console;
  const previous = target.error;
  target.error = (...args: unknown[]) => {
    relay('console', 'console_error');
    previous.apply(target, args);
  };
}

/**
 * Yields the name alone, not the message: a `TypeError` gives `TypeError`, a thrown text gives
 * `string`.
 */
function reasonOf(error: unknown): string {
  const name = error instanceof Error ? error.name : typeof error;
  return name.replace(/[^\w.:-]/g, '').slice(0, LONGEST_REASON) || 'unknown';
}

function relay(kind: LogKind, reasonCode: string): void {
  // Reporting may itself log an error.
  if (relaying || relayed >= MOST_RELAYED) return;
  relaying = true;
  relayed += 1;
  track('client_log', { kind, result: 'failure', reasonCode });
  relaying = false;
}
