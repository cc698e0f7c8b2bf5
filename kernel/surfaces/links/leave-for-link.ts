import { copyText } from '@/kernel/ui/share/clipboard';
import { plainUrl } from './href-rules';
import { openHref } from './open-href';

interface LeaveTexts {
  failed: string;
  /** The link couldn't be opened, and lies on the clipboard instead. */
  failedCopied: string;
  failedAt: (address: string) => string;
}

/** Follows a link that leads out of the app. Resolves to what there is to tell the user, null when it opened. */
export async function leaveForLink(
  href: string | null | undefined,
  { failed, failedCopied, failedAt }: LeaveTexts,
): Promise<string | null> {
  if (!href) return failed;
  if (await openHref(href)) return null;
  return (await copyText(href)) ? failedCopied : failedAt(plainUrl(href));
}
