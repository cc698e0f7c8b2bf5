import { useEffect, useRef, useState } from 'react';
import type { CreateJob } from '@/kernel/creation/jobs/create-job';
import type { CreateOptions } from '@/kernel/creation/jobs/sent-wishes';
import { cancelCreateJob } from '@/kernel/creation/jobs/start-job';
import { splitIntoSubtasks } from '@/kernel/creation/split/split-prompt';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { textsNow } from '@/kernel/i18n/texts';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { cancelResumeAfterSignIn } from '@/kernel/session/resume-after-sign-in';
import { askSignedIn } from '@/kernel/sign-in/ask-signed-in';
import type { CreateCategory } from '@/kernel/surfaces/links/create-category';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { stillCurrentWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { mayRun } from './run-checks';
import { submitCreateRun } from './submit-run';

/** The text in the composer, as far as a run takes it away and brings it back. */
interface PromptHolder {
  take: () => number;
  giveBack: (text: string, taken?: number) => void;
  retire: (text: string) => void;
}

interface CreateRunOptions {
  category: CreateCategory;
  prompt: PromptHolder;
  /** Called with the accepted jobs, at least one, and the prompt of the first. */
  onStarted: (jobs: readonly CreateJob[], wish: string) => void;
}

interface Run {
  text: string;
  /** The text's number in the composer. */
  taken: number;
  /** Whose text it is. */
  bucket: string;
  controller: AbortController;
}

const INTENT = 'create.composer.generate';

/**
 * Makes jobs of the text in the composer, one run at a time. It belongs to the screen and not to the composer: who
 * looks at the history meanwhile finds the text there again when nothing has come of it.
 */
export function useCreateRun({ category, prompt, onStarted }: CreateRunOptions) {
  const [isRunning, setRunning] = useState(false);
  const current = useRef<Run | null>(null);
  const { loginRequired } = useTexts().create;
  useEffect(() => () => cancelResumeAfterSignIn(INTENT), []);

  async function start(text: string, params: CreateOptions): Promise<void> {
    const parts = splitIntoSubtasks(text, category);
    if (current.current || !mayRun(text, category, parts.length)) return;
    const bucket = workspaceCacheBucket();
    const taken = prompt.take();
    const run: Run = { text, taken, bucket, controller: new AbortController() };
    const { signal } = run.controller;
    current.current = run;
    setRunning(true);

    if (parts.length > 1) {
      showToast(interpolate(textsNow(CREATION_TEXTS).submit.split, { count: parts.length }));
    }
    const answers = await Promise.all(
      parts.map((part) => submitCreateRun(part.kind, part.prompt, { ...params, signal })),
    );
    const jobs = answers.filter((job) => job !== null);
    if (signal.aborted) {
      // These jobs were accepted before the user stopped the run.
      for (const { id } of jobs) void cancelCreateJob(id);
      return;
    }
    current.current = null;
    setRunning(false);
    // Another account is signed in now. The text stays on the device for the user who wrote it.
    if (!stillCurrentWorkspace(bucket)) return;

    const failed = parts.filter((_, at) => !answers[at]).map((part) => part.prompt);
    const first = parts.find((_, at) => answers[at]);
    if (!first) {
      prompt.giveBack(text, taken);
      return;
    }
    prompt.retire(text);
    if (failed.length > 0) prompt.giveBack(failed.join('\n'));
    onStarted(jobs, first.prompt);
  }

  return {
    isRunning,
    /** Asks to sign in first, and then goes on by itself. */
    request(text: string, params: CreateOptions) {
      const wish = text.trim();
      if (wish) runSignedIn(loginRequired, () => start(wish, params));
    },
    stop() {
      const run = current.current;
      if (!run) return;
      run.controller.abort();
      current.current = null;
      setRunning(false);
      if (stillCurrentWorkspace(run.bucket)) prompt.giveBack(run.text, run.taken);
    },
  };
}

function runSignedIn(message: string, run: () => Promise<void>): void {
  const onResume = () => runSignedIn(message, run);
  void askSignedIn({ intentKey: INTENT, message, onResume }, run);
}

export type CreateRun = ReturnType<typeof useCreateRun>;
