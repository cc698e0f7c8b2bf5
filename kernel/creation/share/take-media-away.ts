import { openOutside } from '@/kernel/platform/open-outside';
import { shareDataUrl } from '@/kernel/platform/share-data-url';
import { copyText } from '@/kernel/ui/share/clipboard';

/** "handed" is a file that the device has taken. */
export type TakeAwayOutcome = 'opened' | 'handed' | 'copied' | 'missed';

/** Takes a work's media out of the app. The name is for a file, where there is no address to open. */
export async function takeMediaAway(url: string, name: string): Promise<TakeAwayOutcome> {
  // The whole picture lies in such an address: no browser opens it from outside, and no clipboard should hold it.
  if (isDataUrl(url)) return (await shareDataUrl(url, name)) ? 'handed' : 'missed';
  if (await openOutside(url)) return 'opened';
  return (await copyText(url)) ? 'copied' : 'missed';
}

export function isDataUrl(url: string): boolean {
  return /^data:/i.test(url.trim());
}
