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
  /** What the page has last said or been handed: its next state is made of that. */
  let known: string | null = null;
  /** While the page waits for an answer, that is the place for news. */
  let answer: { text: string | null } | null = null;
  let unsubscribe = () => {};

  /** Another account has a state of its own. */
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

  /** Null for what the page knows already. */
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
      // On a new device there is nothing to show meanwhile.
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
      // It goes out even when the app has been left meanwhile.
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
