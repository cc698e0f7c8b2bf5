/*
 * Drives the page that runs an app in an iframe: opening by address or from a list, reloading,
 * closing, losing the network and meeting a second device. What the page itself shows is looked up
 * on page, while what the app draws is looked up through page$. Tests steer the backend or abort
 * its routes before the step that depends on it, then compare what the user sees with what the
 * backend received. Tests that provoke failures empty the shared errors list as their last step.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './fixtures.ts';

/**
 * A frame locator is looked up anew at each use. It can therefore be made before the page is
 * opened, and it still holds when a reload replaces the iframe.
 */
const page$ = (page: Page) => page.frameLocator('iframe');
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

test('an app runs, keeps what is done in it, starts afresh, and leads back', async ({ page }) => {
  // Gives the history a page before the app, so that there is somewhere to go when Close is
  // pressed at the end.
  await page.goto('/market');
  await page.goto('/run/app_aa9abe51ef?title=Packing%20List');
  await expect(page.getByRole('heading', { name: 'Packing List', level: 1 })).toBeVisible();
  const app = page$(page);
  await app.getByRole('checkbox', { name: 'Passport' }).check();
  await expectAccessible(page);
  await app.getByRole('button', { name: 'Say hello' }).click();
  await expect(page.getByText('Hello from the app')).toBeVisible();
  // The box ticked above has to survive this. Its state is read only after the notice, so that the
  // tick is not taken from the app as it was before the reload.
  await button(page, 'Reload app').click();
  await expect(page.getByText('App reloaded')).toBeVisible();
  await expect(app.getByRole('checkbox', { name: 'Passport' })).toBeChecked();
  await app.getByRole('button', { name: 'Close' }).click();
  await expect(page).not.toHaveURL(/run/);
});

test('an app that can not be reloaded is not called reloaded, and is still there', async ({
  page,
  backend,
  errors,
}) => {
  const things = page$(page).getByText('Things to bring');
  await page.goto('/run/app_aa9abe51ef');
  await expect(things).toBeVisible();
  await button(page, 'Reload app').click();
  await expect(page.getByText('App reloaded')).toBeVisible();
  // The notice of the good reload is waited out first. One that shows up later could then only
  // come from a reload that failed.
  await expect(page.getByText('App reloaded')).toBeHidden();
  await page.route(`${backend.url}/**`, (route) => route.abort());
  // The second round starts from a reload that has already failed. Each round waits until the
  // error is hidden, so the next one has to raise its own.
  for (const _ of ['once', 'and again']) {
    await button(page, 'Reload app').click();
    await expect(page.getByText('Couldn’t connect to the app')).toBeVisible();
    await expect(things).toBeVisible();
    await expect(page.getByText('App reloaded')).toBeHidden();
    await expect(page.getByText('Couldn’t connect to the app')).toBeHidden();
  }
  // The aborted requests are expected. splice empties the array in place, so whoever holds the
  // same array sees it empty too.
  errors.splice(0);
});

test('without an app, or with one that was taken down, there is a way on', async ({
  page,
  errors,
}) => {
  await page.goto('/run');
  await expect(button(page, 'Create')).toBeVisible();
  await page.goto('/run/demo.retired');
  await expect(page.getByText('This app was delisted')).toBeVisible();
  // Anchored at both ends, because a plain string also matches parts of a name and would accept
  // Reload app as well.
  await expect(button(page, /^Reload$/)).toBeVisible();
  await expect(page.locator('iframe')).toHaveCount(0);
  errors.splice(0);
});

test('when the catalog takes long, the user gets a way on', async ({ page, backend }) => {
  const late = { app_id: 'app_1a2b3c4d5e', title: 'Slow Boat' };
  await backend.steer({ catalog: { apps: [late], delayMs: 13_000 } });
  // Has to come before goto, so that the page starts its timers on the clock that the test
  // controls. Only the page's time is moved: after the jump of 12 seconds the backend, which waits
  // 13 real seconds, still owes its answer.
  await page.clock.install();
  await page.goto('/run/app_1a2b3c4d5e');
  await expect(page.getByText('Opening the app…')).toBeVisible();
  await page.clock.fastForward(12_000);
  await expect(page.getByText('Taking longer than usual')).toBeVisible();
  // Without the delay, the request made by Reload is answered at once and the app can open.
  await backend.steer({ catalog: { delayMs: 0 } });
  await button(page, /^Reload$/).click();
  await expect(page$(page).getByText('Things to bring')).toBeVisible();
});

test('an app that ran before is remembered, and runs without the platform', async ({
  page,
  backend,
  errors,
}) => {
  const open = async (name: string, words: string) => {
    // By an impatient finger. Opened twice, the app would be there still after Back.
    await button(page, new RegExp(`^${name}`))
      .last()
      .dblclick();
    await expect(page.getByRole('heading', { name, level: 1 })).toBeVisible();
    await expect(page$(page).getByText(words)).toBeVisible();
  };
  await page.goto('/explore?channel=apps');
  await open('Balcony Garden', 'Rosemary');
  await button(page, 'Back').click();
  await open('Tip Splitter', 'Each pays');

  // Cuts off the backend only. The pages have another address and still load, so the names and
  // apps below have to come from what the browser has kept.
  await page.route(`${backend.url}/**`, (route) => route.abort());
  await page.goto('/explore?channel=apps');
  await expect(page.getByText('Family Lineage Book').first()).toBeVisible();
  await page.goto('/');
  // The feed further down has them too.
  const opened = page
    .getByText('Recently opened')
    .locator('xpath=following::*[text()="Balcony Garden" or text()="Tip Splitter"]');
  // The app opened last stands first. The XPath takes what follows the heading in document order,
  // so the first two matches belong to this section and those of the feed come after them.
  await expect(opened.nth(0)).toHaveText('Tip Splitter');
  await expect(opened.nth(1)).toHaveText('Balcony Garden');
  await open('Tip Splitter', 'Each pays');
  errors.splice(0);
});

test('what an app hands to the assistant waits there unsent, below one’s own words', async ({
  page,
  backend,
}) => {
  await page.goto('/run/app_b41d9e7c20');
  await button(page, 'Ask the assistant').click();
  const composer = page.getByRole('textbox', { name: 'Message to the assistant' });
  // Closing the assistant must not lose this draft: the app's text is later expected on a line of
  // its own beneath it.
  await composer.fill('My own words');
  await button(page, 'Close').last().click();
  await expect(composer).toBeHidden();
  await page$(page).getByRole('button', { name: 'system.ai.open' }).click();
  await expect(composer).toHaveValue('My own words\nWhat should I count next?');
  // Read once and not polled, after the composer has shown the text that was handed over. Up to
  // here nothing may have been sent. The check after Send is polled, because the request may
  // arrive later than the field empties.
  expect(await backend.received('/v1/chat/completions')).toEqual([]);
  await button(page, 'Send').click();
  await expect(composer).toHaveValue('');
  await expect.poll(() => backend.received('/v1/chat/completions')).not.toEqual([]);
});

test('a link gives a foreign page no way into the app', async ({ page }) => {
  // Both contain /run, one as a path on a foreign host and one at the end of a data URL, so merely
  // finding that text in the address is not enough. Encoding keeps each of them whole as a single
  // query value.
  for (const url of ['https://evil.example/run/app_a', 'data:text/html,<h1>evil</h1>/run']) {
    await page.goto(`/run/app_tasks?url=${encodeURIComponent(url)}`);
    await expect(page.getByText(/evil/)).toBeHidden();
  }
});

test.describe('signed in', () => {
  test.use({ account: 'ana' });

  test('the run host knows who opens an app of the shelf, which keeps what is done', async ({
    page,
    backend,
  }) => {
    const passport = page$(page).getByRole('checkbox', { name: 'Passport' });
    await page.goto('/run/shelf.notes');
    await expect(page$(page).getByText('For Ana')).toBeVisible();
    await passport.check();
    // Requests without a body are left out, so that only those that carry a state count. Waiting
    // for one before leaving makes sure that the tick has been sent.
    const saved = async () =>
      (await backend.received('/v1/creation/apps/shelf.notes/state')).filter(({ body }) => body);
    await expect.poll(saved).not.toEqual([]);
    await page.goto('/explore');
    await page.goto('/run/shelf.notes');
    await expect(page$(page).getByText('For Ana')).toBeVisible();
    await expect(passport).toBeChecked();
  });

  test('what is done in an app without a network joins what another device has done', async ({
    page: phone,
    browser,
    storageState,
    backend,
    errors,
  }) => {
    const thing = (page: Page, name: string) => page$(page).getByRole('checkbox', { name });
    async function add(page: Page, name: string) {
      await page$(page).getByRole('textbox').fill(name);
      await page$(page).getByRole('button', { name: 'Add' }).click();
      await expect(thing(page, name)).toBeVisible();
    }
    // Returns a function, because expect.poll has to ask again on each try. A name counts as
    // posted once it appears in the body of a state request.
    const posted = (name: string) => async () =>
      (await backend.received('/v1/creation/apps/app_aa9abe51ef/state')).filter(({ body }) =>
        body.includes(name),
      );
    await phone.goto('/run/app_aa9abe51ef');
    await add(phone, 'Tent');
    await expect.poll(posted('Tent')).not.toEqual([]);
    // Set only after Tent has reached the backend, since the laptop has to find it there. From
    // here on the phone can't send, so Lamp exists on the phone alone.
    await phone.route(`${backend.url}/v1/creation/apps/**`, (route) => route.abort());
    await add(phone, 'Lamp');

    // A context of its own stands for another device: it starts from the same stored sign-in but
    // shares nothing that the phone stores later.
    const laptop = await (await browser.newContext({ storageState })).newPage();
    await laptop.goto(phone.url());
    await expect(thing(laptop, 'Tent')).toBeVisible();
    await add(laptop, 'Rope');
    await expect.poll(posted('Rope')).not.toEqual([]);

    // Still cut off, so Lamp can only come from the phone's own storage. After unroute the next
    // reload has to join all three names, and the laptop then shows that Lamp was sent on.
    await phone.reload();
    await expect(thing(phone, 'Lamp')).toBeVisible();
    await phone.unroute(`${backend.url}/v1/creation/apps/**`);
    await phone.reload();
    for (const name of ['Tent', 'Lamp', 'Rope']) await expect(thing(phone, name)).toBeVisible();
    await laptop.reload();
    await expect(thing(laptop, 'Lamp')).toBeVisible();
    await laptop.context().close();
    errors.splice(0);
  });

  test('the run host’s answer is shown also where it can’t be read, and done without where it is no', async ({
    page,
    backend,
    errors,
  }) => {
    // Runs before the page's own scripts at each navigation. Only the session request is rejected,
    // with a TypeError as fetch gives when an answer may not be read; other requests go through.
    await page.addInitScript(() => {
      const ask = window.fetch;
      window.fetch = (address, init) =>
        String(address).includes('/mobile/session/consume')
          ? Promise.reject(new TypeError('Not for scripts of others'))
          : ask(address, init);
    });
    await page.goto('/run/shelf.notes');
    await expect(page$(page).getByText('For Ana')).toBeVisible();
    // The same app is now opened without a session: it still runs, but greets nobody by name.
    await backend.steer({ runHost: { refusesSessions: true } });
    await page.goto('/run/shelf.notes');
    await expect(page$(page).getByText('For you')).toBeVisible();
    errors.splice(0);
  });

  test('an app that is being made is entered once it is there', async ({ page, backend }) => {
    // The id returns in the address as job_cd34. Four seconds of making leave time to see a
    // percentage before the app can be entered.
    const job = { id: 'cd34', kind: 'code', title: 'Picnic', prompt: 'Plan a picnic', seconds: 4 };
    await backend.steer({ creation: { jobs: [{ ...job, ends: 'completed' }] } });
    await page.goto('/run/job_cd34?forging=1&title=Picnic');
    await expect(page.getByText(/\d+\s?%/).first()).toBeVisible();
    await button(page, /Enter|Open/).click();
    await expect(page$(page).getByText('Things to bring')).toBeVisible();
    // Once entered, the app has to open again from the address that is left, without a second
    // press on Enter.
    await page.reload();
    await expect(page$(page).getByText('Things to bring')).toBeVisible();
  });
});
