import { expect, test } from './fixtures.ts';

test('the app opens on its first tab', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByText('Home').first()).toBeVisible();
});
