/*
 * Checks the frame around the pages: header, tab bar, orb with its shortcuts, assistant, and the
 * sheets that open over them. Much of it is a matter of place, so middleOf and drag work with real
 * coordinates and the mouse, while other tests go by keyboard or by the browser's Back. Things
 * that slide or fan out are polled until they have settled. What is closed has to give back the
 * page, the focus or the history entry that was there before.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, expectAccessible, pressEscape, test } from './fixtures.ts';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const orb = (page: Page) => button(page, 'Quick open');
const assistantButton = (page: Page) => button(page, 'AI Assistant');

/**
 * Gives whole pixels, so that places can be compared for equality: a part at 12 with a width of 45
 * has its middle at 34.5 and yields 35. A part that is not visible has no box, and the test stops
 * with an error instead of touching a wrong spot.
 */
async function middleOf(part: Locator) {
  const box = await part.boundingBox();
  if (!box) throw new Error('Nothing to touch');
  return { x: Math.round(box.x + box.width / 2), y: Math.round(box.y + box.height / 2) };
}

/**
 * A negative distance drags upwards.
 */
async function drag(page: Page, part: Locator, by: number) {
  const { x, y } = await middleOf(part);
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x, y + by, { steps: 2 });
  // Held still, so that the distance counts and not the speed.
  await page.waitForTimeout(200);
  await page.mouse.up();
}

/** Not at once: that would be the second tap of the finger that opened the sheet, which closes nothing. */
async function tapScrim(page: Page, y: number) {
  await page.waitForTimeout(400);
  await page.mouse.click(200, y);
}

test('a guest finds who they are, what they have and where they can go, and calls the assistant', async ({
  page,
}) => {
  await page.goto('/');
  await expect(button(page, 'Guest, Profile')).toBeVisible();
  await expect(page.getByRole('button', { name: /0 credits\s*Top up ›/ })).toBeVisible();
  const bar = page.getByRole('navigation');
  await expect(bar.getByRole('tab', { selected: true })).toHaveAccessibleName('Home');
  // Reads the labels in document order, which puts the orb in the middle of the four tabs.
  // evaluateAll does not wait, but the check before it has already seen the bar.
  const names = await bar
    .locator('[aria-label]')
    .evaluateAll((parts) => parts.map((part) => part.getAttribute('aria-label')));
  expect(names).toEqual(['Home', 'Today', 'Quick open', 'Create', 'Wonder']);

  await bar.getByRole('tab', { name: 'Today' }).click();
  await assistantButton(page).click();
  const assistant = page.getByRole('dialog', { name: 'AI Assistant' });
  await expect(assistant.getByRole('heading', { name: 'AI Assistant' })).toBeVisible();
  // Near the upper edge, above the sheet. The tap may only close the assistant: the page chosen
  // before has to stay.
  await tapScrim(page, 20);
  await expect(assistant).toBeHidden();
  await expect(page.getByRole('heading', { name: 'Today', exact: true })).toBeVisible();
  await expect(assistantButton(page)).toBeVisible();
});

test('a toast leaves the shortcuts of the orb free', async ({ page }) => {
  await page.goto('/wonder?segment=board');
  await button(page, 'Follow · Mira').click();
  await button(page, 'Following · Mira').click();
  await expect(button(page, 'Undo')).toBeVisible();
  await orb(page).click();
  const height = async (name: string) => (await middleOf(button(page, name).last())).y;
  // A smaller y is higher on the screen, so the notice has to stand above the shortcut in the
  // middle. It is polled, because both may still be moving.
  await expect.poll(async () => (await height('Undo')) < (await height('Discover'))).toBe(true);
});

test('the orb fans out five shortcuts, and a long press gives it its next icon, which stays', async ({
  page,
}) => {
  // At once, whether or not the chrome that draws them has come.
  await page.goto('/', { waitUntil: 'commit' });
  await orb(page).click();
  const shortcuts = ['Profile', 'VIP', 'Discover', 'Works', 'Settings'];
  for (const name of shortcuts) await expect(button(page, name)).toBeVisible();
  await expect(assistantButton(page)).toBeHidden();
  const places = await Promise.all(shortcuts.map((name) => middleOf(button(page, name))));
  // Sorting changes an array in place, so the expected side sorts a fresh one from map. Equality
  // means that the shortcuts stand from left to right in the order named above.
  expect(places.map(({ x }) => x)).toEqual(places.map(({ x }) => x).sort((a, b) => a - b));
  // The third of five is the middle one and has to stand on the same vertical line as the orb.
  expect(places[2]?.x).toBe((await middleOf(orb(page))).x);
  // The light behind them reaches below the screen, and the app must not scroll after it.
  const height = await page.evaluate(() => document.body.scrollHeight);
  expect(height).toBe(page.viewportSize()?.height);
  await expectAccessible(page);

  await page.mouse.click(40, 300);
  await expect(button(page, 'Discover')).toBeHidden();
  await expect(assistantButton(page)).toBeVisible();
  await orb(page).click();
  await button(page, 'Discover').click();
  await expect(page).toHaveURL(/\/explore$/);
  await expect(button(page, 'Works')).toBeHidden();

  // The reload at the end of a round is part of the proof: the second long press leads to Compass
  // only if Wand was kept.
  for (const icon of ['Wand', 'Compass']) {
    // An app that is still starting takes a long press for a tap.
    await expect(assistantButton(page)).toBeVisible();
    await orb(page).click({ delay: 700 });
    await expect(page.getByText(`Orb icon: ${icon}`).first()).toBeVisible();
    // The long press must not count as a tap as well, which would fan out the shortcuts.
    await expect(orb(page)).toHaveAttribute('aria-expanded', 'false');
    await page.reload();
  }
});

test.describe('on a small phone, in a language with long words', () => {
  test.use({ account: 'ana', locale: 'nl-NL', viewport: { width: 320, height: 640 } });

  test('the header shows the whole balance, and can be hit with a finger', async ({ page }) => {
    await page.goto('/');
    const balance = page.getByText('1,280', { exact: true });
    await expect(balance).toBeVisible();
    // It comes a moment later, and takes room from the balance.
    await expect(page.getByRole('button', { name: /^PRO/ })).toBeVisible();
    // Text wider than its box makes scrollWidth exceed clientWidth. A difference of zero means
    // that no digit is cut off.
    expect(await balance.evaluate((text) => text.scrollWidth - text.clientWidth)).toBe(0);
    // What is told at the start may lie over a button for a moment.
    await expect(async () => {
      // Probes each header button along its vertical middle line, from 30 pixels above its centre
      // to 29 below, and counts the points where the button or something in it lies on top. A free
      // button that can be hit over 44 pixels yields 44, even if it looks smaller; what lies over
      // it lowers the count.
      const heights = await page.getByRole('button').evaluateAll((buttons) =>
        buttons.flatMap((button) => {
          const { left, top, width, height } = button.getBoundingClientRect();
          // The name may be lower than a finger needs, because the avatar beside it does the same.
          if (top > 60 || button.ariaLabel?.startsWith('Ana')) return [];
          const hits = (y: number) =>
            button.contains(document.elementFromPoint(left + width / 2, top + height / 2 + y));
          return [Array.from({ length: 60 }, (_, at) => at - 30).filter(hits).length];
        }),
      );
      // Guards the next line: Math.min of an empty list is Infinity, which would pass without a
      // single button having been measured.
      expect(heights.length).toBeGreaterThan(4);
      expect(Math.min(...heights)).toBeGreaterThanOrEqual(44);
    }).toPass();
  });
});

/** Where Back closes something, no navigation follows that could be waited for. */
const pressBack = (page: Page) =>
  page.goBack({ waitUntil: 'commit', timeout: 1_000 }).catch(() => null);

test('Back in the browser first closes what is open, and only then leaves the page', async ({
  page,
}) => {
  await page.goto('/');
  const home = page.getByRole('heading', { name: 'Core spaces' });
  const dialogs = page.getByRole('dialog');
  for (const name of ['Search', 'Appearance & Theme', 'AI Assistant', 'Quick open']) {
    await button(page, name).click();
    await expect(dialogs).toHaveCount(1);
    // No navigation follows here, so pressBack runs into its limit of one second and its catch
    // turns that into null. The count of dialogs shows whether Back did its work.
    await pressBack(page);
    await expect(dialogs, name).toHaveCount(0);
    await expect(home).toBeVisible();
  }
  await page.getByRole('tab', { name: 'Today' }).click();
  await button(page, 'Search').click();
  await expect(dialogs).toHaveCount(1);
  await pressBack(page);
  await expect(dialogs).toHaveCount(0);
  await expect(page).toHaveURL(/\/today$/);
  await pressBack(page);
  await expect(home).toBeVisible();
  // A new tab starts at about:blank, so this third Back gets there only if the closed dialogs have
  // left no entries of their own in the history.
  await pressBack(page);
  await expect(page).toHaveURL('about:blank');
});

test('the keyboard reaches the shortcuts of the orb, nothing behind them, and the orb again', async ({
  page,
}) => {
  await page.goto('/');
  await orb(page).focus();
  await page.keyboard.press('Enter');
  await expect(button(page, 'Discover')).toBeVisible();
  const reached = new Set<string>();
  const focused = () => page.evaluate(() => document.activeElement?.getAttribute('aria-label'));
  // More steps than there are shortcuts, so that the focus has time to wander off to the page
  // behind if nothing holds it. The set keeps each label once, and nothing stands for a focused
  // element without a label.
  for (let step = 0; step < 14; step += 1) {
    await page.keyboard.press('Tab');
    reached.add((await focused()) ?? 'nothing');
  }
  expect([...reached]).toEqual(
    expect.arrayContaining(['Profile', 'VIP', 'Discover', 'Works', 'Settings']),
  );
  expect([...reached]).not.toContain('Home');
  await pressEscape(page);
  await expect(button(page, 'Discover')).toBeHidden();
  // Polled, because the focus may return to the orb a little later than the shortcuts disappear.
  await expect.poll(focused).toBe('Quick open');
});

test('a sheet from the header closes in each way that people try', async ({ page }) => {
  // Without its slide, so that only the drag moves it.
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await page.goto('/');
  const sheet = page.getByRole('dialog', { name: 'Appearance & Theme' });
  // Several buttons in the sheet are called Close; the last one is the handle that can be dragged.
  const handle = sheet.getByRole('button', { name: 'Close' }).last();
  // Functions, so that each way runs only in its own round, after the sheet has been opened again.
  // The sheet hangs from the top, which is why the scrim is tapped far down and the drag goes
  // upwards.
  const ways = {
    'the close button': () => sheet.getByRole('button', { name: 'Close' }).nth(1).click(),
    'the scrim': () => tapScrim(page, 820),
    Escape: () => pressEscape(page),
    'a drag': () => drag(page, handle, -120),
  };
  for (const [way, close] of Object.entries(ways)) {
    await button(page, 'Appearance & Theme').click();
    await expect(sheet.getByRole('heading', { name: 'Appearance & Theme' })).toBeVisible();
    await expect(handle).toBeInViewport();
    if (way === 'a drag') {
      const before = await middleOf(handle);
      // Half the distance that closes the sheet must not close it. The handle has to return to
      // where it was before the full drag is tried.
      await drag(page, handle, -60);
      await expect.poll(() => middleOf(handle)).toEqual(before);
    }
    await close();
    await expect(sheet, way).toBeHidden();
  }
});
