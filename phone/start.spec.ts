/*
 * Checks how the app starts, for a guest and for an account, and where tabs, links and the back
 * key lead. Each test opens the app anew and then waits for words that only the wanted screen
 * should show.
 */
import { expect, test } from './fixtures.ts';

/**
 * The label to press for each tab, with a text that proves its screen came.
 */
const TABS = {
  Today: 'Quick note',
  Create: 'What will it be?',
  Wonder: 'Step right in',
  Home: 'AI Super Engine',
};

test('a guest sees each tab', async ({ phone }) => {
  phone.open();
  await phone.see('Guest, Profile');
  for (const [tab, text] of Object.entries(TABS)) {
    await phone.press(tab);
    await phone.see(text);
  }
});

test('a link opens the app at its screen', async ({ phone }) => {
  phone.open('orvanta://search?q=timer');
  await phone.see('Clear search');
});

test.describe('signed in', () => {
  test.use({ account: 'ana' });

  test('whoever was signed in still is, and sees each tab', async ({ phone }) => {
    phone.open();
    await phone.see('Ana, Profile');
    await phone.see(/1,280 credits/);
    for (const [tab, text] of Object.entries(TABS)) {
      await phone.press(tab);
      await phone.see(text);
    }
  });

  test('the back key closes what is open, leads home, and out of the app', async ({ phone }) => {
    phone.open();
    await phone.press('Wonder');
    await phone.press('Ana, Profile');
    await phone.see('Edit profile');
    phone.pressBack();
    await phone.see('Step right in');
    phone.pressBack();
    await phone.see('AI Super Engine');
    expect(phone.isInBackground()).toBe(false);
    phone.pressBack();
    // The app's script answers the key a little later, so the function itself is handed over and
    // asked repeatedly.
    await expect.poll(phone.isInBackground).toBe(true);
  });
});
