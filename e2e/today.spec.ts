/*
 * Walks through the rooms of /today: which tabs there are and what counts they carry, how the room
 * in the address and the selected tab follow each other, and how works, the brief and notes behave
 * inside. Works are described with wish and handed to the backend with a duration and an outcome.
 * Expected counts include what the account already has: six creations before a test adds its own.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, pressEscape, test } from './fixtures.ts';

/**
 * Belongs to the job made with the id 's1': the path carries it as job_s1.
 */
const RETRY = '/v1/creation/jobs/job_s1/retry';

/**
 * The exact name includes the count, so 'Notes' stops matching when the tab reads 'Notes 1'. The
 * tablist keeps out tabs from elsewhere.
 */
const room = (page: Page, name: string) =>
  page.getByRole('tablist', { name: 'Today' }).getByRole('tab', { name, exact: true });
const card = (page: Page, title: string) => page.getByRole('button').filter({ hasText: title });
/**
 * Left at its defaults a work is completed and takes 0 seconds; the song that is to be retried
 * passes 'failed' for ends.
 */
const wish = (id: string, kind: string, title: string, ends = 'completed', seconds = 0) => {
  return { id, kind, title, prompt: `${title}, please`, seconds, ends };
};

test.describe('in German', () => {
  test.use({ locale: 'de-DE' });

  test('the day and its rooms are named in the user’s language', async ({ page }) => {
    await page.goto('/today');
    await expect(page.getByRole('heading', { name: 'Heute', exact: true })).toBeVisible();
    // Accepts a short German weekday, the day and the month, such as 'Di., 1. Dezember'.
    await expect(page.getByText(/^(Mo|Di|Mi|Do|Fr|Sa|So)\.?, \d+\. \S+$/)).toBeVisible();
    for (const name of ['Briefing', 'Aufgaben 3', 'Notizen', 'Werke', 'Assistent']) {
      await expect(page.getByRole('tab', { name, exact: true })).toBeVisible();
    }
  });
});

test.describe('with an account', () => {
  test.use({ account: 'ana' });

  test('each room opens by a tap, and is there again after a reload', async ({ page }) => {
    // An unknown room opens Notes, unlike a room that is switched off, which gives way to Brief in
    // a later test.
    await page.goto('/today?room=xyz');
    await expect(room(page, 'Notes')).toHaveAttribute('aria-selected', 'true');
    const rooms = {
      Brief: 'brief',
      'To-dos 3': 'tasks',
      'Creations 6': 'creations',
      Assistant: 'assistant',
    };
    for (const [name, id] of Object.entries(rooms)) {
      await room(page, name).click();
      // The $ pins the room to the end of the address, so nothing may follow it.
      await expect(page).toHaveURL(new RegExp(`room=${id}$`));
      await expect(room(page, name)).toHaveAttribute('aria-selected', 'true');
      await expectAccessible(page);
    }
    // Object.entries keeps the written order here, so Assistant was opened last and is the room to
    // come back to.
    await page.reload();
    await expect(room(page, 'Assistant')).toHaveAttribute('aria-selected', 'true');
    await expect(card(page, 'Your assistant')).toBeVisible();
  });

  test('a song grows and is finished before the user’s eyes', async ({ page, backend }) => {
    // Ten seconds leave time to open the room and see a percentage before the song is finished.
    await backend.steer({ creation: { seconds: 10 } });
    await page.goto('/create?category=music');
    await page.getByRole('textbox').first().fill('Rain on tin');
    await page.getByRole('button', { name: 'Make music', exact: true }).click();
    await expect(page.getByRole('dialog', { name: 'Task details' })).toBeVisible();
    await pressEscape(page);
    await page.getByRole('tab', { name: 'Today' }).click();
    // Six creations plus the new one.
    await room(page, 'Creations 7').click();
    const song = card(page, 'Rain on tin').first();
    await expect(song).toContainText(/Generating.*%/);
    await expect(song).toContainText('Completed');
    await expect(song).not.toContainText('%');
    await page.getByRole('button', { name: 'Ask AI' }).first().click();
    await expect(page.getByRole('dialog', { name: 'About' })).toContainText('Rain on tin');
  });

  test('a finished app runs, and leads back to the works', async ({ page, backend }) => {
    await backend.steer({ creation: { jobs: [wish('s1', 'code', 'Tip Splitter')] } });
    await page.goto('/today?room=creations');
    await card(page, 'Tip Splitter').first().click();
    await expect(page).toHaveURL(/\/run/);
    await page.goBack();
    await expect(page).toHaveURL(/\/today\?room=creations$/);
    await expect(card(page, 'Tip Splitter').first()).toBeVisible();
  });

  test('what went wrong runs again, once the server says so', async ({ page, backend, errors }) => {
    // Both refusals must be used up by the first click, because the second click has to succeed
    // without another steer.
    const refuse = Array(2).fill({ path: RETRY, status: 503 });
    // With 30 seconds the second run is still queued or generating when the last check looks at
    // it.
    await backend.steer({
      creation: { jobs: [wish('s1', 'music', 'Rain on tin', 'failed')], seconds: 30 },
      requests: { refuse },
    });
    await page.goto('/today?room=creations');
    const song = card(page, 'Rain on tin').first();
    await song.click();
    await expect(page.getByText('That didn’t go through. Try again in a moment.')).toBeVisible();
    // A refused retry must leave the card as failed.
    await expect(song).toContainText('Couldn’t be completed');
    errors.splice(0);
    await song.click();
    await expect(page.getByText('Running the task again…')).toBeVisible();
    await expect(song).toContainText(/In the queue|Generating/);
  });

  test('many works are shown step by step, and by their kind', async ({ page, backend }) => {
    // Three songs on top of the account's six works make 9: eight are shown and the button offers
    // 1 more. Music then holds 4, the three songs and 'Night song', which comes last.
    const jobs = ['One', 'Two', 'Three'].map((name) => wish(name, 'music', `Song ${name}`));
    await backend.steer({ creation: { jobs } });
    await page.goto('/today?room=creations');
    const chats = page.getByRole('button', { name: 'Ask AI' });
    await expect(chats).toHaveCount(8);
    await page.getByRole('button', { name: 'Show 1 more' }).click();
    await expect(chats).toHaveCount(9);
    await page.getByRole('button', { name: 'Collapse' }).click();
    await expect(chats).toHaveCount(8);
    await page.getByRole('tab', { name: 'Music' }).click();
    await expect(chats).toHaveCount(4);

    await chats.last().click();
    const chat = page.getByRole('dialog', { name: 'About' });
    await expect(chat.getByText('Night song').first()).toBeVisible();
  });

  test('what the day brings goes into the composer, and nothing is sent', async ({
    page,
    backend,
  }) => {
    await page.goto('/today?room=brief');
    await card(page, 'Plan the week').first().click();
    await expect(page.getByRole('textbox')).toHaveValue(
      'Three things have been open since Monday.',
    );
    // Checked after the text is in the composer, so a message sent along with it could show up
    // here.
    expect(await backend.received('/v1/chat/completions')).toEqual([]);
  });

  test('the brief is at hand in every room', async ({ page }) => {
    await page.goto('/today');
    await page.getByRole('button', { name: 'Brief', exact: true }).click();
    const sheet = page.getByRole('dialog', { name: 'Brief' });
    await expect(card(page, 'Plan the week').first()).toBeVisible();
    await expect(sheet.getByRole('button', { name: 'A calm evening' })).toBeVisible();
    await expect(sheet.getByRole('button', { name: 'Two new recipes' })).toHaveCount(0);
    await expectAccessible(page);
    await sheet.getByRole('button', { name: 'Rain from four' }).click();
    await expect(page.getByRole('textbox')).toHaveValue('Take the earlier tram if you can.');
    await expect(sheet).toBeHidden();
  });

  test('a room that the platform switches off gives way to the first', async ({
    page,
    backend,
  }) => {
    await backend.steer({ mobile: { modules: { 'today.creations': 'off' } } });
    await page.goto('/today?room=creations');
    await expect(room(page, 'Brief')).toHaveAttribute('aria-selected', 'true');
    // The pattern also covers a name with a count after it, such as 'Creations 6'.
    await expect(page.getByRole('tab', { name: /^Creations/ })).toHaveCount(0);
  });
});

test('a note that was just written counts', async ({ page }) => {
  await page.goto('/today');
  // A guest's list starts with a sample, yet the tab has no number: the count covers written
  // notes.
  await expect(room(page, 'Notes')).toBeVisible();
  await page.getByRole('button', { name: /^What’s on your mind\?/ }).click();
  const sheet = page.getByRole('dialog', { name: 'New note' });
  await sheet.getByRole('textbox', { name: 'What’s on your mind?' }).fill('Buy oat milk');
  await sheet.getByRole('button', { name: 'Save' }).click();
  await expect(room(page, 'Notes 1')).toBeVisible();
});
