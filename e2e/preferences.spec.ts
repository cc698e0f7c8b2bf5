/*
 * Checks that language, theme and accent apply at once and are already there in the first frame of
 * the next start. A script put into the page notes each change in the tab bar's look, and the test
 * compares those notes before and after a reload. The reload runs on a slowed processor, so that a
 * brief flash of the defaults would be caught.
 */
import type { Page } from '@playwright/test';
import { expect, GROUNDS, test } from './fixtures.ts';

const { light: LIGHT, dark: DARK } = GROUNDS;

const tabBar = (page: Page) => page.getByRole('navigation');
const choice = (page: Page, name: string) => page.getByRole('tab', { name });

/** How the tab bar has looked since the page began, frame by frame: its words, its ground and its accent. */
async function watchFrames(page: Page): Promise<() => Promise<string[]>> {
  // An init script runs again at each navigation, so the notes begin empty after every goto or
  // reload.
  await page.addInitScript(
    (grounds) => {
      const seen: string[] = [];
      Object.assign(window, { seen });
      const look = () => {
        const bar = document.querySelector('[role="navigation"]');
        const accent = bar?.querySelector('[aria-selected="true"] path')?.getAttribute('fill');
        let ground = bar;
        // The bar may have no background of its own, so this climbs to the nearest ancestor
        // painted in one of the two grounds. Without one, the frame isn't noted.
        while (ground && !grounds.includes(getComputedStyle(ground).backgroundColor)) {
          ground = ground.parentElement;
        }
        if (bar && ground) {
          const shown = [bar.textContent, getComputedStyle(ground).backgroundColor, accent].join(
            ' ',
          );
          if (shown !== seen.at(-1)) seen.push(shown);
        }
        requestAnimationFrame(look);
      };
      look();
    },
    [LIGHT, DARK],
  );
  return () => page.evaluate(() => (window as unknown as { seen: string[] }).seen);
}

test('choices show at once, and the next start begins with them', async ({ page, context }) => {
  const looks = await watchFrames(page);
  const lastLook = async () => (await looks()).at(-1);
  await page.emulateMedia({ colorScheme: 'light' });
  await page.goto('/appearance');
  await expect.poll(lastLook).toContain(LIGHT);
  await page.emulateMedia({ colorScheme: 'dark' });
  await expect.poll(lastLook).toContain(DARK);
  // The accent is joined on last, so it is the part after the final space. Were it missing, the
  // empty fallback would make the later not.toContain fail, as every string contains an empty one.
  const accent = (await lastLook())?.split(' ').at(-1) ?? '';

  await choice(page, 'Emerald').click();
  await choice(page, 'Light Day').click();
  await page.goto('/settings');
  await choice(page, 'Français').click();
  await expect(tabBar(page)).toHaveText('AccueilAujourd’huiCréerMerveilles');
  await expect(page.locator('html')).toHaveAttribute('lang', 'fr');
  const chosen = await lastLook();
  expect(chosen).toContain(LIGHT);
  expect(chosen).not.toContain(accent);

  // As slow as a phone, where each frame can be seen.
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 6 });
  await page.reload();
  await expect(tabBar(page)).toBeVisible();
  await page.waitForLoadState('networkidle');
  // Exactly one look since the reload began: a first frame in another language, ground or accent
  // would have left a second entry.
  expect(await looks()).toEqual([chosen]);
});
