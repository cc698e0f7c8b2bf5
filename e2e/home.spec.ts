/*
 * Checks what Home and Venture show, where their buttons lead, and how Home fares when the
 * platform steers it, refuses it or cannot be reached. Answers are set with `backend.steer` or
 * `page.route` before the page is opened, since the page asks for them as it loads. The tests that
 * make requests fail on purpose empty `errors` at their end.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './fixtures.ts';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const heading = (page: Page, name: string) => page.getByRole('heading', { name });
const RAIL = ['News', 'Wonder', 'Code', 'Studio', 'Apps', 'Notes', 'Venture', 'Assistant'];

test('Home has its shortcuts, what is worth a look, and ten more cards at each end', async ({
  page,
}) => {
  await page.goto('/');
  for (const name of RAIL) await expect(button(page, name).first()).toBeAttached();
  await expect(page.getByRole('button', { name: /^Reels/ })).toBeVisible();
  for (const name of ['Recently opened', 'Featured works', 'Core spaces', 'Discover']) {
    await expect(heading(page, name)).toBeAttached();
  }
  await expectAccessible(page);

  // Two cards from further down the list. The later one is not in the page at all until scrolling
  // brings it.
  const eleventh = page.getByRole('button').filter({ hasText: 'Alumni Map' });
  const later = page.getByRole('button').filter({ hasText: 'Plant Days' });
  await expect(later).toHaveCount(0);
  // The wheel acts on what lies under the pointer, so the pointer has to be over the content
  // first.
  await page.mouse.move(200, 500);
  for (const card of [eleventh, later]) {
    // Each try rolls 700 pixels further and gives the card 300 ms to show, so the test need not
    // know how far down it is.
    await expect(async () => {
      await page.mouse.wheel(0, 700);
      await expect(card).toBeVisible({ timeout: 300 });
    }).toPass();
  }
});

test('who comes back finds Home where it was', async ({ page }) => {
  await page.goto('/');
  const more = button(page, 'More').first();
  await expect(heading(page, 'Discover')).toBeAttached();
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 500);
  await expect(more).toBeInViewport({ ratio: 1 });
  // Rounded, so that a fraction of a pixel does not count as a move.
  const place = () => more.evaluate((element) => Math.round(element.getBoundingClientRect().top));
  // The place is taken as settled when two readings 250 ms apart agree. With readings of 320, 290
  // and 290, the first is compared with -1 and fails, the second fails against 320, and the third
  // passes.
  let before = -1;
  // The wheel rolls out.
  await expect(async () => {
    const last = before;
    before = await place();
    expect(before).toBe(last);
  }).toPass({ intervals: [250] });
  await more.click();
  await expect(page).toHaveURL(/\/explore/);
  await page.goBack();
  await expect(more).toBeVisible();
  // What would move it comes with the next frames.
  await page.waitForTimeout(600);
  // The reading from before the click is compared with one taken after the wait, so a late jump
  // would be caught too.
  expect(await place()).toBe(before);
});

test('the platform chooses the shortcuts, which lead where they say', async ({ page, backend }) => {
  // The order and the labels differ from the usual ones, one entry has an accent that is no plain
  // colour, and one has an id that the app does not know. The first two must work and the last
  // must be left out.
  const quickRail = [
    { id: 'opc', label: 'Venture', icon: 'chart', accentColor: 'url(x)' },
    { id: 'news', label: 'Latest', icon: 'news' },
    { id: 'unheard-of', label: 'Nothing', icon: 'bulb' },
  ];
  await backend.steer({ home: { surface: { quickRail } } });
  await page.goto('/');
  await expect(button(page, 'Latest')).toBeVisible();
  // The platform's list replaces the built-in one; if it were only added, Studio would still be
  // there.
  await expect(button(page, 'Studio')).toHaveCount(0);
  await expect(button(page, 'Nothing')).toHaveCount(0);
  await button(page, 'Venture').click();
  await expect(page).toHaveURL(/\/venture$/);
});

test('Venture hands what is pressed to the assistant, unsent, and market news to Explore', async ({
  page,
  backend,
}) => {
  await page.goto('/venture');
  const tool = (name: string) => page.getByRole('button').filter({ hasText: name });
  await expect(tool('My venture progress')).toBeVisible();
  await expectAccessible(page);

  const composer = page.getByRole('textbox', { name: 'Message to the assistant' });
  await tool('Business plan').click();
  await expect(composer).toHaveValue('Business plan · One sentence in — a structured BP draft out');
  // The text waits in the composer, and the backend has had no request for an answer.
  expect(await backend.received('/v1/chat/completions')).toEqual([]);

  await page.goto('/venture');
  await tool('Market intel').click();
  await expect(page).toHaveURL(/\/explore/);
  await expect(page.getByRole('tab', { name: 'Briefs' })).toHaveAttribute('aria-selected', 'true');
});

test('what was put away in Explore is gone from Home', async ({ page, backend, errors }) => {
  // So that the featured works are those of the feed.
  const path = '/api/v1/mobile/recommendations/batch';
  const refuse = Array.from({ length: 40 }, () => ({ path, status: 503 }));
  await backend.steer({ requests: { refuse } });
  await page.goto('/');
  const work = page.getByRole('button').filter({ hasText: 'Packing Helper' });
  await expect(work.first()).toBeVisible();
  await page.goto('/explore');
  const menu = page.getByRole('button', { name: 'More options' });
  await menu.first().click();
  await page.getByRole('dialog').getByRole('button', { name: 'Hide' }).click();
  await expect(work).toHaveCount(0);
  await page.goto('/');
  // Waits for a card that does belong on Home, since on a page still loading the hidden work would
  // be missing as well.
  await expect(page.getByRole('button', { name: /The best app of 2026/ }).first()).toBeVisible();
  await expect(work).toHaveCount(0);
  errors.splice(0);
});

test('without the platform Home is whole', async ({ page, backend, errors }) => {
  // The requests break off as if there were no network, which is a different failure from an
  // answer with an error status.
  await page.route(`${backend.url}/**`, (route) => route.abort());
  await page.goto('/');
  for (const name of ['Featured works', 'Core spaces', 'Discover']) {
    await expect(heading(page, name)).toBeVisible();
  }
  await expect(button(page, 'Studio')).toBeVisible();
  await expect(page.getByRole('alert')).toHaveCount(0);
  // Empties the array in place, so whoever else holds it sees it empty too.
  errors.splice(0);
});
