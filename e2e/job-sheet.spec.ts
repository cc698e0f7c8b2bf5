/*
 * Follows a work through its sheet: growing, playing, reading, copying, publishing and being taken
 * down. The way in is a message in the inbox, which `openJob` presses; where a test needs messages
 * of its own, `about` makes them and `backend.steer` puts them there before the page is opened.
 * What is copied or shared is checked by reading the clipboard, so those tests ask for the
 * permission first.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, pressEscape, test } from './fixtures.ts';

test.use({ account: 'ana' });

const sheet = (page: Page) => page.getByRole('dialog', { name: 'Task details' });

/** A message about the job, which leads to its sheet. */
const about = (id: string, title: string) => ({
  id: `about-${id}`,
  category: 'agent',
  title,
  body: 'Have a look',
  job_id: `job_${id}`,
  read: false,
  created_at: new Date().toISOString(),
});

/**
 * Loads the inbox afresh each time, so a test can go from one job to the next without closing the
 * sheet before. The title has to fit a single message, or the press fails.
 */
async function openJob(page: Page, title: string) {
  await page.goto('/inbox');
  await page.getByRole('dialog', { name: 'Alerts' }).getByRole('button', { name: title }).click();
  await expect(sheet(page)).toBeVisible();
}

test('a song grows in its sheet without a touch, then plays', async ({ page, backend }) => {
  const prompt = 'Rain on the roof';
  // The job's `r1` and the message's `job_r1` belong together; if the ids do not match, the
  // message leads to no such job.
  const rain = { id: 'r1', kind: 'music', title: prompt, prompt, seconds: 12, ends: 'completed' };
  const messages = [about('r1', 'A song is on its way')];
  await backend.steer({ creation: { jobs: [rain] }, inbox: { messages } });
  await openJob(page, 'A song is on its way');
  const percent = sheet(page).getByRole('progressbar', { name: 'Progress' });
  // Matches 1 to 99 but neither 0 nor 100, so the song must be seen while it is still growing.
  await expect(percent).toHaveAttribute('aria-valuenow', /^[1-9]\d?$/);
  await expectAccessible(page);

  // The press waits until the button is there. Nothing is reloaded in between, so the sheet has to
  // notice by itself that the song is finished.
  await sheet(page).getByRole('button', { name: 'Play' }).click();
  await sheet(page).getByRole('button', { name: 'Pause' }).click();
  await expect(sheet(page).getByRole('button', { name: 'Play' })).toBeVisible();
  await expectAccessible(page);
});

test('a comic is read panel by panel, a picture fills the screen, a text is copied', async ({
  page,
  backend,
  context,
}) => {
  const messages = [about('a3', 'The comic'), about('a2', 'The picture'), about('a5', 'The text')];
  await backend.steer({ inbox: { messages } });
  await openJob(page, 'The comic');
  await sheet(page).getByRole('button', { name: 'Next panel' }).click();
  await expect(sheet(page).getByText('Panel 2 of 4')).toBeVisible();

  await openJob(page, 'The picture');
  await sheet(page).getByRole('button', { name: 'Preview, 90%' }).click();
  const whole = page.getByRole('dialog', { name: 'Preview' });
  await expect(whole.getByRole('img', { name: 'Preview' })).toBeVisible();
  // Escape must close the picture alone and leave the sheet beneath it open.
  await pressEscape(page);
  await expect(whole).toBeHidden();
  await expect(sheet(page)).toBeVisible();

  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await openJob(page, 'The text');
  // Until the work itself has come, there is only its prompt to copy.
  await expect(async () => {
    // Copies again on each try, since the clipboard keeps what the last press put there. The loop
    // ends once the text of the work is in it.
    await sheet(page).getByRole('button', { name: 'Copy' }).first().click();
    const copied = await page.evaluate(() => navigator.clipboard.readText());
    expect(copied).toContain('Letter to the sea');
  }).toPass();
  // The repeated presses may have left more than one such notice, hence `first`.
  await expect(sheet(page).getByText('Text copied').first()).toBeVisible();
});

test('a work is published, shared by its link, and taken down again', async ({ page, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await openJob(page, 'Your song is ready');
  // `exact` is needed as `Publish` is also the beginning of `Published`.
  await sheet(page).getByRole('button', { name: 'Publish', exact: true }).click();
  await expect(sheet(page).getByRole('button', { name: 'Published' })).toBeVisible();

  await sheet(page).getByRole('button', { name: 'Share' }).click();
  const copied = () => page.evaluate(() => navigator.clipboard.readText());
  // The shared text has three lines or more: the title, a line of any words, and an address that
  // names the work in `content`. It is polled because the clipboard may be written a moment after
  // the press.
  await expect.poll(copied).toMatch(/^Night song\n.*\n.*\/explore\?content=/);

  await sheet(page).getByRole('button', { name: 'Take down' }).click();
  const question = page.getByRole('dialog', { name: 'Take this work down?' });
  // The button in the question has the same name as the one in the sheet, so it is looked for
  // within the question only.
  await question.getByRole('button', { name: 'Take down' }).click();
  // The sheet offers to publish again, which shows that the work is really down.
  await expect(sheet(page).getByRole('button', { name: 'Publish', exact: true })).toBeVisible();

  await sheet(page).getByText('you agree to the community guidelines').click();
  const rules = page.getByRole('dialog', { name: 'Community guidelines' });
  await rules.getByRole('button', { name: 'Copy' }).click();
  await expect.poll(copied).toContain('@');
});
