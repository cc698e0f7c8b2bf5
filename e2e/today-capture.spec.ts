/*
 * Writes notes on Today as a guest and with an account, from the sheet and directly in the list,
 * with tags and with files. The tests reload the page or open a file from the saved note to show
 * that something was kept and not merely displayed. `openSheet` has to come before anything is
 * done in the sheet, because it waits until the sheet takes taps. The locators are looked up anew
 * at each use, so they hold across a reload and for a second sheet.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, expectAccessible, test } from './fixtures.ts';

const CAT = {
  name: 'cat.png',
  mimeType: 'image/png',
  buffer: Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mP8z8BQDwAEhQGAhKmMIQAAAABJRU5ErkJggg==',
    'base64',
  ),
};
const LIST = { name: 'list.txt', mimeType: 'text/plain', buffer: Buffer.from('Oat milk') };

/**
 * Bears the same words as the field in `body`; the role tells the two apart.
 */
const card = (page: Page) => page.getByRole('button', { name: /^What’s on your mind\?/ });
const sheet = (page: Page) => page.getByRole('dialog', { name: 'New note' });
const body = (page: Page) => page.getByRole('textbox', { name: 'What’s on your mind?' });
/**
 * Takes the sheet or the whole page, because a note written in the list has its button outside the
 * sheet.
 */
const save = (place: Page | Locator) => place.getByRole('button', { name: 'Save', exact: true });

async function openSheet(page: Page) {
  await card(page).click();
  // Until then its buttons take a tap for the second of a hasty finger.
  await expect(body(page)).toBeFocused();
}

test('a guest’s thought is written down in a moment, and is there after a reload', async ({
  page,
}) => {
  await page.goto('/today');
  await openSheet(page);
  await expectAccessible(page);
  await body(page).fill('Buy oat milk');
  await save(sheet(page)).click();
  await expect(sheet(page)).toBeHidden();
  await expect(page.getByText('Saved', { exact: true })).toBeVisible();
  // `first()` allows the text to stand in more than one place on the page.
  await expect(page.getByText('Buy oat milk').first()).toBeVisible();
  await page.reload();
  await expect(page.getByText('Buy oat milk').first()).toBeVisible();
});

test('written in the list, and it stays so', async ({ page }) => {
  await page.goto('/today');
  await page.getByRole('tab', { name: 'In place' }).click();
  await body(page).fill('Buy oat milk');
  await save(page).click();
  // The emptied field shows that the note was taken and that the next one can follow.
  await expect(body(page)).toHaveValue('');
  await expect(page.getByText('Buy oat milk').first()).toBeVisible();
  await page.reload();
  // The field is there without a tap on the card, so the choice of `In place` outlasted the
  // reload.
  await expect(body(page)).toBeEditable();
});

test.describe('with an account', () => {
  test.use({ account: 'ana' });

  test('a tag of one’s own goes with the note, and is offered again', async ({ page }) => {
    await page.goto('/today');
    await openSheet(page);
    await sheet(page).getByRole('button', { name: 'Add tag' }).click();
    const entry = sheet(page).getByRole('textbox', { name: 'Tag name' });
    await expect(entry).toBeFocused();
    await entry.fill('Garden');
    await entry.press('Enter');
    const tag = sheet(page).getByRole('button', { name: 'Garden' });
    // A tag that has just been made is chosen at once, without a second tap.
    await expect(tag).toHaveAttribute('aria-pressed', 'true');
    await body(page).fill('Plant the beans');
    await save(sheet(page)).click();
    await expect(sheet(page)).toBeHidden();
    await expect(page.getByText('Garden')).toBeVisible();
    await page.reload();
    await expect(page.getByText('Garden')).toBeVisible();
    await openSheet(page);
    // The tag is known after the reload but not chosen: a new note does not take over the tags of
    // the last one.
    await expect(tag).toHaveAttribute('aria-pressed', 'false');
  });

  test('files go with a note, and open from it', async ({ page, backend, errors }) => {
    await page.goto('/today');
    await openSheet(page);
    const attach = sheet(page).getByRole('button', { name: /^Attachments/ });
    // Right after the last file its button takes a tap for the second of a hasty finger.
    const pick = (file: typeof CAT) =>
      expect(async () => {
        // The wait begins before the click, or the chooser could be missed. If the button
        // swallowed the tap, the wait gives up after a second and `toPass` tries again.
        const chooser = page.waitForEvent('filechooser', { timeout: 1000 });
        await attach.click();
        await (await chooser).setFiles(file);
      }).toPass();
    await pick(CAT);
    // The count proves that the file has been taken before the next one is picked.
    await expect(attach).toHaveAccessibleName('Attachments · 1/3');
    await pick(LIST);
    await expect(attach).toHaveAccessibleName('Attachments · 2/3');

    // The refusal comes from the backend, so no large file is needed. The one sent below holds
    // just the text `Oat milk`, and the message about 8 MB follows from the status 413.
    await backend.steer({
      requests: { refuse: [{ path: '/v1/workspace/assets', method: 'post', status: 413 }] },
    });
    await pick({ ...LIST, name: 'film.txt' });
    await expect(page.getByText(/^This file is over 8\sMB/)).toBeVisible();
    // The refused file takes up none of the three places, and the two before it stay.
    await expect(attach).toHaveAccessibleName('Attachments · 2/3');
    expect(errors.splice(0)).toEqual([expect.stringContaining('413')]);

    await body(page).fill('For the weekend');
    await save(sheet(page)).click();
    // Begun before the click, since the download may start at once.
    const download = page.waitForEvent('download');
    await page.getByRole('button', { name: 'Open attachment: list.txt' }).click();
    expect((await download).suggestedFilename()).toBe('list.txt');
    await page.getByRole('button', { name: 'Open attachment: cat.png' }).click();
    const shot = page.getByRole('dialog', { name: 'Attachment' }).getByRole('img');
    // An image that could not be read has a `naturalWidth` of 0, so 1 shows that the picture
    // itself came back.
    await expect(shot).toHaveJSProperty('naturalWidth', 1);
  });
});
