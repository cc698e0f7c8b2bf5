/*
 * Changes settings, resets them, clears what the device keeps and stops short of deleting an
 * account, and checks each time what the user is told. The helpers find rows by the start of their
 * name, because the rest of the name carries the present state and is often the very thing under
 * test. Loading the page again after a change tells what was stored from what was only drawn.
 * Other pages, such as the inbox or the explore page, are visited first to create something to
 * reset, clear or undo.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, pressEscape, test } from './fixtures.ts';

const settings = (page: Page) =>
  page.getByRole('dialog', { name: 'Preferences & System Settings' });
/** The name of a row begins with its label. What follows tells how things stand. */
const row = (page: Page, name: string) =>
  settings(page).getByRole('button', { name: new RegExp(`^${name}`) });
const question = (page: Page, name: string) => page.getByRole('dialog', { name, exact: true });
/**
 * Looked up on the whole page and not inside the settings dialog, so that it also serves the
 * appearance page and lists that open from a row.
 */
const choice = (page: Page, name: string) => page.getByRole('tab', { name });
const toast = (page: Page, text: string) => page.getByText(text, { exact: true }).first();

test('language, currency and region hold at once, and at the next start', async ({ page }) => {
  await page.goto('/settings');
  await choice(page, '€ EUR').click();
  await row(page, '🇭🇰 Hong Kong SAR').click();
  // Picking a country closes the list, so a country that was not picked has to disappear, and the
  // row then begins with the new flag and name.
  await choice(page, 'Germany').click();
  await expect(choice(page, 'Netherlands')).toBeHidden();
  await expect(row(page, '🇩🇪 Germany')).toBeVisible();
  // Comes last, because from here on the labels are French and locators with English names would
  // find nothing.
  await choice(page, 'Français').click();
  // The first round checks the page as it stands, and the goto at its end loads it anew for the
  // second. The same checks thus cover the immediate effect and the stored one.
  for (const _ of ['now', 'after a reload']) {
    const sheet = page.getByRole('dialog', { name: 'Paramètres', exact: true });
    await expect(sheet.getByRole('button', { name: /Allemagne Changer$/ })).toBeVisible();
    await expect(sheet.getByText('Langue et région')).toBeVisible();
    await expect(choice(page, '€ EUR')).toHaveAttribute('aria-selected', 'true');
    await page.goto('/settings');
  }
});

test('a reset names what it takes back, and nothing of that is left', async ({ page }) => {
  await page.goto('/appearance');
  await choice(page, 'Sky Blue').click();
  await page.getByRole('button', { name: /^Move Up, Today/ }).click();
  await page.goto('/settings');
  await choice(page, 'Français').click();
  const reset = 'Réinitialiser tous les paramètres';
  // Colour, tab order and language were changed above, which makes the 3 in this name. The
  // question then has to list the same three.
  await page.getByRole('button', { name: `${reset} 3 paramètres modifiés` }).click();
  await expect(question(page, reset)).toContainText(
    'Retour aux valeurs par défaut : Langue, Couleur du thème, Ordre des onglets',
  );
  await question(page, reset).getByRole('button', { name: reset }).click();
  // The notice is in English already: the language is reset before the user is told.
  await expect(toast(page, 'All settings have been reset to defaults')).toBeVisible();
  for (const _ of ['now', 'after a reload']) {
    await expect(row(page, 'Reset All Settings Everything is at its default')).toBeDisabled();
    await expect(choice(page, 'Match device')).toHaveAttribute('aria-selected', 'true');
    // The text of the tabs runs together without spaces, so this one string checks their order.
    // Today is back behind Home after having been moved up.
    await expect(page.getByRole('navigation')).toHaveText('HomeTodayCreateWonder');
    await page.goto('/settings');
  }
});

test('a blocked creator can be unblocked, and is seen again', async ({ page }) => {
  const piece = page.getByRole('button', { name: /^Packing Helper/ }).first();
  await page.goto('/explore');
  await expect(piece).toBeVisible();
  // Opens the menu of the first card, whose creator has to be the one behind the piece for the
  // piece to vanish.
  await page.getByRole('button', { name: 'More options' }).first().click();
  await question(page, 'More options').getByRole('button', { name: 'Block creator' }).click();
  await expect(piece).toBeHidden();

  await page.goto('/settings');
  await row(page, 'Blocked creators').click();
  const blocked = question(page, 'Blocked creators');
  await blocked.getByRole('button', { name: /^Unblock/ }).click();
  await expect(toast(page, 'Creator unblocked')).toBeVisible();
  // The list has to show that it is empty while still open, without being loaded again.
  await expect(blocked.getByText('You haven’t blocked anyone')).toBeVisible();
  await page.goto('/explore');
  await expect(piece).toBeVisible();
});

test.describe('signed in', () => {
  // Reading the clipboard in the page, as the deletion test does, needs this permission; without
  // it readText is rejected.
  test.use({ account: 'ana', permissions: ['clipboard-read', 'clipboard-write'] });

  test('what the device keeps is told, goes when asked, and is told again', async ({ page }) => {
    await page.goto('/inbox');
    const search = page.getByRole('dialog', { name: 'Alerts' }).getByRole('searchbox');
    await search.fill('song');
    // Enter turns the word into one recent search, and marking the alerts as read leaves three
    // markers. These are the amounts that the settings have to name.
    await search.press('Enter');
    await search.fill('');
    await page.getByRole('button', { name: 'Mark all as read' }).click();
    await page.goto('/settings');
    await expect(row(page, 'Clear likes and read markers 3 read markers')).toBeVisible();
    await expectAccessible(page);
    // Each pair gives a label and its amount. The row is found by both together, as Clear recent
    // searches 1 recent search, and the question and the notice have to repeat the same amount.
    // Afterwards the row says that nothing is left and can't be pressed.
    for (const [name, held] of [
      ['Clear recent searches', '1 recent search'],
      ['Clear likes and read markers', '3 read markers'],
    ] as const) {
      await row(page, `${name} ${held}`).click();
      await expect(question(page, name)).toContainText(held);
      await question(page, name).getByRole('button', { name }).click();
      await expect(toast(page, `Cleared: ${held}`)).toBeVisible();
      await expect(row(page, `${name} Nothing to clear`)).toBeDisabled();
    }
    await page.goto('/settings');
    await expect(row(page, 'Clear recent searches Nothing to clear')).toBeDisabled();
  });

  test('whoever deletes an account can take the order numbers along, and may think again', async ({
    page,
    context,
    backend,
  }) => {
    await page.goto('/compute');
    // The wait starts before the click, because the payment page may open at once and its event
    // would then be missed.
    const opening = context.waitForEvent('page');
    await page.getByRole('button', { name: /^Pay US\$99/ }).click();
    await (await opening).getByRole('button', { name: 'Pay' }).click();
    // Only a settled payment leaves the order number that the deletion is expected to mention.
    await expect(page.getByText(/Settled .* Order 1001/)).toBeVisible();

    await page.goto('/settings');
    await row(page, 'Delete Account').click();
    const deletion = question(page, 'Delete Account');
    await expect(deletion).toContainText('Also deleted from this device: 1 order number');
    await deletion.getByRole('button', { name: 'Copy the order number first' }).click();
    await expect(toast(page, '1 order number copied')).toBeVisible();
    const copied = await page.evaluate(() => navigator.clipboard.readText());
    expect(copied).toMatch(/^15,000 credits · Order 1001/);
    // Leaving the question has to be harmless: the account still stands in its row, and the
    // backend has received no request to delete it.
    await pressEscape(page);
    await expect(deletion).toBeHidden();
    await expect(row(page, 'Ana ana@example.com')).toBeVisible();
    expect(await backend.received('/api/v1/auth/account/delete')).toEqual([]);
  });
});
