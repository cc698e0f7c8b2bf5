/*
 * Plays long journeys through the app in a real browser, mostly as a signed-in account and once as
 * a guest, against a backend that each test can steer and question. The helpers at the top find
 * controls by role and name, and the ones for buttons and fields keep to the front layer, since
 * covered screens stay in the page. Tests drive the app through its interface, then check what the
 * screen shows, what the backend received, or what a second device sees. Steering comes before the
 * step that depends on it, and each step waits for a visible result before the next.
 */
import type { Browser, Page } from '@playwright/test';
import { expect, listWorkspace, pressEscape, pressUntil, test } from './fixtures.ts';

/** Screens and sheets that lie beneath the one in front are drawn all the same. */
const inFront = ':not([inert] *)';
/**
 * Playwright ignores exact when the name is a pattern, so a RegExp has to bring its own anchors.
 * Of several matches the first is taken, which avoids a strictness error but makes page order
 * matter.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).and(page.locator(inFront)).first();
const tab = (page: Page, name: string) =>
  page.getByRole('navigation').getByRole('tab', { name, exact: true });
const sheet = (page: Page, name: string | RegExp) =>
  page.getByRole('dialog', { name, exact: true });
/**
 * The start anchor makes the count a whole number: 820 does not match a button that says 1820
 * credits.
 */
const credits = (page: Page, count: string) => button(page, new RegExp(`^⚡ ?${count} credits`));
const field = (page: Page) => page.getByRole('textbox').and(page.locator(inFront)).first();

/**
 * Needs the sign-in sheet to be open or on its way. The wait at the end matters to callers, which
 * go straight on to things that need the account.
 */
async function signIn(page: Page, name: string) {
  const form = sheet(page, 'Sign in to Orvanta');
  await form.getByLabel('Email / Username').fill(name);
  await form.getByLabel('Password', { exact: true }).fill(`${name}-demo`);
  await form.getByRole('button', { name: 'Secure sign in' }).click();
  await expect(form).toBeHidden();
}

/** A device that nobody has used yet, with somebody signed in to it. */
async function openDevice(browser: Browser, name: string): Promise<Page> {
  // The empty storage is given explicitly, so nothing kept by the test's own account comes along.
  // Whoever opens a device closes its context afterwards.
  const context = await browser.newContext({ storageState: { cookies: [], origins: [] } });
  const page = await context.newPage();
  await page.goto('/signin');
  await signIn(page, name);
  return page;
}

/**
 * A hidden sheet means that the app has taken the note, not that the backend has it: the test
 * without a network writes its note this way too.
 */
async function writeNote(page: Page, words: string) {
  await button(page, /^What’s on your mind\?/).click();
  const note = sheet(page, 'New note');
  await note.getByRole('textbox', { name: 'What’s on your mind?' }).fill(words);
  await note.getByRole('button', { name: 'Save' }).click();
  await expect(note).toBeHidden();
}

/** Buys a pack in the checkout that is open. */
async function payFor(page: Page, pack: string) {
  await button(page, new RegExp(`^${pack}`)).click();
  // The wait for the new page starts before the press and is not awaited yet. Begun after the
  // press it could miss the page, and awaited here it would block the press that opens it.
  const opening = page.context().waitForEvent('page');
  await button(page, /^Pay US\$/).click();
  const cashier = await opening;
  await cashier.getByRole('button', { name: 'Pay' }).click();
  // The cashier's page stays open until the checkout in the first page has closed by itself, which
  // is the sign that the payment has arrived there.
  await expect(sheet(page, 'Credits')).toBeHidden();
  await cashier.close();
}

test.describe('with an account', () => {
  test.use({ account: 'ana' });

  test('a wish becomes an app, somebody buys it, and its maker a member of a higher tier', async ({
    page: ana,
    browser,
    backend,
  }) => {
    const wish = 'Build an app that picks the tea of the day';
    // Takes the page as an argument because the maker and the buyer both look for the same
    // content. The last frame is meant, as screens beneath may still hold one of their own.
    const content = (page: Page) =>
      page.frameLocator('iframe').last().getByText('Drink a glass of water');
    await backend.steer({ creation: { seconds: 1 } });
    await ana.goto('/');
    await ana.getByRole('textbox', { name: 'AI Super Engine' }).fill(wish);
    await button(ana, 'Send').click();
    await button(ana, 'Open app').click();
    await expect(content(ana)).toBeVisible();

    await button(ana, 'Back').click();
    await button(ana, 'Apps').click();
    await button(ana, /^Make your own app/).click();
    const lab = sheet(ana, 'Make your own app');
    await lab.getByRole('textbox', { name: 'What should it do?' }).fill(wish);
    await lab.getByRole('textbox', { name: 'Name' }).fill('Tea Oracle');
    // The space after 500 keeps out a longer price such as 5000.
    await lab.getByRole('radio', { name: /^500 / }).click();
    await button(ana, /^Create app for/).click();
    // The address of the new app shows that it has been created, so the buyer's search on the
    // other device can't run ahead of it.
    await expect(ana).toHaveURL(/\/run\/app_/);

    const ben = await openDevice(browser, 'ben');
    await button(ben, 'Search').click();
    await ben.getByRole('searchbox').fill('tea oracle');
    await button(ben, 'App Center').click();
    await button(ben, /^Tea Oracle/).click();
    await button(ben, 'Buy for 500 credits').click();
    await expect(ben.getByText('Not enough credits: this takes 500, you have 320')).toBeVisible();
    await button(ben, /^Top up/).click();
    await payFor(ben, '1,000');
    // The purchase does not go on by itself after the top-up, so the button is pressed a second
    // time.
    await button(ben, 'Buy for 500 credits').click();
    await expect(content(ben)).toBeVisible();
    await ben.goto('/');
    // Ben had 320, bought 1,000 and paid 500: 320 + 1,000 - 500 = 820. Home is loaded afresh for
    // this, so the number is not left over from the app's screen.
    await expect(credits(ben, '820')).toBeVisible();
    await ben.context().close();

    await ana.goto('/profile');
    await button(ana, 'Earnings').click();
    const earnings = sheet(ana, 'Creator Revenue Center');
    // 40 from before, and half of what Ben has paid.
    await expect(earnings.getByText('290', { exact: true }).first()).toBeVisible();
    // The sheet was opened with 290 earned. After the purse is set to 10,000 it is closed and
    // opened again before anything is exchanged.
    await backend.steer({ purses: { earned: { ana: 10_000 } } });
    await earnings.getByRole('button', { name: 'Close' }).last().click();
    await button(ana, 'Earnings').click();
    await earnings.getByRole('radio', { name: /^Max/ }).click();
    await earnings.getByRole('button', { name: /^Exchange 1 Month/ }).click();
    await expect(ana.getByText('Successfully exchanged 1 month of Max!')).toBeVisible();
    await ana.goto('/');
    await expect(button(ana, /^MAX, /)).toBeVisible();
  });

  test('a kept spark becomes a song that people find, until it is taken down, and again after Undo', async ({
    page,
    backend,
    errors,
  }) => {
    // Without recommendations Home shows what people publish.
    const path = '/api/v1/mobile/recommendations/batch';
    // One entry answers one request with 503, and this test goes to Home many times, so there are
    // plenty of them.
    const refuse = Array.from({ length: 99 }, () => ({ path, status: 503 }));
    await backend.steer({ creation: { seconds: 1 }, requests: { refuse } });
    await page.goto('/wonder');
    await button(page, 'Keep').click();
    const told = await page.getByText(/ is in your satchel$/).textContent();
    // The test does not know the title beforehand and reads it from between the curly quotes:
    // “Slow rain” is in your satchel gives Slow rain.
    const title = told?.match(/“(.+)”/)?.[1] ?? '';
    await tab(page, 'Create').click();
    await button(page, title).click();
    await button(page, /^Music, /).click();
    await button(page, 'Make music').click();
    await expect(button(page, 'See it in Discover')).toBeVisible();
    const song = await sheet(page, /Task details$/)
      .getByRole('heading')
      .first()
      .innerText();
    await pressEscape(page);

    // A locator is looked up anew at each use, so it can be made before the search has ever been
    // opened and serves for every later search.
    const found = sheet(page, 'Search').getByRole('button', { name: new RegExp(`^${song}`) });
    async function searchFor() {
      await button(page, 'Search').click();
      await sheet(page, 'Search').getByRole('searchbox').fill(song);
      // Without this wait a count of zero would pass while the search is still running, and a song
      // that was taken down would seem gone too early.
      await expect(sheet(page, 'Search').getByText(/^Looking/)).toHaveCount(0);
    }
    await searchFor();
    await found.first().click();
    // The exact name matters, because Save would otherwise also match the button once it says
    // Saved.
    await sheet(page, song).getByRole('button', { name: 'Save', exact: true }).click();
    await expect(sheet(page, song).getByRole('button', { name: 'Saved' })).toBeVisible();
    await pressEscape(page);

    const shown = page.getByText(song, { exact: true }).and(page.locator(inFront));
    // Goes through News under two channels, then Home, then the search, and closes the search
    // again so that the next step finds the tab bar free. It must start with no sheet open.
    async function expectEverywhere(isThere: boolean) {
      // A song that is there may show more than once on a screen, so one copy is enough. One that
      // is gone must leave none.
      const expectShown = () =>
        isThere ? expect(shown.first()).toBeAttached() : expect(shown).toHaveCount(0);
      await tab(page, 'Home').click();
      await button(page, 'News').click();
      for (const channel of ['For you', 'Music']) {
        const chosen = page.getByRole('tab', { name: channel }).and(page.locator(inFront));
        // The row may still be moving to the channel that was chosen before.
        await pressUntil(chosen, () =>
          expect(chosen).toHaveAttribute('aria-selected', 'true', { timeout: 1_000 }),
        );
        await expectShown();
      }
      await tab(page, 'Home').click();
      await expectShown();
      await searchFor();
      // Exactly one hit is wanted, so a song that came back twice after Undo would fail here.
      await expect(found).toHaveCount(isThere ? 1 : 0);
      await pressEscape(page);
    }
    // Leaves the Publish Center open, because the callers check the entry or press Undo there.
    // leaveCenter has to follow before other screens are visited.
    async function takeDown() {
      await button(page, /^Ana, Profile/).click();
      await button(page, 'Publish Center').click();
      await button(page, 'Take down').click();
      await sheet(page, 'Take this work down?').getByRole('button', { name: 'Take down' }).click();
    }
    async function leaveCenter() {
      // The first lies behind the sheet.
      await sheet(page, 'Publish Center').getByRole('button', { name: 'Close' }).nth(1).click();
      await expect(page.getByRole('dialog')).toHaveCount(0);
    }
    await takeDown();
    await expect(page.getByText('Taken down', { exact: true })).toBeVisible();
    await button(page, 'Undo').click();
    await expect(button(page, 'Take down')).toBeVisible();
    await leaveCenter();
    await expectEverywhere(true);
    // The first time was undone and had to leave the song everywhere. This time it stays down, so
    // the same places are searched for its absence.
    await takeDown();
    await expect(button(page, 'Publish again')).toBeVisible();
    await leaveCenter();
    await expectEverywhere(false);
    // The refusals were asked for, so what they left behind is no failure. The array is emptied in
    // place because it belongs to the fixture, and a new one would not reach it.
    errors.splice(0);
  });

  test('who lacks credits pays, finds the text still there, and pays for one picture', async ({
    page,
    backend,
  }) => {
    // With 5 credits a picture for 10 can't be paid. After the pack there are 1,005, and after one
    // picture 995, the number checked further down.
    await backend.steer({ purses: { credits: { ana: 5 } } });
    await page.goto('/create?category=visual');
    await field(page).fill('A red fox in snow');
    await button(page, 'Create image').click();
    await button(page, 'Top up ›').click();
    await payFor(page, '1,000');
    await expect(field(page)).toHaveValue('A red fox in snow');
    // Two quick presses stand for an impatient finger. They must lead to a single job, which the
    // backend's count confirms and the balance of 995 confirms again.
    await button(page, 'Create image').dblclick();
    await expect(sheet(page, /Task details$/)).toBeVisible();
    expect(await backend.received('/v1/creation/visual/jobs')).toHaveLength(1);
    await pressEscape(page);
    await expect(credits(page, '995')).toBeVisible();

    await credits(page, '995').click();
    await button(page, 'Recent credit activity').click();
    await expect(page.getByText('-10 credits')).toHaveCount(2);
    await pressEscape(page);
    await page.goto('/orders');
    await expect(button(page, /^1,000 credits.*Paid/)).toBeVisible();
  });

  test('what is done without a network is in the account once, though the app was closed meanwhile', async ({
    page,
    context,
    backend,
    errors,
  }) => {
    const APP = '/run/app_aa9abe51ef';
    const thing = page.frameLocator('iframe').last();
    const task = { id: 'wt_1', title: 'Call the bank', text: 'Ask about the card', done: false };
    await backend.steer({ workspace: { tasks: [task] } });
    // The app is opened once while the backend can be reached, since later it has to open without
    // it.
    await page.goto(APP);
    await expect(thing.getByText('Things to bring')).toBeVisible();
    await page.goto('/today?room=tasks');
    const tick = page.getByRole('checkbox', { name: 'Call the bank' });
    await expect(tick).toBeVisible();

    const everything = `${backend.url}/**`;
    // Requests to the backend fail while the page's own files still load, so the app can be opened
    // and left in between. The same pattern must be handed to unroute, or the requests stay
    // blocked.
    await page.route(everything, (route) => route.abort());
    await tick.click();
    await page.getByRole('tab', { name: /^Notes/ }).click();
    await writeNote(page, 'By train to Norway');
    await page.goto(APP);
    await thing.getByRole('textbox').fill('Tent');
    await thing.getByRole('button', { name: 'Add' }).click();
    await expect(thing.getByRole('checkbox', { name: 'Tent' })).toBeVisible();
    // Leaving for a blank page ends the running app. What has not been sent yet must therefore be
    // kept on the device and not just in memory.
    await page.goto('about:blank');
    await page.goto('/');
    await expect(button(page, 'Notes')).toBeVisible();
    await page.unroute(everything);
    // The device tells that the network is back.
    await context.setOffline(true);
    // The browser announces online only after having been offline, and the aborted requests never
    // changed that state. So it is switched off first and then on.
    await context.setOffline(false);

    await expect.poll(() => listWorkspace(backend.url, 'notes')).toEqual(['By train to Norway']);
    await expect.poll(() => listWorkspace(backend.url)).toEqual(['x Call the bank']);
    const kept = async () => {
      const sent = await backend.received('/v1/creation/apps/app_aa9abe51ef/state');
      return sent.filter(({ method }) => method === 'POST').map(({ body }) => body);
    };
    // One element in the list means one POST. The lookahead refuses a body that names Tent twice,
    // so neither a repeated request nor a repeated entry passes. The poll leaves time for sending.
    await expect.poll(kept).toEqual([expect.stringMatching(/^(?!.*Tent.*Tent).*Tent/)]);
    errors.splice(0);
  });
});

test('what a guest has written, asked and wished for is in the account, and on another device', async ({
  page,
  browser,
  backend,
}) => {
  const rows = (on: Page, text: string | RegExp) =>
    on.getByRole('button').and(on.locator(inFront)).filter({ hasText: text });
  await page.goto('/today');
  await writeNote(page, 'By train to Norway');
  // The head of the room has the first button of that name.
  const chat = sheet(page, 'Chat about this note');
  await page.getByRole('button', { name: 'Ask AI', exact: true }).nth(1).click();
  await chat.getByRole('checkbox', { name: 'Save replies as notes' }).click();
  await chat.getByRole('textbox').fill('What should I pack?');
  await chat.getByRole('button', { name: 'Send' }).click();
  await chat.getByRole('button', { name: 'Save to notes' }).click();
  await expect(chat.getByText('Saved to notes')).toBeVisible();
  await pressEscape(page);

  await tab(page, 'Create').click();
  await button(page, /^Image, /).click();
  await field(page).fill('A red fox in snow');
  await button(page, 'Create image').click();
  // The guest's press on Create image has brought up the sign-in sheet. Once signed in, the task
  // opens without a second press, and the backend must have received one job.
  await signIn(page, 'ana');
  await expect(sheet(page, /Task details$/)).toBeVisible();
  expect(await backend.received('/v1/creation/visual/jobs')).toHaveLength(1);
  await pressEscape(page);

  const laptop = await openDevice(browser, 'ana');
  // The first device could show things from its own storage. The laptop starts empty, so what it
  // shows has come from the account.
  for (const device of [page, laptop]) {
    await tab(device, 'Today').click();
    for (const text of [/By train to Norway.*\d$/, /In short.*pack/]) {
      // A count of one fails in both directions: when something was lost on the way into the
      // account and when it was carried over twice.
      await expect(rows(device, text)).toHaveCount(1);
    }
    await tab(device, 'Create').click();
    await device.getByRole('tab', { name: /^History/ }).click();
    await expect(rows(device, 'A red fox in snow')).toHaveCount(1);
  }
  await laptop.context().close();
});
