import {
  promisePublishIntent,
  settledAutoPublish,
} from '@/kernel/creation/publish/publish-intents';
import type { WorkspaceBucket } from '@/kernel/workspace/bucket';
import { leaveOutOfPrompt } from './kept-prompt';

interface AcceptedWork {
  jobId: string;
  /** The user's own. */
  words: string;
  /** At the press the user wanted it published. */
  publish: boolean;
  /** Whose it is, should the sign-in have expired since. */
  bucket: WorkspaceBucket;
}

/**
 * A work of the composer's text was taken on, while others of the same text may still wait. From now on its words are
 * not ordered again, whatever ends the app or the sign-in. Resolves to whether it will be published once it is finished:
 * only if that was wanted at the press and still is.
 */
export async function acceptWork(work: AcceptedWork): Promise<boolean> {
  const { jobId, words, publish, bucket } = work;
  const leaving = leaveOutOfPrompt(words, bucket);
  const isPromised = publish && (await settledAutoPublish());
  if (isPromised) await promisePublishIntent(jobId);
  await leaving;
  return isPromised;
}
