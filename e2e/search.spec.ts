/*
 * Exercises the search dialog: finding apps and works, passing the word on to other pages, and
 * remembering or clearing recent searches. The helpers look inside the dialog, so the same words
 * on the page behind it don't count. Most tests open it with openSearch, which waits for the
 * focus, then fill the field and follow a row; emptying the field brings the recent words into
 * view. Reloads and sign-ins in between show which of these things last.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, expectAccessible, pressEscape, test } from './fixtures.ts';

const search = (page: Page) => page.getByRole('dialog', { name: 'Search', exact: true });
const field = (page: Page) => search(page).getByRole('searchbox');
/**
 * Strings have to match the whole name, so Save does not also find Saved. For a regular expression
 * the condition is false, and spreading false adds no option.
 */
const button = (part: Page | Locator, name: string | RegExp) =>
  part.getByRole('button', { name, ...(typeof name === 'string' && { exact: true }) });
/** A row is named by all that it shows. */
const row = (page: Page, title: string) =>
  search(page)
    .getByRole('button', { name: new RegExp(`^${title}`) })
    .first();
const toast = (page: Page, text: string) => page.getByText(text, { exact: true }).first();

async function openSearch(page: Page) {
  await button(page, 'Search').first().click();
  // Its code comes with the first opening, which takes a busy machine a while.
  await expect(search(page)).toBeVisible();
  // The focus is the sign that the dialog is ready for typing, so callers can fill the field at
  // once.
  await expect(field(page)).toBeFocused();
}

/** Only what has found something is remembered, so the answers have to be there. */
async function searchFor(page: Page, word: string) {
  // Enter submits the word without following a result. Callers still wait for a row that they
  // expect, which proves that something was found.
  await field(page).fill(word);
  await field(page).press('Enter');
  await expect(search(page).getByText(/^Looking for/)).toHaveCount(0);
}

/** What stands there after a search, the latest first. */
const recent = (page: Page) =>
  search(page).getByText('Recent searches', { exact: true }).locator('..').getByRole('button');

/**
 * Works on the sign-in sheet wherever it came up, after a star as well as at its own address. It
 * returns only when the sheet is gone, so the next step does not act on what is behind it too
 * early.
 */
async function signInAs(page: Page, name: string) {
  const sheet = page.getByRole('dialog', { name: 'Sign in to Orvanta' });
  await sheet.getByLabel('Email / Username').fill(name);
  await sheet.getByLabel('Password', { exact: true }).fill(`${name}-demo`);
  await button(sheet, 'Secure sign in').click();
  await expect(sheet).toBeHidden();
}

test.describe('signed in', () => {
  test.use({ account: 'ana' });

  test('finds an app, runs it, and remembers the word', async ({ page }) => {
    await page.goto('/');
    await openSearch(page);
    await field(page).fill('tip');
    // No Enter was pressed. Following a result is enough for the word to be remembered, as the
    // checks after going back show.
    await row(page, 'Tip Splitter').click();
    await expect(page).toHaveURL(/\/run\/app_0a1b2c3d4e/);
    await expect(search(page)).toBeHidden();

    await page.goBack();
    await openSearch(page);
    // The dialog comes back with its last word. It has to be emptied before the recent searches
    // can be seen.
    await expect(field(page)).toHaveValue('tip');
    await field(page).fill('');
    await expect(recent(page).first()).toHaveAccessibleName('tip');
    await page.reload();
    await openSearch(page);
    await expect(recent(page).first()).toHaveAccessibleName('tip');
    await expectAccessible(page);
  });

  test('offers to have made what nobody has, and forgets the word', async ({ page, backend }) => {
    await page.goto('/');
    await openSearch(page);
    await field(page).fill('zxqvw');
    await field(page).press('Enter');
    await expect(search(page).getByText('No results')).toBeVisible();
    await button(search(page), 'Make an app for this').click();
    const assistant = page.getByRole('dialog', { name: 'AI Assistant' });
    await expect(assistant.getByRole('textbox')).toHaveValue(/zxqvw/);
    // The word is only placed in the assistant's field. Nothing may be sent before the user does
    // so.
    expect(await backend.received('/v1/chat/completions')).toEqual([]);

    await pressEscape(page);
    await expect(assistant).toBeHidden();
    await openSearch(page);
    await field(page).fill('');
    // Waiting for this text first makes sure that the view for an empty field is drawn. Otherwise
    // a count of zero could be met merely because nothing had appeared yet.
    await expect(search(page).getByText('Worth a look')).toBeVisible();
    await expect(recent(page)).toHaveCount(0);
  });

  test('steps through the works that it has found', async ({ page }) => {
    await page.goto('/');
    await openSearch(page);
    await field(page).fill('quiet');
    await row(page, 'Moonlit harbor').click();
    await expect(page.getByRole('dialog', { name: 'Moonlit harbor' })).toBeVisible();
    // Moves on within the results: the next dialog is reached without going back to the list.
    await button(page, 'Next').click();
    await expect(page.getByRole('dialog', { name: /Nocturne/ })).toBeVisible();
  });

  test('gives cleared words back behind those that came since', async ({ page }) => {
    await page.goto('/');
    await openSearch(page);
    // The order matters: garden is searched first and tip second, so tip has to stand before
    // garden at the end.
    for (const [word, found] of [
      ['garden', 'Balcony Garden'],
      ['tip', 'Tip Splitter'],
    ] as const) {
      await searchFor(page, word);
      await expect(row(page, found)).toBeVisible();
      await field(page).fill('');
      await expect(recent(page).first()).toHaveAccessibleName(word);
    }
    await button(search(page), 'Clear').click();
    await expect(toast(page, 'Recent searches cleared')).toBeVisible();
    await expect(recent(page)).toHaveCount(0);
    // Searched between Clear and Undo, so that Undo finds a newer word in the list and has to join
    // the old ones to it instead of putting the old list back.
    await searchFor(page, 'quiet');
    await expect(row(page, 'Moonlit harbor')).toBeVisible();
    await button(page, /^Undo/).first().click();
    await field(page).fill('');
    // An array checks number and order together. quiet came after the clearing and leads, then tip
    // and garden return in their former order. Clear is listed too, because recent takes each
    // button in the section.
    await expect(recent(page)).toHaveText(['quiet', 'tip', 'garden', 'Clear']);
  });

  test('takes the word along to the App Center and to the own works', async ({ page }) => {
    await page.goto('/');
    await openSearch(page);
    await field(page).fill('focus');
    await button(search(page), 'App Center').click();
    await expect(page).toHaveURL(/\/market\?q=focus/);
    await expect(search(page)).toBeHidden();
    // The word is not typed again. The dialog still holds focus after going back and passes it on
    // to the second page, whose address does not show it but whose search field does.
    await page.goBack();
    await openSearch(page);
    await button(search(page), 'Your works').click();
    await expect(page).toHaveURL(/\/create\?tab=history/);
    await expect(page.getByPlaceholder('Search your works')).toHaveValue('focus');
  });

  test('shows what one has published, and leads to what still waits', async ({ page, backend }) => {
    // The two records differ in status, which decides where their rows lead. The app's job_pic1
    // belongs to the finished job pic1 below, and so its row ends at /run/app_pic1.
    const song = { content_id: 'c_1', job_id: 'job_a1', title: 'Night song', kind: 'music' };
    const app = { content_id: 'c_2', job_id: 'job_pic1', title: 'Night picnic', kind: 'code' };
    const job = { id: 'pic1', kind: 'code', title: 'Picnic', prompt: 'A picnic', seconds: 0 };
    await backend.steer({
      creation: { jobs: [{ ...job, ends: 'completed' }] },
      publications: {
        given: [
          { ...song, status: 'pending' },
          { ...app, status: 'published' },
        ],
      },
    });
    await page.goto('/');
    await openSearch(page);
    await field(page).fill('night');
    const rows = search(page).getByRole('button', { name: /^Night (song|picnic)/ });
    // The published app comes first although the song was given first. The waiting song names the
    // Publish Center in its row, and that is where a click on it leads.
    await expect(rows).toHaveText([/Night picnic/, /Night song.*Publish Center/]);
    await rows.last().click();
    await expect(page.getByRole('dialog', { name: 'Publish Center' })).toBeVisible();
    await pressEscape(page);
    await openSearch(page);
    await rows.first().click();
    await expect(page).toHaveURL(/\/run\/app_pic1/);
  });
});

test('a guest who stars an app signs in, and has it starred', async ({ page }) => {
  await page.goto('/');
  await openSearch(page);
  // The star is a button beside the row and not inside it, so the search for it starts from their
  // common parent.
  const card = row(page, 'Tip Splitter').locator('..');
  await button(card, 'Save').click();
  await signInAs(page, 'ana');
  // Save was pressed before the sign-in and is not pressed again: the star has to be carried
  // through. The reload below then shows that it was kept.
  await expect(toast(page, 'Added to Saved')).toBeVisible();
  await openSearch(page);
  await expect(button(card, 'Saved')).toBeVisible();
  await page.reload();
  await openSearch(page);
  await expect(button(card, 'Saved')).toBeVisible();
});

test('what a guest has searched for goes along, and is gone once it is cleared', async ({
  page,
}) => {
  await page.goto('/');
  await openSearch(page);
  await searchFor(page, 'tip');
  await expect(row(page, 'Tip Splitter')).toBeVisible();
  // This loads the page anew, so the guest's word has to come from storage, and it still has to be
  // there once the account is signed in.
  await page.goto('/signin');
  await signInAs(page, 'ben');
  await openSearch(page);
  await field(page).fill('');
  await expect(recent(page).first()).toHaveAccessibleName('tip');
  await button(search(page), 'Clear').click();
  await expect(recent(page)).toHaveCount(0);
  // After clearing, the word must not come back at the next start, neither from what the guest
  // left nor from the account.
  await page.reload();
  await openSearch(page);
  await expect(search(page).getByText('Worth a look')).toBeVisible();
  await expect(recent(page)).toHaveCount(0);
});

test('others hand over what to search for', async ({ page }) => {
  await page.goto('/search?q=quiet&tab=history');
  // The word from the address fills the field as if it had been typed, and results follow without
  // Enter. Once the field is emptied, the Recent tab is the one selected.
  await expect(field(page)).toHaveValue('quiet');
  await expect(row(page, 'Moonlit harbor')).toBeVisible();
  await field(page).fill('');
  await expect(search(page).getByRole('tab', { name: 'Recent' })).toHaveAttribute(
    'aria-selected',
    'true',
  );
  await pressEscape(page);
  await button(page, 'Compose music').first().click();
  await expect(field(page)).toHaveValue('Compose music');
});

test('what Home suggests leads to what it names', async ({ page }) => {
  await page.goto('/');
  // The first click is on Home and opens the search with this suggestion. The second is on the row
  // of the same name inside the dialog, and only that one leaves the page.
  await button(page, 'Auto brief').first().click();
  await row(page, 'Auto brief').click();
  await expect(page).toHaveURL(/\/today\?room=brief/);
  await expect(search(page)).toBeHidden();
});
