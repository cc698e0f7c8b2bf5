import { useEffect, useState } from 'react';
import { appStateName } from '@/kernel/apps/app-values/account-place';
import { type AppValue, appValue } from '@/kernel/apps/app-values/app-value';
import { parseJson } from '@/kernel/net/parse-json';
import { isRecord } from '@/kernel/net/values';
import { workspaceCacheBucket } from '@/kernel/workspace/bucket';

const QUIET_MS = 350;

type HandBack = (state: unknown) => void;

/**
 * Keeps the state of a running app, where its page finds it at the next run, on each device of the account. What comes
 * from elsewhere while the app runs is handed back.
 */
export function useRunStateSync(appId: string | null | undefined, handBack: HandBack = () => {}) {
  const [run] = useState(() => createRun(handBack));
  useEffect(() => run.leave, [run]);
  return {
    /** "before": what the page made the state of, where it says so. */
    syncAppState(state: unknown, before?: unknown): void {
      if (appId && state) run.save(appId, state, before);
    },
    async pullAppState(): Promise<unknown> {
      return appId ? run.pull(appId) : null;
    },
  };
}

function createRun(handBack: HandBack) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let value: AppValue | null = null;
  /** The state that the page last sent or received. Its next state is based on this one. */
  let known: string | null = null;
  /**
   * Set while the page waits for its state. News that arrives meanwhile is put in here instead of being sent
   * separately.
   */
  let answer: { text: string | null } | null = null;
  let unsubscribe = () => {};

  /** Follows the stored state of the app, and starts anew when the account has changed. */
  function follow(appId: string): AppValue {
    const bucket = workspaceCacheBucket();
    const present = appValue(appStateName(appId, bucket), bucket);
    if (present !== value) {
      unsubscribe();
      value = present;
      known = null;
      unsubscribe = present.subscribe((text) => {
        if (answer) answer.text = text;
        const state = answer ? null : take(text);
        if (state) handBack(state);
      });
    }
    return present;
  }

  /** Returns what to send to the page, or null if the page already has it. */
  function take(text: string | null): unknown {
    if (text === null || text === known) return null;
    known = text;
    return parseJson(text);
  }

  return {
    async pull(appId: string): Promise<unknown> {
      const present = follow(appId);
      known = null;
      const own = await present.read();
      answer = own;
      const asking = present.sync();
      // This device has no state yet, so wait for the account's.
      if (own.text === null) await asking;
      if (answer === own) answer = null;
      return take(own.text);
    },

    save(appId: string, state: unknown, before: unknown): void {
      const present = follow(appId);
      const own = textOf(state);
      const made = before === undefined ? known : textOf(before);
      known = own;
      void present.change(own, made);
      clearTimeout(timer);
      // Sent a little later, even if the user has left the app by then.
      timer = setTimeout(() => void present.sync(true), QUIET_MS);
    },

    leave(): void {
      unsubscribe();
      value = null;
    },
  };
}

function textOf(state: unknown): string {
  return JSON.stringify((isRecord(state) && 'state' in state ? state.state : state) || {});
}
