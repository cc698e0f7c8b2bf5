/*
 * Runs `expectAccessible` over single screens, the profile of a signed-in account, and each family
 * of the gallery. The tests are generated from tables and from a folder, so most additions need
 * only a new entry or file. Each test first waits for something known to be on the screen, so that
 * the check does not run on a half-built page.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { expect, expectAccessible, pressEscape, test } from './fixtures.ts';

/** A journey that passes a new screen may call `expectAccessible` there; what no journey passes stands here. */
const PLACES = {
  Home: { path: '/', shows: 'AI Assistant' },
  'the settings': { path: '/settings', shows: 'Community guidelines' },
  'the sign-in': { path: '/signin', shows: 'Secure sign in' },
  Wonder: { path: '/wonder', shows: 'Start making' },
  'a screen above the tabs': { path: '/reels', shows: 'Back' },
  'the lost page': { path: '/nowhere', shows: 'Back to Home' },
};

for (const [place, { path, shows }] of Object.entries(PLACES)) {
  test(`${place} can be heard and read by everybody`, async ({ page }) => {
    await page.goto(path);
    await expect(page.getByRole('button', { name: shows, exact: true })).toBeVisible();
    await expectAccessible(page);
  });
}

test.describe('signed in', () => {
  test.use({ account: 'ana' });

  test('the own profile can be heard and read by everybody', async ({ page }) => {
    await page.goto('/');
    await page.getByRole('button', { name: /^Ana, / }).click();
    await expect(page.getByRole('button', { name: 'Sign out' })).toBeVisible();
    await expectAccessible(page);
  });
});

/**
 * Read while the tests are being collected: a new `.tsx` file in the gallery gets its test by
 * itself, named after the file.
 */
const FAMILIES = readdirSync(join(import.meta.dirname, '..', 'gallery'))
  .filter((file) => file.endsWith('.tsx') && file !== 'gallery-page.tsx')
  .map((file) => file.replace('.tsx', ''));

/** What shows only after a press. */
const SURFACES: Record<string, string[]> = {
  sheets: ['Long sheet', 'Top sheet'],
  modals: ['Centred panel', 'Dangerous question', 'Picture'],
  workbench: ['Guide'],
};

for (const family of FAMILIES) {
  test(`the ${family} of the kit can be heard and read by everybody`, async ({ page }) => {
    // Set before the page is opened, so that it holds from the first rendering on.
    await page.emulateMedia({ reducedMotion: 'reduce' });
    await page.goto(`/gallery?family=${family}`);
    await expect(page.getByRole('heading', { level: 1, name: family })).toBeVisible();
    await expectAccessible(page);
    // A family without an entry is checked only as it first appears.
    for (const surface of SURFACES[family] ?? []) {
      await page.getByRole('button', { name: surface, exact: true }).click();
      await expect(page.getByRole('dialog')).toBeVisible();
      await expectAccessible(page);
      // Each surface has to be gone before the next one opens, since the expectation above allows
      // just one dialog.
      await pressEscape(page);
      await expect(page.getByRole('dialog')).toBeHidden();
    }
  });
}
