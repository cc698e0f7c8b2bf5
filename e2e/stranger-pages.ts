import type { Page } from '@playwright/test';

/** The page of the micro-app in front. */
export const app = (page: Page) => page.frameLocator('iframe').last();

export const runOf = (id: string, query: Record<string, string>) =>
  `/run/${id}?${new URLSearchParams(query)}`;

/**
 * Puts a page beside the real ones, where anybody can have theirs. What it finds stands in its "main". One that is not
 * readable can be shown, but gets no script of the app's.
 */
export async function publish(page: Page, url: string, script: string, isReadable = true) {
  const body = `<html><body><main></main><script>
    const say = (...words) => document.querySelector('main').append(words.map((it) => JSON.stringify(it)).join(' ') + ' ');
    (async () => { ${script} })();
  </script></body></html>`;
  const headers: Record<string, string> = isReadable ? { 'access-control-allow-origin': '*' } : {};
  await page.route(
    ({ href }) => href.startsWith(url),
    (route) => route.fulfill({ body, contentType: 'text/html', headers }),
  );
  return url;
}
