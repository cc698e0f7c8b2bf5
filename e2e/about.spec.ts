/*
 * Opens the settings twice in German, before and after the backend is steered to a newer release,
 * and then follows the link to the privacy page.
 */
import { expect, test } from './fixtures.ts';

test.use({ locale: 'de-DE' });

test('a newer version is told, and the legal pages open in the language of the app', async ({
  page,
  context,
  backend,
}) => {
  const update = page.getByRole('button', { name: /^Update verfügbar/ });
  const version = page.getByRole('button', { name: /^Version .*v1\.0\.0/ });
  await page.goto('/settings');
  await expect(version).toBeVisible();
  // Only once the release has been asked for does a hidden update button prove anything.
  await expect.poll(() => backend.received('/api/v1/mobile/app/release')).toHaveLength(1);
  await expect(update).toBeHidden();

  await backend.steer({ mobile: { release: { latest: '9.9.9', announcement: 'Mehr Farben' } } });
  await page.goto('/settings');
  await expect(update).toContainText('Mehr Farben');
  await expect(update).toContainText('9.9.9');

  // Waits from before the click, or the new page could open unnoticed.
  const opening = context.waitForEvent('page');
  await page.getByRole('link', { name: 'Datenschutz' }).click();
  expect((await opening).url()).toMatch(/privacy\.html\?lang=de$/);
});
