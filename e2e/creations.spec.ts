/*
 * Follows works after they are ordered: growing, being published, failing, being deleted and being
 * found again in the history. Jobs are planted in the backend through wish, or ordered in the
 * studio, and are then watched in the list and in the details sheet, whose open work is part of
 * the address. Several tests make answers fail or vanish, by steering the backend or by routing
 * requests in the browser, and then check that nothing is made, paid or lost twice. Those tests
 * empty the shared errors list at their end, since the failures are intended.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, pressEscape, pressUntil, test } from './fixtures.ts';

const sheet = (page: Page) => page.getByRole('dialog', { name: 'Task details' });
/**
 * A text filter ignores case and accepts part of a title, so “red fox” is enough, and Sketch finds
 * all the numbered ones.
 */
const work = (page: Page, title: string) => page.getByRole('button').filter({ hasText: title });
/**
 * The id comes back in addresses with a prefix, s1 as job_s1. Without the last two arguments the
 * work is complete at once.
 */
const wish = (id: string, kind: string, title: string, ends = 'completed', seconds = 0) => ({
  id,
  kind,
  title,
  prompt: `${title}, please`,
  seconds,
  ends,
});

test.use({ account: 'ana' });

test('a song grows, is published as was promised, and is taken back', async ({ page, backend }) => {
  // Twelve seconds are long enough to see the song queued, ask for its publication and watch its
  // share grow before it ends.
  await backend.steer({
    creation: { jobs: [wish('s1', 'music', 'Rain on tin', 'completed', 12)] },
  });
  await page.goto('/create');
  await page.getByRole('tab', { name: /^History/ }).click();
  await expect(page.getByText('In the queue · 0%').first()).toBeVisible();
  await work(page, 'Rain on tin').click();
  await expect(page).toHaveURL(/job=job_s1/);
  await sheet(page).getByRole('button', { name: 'Publish when finished' }).click();

  // The pattern takes only a text that is nothing but a percentage, unlike “In the queue · 0%” in
  // the list.
  const share = sheet(page)
    .getByText(/^\d+%$/)
    .first();
  // parseInt stops at the percent sign, so “37%” gives 37.
  const before = Number.parseInt((await share.textContent()) ?? '', 10);
  await expect
    .poll(async () => Number.parseInt((await share.textContent()) ?? '', 10))
    .toBeGreaterThan(before);
  await expect(sheet(page).getByText('“Rain on tin” is live')).toBeVisible();
  await sheet(page).getByRole('button', { name: 'Undo' }).click();
  await expect(sheet(page).getByText('Taken down')).toBeVisible();

  await sheet(page).getByRole('button', { name: 'Play' }).click();
  await sheet(page).getByRole('button', { name: 'Pause' }).click();
  await expect(sheet(page).getByRole('button', { name: 'Play' })).toBeVisible();
  await pressEscape(page);
  await expect(sheet(page)).toBeHidden();
  // The end of the pattern makes sure that closing the sheet also took the job out of the address.
  await expect(page).toHaveURL(/\/create\?tab=history$/);
  await expect(work(page, 'Rain on tin')).toBeVisible();
  await page.getByRole('button', { name: 'Publish', exact: true }).first().click();
  await expect(page.getByText('Live', { exact: true })).toBeVisible();
  // Publishing from the list shows its result on the row itself, so no message may repeat it.
  await expect(page.getByText('Your work is live')).toBeHidden();
  // A toast that fades is hard to read, and on its way out.
  await expect(page.getByText('Taken down')).toHaveCount(0);
  await expectAccessible(page);
});

test('a work that is finished while one is elsewhere is published as was promised', async ({
  page,
  backend,
}) => {
  // Five seconds give time to close the sheet and go to Home while the work is still being made.
  await backend.steer({ creation: { seconds: 5 } });
  await page.goto('/create?category=visual');
  await page.getByRole('textbox').first().fill('A red fox in snow');
  await page.getByRole('button', { name: 'Create image', exact: true }).click();
  await expect(sheet(page)).toBeVisible();
  await pressEscape(page);
  await page.getByRole('tab', { name: 'Home' }).click();
  // The longer wait covers the five seconds of work and the time until the app hears of it.
  await expect(page.getByText(/red fox.*” is live/)).toBeVisible({ timeout: 15_000 });
});

test('a work that was deleted comes back by no message and no link', async ({ page }) => {
  await page.goto('/create?tab=history&job=job_a1');
  await sheet(page).getByRole('button', { name: 'Delete', exact: true }).click();
  const question = page.getByRole('dialog', { name: 'Delete this work?' });
  await question.getByRole('button', { name: 'Delete work' }).click();
  await expect(sheet(page)).toBeHidden();
  const gone = page.getByText('This work no longer exists');
  // The old message about the song still exists after the deletion, so both ways to the work are
  // tried: this one and the direct address.
  await page.getByRole('button', { name: /^Alerts/ }).click();
  await page.getByRole('button', { name: 'Your song is ready' }).click();
  await expect(gone).toBeVisible();
  await page.goto('/create?tab=history&job=job_a1');
  await expect(gone).toBeVisible();
  await expect(sheet(page)).toBeHidden();
});

test('a work whose sign-in had expired is published after the next one, and there again', async ({
  page,
  backend,
  errors,
}) => {
  await page.goto('/create?tab=history&job=job_a1');
  const publish = sheet(page).getByRole('button', { name: 'Publish', exact: true });
  await expect(publish).toBeVisible();
  // The second entry is needed as well: if the refresh succeeded, the app could renew its sign-in
  // unseen and the dialog would not have to appear.
  const refuse = [
    { path: '/v1/publish-bridge/publications', method: 'POST', status: 401 },
    { path: '/api/v1/auth/refresh', status: 401 },
  ];
  await backend.steer({ requests: { refuse } });
  await publish.click();
  const signIn = page.getByRole('dialog', { name: 'Sign in to Orvanta' });
  await signIn.getByLabel('Email / Username').fill('ana');
  await signIn.getByLabel('Password', { exact: true }).fill('ana-demo');
  await signIn.getByRole('button', { name: 'Secure sign in' }).click();
  // Publish isn't pressed again after signing in, so the app must have remembered the wish and
  // carried it out.
  await expect(sheet(page).getByRole('button', { name: 'Published' })).toBeVisible();
  // Takes out all errors and empties the list in one step. Those that mention 401 were provoked
  // above, and any other fails the test.
  expect(errors.splice(0).filter((error) => !error.includes('401'))).toEqual([]);
});

test('a wish whose answers get lost is made and paid once', async ({ page, backend, errors }) => {
  const path = '/v1/creation/visual/jobs';
  await page.goto('/create?category=visual');
  const field = page.getByRole('textbox').first();
  await field.fill('A blue whale at dusk');
  // The server carries out the order, but the page sees a broken connection, and the same happens
  // to each repetition.
  await page.route(`**${path}`, async (route) => {
    await route.fetch();
    await route.abort();
  });
  await page.getByRole('button', { name: 'Create image', exact: true }).click();
  await expect(sheet(page)).toBeVisible();
  await pressEscape(page);
  await expect(field).toHaveValue('');
  // 1,280 less 10 for one picture. A second charge would leave 1,260.
  await expect(page.getByRole('button', { name: /^1,270 left/ })).toBeVisible();
  const orders = (await backend.received(path)).map(({ body }) => JSON.stringify(body));
  // The page may ask several times, but always with the same body, by which the repetitions can be
  // known as one order. As strings they are compared by content, and a size of 1 also rules out
  // that nothing was sent.
  expect(new Set(orders).size).toBe(1);
  await page.getByRole('tab', { name: /^History/ }).click();
  await expect(work(page, 'blue whale')).toHaveCount(1);
  errors.splice(0);
});

test('a wish counts as ordered though the app ended before the answer', async ({
  page,
  backend,
  errors,
}) => {
  const path = '/v1/creation/visual/jobs';
  await page.goto('/create?category=visual');
  const field = page.getByRole('textbox').first();
  await field.fill('A blue whale at dusk');
  // The request is neither answered nor aborted, so for the page it stays open until the reload
  // ends it.
  await page.route(`**${path}`, async (route) => {
    await route.fetch();
  });
  await page.getByRole('button', { name: 'Create image', exact: true }).click();
  // The reload must wait until the server has the order, or there would be nothing to remember.
  await expect.poll(() => backend.received(path)).toHaveLength(1);
  await page.reload();
  await expect(page.getByText('Will be published when it’s finished')).toBeVisible();
  // The text belongs to an order that counts as placed. If it came back, it could easily be
  // ordered a second time.
  await expect(field).toHaveValue('');
  // The page that was left may have asked once more, for the same.
  const orders = (await backend.received(path)).map(({ body }) => JSON.stringify(body));
  expect(new Set(orders).size).toBe(1);
  errors.splice(0);
});

test('a wish that is written once more is still there after a reload', async ({ page }) => {
  await page.goto('/create?category=visual');
  const field = page.getByRole('textbox').first();
  await field.fill('A red fox in snow');
  await page.getByRole('button', { name: 'Create image', exact: true }).click();
  await expect(sheet(page)).toBeVisible();
  await pressEscape(page);
  // Two readings of the time may differ by that much.
  await page.waitForTimeout(2500);
  // The same words as in the order before. Dropping stored text merely because it equals something
  // ordered would lose this new wish.
  await field.fill('A red fox in snow');
  await page.reload();
  await expect(field).toHaveValue('A red fox in snow');
  await page.getByRole('tab', { name: /^History/ }).click();
  await expect(work(page, 'red fox')).toHaveCount(1);
  // Looked for inside main, so that a tab of the same name elsewhere on the page can't be meant.
  await page.getByRole('main').getByRole('tab', { name: 'Create' }).click();
  await expect(field).toHaveValue('A red fox in snow');
});

test('what is made stays private once that was chosen, until it is published by hand', async ({
  page,
  backend,
}) => {
  // Reading publications may use the same path, so only POST requests count.
  const published = async () =>
    (await backend.received('/v1/publish-bridge/publications')).filter(
      ({ method }) => method === 'POST',
    );
  await backend.steer({ creation: { seconds: 1 } });
  await page.goto('/create?category=visual');
  const choice = page.getByRole('switch', { name: 'Publish when ready' });
  // The switch is on to begin with, so one click turns it off, and the reload shows that the
  // choice is kept.
  await choice.click();
  await expect(choice).not.toBeChecked();
  await page.reload();
  await expect(choice).not.toBeChecked();
  await page.getByRole('textbox').first().fill('A red fox in snow');
  await page.getByRole('button', { name: 'Create image', exact: true }).click();
  const publish = sheet(page).getByRole('button', { name: 'Publish', exact: true });
  // The button appears once the work can be published, and only then does an empty list of
  // publications say something.
  await expect(publish).toBeVisible();
  expect(await published()).toEqual([]);
  await publish.click();
  await expect(publish).toBeHidden();
  expect(await published()).toHaveLength(1);
});

test('credits that are gone by the time the server is asked cost nobody their text', async ({
  page,
  backend,
  errors,
}) => {
  // The balance on the phone is sufficient here, so the order does go out and the refusal comes
  // from the server, with 402 for payment required.
  const refuse = [{ path: '/v1/creation/visual/jobs', status: 402 }];
  await backend.steer({ requests: { refuse } });
  await page.goto('/create?category=visual');
  const field = page.getByRole('textbox').first();
  await field.fill('A blue whale at dusk');
  await page.getByRole('button', { name: 'Create image', exact: true }).click();
  await expect(page.getByText('Not enough credits', { exact: false }).first()).toBeVisible();
  const credits = page.getByRole('dialog', { name: 'Credits' });
  await expect(credits).toBeVisible();
  await pressEscape(page);
  await expect(credits).toBeHidden();
  await expect(field).toHaveValue('A blue whale at dusk');
  errors.splice(0);
});

test('the history is found as it was left, searched, and what failed in it runs again', async ({
  page,
  backend,
  errors,
}) => {
  // Titles run from Sketch 1 to Sketch 17, enough for the list to hold some rows back at first.
  const many = Array.from({ length: 17 }, (_, at) => wish(`m${at}`, 'visual', `Sketch ${at + 1}`));
  const lost = ['Lamp', 'Ladder'].map((title, at) => wish(`f${at}`, 'visual', title, 'failed'));
  await backend.steer({ creation: { jobs: [...lost, ...many] } });
  await page.goto('/create?tab=history');
  const finished = page.getByRole('tab', { name: /^Finished/ });
  await finished.click();
  await page.reload();
  await expect(finished).toHaveAttribute('aria-selected', 'true');
  await expect(work(page, 'Lamp')).toBeHidden();
  // The end of the list brings the next rows by itself, unless one is quicker.
  const more = page.getByRole('button', { name: /^Show \d+ more$/ });
  // Scrolling and the button compete to load the rest. The button may vanish between the look and
  // the click, so the click gives up after a second and the whole block is tried again.
  await expect(async () => {
    if (await more.isVisible()) await more.click({ timeout: 1000 });
    await expect(page.getByText('All 22 works shown')).toBeVisible({ timeout: 1000 });
  }).toPass();
  await page.getByRole('button', { name: 'Collapse' }).click();

  const search = page.getByRole('searchbox', { name: 'Search your works' });
  // The title has no “write” in it, so the search has to look beyond titles, and it must ignore
  // case.
  await search.fill('letter WRITE');
  await expect(work(page, 'Letter to the sea')).toBeVisible();
  await expect(work(page, 'Sketch')).toHaveCount(0);
  // Matches no work, which brings up the empty result and its button to clear the search.
  await search.fill('zxqvw');
  await page.getByRole('button', { name: 'Clear search' }).last().click();

  await page.getByRole('tab', { name: /^Did not finish/ }).click();
  await page.getByRole('button', { name: 'Retry all 2' }).click();
  await page.getByRole('button', { name: 'Queue all again' }).click();
  await expect(page.getByText('All 2 tasks are back in the queue').first()).toBeVisible();
  // With both failed works queued again nothing is left under this tab, so it disappears.
  await expect(page.getByRole('tab', { name: /^Did not finish/ })).toBeHidden();

  await page.goto('/create?tab=history&job=job_a3');
  await sheet(page).getByRole('button', { name: 'Next panel' }).click();
  await expect(sheet(page).getByText('Panel 2 of 4')).toBeVisible();
  await pressEscape(page);
  await expect(page).toHaveURL(/\/create\?tab=history$/);

  // Each entry refuses one request, and fifty outlast repeated attempts. The works seen after the
  // reload can therefore only come from what the page had stored.
  await backend.steer({
    requests: { refuse: Array(50).fill({ path: '/v1/creation/jobs', status: 503 }) },
  });
  await page.reload();
  await expect(work(page, 'Lamp')).toBeVisible();
  errors.splice(0);
});

test('from one work one steps to the next; its star outlives a reload, and Undo brings it back', async ({
  page,
}) => {
  const star = sheet(page).getByRole('button', { name: 'Favorite' });
  await page.goto('/create?tab=history');
  await work(page, 'Night song').click();
  await sheet(page).getByRole('button', { name: 'Next', exact: true }).click();
  await expect(sheet(page).getByRole('heading', { name: 'Harbor at dawn' })).toBeVisible();
  await expect(page).toHaveURL(/job=job_a2/);
  await sheet(page).getByRole('button', { name: 'Previous', exact: true }).click();
  await expect(page).toHaveURL(/job=job_a1/);
  await star.click();
  await expect(page.getByText('Saved to favorites')).toBeVisible();
  // The address still names the job, so the sheet opens again by itself and the star can be read
  // in it.
  await page.reload();
  await expect(star).toHaveAttribute('aria-pressed', 'true');
  // This press takes the star away, and Undo has to restore it.
  await star.click();
  await page.getByRole('button', { name: 'Undo' }).click();
  await expect(page.getByText('Back in its original spot')).toBeVisible();
  await expect(star).toHaveAttribute('aria-pressed', 'true');
});

test('an app that went wrong is opened, and deleted for good', async ({ page, backend }) => {
  await backend.steer({ creation: { jobs: [wish('f1', 'code', 'Seating plan', 'failed')] } });
  await page.goto('/create?tab=history');
  await work(page, 'Seating plan').click();
  await sheet(page).getByRole('button', { name: 'Delete' }).click();
  await page
    .getByRole('dialog', { name: 'Delete this work?' })
    .getByRole('button', { name: 'Delete work' })
    .click();
  await expect(page).not.toHaveURL(/job_f1/);
  await page.reload();
  // This comes first because it waits for the list to load. On a list that is still empty, the
  // count of zero below would pass without proving anything.
  await expect(work(page, 'Night song')).toBeVisible();
  await expect(work(page, 'Seating plan')).toHaveCount(0);
});

test('a history that was never read says so, and reads again', async ({
  page,
  backend,
  errors,
}) => {
  // Nothing was stored before, unlike in the test that reloads a known history, so the page has no
  // works to fall back on.
  const refuse = Array(50).fill({ path: '/v1/creation/jobs', status: 503 });
  await backend.steer({ requests: { refuse } });
  await page.goto('/create?tab=history');
  await expect(page.getByText('Your works have not loaded yet')).toBeVisible();
  // An empty list lifts the refusals that are still left, so the next read can succeed.
  await backend.steer({ requests: { refuse: [] } });
  // The inner check waits only one second, so a press without effect is soon followed by another.
  await pressUntil(page.getByRole('button', { name: 'Load again' }), () =>
    expect(work(page, 'Night song')).toBeVisible({ timeout: 1_000 }),
  );
  errors.splice(0);
});
