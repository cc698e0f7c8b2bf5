import { frameDocument } from './frame-document';
import { readFrameStorage } from './frame-storage';
import type { PageViewProps } from './page-view-types';

/** What the frame shows. Scripts get into a "document" alone: any other page is closed to the app. */
export type FramePage =
  | { kind: 'document'; html: string }
  | { kind: 'address'; uri: string }
  | { kind: 'form'; uri: string; form: string };

/** Null when there is no such page, or it leads to where it may not be loaded from. */
export async function openFramePage({
  source,
  script,
  storageName,
  isFresh,
  mayOpen,
}: PageViewProps): Promise<FramePage | null> {
  if ('form' in source && source.form !== undefined) {
    return { kind: 'form', uri: source.uri, form: source.form };
  }
  const page = 'html' in source ? source : await fetchPage(source.uri, isFresh);
  if (page === 'closed' && 'uri' in source) return { kind: 'address', uri: source.uri };
  if (!page || page === 'closed') return null;
  // An allowed host may lead on to any other.
  if (!('html' in source) && !mayOpen(page.baseUrl)) return null;
  const kept = JSON.stringify(await readFrameStorage(storageName));
  return { kind: 'document', html: frameDocument({ ...page, kept, script }) };
}

/** "closed" for a page that can be shown but not read: its host does not let scripts of others have it. */
async function fetchPage(uri: string, isFresh: boolean) {
  const cache = isFresh ? 'no-store' : 'default';
  try {
    const response = await fetch(uri, { credentials: 'omit', cache });
    return response.ok ? { html: await response.text(), baseUrl: response.url || uri } : null;
  } catch {
    const answers = fetch(uri, { credentials: 'omit', mode: 'no-cors' });
    return answers.then(
      () => 'closed' as const,
      () => null,
    );
  }
}
