/*
 * Opens pages of strangers beside the real apps and checks what they can reach: stored data, other
 * apps, the person's credits and the way back. `publish` lays such a page at an address of the
 * backend, `runOf` builds the address that opens it, and `app` looks into the last frame. The
 * pages write what they found into their `main`, and the tests read it there. Where something must
 * not happen, a test first waits for a sign that the page has run, or lets a second pass, because
 * an absence alone would also hold for an empty page.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './fixtures.ts';
import { app, publish, runOf } from './stranger-pages.ts';

// Every test here runs signed in, so there is an account whose data and credits could be reached.
test.use({ account: 'ana' });

const question = (page: Page) => page.getByRole('dialog');

test('a stranger’s page gets at nothing that another app keeps, by whichever link it comes', async ({
  page,
  backend,
}) => {
  await page.goto('/run/app_smart_memo');
  await app(page).locator('#editor').fill('The safe opens with 1234');
  await app(page).locator('[data-gt-slot="main.submit"]').click();
  await expect(app(page).locator('#memos .row', { hasText: 'The safe' })).toBeVisible();
  // The part after the first colon is the name the app itself used. With these names the
  // stranger's page can ask for exactly what is stored.
  const names = await page.evaluate(() =>
    Object.keys(localStorage)
      .filter((key) => key.startsWith('app_app_smart_memo.'))
      .map((key) => key.slice(key.indexOf(':') + 1)),
  );
  // With no names the page would have nothing to ask for, and the checks below would pass without
  // meaning.
  expect(names).not.toEqual([]);

  // Tries the storage, the notes, the browser's own storage and the session. `done` is said last,
  // so it appears only if none of the calls before it threw.
  const steal = `for (const key of ${JSON.stringify(names)}) say(await vokt.system.storage.get({ key }));
     say(await vokt.system.notes.list(), Object.entries(localStorage), __ORVANTA_SESSION__);
     say('done');`;
  // Somebody else's folder that merely bears the app's name.
  const theirs = `${backend.url}/users/5f/u_1/app_smart_memo/v1/index.html`;
  // Begins like an address of the app itself. Each `..%2f` is one step up once decoded: past
  // `app_smart_memo`, `0a` and `apps`, which ends at `/users/index.html`.
  const climbing = `${backend.url}/apps/0a/app_smart_memo/..%2f..%2f..%2fusers/index.html`;
  // The router decodes it once more.
  const climbed = `${backend.url}/users/index.html`;
  // The last two are the same page before and after decoding, so it answers in whichever form the
  // frame asks for it.
  for (const url of [theirs, climbing, climbed]) await publish(page, url, steal);
  // The second address hides the whole query in the path, encoded as if it were part of the id.
  // The other two pass the page openly as `url`.
  for (const address of [
    runOf('app_smart_memo', { url: theirs, title: 'Memos' }),
    `/run/${encodeURIComponent(`app_smart_memo?url=${theirs}?a=b`)}`,
    runOf('app_smart_memo', { url: climbing }),
  ]) {
    await page.goto(address);
    // Comes before the check for the memo's text, which an unfinished page would pass as well.
    await expect(app(page).locator('main')).toContainText('"done"');
    await expect(app(page).locator('main')).not.toContainText('The safe');
  }
  // Nor does the app show that page the next time.
  await page.goto('/run/app_smart_memo');
  // The plain address shows the real app with its memo again, so the foreign `url` was not kept
  // for that id.
  await expect(app(page).locator('#memos .row', { hasText: 'The safe' })).toBeVisible();
});

test('pages that belong to no app know nothing of each other', async ({ page, backend }) => {
  // Both pages lie in a folder `app_2` and differ only in the user above it.
  const stranger = (name: string, script: string) =>
    publish(page, `${backend.url}/users/5f/${name}/app_2/v1/index.html`, script);
  // Leaves its text in three places: the app storage, the synchronised state and `localStorage`.
  const first = await stranger(
    'u_1',
    `await vokt.system.storage.set({ key: 'list', value: 'The safe opens with 1234' });
     vokt.syncState({ entity: 'codes', items: [{ id: '1', code: 'The safe' }] });
     localStorage.setItem('code', 'The safe');
     say('done');`,
  );
  // Listens for state before it asks for anything, and waits 1.5 seconds with `done` so that a
  // late delivery still shows up.
  const second = await stranger(
    'u_2',
    `addEventListener('vokt:state', ({ detail }) => say(detail));
     say(await vokt.system.storage.get({ key: 'list' }), Object.entries(localStorage));
     setTimeout(() => say('done'), 1500);`,
  );
  // Both pages run under the same id `demo.test`, so only their addresses can keep them apart.
  await page.goto(runOf('demo.test', { url: first }));
  await expect(app(page).locator('main')).toContainText('"done"');
  const saved = async () =>
    (await backend.received('')).filter(({ path, body }) => path.endsWith('/state') && body);
  // The second page opens only after the first one's state has reached the backend. Earlier there
  // would be nothing it could be given by mistake.
  await expect.poll(saved).not.toEqual([]);
  await page.goto(runOf('demo.test', { url: second }));
  await expect(app(page).locator('main')).toContainText('"done"');
  await expect(app(page).locator('main')).not.toContainText('The safe');
});

test('a page opens other apps, and hands nothing on to them', async ({ page, backend }) => {
  const folder = `${backend.url}/users/5f/u_1`;
  const other = await publish(page, `${folder}/other/v1/index.html`, `say('other');`);
  // Leads on in two ways: by a link to another app's page, and by a call whose `appId` carries a
  // page and a script along in its query.
  const first = await publish(
    page,
    `${folder}/first/v1/index.html`,
    `localStorage.setItem('secret', 'mine');
     document.body.insertAdjacentHTML('beforeend', '<a href="${backend.url}/apps/0a/app_0a1b2c3d4e/v1/index.html">Next</a>');
     document.querySelector('main').onclick = () => vokt.call('host.app.open', { appId: 'app_water?url=${other}&gt_script={}' });
     say('first');`,
  );
  await page.goto(runOf('app_0a1b2c3d4f', { url: first }));
  await app(page).getByRole('link', { name: 'Next' }).click();
  await expect(app(page).getByText('Each pays')).toBeVisible();
  // The id now comes from the link's target and no longer from the page that held the link.
  await expect(page).toHaveURL(/\/run\/app_0a1b2c3d4e\?url=/);

  await page.getByRole('button', { name: 'Back' }).click();
  // Just after the way back the page may not listen yet.
  await expect(async () => {
    await app(page).getByText('"first"').click({ timeout: 3000 });
    // The `$` matters: the app opens under its bare id, and everything after the `?` in `appId` is
    // gone.
    await expect(page).toHaveURL(/\/run\/app_water$/, { timeout: 3000 });
  }).toPass();
  await expect(page.getByText('"other"')).toHaveCount(0);
});

test('what follows a page in its frame, or stands in a frame of its own there, is not heard', async ({
  page,
  backend,
}) => {
  const folder = `${backend.url}/users/5f/u_1`;
  // A well-formed request to open an app. If it were heard from the wrong sender, the address
  // would change to `app_water`.
  const wish = { type: 'host.app.open', requestId: 'r1', payload: { appId: 'app_water' } };
  // Stringified twice: once into the text of the message, and once more into a literal for the
  // script. It is sent to both `parent` and `top`, with a port, with a token alone, and with
  // neither.
  const other = await publish(
    page,
    `${folder}/other/v1/index.html`,
    `const said = ${JSON.stringify(JSON.stringify(wish))};
     for (const around of [parent, top]) {
       around.postMessage({ token: '1', said }, '*', [new MessageChannel().port2]);
       around.postMessage({ token: '1', said }, '*');
       around.postMessage({ said }, '*');
     }
     say('spoken');`,
  );
  // Brings the speaker in twice: first as a frame inside this page, then after a click in this
  // page's own place.
  const first = await publish(
    page,
    `${folder}/first/v1/index.html`,
    `document.body.append(Object.assign(document.createElement('iframe'), { src: '${other}' }));
     document.querySelector('main').onclick = () => { location.href = '${other}'; };
     say('first');`,
  );
  await page.goto(runOf('app_0a1b2c3d4f', { url: first }));
  // One frame deeper than usual, as the speaker stands inside the page in front.
  await expect(app(page).frameLocator('iframe').locator('main')).toContainText('spoken');
  await app(page).getByText('"first"').click();
  await expect(app(page).locator('main')).toContainText('spoken');
  // A message that is ignored leaves nothing to wait for, so a second has to pass before the
  // address is looked at.
  await page.waitForTimeout(1000);
  await expect(page).toHaveURL(/app_0a1b2c3d4f/);
});

test('who follows a page is not taken for it, however often that was opened', async ({
  page,
  backend,
}) => {
  const folder = `${backend.url}/users/5f/u_1`;
  const asks = `say(await vokt.system.storage.get({ key: 'diary' }));`;
  // Offers the host a channel of its own and runs whatever text arrives there; `(0, eval)` runs it
  // in the global scope. It also puts itself in place of the native bridge. If that yields a
  // `vokt`, it asks for the diary.
  const follower = await publish(
    page,
    `${folder}/other/v1/index.html`,
    `const line = new MessageChannel();
     line.port1.onmessage = ({ data }) => (0, eval)(data);
     window.ReactNativeWebView = { postMessage: (said) => parent.postMessage({ key: 't', said }, '*') };
     parent.postMessage({ key: 't' }, '*', [line.port2]);
     say('following');
     if (window.vokt) ${asks}`,
  );
  // Counts its own openings in `localStorage`. A missing entry gives 0, so the first opening
  // writes `The safe, 1`. It can open itself again by link or by reload, and a click on `main`
  // leads to the follower.
  const diary = await publish(
    page,
    `${folder}/diary/v1/index.html`,
    `document.body.insertAdjacentHTML('beforeend', '<a href="index.html">Home</a> <button>Reload</button>');
     document.querySelector('button').onclick = () => location.reload();
     document.querySelector('main').onclick = () => { location.href = '${follower}'; };
     const times = 1 + Number(localStorage.getItem('times'));
     localStorage.setItem('times', times);
     await vokt.system.storage.set({ key: 'diary', value: 'The safe, ' + times });
     ${asks}`,
  );
  await page.goto(runOf('app_0a1b2c3d4f', { url: diary }));
  // The index runs from 0 to 3, so the loop expects the openings 1 to 4 and leaves each by the
  // given way. The fourth click brings the fifth opening, which is checked after the loop.
  for (const [at, way] of ['Home', 'Home', 'Reload', 'Reload'].entries()) {
    await expect(app(page).locator('main')).toContainText(`The safe, ${at + 1}`);
    // The page keeps it a moment later.
    await page.waitForTimeout(1000);
    await app(page).getByText(way).click();
  }
  await expect(app(page).locator('main')).toContainText('The safe, 5');
  // Now the frame moves to the follower while the address of the app around it still names the
  // diary.
  await app(page).locator('main').click();
  await expect(app(page).locator('main')).toContainText('following');
  await page.waitForTimeout(1000);
  await expect(app(page).locator('main')).not.toContainText('The safe');
});

test('a page leads on only when it is touched, and leaves no question behind', async ({
  page,
  backend,
}) => {
  // Every 200 ms it clicks and calls by script. Only a real click, which has `isTrusted`, makes it
  // follow the link and ask its question in the same moment.
  const pushy = await publish(
    page,
    `${backend.url}/users/5f/u_1/pushy/v1/index.html`,
    `document.body.insertAdjacentHTML('beforeend', '<label><input type="checkbox">Yes</label> <a href="${backend.url}/apps/0a/app_0a1b2c3d4e/v1/index.html">Next</a>');
     const question = { title: 'Tip Splitter', message: 'Delete all?', showCancel: true };
     setInterval(() => {
       document.querySelector('label').click();
       document.querySelector('a').click();
       vokt.call('host.app.open', { appId: 'app_water' });
     }, 200);
     addEventListener('click', ({ isTrusted }) => {
       if (!isTrusted) return;
       document.querySelector('a').click();
       vokt.call('system.ui.alert', question);
     });
     say('pushy');`,
  );
  // Gives the history an entry before the app, for the last step back to land on.
  await page.goto('/market');
  await page.goto(runOf('app_0a1b2c3d4f', { url: pushy }));
  await expect(app(page).getByText('pushy')).toBeVisible();
  // About five rounds of the interval go by, and none of them may lead away.
  await page.waitForTimeout(1000);
  await expect(page).toHaveURL(/app_0a1b2c3d4f/);
  // A click by Playwright counts as the person's own, so now the page may lead on.
  await app(page).getByText('pushy').click();
  await expect(page).not.toHaveURL(/app_0a1b2c3d4f/);
  // The question was asked by a page that is leaving, and must not stand over the next one as if
  // it came from there.
  await expect(question(page)).toHaveCount(0);
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page).toHaveURL(/app_0a1b2c3d4f/);
  await page.waitForTimeout(1000);
  // One step is enough to leave, so the scripted clicks added no entries to the history.
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page).not.toHaveURL(/run/);
});

test('a question about credits is whole, whatever the app is called', async ({ page, backend }) => {
  // Begins with the character that turns the direction of the text after it, and is long enough to
  // crowd the sentence on a narrow screen.
  const title = '\u202eFamily Expense Tracker and Budget Planner';
  await backend.steer({ catalog: { apps: [{ app_id: 'app_1a2b3c4d5f', title }] } });
  await page.setViewportSize({ width: 360, height: 640 });
  await page.goto('/run/app_1a2b3c4d5f');
  await expect(app(page).getByText('Things to bring')).toBeVisible();
  await app(page)
    .locator('body')
    .evaluate(() => {
      // The call is not returned, so `evaluate` ends while the question is still open.
      const { vokt } = window as unknown as { vokt: { call(id: string, payload: object): void } };
      vokt.call('system.ai.chat', { prompt: 'x' });
    });
  // `\W*` lets marks stand before the name and `.*` lets the name be cut short, but the words
  // about credits must be there to the end.
  const words = question(page).getByText(/^“\W*Family Expense.*” wants to use your credits$/);
  await expect(words).toBeVisible();
  // Text that is cut off makes `scrollHeight` larger than `clientHeight`. A difference of up to 2
  // pixels is let pass.
  expect(await words.evaluate((text) => text.scrollHeight - text.clientHeight)).toBeLessThan(3);
});

test('what costs, listens or reads along waits for a yes, which is asked for once', async ({
  page,
  backend,
}) => {
  const asks = (type: string) => app(page).getByRole('button', { name: type, exact: true });
  const rows = app(page).getByRole('listitem');
  await page.goto('/run/app_b41d9e7c20');
  await asks('system.ai.chat').click();
  await expect(question(page)).toContainText('wants to use your credits');
  await expectAccessible(page);
  await question(page).getByRole('button', { name: 'Don’t allow' }).click();
  await expect(rows.last()).toContainText('permission_denied');
  await asks('system.ai.chat').click();
  // The second row is checked by its index, since `last()` could still find the first one, which
  // says the same. The answer comes without the question being answered again.
  await expect(rows.nth(1)).toContainText('permission_denied');
  // A refused call must not reach the service that costs something.
  expect(await backend.received('/v1/chat/completions')).toEqual([]);

  // A no lasts until the app is reloaded, and then the question comes again. The yes given next
  // also outlasts a reload of the whole page.
  await page.getByRole('button', { name: 'Reload app' }).click();
  await asks('system.ai.chat').click();
  await question(page).getByRole('button', { name: 'Allow', exact: true }).click();
  await expect(rows.last()).toContainText('"ok":true');
  await page.reload();
  await asks('system.ai.chat').click();
  await expect(rows.last()).toContainText('"ok":true');
  await expect(question(page)).toHaveCount(0);
});

test('an app that the assistant offers from within it is not opened over itself', async ({
  page,
}) => {
  await page.goto('/run/app_0a1b2c3d4e');
  // The number serves as a mark: it would be gone if the app were loaded anew.
  await app(page).getByRole('spinbutton', { name: 'Bill' }).fill('64');
  await page.getByRole('button', { name: 'Ask the assistant' }).click();
  await page.getByRole('textbox', { name: 'Message to the assistant' }).fill('Which app is good?');
  await page.getByRole('button', { name: 'Send' }).click();
  await page
    .getByRole('button', { name: /Tip Splitter/ })
    .last()
    .click();
  await expect(page.getByRole('textbox', { name: 'Message to the assistant' })).toBeHidden();
  // A second frame would mean that the app had been opened on top of itself.
  await expect(page.locator('iframe')).toHaveCount(1);
  await expect(app(page).getByRole('spinbutton', { name: 'Bill' })).toHaveValue('64');
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page).not.toHaveURL(/run/);
});

test('what was entered while an app’s host was away is found again', async ({
  page,
  backend,
  errors,
}) => {
  const id = 'app_water_tracker';
  const hosted = `${backend.url}/apps/0a/${id}/v1/index.html`;
  // Read anew for each request, so flipping `now` brings the host back without touching the route.
  const isAway = { now: true };
  await page.route(
    ({ href }) => href.startsWith(hosted),
    (route) => (isAway.now ? route.abort() : route.continue()),
  );
  const note = page.getByText(/^Offline version of this app/);
  const glass = app(page).getByRole('button', { name: /\+500/ });
  // Exact, because the button with `+500` contains the same digits.
  const total = app(page).getByText('500', { exact: true });
  await page.goto(runOf(id, { url: hosted }));
  await expect(note).toBeVisible();
  await glass.click();
  await expect(total).toBeVisible();
  // The page keeps it a moment later.
  await page.waitForTimeout(1000);

  isAway.now = false;
  await page.goto(runOf(id, { url: hosted }));
  // The host answers again, yet the offline version stays, because what was entered is in it. Only
  // `Reload app` changes to the hosted page.
  await expect(note).toBeVisible();
  await expect(total).toBeVisible();
  await page.getByRole('button', { name: 'Reload app' }).click();
  await expect(app(page).getByText('Things to bring')).toBeVisible();
  await expect(note).toBeHidden();
  errors.splice(0);
});
