/*
 * Covers the studio where a text becomes a work: ordering, paying, drafts, and ideas that want to
 * replace what is already written. The helpers at the top name the few controls that nearly all of
 * these tests press, and the backend fixture sets balances and working time and counts the orders
 * that arrived. Much depends on the text field: it empties once an order is under way, but keeps
 * its text through a reload, a refusal or an open question.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, pressEscape, test } from './fixtures.ts';

/** The prompt has no fixed name: its label is an example of what to write. */
const field = (page: Page) => page.getByRole('textbox').first();
/**
 * The category must be followed by a comma in the button's name; what comes after the comma is
 * left open.
 */
const choose = (page: Page, category: string) =>
  page.getByRole('button', { name: new RegExp(`^${category}, `) }).click();
/**
 * The exact match keeps a short name such as Create from also hitting Create image.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const dialog = (page: Page, name: string | RegExp) => page.getByRole('dialog', { name });
const openHistory = (page: Page) => page.getByRole('tab', { name: /^History/ }).click();

/** At a person's pace: two taps on one button within a moment count as one. */
async function write(page: Page, text: string) {
  await field(page).clear();
  await field(page).pressSequentially(text, { delay: 20 });
}

test('a guest’s text starts by itself once they have signed in', async ({ page }) => {
  await page.goto('/create?category=visual');
  await field(page).fill('A lighthouse');
  await press(page, 'Create image');
  const signIn = dialog(page, 'Sign in to Orvanta');
  await signIn.getByLabel('Email / Username').fill('ana');
  await signIn.getByLabel('Password', { exact: true }).fill('ana-demo');
  await signIn.getByRole('button', { name: 'Secure sign in' }).click();
  // Create image was pressed only once, before signing in. The details may open only because the
  // waiting order went out by itself.
  await expect(dialog(page, 'Task details').getByText('A lighthouse').first()).toBeVisible();
});

test.describe('signed in', () => {
  test.use({ account: 'ana' });

  test('a picture is made of a text, paid for, and found in the history', async ({ page }) => {
    await page.goto('/create');
    await choose(page, 'Image');
    await press(page, 'Watercolor');
    await field(page).fill('A red fox in snow');
    await expectAccessible(page);
    await press(page, 'Create image');
    await expect(page.getByRole('button', { name: 'Undo' }).first()).toBeVisible();
    await expect(dialog(page, 'Task details').getByRole('progressbar').first()).toBeVisible();
    await pressEscape(page);
    await expect(field(page)).toHaveValue('');
    // The account has 1,280 credits before this, as the check-in that adds 15 and ends at 1,295
    // shows, and a picture costs 10.
    await expect(page.getByRole('button', { name: /^1,270 left/ })).toBeVisible();
    await openHistory(page);
    await expect(page.getByRole('button', { name: /red fox in snow/i })).toBeVisible();
  });

  test('an app is built before one’s eyes, and opens', async ({ page, backend }) => {
    // Two seconds of work leave time to see the app being built before it can be opened.
    await backend.steer({ creation: { seconds: 2 } });
    await page.goto('/create?category=coding');
    await field(page).fill('A tip calculator');
    await press(page, 'Build app');
    await expect(page).toHaveURL(/\/run\/job_/);
    await press(page, 'Open app');
    await page.goBack();
    await expect(page).toHaveURL(/\/create/);
  });

  test('two requests make two works, a request with its details one', async ({ page, backend }) => {
    // A function, so that each call asks the backend anew. The number adds up over the test: one
    // order after the first text, three after the second.
    const started = () => backend.received('/v1/creation/visual/jobs');
    await page.goto('/create?category=visual');
    // The line with the date is a detail of the same poster, so the line break must not split the
    // request in two.
    await field(page).fill('A poster for a jazz night\nDate: 5 May');
    await press(page, 'Create image');
    await expect(dialog(page, 'Task details')).toBeVisible();
    await pressEscape(page);
    // The sheet has to be gone before the next order, or the later check that it is visible could
    // pass on the old one.
    await expect(dialog(page, 'Task details')).toBeHidden();
    expect(await started()).toHaveLength(1);
    // The semicolon parts two requests, and both are counted on the same path.
    await field(page).fill('Draw a cat; write a song about it');
    await press(page, 'Create image');
    await expect(page.getByText('Making 2 works at once').first()).toBeVisible();
    await expect(dialog(page, 'Task details')).toBeVisible();
    await expect(field(page)).toHaveValue('');
    expect(await started()).toHaveLength(3);
  });

  test('nothing is sent that can’t be paid, and the text stays through it all', async ({
    page,
    backend,
  }) => {
    const started = () => backend.received('/v1/creation/visual/jobs');
    // Five credits are less than the 10 that a picture costs, so the app has to stop the order
    // before anything is sent.
    await backend.steer({ purses: { credits: { ana: 5 } } });
    await page.goto('/create?category=visual');
    await expect(page.getByRole('button', { name: /^5 left/ })).toBeVisible();
    await field(page).fill('A red fox');
    await press(page, 'Create image');
    await expect(page.getByText('Not enough credits', { exact: false }).first()).toBeVisible();
    expect(await started()).toHaveLength(0);
    await page.reload();
    await expect(field(page)).toHaveValue('A red fox');

    await backend.steer({ purses: { credits: { ana: 50 } } });
    await page.reload();
    await page.getByRole('button', { name: /^50 left/ }).click();
    const prices = dialog(page, 'Credits Details');
    // 50 credits at 10 a picture make 5 runs.
    await expect(prices.getByText('5 runs', { exact: true }).first()).toBeVisible();
    await pressEscape(page);
    await expect(prices).toBeHidden();
    // Nothing was typed again: the text that is ordered here has come through two reloads.
    await press(page, 'Create image');
    await expect(dialog(page, 'Task details')).toBeVisible();
  });

  test('another text asks before it takes the place of one’s own', async ({ page }) => {
    await page.goto('/create?category=music');
    await field(page).fill('My own song');
    await openHistory(page);
    // Needed twice, as the first answer keeps the own text and leads back out of the history.
    const adjust = async () => {
      await page.getByRole('button', { name: /Harbor at dawn/ }).click();
      await press(page, 'Adjust and run again');
    };
    await adjust();
    const question = dialog(page, 'Replace your text with the new idea?');
    await question.getByRole('button', { name: 'Keep mine' }).click();
    await expect(field(page)).toHaveValue('My own song');
    // Keeping one's text also keeps the studio. After Replace it changes from music to image,
    // because the idea belongs to a picture.
    await expect(page.getByRole('button', { name: 'Make music', exact: true })).toBeVisible();
    await openHistory(page);
    await adjust();
    await question.getByRole('button', { name: 'Replace', exact: true }).click();
    await expect(field(page)).toHaveValue('Paint a small harbor in the first light');
    await expect(page.getByRole('button', { name: 'Create image', exact: true })).toBeVisible();
  });

  test('something like a piece of Explore asks as well, in a studio that opens only then', async ({
    page,
  }) => {
    await page.goto('/create?category=visual');
    await field(page).fill('My own picture');
    // A full page load, so the text can only be found again if it was stored.
    await page.goto('/explore?content=cnt_harbour');
    await dialog(page, 'Moonlit harbor')
      .getByRole('button', { name: 'Create', exact: true })
      .click();
    const question = dialog(page, 'Replace your text with the new idea?');
    await expect(question).toBeVisible();
    // While the question is open, nothing may have been replaced yet.
    await expect(field(page)).toHaveValue('My own picture');
    await question.getByRole('button', { name: 'Replace', exact: true }).click();
    await expect(field(page)).toHaveValue(/Moonlit harbor/);
    await expect(page.getByRole('button', { name: 'Make music', exact: true })).toBeVisible();
  });

  test('drafts are kept, found, changed and removed', async ({ page }) => {
    await page.goto('/create');
    for (const text of ['A poster for a night market', 'A song for the ferry']) {
      // Since write empties the field first, the second text counts as a new draft and the button
      // reads Save draft again.
      await write(page, text);
      await press(page, 'Save draft');
      await expect(page.getByRole('button', { name: text })).toBeVisible();
    }
    await press(page, 'Clear');
    await page.getByRole('button', { name: 'A poster for a night market' }).click();
    await expect(field(page)).toHaveValue('A poster for a night market');
    // Typing over a selection replaces the text without ever leaving the field empty, so it
    // remains the same draft and Update draft is offered.
    await field(page).selectText();
    await field(page).pressSequentially('A poster for a day market', { delay: 20 });
    await press(page, 'Update draft');
    await expect(page.getByRole('button', { name: 'A poster for a day market' })).toBeVisible();
    // What is written after the field was emptied is no new version of the draft.
    await press(page, 'Clear');
    await field(page).fill('Something else');
    await expect(page.getByRole('button', { name: 'Save draft' })).toBeVisible();

    const search = page.getByPlaceholder('Search your drafts');
    // Matches “A poster for a day market” although the words stand in another order there.
    await search.fill('day poster');
    await expect(page.getByRole('button', { name: 'A song for the ferry' })).toBeHidden();
    // No draft contains this word, which brings up the empty result with its own way to clear the
    // search.
    await search.fill('whale');
    await page.getByRole('button', { name: 'Clear search' }).last().click();
    await page.getByRole('button', { name: 'Delete draft' }).first().click();
    await dialog(page, 'Delete this draft?').getByRole('button', { name: 'Delete draft' }).click();
    await page.reload();
    // Two drafts were saved and one was deleted, and the reload shows that the deletion was
    // stored.
    await expect(page.getByRole('button', { name: 'Delete draft' })).toHaveCount(1);
  });
});
