import { joinSources } from '@/kernel/signals/joined-source';
import { runWhenIdle } from '@/kernel/signals/run-when-idle';
import { createOnce } from '@/kernel/signals/single-flight';
import { createLateCode } from '@/kernel/surfaces/screens/late-code';
import { deletionRuns, type UnansweredDeletion, unansweredDeletions } from './unanswered-deletion';

const ASKING = createLateCode(async () => (await import('./ask-what-stays')).askWhatStays);

/** The deletion that runs here tells by itself what came of it. */
const toAskAbout = joinSources(
  unansweredDeletions,
  deletionRuns,
  (all, isRunning) => (!isRunning && all?.[0]) || null,
);

/**
 * Asks whoever is no longer signed in what becomes of the data of an account that may be deleted. The question goes when
 * somebody signs in, and when it was answered in another tab.
 */
export const bindUnansweredDeletions = createOnce(() => {
  let asked: string | undefined;
  let question = new AbortController();

  function follow(next: UnansweredDeletion | null): void {
    if (next?.account === asked) return;
    asked = next?.account;
    question.abort();
    question = new AbortController();
    if (next) void ask(next, question.signal).catch(() => undefined);
  }
  // The first screen comes first.
  runWhenIdle(() => toAskAbout.subscribe(follow));
});

async function ask(deletion: UnansweredDeletion, until: AbortSignal): Promise<void> {
  await (await ASKING.load())(deletion, until);
}
