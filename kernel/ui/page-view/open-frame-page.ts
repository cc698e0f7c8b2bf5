import { randomHex } from '@/kernel/platform/random-hex';
import { frameDocument } from './frame-document';
import { readFrameStorage } from './frame-storage';
import type { PageViewProps } from './page-view-types';

/**
 * What the frame shows. Scripts get into a "document" alone: any other page is closed to the app. Each opening has a key
 * of its own, also when it is of the same page.
 */
export type FramePage = { key: string } & (
  | { kind: 'document'; html: string }
  | { kind: 'address'; uri: string }
  | { kind: 'form'; uri: string; form: string }
);

/** Null when there is no such page, or it leads to where it may not be loaded from. */
export async function openFramePage({
  source,
  script,
  storageName,
  isFresh,
  mayOpen,
}: PageViewProps): Promise<FramePage | null> {
  const key = randomHex(16);
  const page = 'html' in source ? source : await fetchPage(source, isFresh);
  if (page && 'kind' in page) return { key, ...page };
  if (!page) return null;
  // An allowed host may lead on to any other.
  if (!('html' in source) && !mayOpen(page.baseUrl)) return null;
  const kept = JSON.stringify(await readFrameStorage(storageName));
  return { key, kind: 'document', html: frameDocument({ ...page, key, kept, script }) };
}

/** Fetches the text of a page. Where the host doesn't let other sites read it, gives only the way to show it. */
async function fetchPage({ uri, form }: { uri: string; form?: string }, isFresh: boolean) {
  const cache = isFresh ? 'no-store' : 'default';
  try {
    const response = await fetch(uri, { credentials: 'omit', cache, ...postOf(form) });
    return response.ok ? { html: await response.text(), baseUrl: response.url || uri } : null;
  } catch {
    if (form !== undefined) return { kind: 'form' as const, uri, form };
    const answers = fetch(uri, { credentials: 'omit', mode: 'no-cors' });
    return answers.then(
      () => ({ kind: 'address' as const, uri }),
      () => null,
    );
  }
}

/**
 * A form may be good for one time only. With a header that no form has, the browser asks the host first whether the
 * answer may be read: where it may not, the form has not been sent and can still go out from the frame.
 */
function postOf(form: string | undefined): RequestInit {
  if (form === undefined) return {};
  const headers = { 'Cache-Control': 'no-cache' };
  return { method: 'POST', headers, body: new URLSearchParams(form) };
}
