/*
 * Opens the built-in apps at their /run addresses and uses them as a person would. An app lives in
 * an iframe: `app` reaches into it, while plain `page` locators see what surrounds it, such as
 * notices, headings and the Allow button. `comeBack` and reloads show what was stored, and second
 * pages or contexts stand for other tabs and devices. Where time matters, the page's clock is
 * replaced before the app is opened. The signed-in group also reads what the backend received.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures.ts';

/**
 * Resolved anew at each use, so the same call works after the page has moved to another app. It
 * expects a single iframe in the page.
 */
const app = (page: Page) => page.frameLocator('iframe');

/** Leaves the app and opens it once more. */
async function comeBack(page: Page, address: string) {
  // Visiting another page takes the app away, so what shows afterwards must come from what it has
  // stored.
  await page.goto('/explore');
  await page.goto(address);
}

test('water and tasks are there again at the next opening', async ({ page }) => {
  await page.goto('/run/app_water_tracker');
  await app(page).getByRole('button', { name: /\+500/ }).click();
  await expect(app(page).getByText('500', { exact: true })).toBeVisible();
  await comeBack(page, '/run/app_water_tracker');
  await expect(app(page).getByText('500', { exact: true })).toBeVisible();

  await page.goto('/run/app_tasks');
  await expect(page.getByRole('heading', { name: 'Tasks', level: 1 })).toBeVisible();
  // Quotes, an ampersand and angle brackets must come out as typed, not be read as markup.
  await app(page).getByRole('textbox').fill('Buy "milk" & <eggs>');
  await app(page).getByRole('button', { name: 'Add', exact: true }).click();
  const row = app(page).locator('#list > *').filter({ hasText: 'Buy "milk" & <eggs>' });
  await row.getByRole('button', { name: /Start/ }).click();
  await comeBack(page, '/run/app_tasks');
  // The task was started before leaving, so it is looked for under this heading and not among the
  // tasks still to do.
  await app(page).getByText('In progress').click();
  await expect(app(page).getByText('Buy "milk" & <eggs>')).toBeVisible();
});

test('a page that stays open overnight begins the new day with nothing', async ({ page }) => {
  // The clock is installed before the app loads, so that the app sees the evening's date from its
  // start.
  await page.clock.install({ time: new Date('2026-03-01T22:00:00') });
  await page.goto('/run/app_water_tracker');
  const total = app(page).locator('#total');
  const drink = app(page).getByRole('button', { name: /\+500/ });
  await drink.click();
  await drink.click();
  await expect(total).toHaveText('1000');
  // This changes the date without running any timers, so the app has to notice the new day when
  // the next drink is entered. Adding to yesterday's 1000 would give 1500 instead of 500.
  await page.clock.setSystemTime(new Date('2026-03-02T07:00:00'));
  await drink.click();
  await expect(total).toHaveText('500');
});

test('Undo brings back what was deleted, and leaves what has been added since', async ({
  page,
}) => {
  const undo = app(page).getByRole('button', { name: 'Undo' });
  await page.goto('/run/app_split');
  const rows = app(page).locator('#list .row');
  // The list starts with three expenses. Deleting one leaves two, Taxi makes three and Undo four.
  // An Undo that restored the earlier list as a whole would lose Taxi and end at three.
  await rows.first().getByRole('button').click();
  await app(page).locator('#desc').fill('Taxi');
  await app(page).locator('#amount').fill('60');
  await app(page).getByRole('button', { name: 'Add expense' }).click();
  await undo.click();
  await expect(rows).toHaveCount(4);
  await expect(rows.filter({ hasText: 'Taxi' })).toHaveCount(1);

  await page.goto('/run/app_simple_tables');
  const cells = app(page).locator('[data-at="0"]');
  // `evaluateAll` reads the inputs once and does not wait, so the expectation below polls this
  // function.
  const names = () => cells.evaluateAll((all) => all.map((one) => (one as HTMLInputElement).value));
  await app(page).locator('[data-drop-row="1"]').click();
  // Edited after the row was deleted, so that Undo has a later change to leave alone.
  await cells.first().fill('Rolls');
  await undo.click();
  await expect.poll(names).toEqual(['Rolls', 'Apples', 'Coffee']);
});

test('the second tap of a hasty finger takes no other row away, and answers no question', async ({
  page,
}) => {
  await page.goto('/run/app_split');
  const rows = app(page).locator('#list .row');
  // The first tap removes a row and another may move under the finger. Two rows left of three
  // means that the second tap removed nothing.
  await rows.first().getByRole('button').dblclick();
  await expect(rows).toHaveCount(2);
  await app(page).getByRole('button', { name: 'Undo' }).click();
  await expect(rows).toHaveCount(3);

  await page.goto('/run/app_gomoku');
  await app(page).getByRole('button', { name: 'H8' }).click();
  // The first tap brings up the question. It must still be there after the second, which could
  // have landed on one of its answers.
  await app(page).getByRole('button', { name: 'Restart' }).dblclick();
  await expect(app(page).getByText('Start a new game?')).toBeVisible();
});

test('two tabs with the same app keep what either has entered', async ({ page, context }) => {
  const other = await context.newPage();
  async function add(tab: Page, text: string) {
    await app(tab).getByRole('textbox').fill(text);
    await app(tab).getByRole('textbox').press('Enter');
  }
  // Both tabs are open before anything is entered, so an entry has to reach the other one without
  // a reload.
  for (const tab of [page, other]) await tab.goto('/run/app_drift');
  await add(page, 'From the first tab');
  await expect(app(other).getByText('From the first tab')).toBeVisible();
  await add(other, 'From the second');
  await expect(app(page).getByText('From the second')).toBeVisible();
  // Opening the app afresh reads what was stored. Both entries must be there, so neither tab may
  // have overwritten the other's.
  await comeBack(page, '/run/app_drift');
  for (const text of ['From the first tab', 'From the second']) {
    await expect(app(page).getByText(text)).toBeVisible();
  }
});

async function addTask(page: Page, title: string) {
  await app(page).getByRole('textbox').fill(title);
  await app(page).getByRole('button', { name: 'Add', exact: true }).click();
  // Waiting for the title lets a caller leave the page, or cut the network, once the task has been
  // taken in.
  await expect(app(page).getByText(title)).toBeVisible();
}

test('what one wants to learn stays, as it was typed', async ({ page }) => {
  await page.goto('/run/app_study01');
  // `$&` stands for the matched text in a JavaScript replacement string, so inserting the words
  // with a plain `replace` would change them. The tag in quotes would likewise vanish if read as
  // markup.
  await app(page).getByPlaceholder('What do you want to learn?').fill('Read "<b>" & $&');
  await app(page).getByRole('button', { name: 'Add', exact: true }).click();
  const first = app(page).getByRole('checkbox').first();
  await first.click();
  await comeBack(page, '/run/app_study01');
  await expect(first).toContainText('Read "<b>" & $&');
  await expect(first).toBeChecked();
});

test('the phone answers each turn of the game, but not in a new one', async ({ page }) => {
  await page.clock.install();
  await page.goto('/run/app_luzhanqi');
  const covered = app(page).getByRole('button', { name: 'Face down' });
  await expect(covered).toHaveCount(24);
  // However long the browser takes, the phone waits with its turn.
  await page.clock.pauseAt(Date.now() + 10_000);
  // The player's turn uncovers one piece, 24 to 23. With the clock paused, the phone's turn cannot
  // come until `runFor` advances the time, and then it makes 22.
  await covered.nth(5).click();
  await expect(covered).toHaveCount(23);
  await page.clock.runFor(600);
  await expect(covered).toHaveCount(22);
  await expect(app(page).getByText('Your turn (red)')).toBeVisible();

  // Restart comes while the phone's turn is still pending. Were that turn not dropped, it would
  // uncover a piece of the new game and leave 23.
  await covered.first().click();
  await app(page).getByRole('button', { name: 'Restart' }).click();
  await page.clock.runFor(600);
  await expect(covered).toHaveCount(24);
  await expect(app(page).getByText('Your turn (red)')).toBeVisible();
});

test('a reminder rings in its page and in the app; what is done can be cleared', async ({
  page,
}) => {
  await page.clock.install();
  await page.goto('/run/app_voice_reminder');
  await app(page).getByPlaceholder('What should I remind you of?').fill('Tea');
  await app(page).getByRole('combobox').selectOption('10');
  await app(page).getByRole('button', { name: 'Add reminder' }).click();
  const tea = app(page).locator('.reminder', { hasText: 'Tea' });
  await expect(tea).toContainText('10 sec left');
  // Eleven seconds run past the ten that were chosen, and `runFor` fires the timers on the way.
  await page.clock.runFor(11_000);
  await expect(tea).toContainText('Done');
  // Looked for in `page`, outside the iframe, as the surrounding app has to announce the reminder
  // too.
  await expect(page.getByText('Reminder · Tea')).toBeVisible();
  await app(page).getByRole('button', { name: 'Clear completed' }).click();
  await expect(tea).toBeHidden();
  await expect(app(page).getByText('Look out of the window')).toBeVisible();
  // This reminder has not rung when the page is left, so it must be kept while still waiting.
  await app(page).getByPlaceholder('What should I remind you of?').fill('Bread');
  await app(page).getByRole('button', { name: 'Add reminder' }).click();
  await comeBack(page, '/run/app_voice_reminder');
  await expect(app(page).locator('.reminder', { hasText: 'Bread' })).toBeVisible();
});

test('currencies and shared expenses are worked out', async ({ page }) => {
  await page.goto('/run/app_currency');
  await expect(app(page).locator('#result')).toHaveValue('13.82');
  await app(page).locator('#swap').click();
  // The figures fit a starting amount of 100. The rate behind 7,235.89 for 1,000 gives 723.589 for
  // 100, shown as 723.59, and the other way 100 / 7.23589 gives 13.82.
  await expect(app(page).locator('#result')).toHaveValue('723.59');
  await app(page).locator('#save').click();
  await expect(page.getByText('Currency pair saved')).toBeVisible();
  await comeBack(page, '/run/app_currency');
  await expect(app(page).locator('#result')).toHaveValue('723.59');
  // The comma has to be taken as a thousands separator; read as a decimal sign, it would make the
  // amount 1.
  await app(page).locator('#amount').fill('1,000');
  await expect(app(page).locator('#result')).toHaveValue('7,235.89');
  await page.goto('/run/app_split');
  // The comma is optional in the pattern, so the total may be written with or without it. The
  // share of 840.00 is a third of 2,520.00.
  await expect(app(page).getByText(/2,?520\.00/)).toBeVisible();
  await expect(
    app(page)
      .getByText(/840\.00/)
      .first(),
  ).toBeVisible();
});

test.describe('signed in', () => {
  test.use({ account: 'ana' });

  test('a memo that is being written outlives Back, and the assistant’s memo is one of its own', async ({
    page,
  }) => {
    const editor = app(page).getByRole('textbox');
    // Gives the Back button an earlier page to return to.
    await page.goto('/explore');
    await page.goto('/run/app_smart_memo');
    await editor.pressSequentially('Half a thought');
    await page.getByRole('button', { name: 'Back' }).click();
    await expect(page).not.toHaveURL(/run/);
    // The task travels as encoded JSON in the address and is carried out after Allow is pressed.
    // The memo it adds must stand beside the unfinished draft, not replace it.
    const task = { template: 'list.add', params: { item1: 'Buy milk' } };
    await page.goto(`/run/app_smart_memo?gt_script=${encodeURIComponent(JSON.stringify(task))}`);
    await page.getByRole('button', { name: 'Allow', exact: true }).click();
    await expect(app(page).locator('.memo').first()).toHaveText('Buy milk');
    await expect(editor).toHaveValue('Half a thought');
  });

  test('the assistant’s cards do something in Tasks and in Water', async ({ page }) => {
    async function openWith(appId: string, task: object) {
      await page.goto(`/run/${appId}?gt_script=${encodeURIComponent(JSON.stringify(task))}`);
      await page.getByRole('button', { name: 'Allow', exact: true }).click();
    }
    await openWith('app_tasks', { template: 'list.add', params: { item1: 'Buy milk' } });
    await expect(app(page).locator('#list').getByText('Buy milk')).toBeVisible();
    await openWith('app_water_tracker', { template: 'option.tap', params: { option: 1 } });
    await expect(app(page).getByText('350', { exact: true })).toBeVisible();
  });

  test('tasks of two devices meet, also those entered without a network', async ({
    page: phone,
    browser,
    storageState,
    backend,
    errors,
  }) => {
    // A new context shares no storage with the phone beyond the `storageState` it starts from, so
    // it acts as a second device of the same account.
    const laptop = await (await browser.newContext({ storageState })).newPage();
    const shows = (page: Page, title: string) => expect(app(page).getByText(title)).toBeVisible();
    await phone.goto('/run/app_tasks');
    await addTask(phone, 'From the phone');
    await laptop.goto(phone.url());
    await shows(laptop, 'From the phone');

    // Only requests to the backend fail. The app's own page still loads, which lets the phone
    // leave and come back while it is cut off.
    await phone.route(`${backend.url}/**`, (route) => route.abort());
    await addTask(phone, 'Without a network');
    await addTask(laptop, 'From the laptop');
    await comeBack(phone, '/run/app_tasks');
    await shows(phone, 'Without a network');
    await phone.unroute(`${backend.url}/**`);
    // It needs no visit to the app.
    await phone.goto('/explore');
    // Looks for a POST that carries the offline task, since the same path may also receive other
    // requests. The laptop reloads only after one has arrived; earlier it could still get the old
    // list.
    const sent = async () =>
      (await backend.received('/api/v1/mobile/app-storage')).filter(
        ({ method, body }) => method === 'POST' && body.includes('Without a network'),
      );
    await expect.poll(sent).not.toEqual([]);
    await laptop.reload();
    for (const title of ['From the phone', 'Without a network', 'From the laptop']) {
      await shows(laptop, title);
    }
    await phone.goto('/run/app_tasks');
    await shows(phone, 'From the laptop');
    await laptop.context().close();
    // The aborted requests were intended, so the errors collected on the way are emptied from the
    // fixture's array in place.
    errors.splice(0);
  });

  test('a task entered on a new device before the account has answered joins those that are there', async ({
    page,
    browser,
    storageState,
    backend,
  }) => {
    await page.goto('/run/app_tasks');
    await addTask(page, 'An old one');
    const device = await (await browser.newContext({ storageState })).newPage();
    // A gate that the test opens by hand. Requests for the stored tasks wait at it, so the new
    // task is certain to be entered before the account's answer arrives.
    const answer = Promise.withResolvers<void>();
    // Set up before the device opens the app, or its first request would get through. The closing
    // `*` also covers addresses with a query.
    await device.route(`${backend.url}/api/v1/mobile/app-storage*`, async (route) => {
      await answer.promise;
      await route.continue();
    });
    await device.goto(page.url());
    await addTask(device, 'An early one');
    answer.resolve();
    await expect(app(device).getByText('An old one')).toBeVisible();
    await expect(app(device).getByText('An early one')).toBeVisible();
    // The first device reloads to show that the early task reached the account and did not stay on
    // the new device.
    await page.reload();
    await expect(app(page).getByText('An early one')).toBeVisible();
    await device.context().close();
  });

  test('a finished task and a whole focus session are told to the platform', async ({
    page,
    backend,
  }) => {
    // Counts the requests whose body mentions the action. It reads the list anew at each call,
    // which lets `expect.poll` wait for the report.
    const told = async (action: string) =>
      (await backend.received('/api/v1/mobile/apps/action')).filter(({ body }) =>
        JSON.stringify(body).includes(action),
      ).length;
    await page.goto('/run/app_tasks');
    await app(page).getByRole('button', { name: 'Start' }).first().click();
    await app(page).getByText('In progress').click();
    await app(page)
      .getByRole('button', { name: /^(Done|Finish)/ })
      .first()
      .click();
    await expect.poll(() => told('task_done')).toBe(1);

    await page.clock.install();
    await page.goto('/run/app_focus_room');
    await app(page).getByRole('button', { name: 'Start' }).click();
    // Pause appears once the session is running. Moving the clock before that could leave the
    // session not yet started.
    await expect(app(page).getByRole('button', { name: 'Pause' })).toBeVisible();
    // Jumps 25 minutes and one second. A due timer fires at most once in such a jump, so a session
    // that merely counted ticks would not be complete.
    await page.clock.fastForward('25:01');
    await expect(app(page).getByText('Completed').first()).toBeVisible();
    await expect.poll(() => told('focus_complete')).toBe(1);
  });

  test('a habit is checked in with the platform, and counts', async ({ page, backend }) => {
    await page.goto('/run/app_habits');
    const habit = app(page).getByRole('checkbox', { name: /Read ten pages/ });
    await habit.click();
    await expect(habit).toBeChecked();
    await expect(habit).toContainText('1 day');
    // The first request is checked in detail and the rest must be empty, so that one press counts
    // as one check-in.
    const [sent, ...others] = await backend.received('/api/v1/mobile/apps/action');
    // With no request at all, the empty string makes `JSON.parse` throw and the test fails here.
    expect(JSON.parse(sent?.body ?? '')).toMatchObject({
      action: 'habit_checkin',
      target_id: 'habit-3',
    });
    expect(others).toEqual([]);
  });

  test('a poster gets one’s own picture and a line of the model', async ({ page }) => {
    await page.goto('/run/app_poster_studio');
    const chooser = page.waitForEvent('filechooser');
    await app(page)
      .getByRole('button', { name: /Photos$/ })
      .click();
    await (await chooser).setFiles('assets/icon.png');
    // A `data:` address shows that the chosen picture itself was put into the poster.
    await expect(app(page).locator('#picture')).toHaveAttribute('src', /^data:image/);
    await app(page)
      .getByRole('button', { name: /Write a slogan/ })
      .click();
    await expect(app(page).getByText(/^In short/)).toBeVisible();
  });

  test('a hosted page uses what the device can do, and only it', async ({ page }) => {
    await page.goto('/explore');
    await page.goto('/run/app_b41d9e7c20');
    // The text is compared as a reader sees it, so a quote or ampersand left in escaped form would
    // fail.
    await expect(page.getByRole('heading', { level: 1 })).toHaveText('Bridge "Check" & more');
  });
});
