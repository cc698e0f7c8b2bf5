import type { PublishableWork } from '@/kernel/bff/publications/publish-body';
import { PUBLISH_TEXTS } from '@/kernel/i18n/english/publish';
import { textsNow } from '@/kernel/i18n/texts';
import { askSignedIn } from '@/kernel/sign-in/ask-signed-in';
import { type PublishOutcome, publishWork } from './publish-work';

/** Null when the user has to sign in first; `again` is called after that. */
export function publishSignedIn(
  work: PublishableWork,
  again: () => void,
): Promise<PublishOutcome | null> {
  const intentKey = `publish:${work.jobId.trim()}`;
  const message = textsNow(PUBLISH_TEXTS).needSignIn;
  return askSignedIn({ intentKey, message, onResume: again }, () => publishWork(work));
}
