/*
 * Starts the app under poor conditions: without its backend, with scripts missing, and in other
 * languages. Routes on the page abort chosen requests, and they have to be in place before the
 * navigation they are meant for. An aborted request leaves a report with `ERR_FAILED` in `errors`;
 * the tests drop those reports, and two of them still fail on any other.
 */
import type { Page } from '@playwright/test';
import { expect, GROUNDS, test } from './fixtures.ts';

const assistantButton = (page: Page) =>
  page.getByRole('button', { name: 'AI Assistant', exact: true });

/** The platform is gone; what a page then writes to its console is the browser's own report. */
async function cutOff(page: Page, backendUrl: string) {
  // Only addresses under the backend's are cut off. The app's own files still load, which is why a
  // reload works afterwards.
  await page.route(`${backendUrl}/**`, (route) => route.abort());
}

test('the app starts without its backend, and says nothing of it', async ({
  page,
  backend,
  errors,
}) => {
  await cutOff(page, backend.url);
  await page.goto('/');
  // Waiting for the heading first gives the check for alerts something to stand on, as an empty
  // page has none either.
  await expect(page.getByRole('heading', { name: 'Core spaces' })).toBeVisible();
  await page.getByRole('tab', { name: 'Today' }).click();
  await expect(page.getByRole('heading', { name: 'Today', exact: true })).toBeVisible();
  await expect(page.getByRole('alert')).toHaveCount(0);
  expect(errors.splice(0).filter((error) => !error.includes('ERR_FAILED'))).toEqual([]);
});

test('what the server switched off stays off when the next start finds no server', async ({
  page,
  backend,
  errors,
}) => {
  await page.goto('/');
  // Shows that the button is there by default. Without this its absence later would prove nothing.
  await expect(assistantButton(page)).toBeVisible();
  await backend.steer({ mobile: { modules: { 'assistant.fab': 'off' } } });
  await page.reload();
  // The button comes late, so its absence says nothing before the app knows of the server's wish.
  const kept = () => page.evaluate(() => JSON.stringify({ ...localStorage }));
  // The whole storage is searched as one text, so the test does not depend on the key under which
  // the app keeps the setting.
  await expect.poll(kept).toContain('assistant.fab');
  await expect(assistantButton(page)).toBeHidden();

  await cutOff(page, backend.url);
  // The button comes late, and a check for its absence passes at once. Waiting for a quiet network
  // gives it time to appear if it were going to.
  await page.reload({ waitUntil: 'networkidle' });
  await expect(page.getByRole('heading', { name: 'Core spaces' })).toBeVisible();
  await expect(assistantButton(page)).toBeHidden();
  errors.splice(0);
});

test('before the app has come, the page has its ground; a screen missed on the way can be had again', async ({
  page,
  errors,
}) => {
  const groundOfPage = () =>
    page.evaluate(() => getComputedStyle(document.documentElement).backgroundColor);
  // With the script files aborted, the colour has to come from what the page brings along itself.
  await page.route('**/*.js', (route) => route.abort());
  for (const colorScheme of ['dark', 'light'] as const) {
    await page.emulateMedia({ colorScheme });
    await page.goto('/');
    expect(await groundOfPage()).toBe(GROUNDS[colorScheme]);
  }

  // Takes the same pattern as the `route` call, because a route is found again by it.
  await page.unroute('**/*.js');
  // Only the part with the Today screen fails, so the app itself starts and can offer another try.
  await page.route('**/today-screen-*.js', (route) => route.abort());
  await page.goto('/');
  await page.getByRole('tab', { name: 'Today' }).click();
  const tryAgain = page.getByRole('button', { name: 'Try again' });
  await expect(tryAgain).toBeVisible();
  // The way has to be free before the click, and the click has to fetch the file anew and not
  // repeat the earlier failure.
  await page.unroute('**/today-screen-*.js');
  await tryAgain.click();
  await expect(page.getByRole('heading', { name: 'Today', exact: true })).toBeVisible();
  expect(errors.splice(0).filter((error) => !error.includes('ERR_FAILED'))).toEqual([]);
});

// `de-AT` has to find its way to `de`. For `uk-UA` nothing is fetched and the tab keeps its
// English label.
for (const { locale, home, fetched } of [
  { locale: 'de-AT', home: 'Start', fetched: ['de'] },
  { locale: 'uk-UA', home: 'Home', fetched: [] },
]) {
  test.describe(locale, () => {
    test.use({ locale });

    test('the first screen speaks the language of the browser, and only that is fetched', async ({
      page,
    }) => {
      const languages = new Set<string>();
      // Listens before the navigation, since the file with the language is among the first
      // requests.
      page.on('request', (request) => {
        const name = /\/([a-z-]+)-[0-9a-f]{32}\.js/.exec(request.url())?.[1] ?? '';
        // A file named `zh-hant-`, 32 hex digits and `.js` gives `zh-hant`. Names of other parts
        // do not match the list and are passed over.
        if (/^(de|fr|ja|zh|zh-hant)$/.test(name)) languages.add(name);
      });
      await page.goto('/');
      await expect(page.getByRole('tab', { name: home, exact: true })).toBeVisible();
      expect([...languages]).toEqual(fetched);
      // A text without a translation shows in English, never as its key.
      expect(await page.locator('body').innerText()).not.toMatch(/\b[a-z]+\.[a-z]+[A-Z]\w*/);
    });
  });
}
