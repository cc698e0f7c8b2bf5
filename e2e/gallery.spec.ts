/*
 * Runs axe over the gallery in a dark and a light colour scheme, once for each family as it loads
 * and once for each surface in `SURFACES` after its press. The families come from the file names
 * in the gallery directory, so a new `.tsx` file there is tested without a change here, while a
 * surface has to be listed by hand.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { AxeBuilder } from '@axe-core/playwright';
import { expect, test } from './fixtures.ts';

const FAMILIES = readdirSync(join(import.meta.dirname, '..', 'gallery'))
  .filter((file) => file.endsWith('.tsx') && file !== 'gallery-page.tsx')
  .map((file) => ({ family: file.replace('.tsx', ''), opened: '' }));

/** What shows only after a press. */
const SURFACES = [
  { family: 'sheets', opened: 'Long sheet' },
  { family: 'sheets', opened: 'Top sheet' },
  { family: 'modals', opened: 'Centred panel' },
  { family: 'modals', opened: 'Dangerous question' },
  { family: 'modals', opened: 'Picture' },
];

// An empty `opened` means the page as it loads: the title falls back to the family and no button
// is pressed.
for (const { family, opened } of [...FAMILIES, ...SURFACES]) {
  for (const colorScheme of ['dark', 'light'] as const) {
    test(`axe finds nothing in ${opened || family}, ${colorScheme}`, async ({ page }) => {
      await page.emulateMedia({ colorScheme, reducedMotion: 'reduce' });
      await page.goto(`/gallery?family=${family}`);
      await expect(page.getByRole('heading', { level: 1, name: family })).toBeVisible();
      // Of words below any other layer, even a clear one, axe does not judge the colours.
      const chrome = page.getByRole('button', { name: 'AI Assistant' }).locator('..');
      await chrome.evaluate((layer) => layer.style.setProperty('display', 'none'));
      if (opened) {
        await page.getByRole('button', { name: opened, exact: true }).click();
        await expect(page.getByRole('dialog')).toBeVisible();
      }
      const { violations } = await new AxeBuilder({ page }).analyze();
      // Pairs of rule and markup make a failure name the element at fault.
      expect(violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => [id, html]))).toEqual(
        [],
      );
    });
  }
}
