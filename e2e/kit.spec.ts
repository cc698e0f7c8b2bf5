/*
 * Tries the building blocks of the interface in the gallery, one family at a time, with touches,
 * keys and scrolling. The helpers open a surface, wait until a part has come to rest and swipe
 * across it. Many checks send a tap or key without naming its target, so they show where the focus
 * or the press really went.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures.ts';

/** A finger that goes sideways across the middle of something. */
async function swipeRight(page: Page, over: { x: number; y: number; height: number }) {
  // Playwright's touchscreen can tap but not drag, so the touches go through the DevTools
  // protocol, which ties this helper to Chromium.
  const touch = await page.context().newCDPSession(page);
  const y = over.y + over.height / 2;
  const move = (type: 'touchStart' | 'touchMove', x: number) =>
    touch.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x, y }] });
  await move('touchStart', 60);
  // Twelve moves of 20 pixels, from 80 to 300, with 16 ms between them make a drag of about a
  // fifth of a second. One big jump would not resemble a finger.
  for (let x = 80; x <= 300; x += 20) {
    await move('touchMove', x);
    await page.waitForTimeout(16);
  }
  await touch.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

/**
 * The locator that comes back means whichever dialog is open, so it still holds after the sheet
 * has been closed and opened again.
 */
async function open(page: Page, family: string, button: string) {
  await page.goto(`/gallery?family=${family}`);
  await page.getByRole('button', { name: button, exact: true }).click();
  const surface = page.getByRole('dialog');
  await expect(surface.getByRole('button', { name: 'Close' }).last()).toBeVisible();
  return surface;
}

/** Where something has come to rest: a sheet still grows with what it holds. */
const box = async (part: ReturnType<Page['locator']>) => {
  // A trial click does everything but press: it waits until the part is visible, still and not
  // covered. Measured earlier, the box could be out of date by the time of the touch.
  await part.click({ trial: true });
  const found = await part.boundingBox();
  if (!found) throw new Error('Nothing to touch');
  return found;
};

test('a swipe over a sheet closes it, and the page behind it stays; one over its rail does not', async ({
  page,
}) => {
  const sheet = await open(page, 'sheets', 'Sheet with a list');
  await swipeRight(page, await box(sheet.getByRole('button', { name: 'Row 2' }).first()));
  await expect(sheet).toBeHidden();
  await expect(page.getByRole('heading', { level: 1, name: 'sheets' })).toBeVisible();

  await open(page, 'sheets', 'Sheet with a list');
  await swipeRight(page, await box(sheet.getByRole('tablist')));
  // As long as an exit would take.
  await page.waitForTimeout(500);
  await expect(sheet).toBeVisible();
});

test('a field that scrolls into view keeps the focus and what is typed', async ({ page }) => {
  const panel = await open(page, 'modals', 'Long centred panel');
  const field = panel.getByRole('textbox', { name: 'Note' });
  await field.focus();
  // The pause between keys spreads the word over the time in which the field may still scroll. A
  // lost focus would cost letters.
  await page.keyboard.type('hello', { delay: 40 });
  await expect(field).toHaveValue('hello');
});

test('a tap on the icon of a search goes to its text, and clearing it stays there', async ({
  page,
}) => {
  await page.goto('/gallery?family=search');
  const field = page.getByRole('searchbox').first();
  const { x, y, height } = await box(field);
  // The point lies 20 pixels left of the field, on the icon. The keys that follow go to whatever
  // has the focus, so they arrive only if the tap passed it on.
  await page.touchscreen.tap(x - 20, y + height / 2);
  await page.keyboard.type('sun');
  await expect(field).toHaveValue('sun');
  await page.getByRole('button', { name: 'Clear search' }).first().tap();
  await page.keyboard.type('sea');
  await expect(field).toHaveValue('sea');
});

test('a small button is also hit a little beside it', async ({ page }) => {
  await page.goto('/gallery?family=buttons');
  const { x, y, width } = await box(page.getByRole('button', { name: 'Search', exact: true }));
  // The tap lands 4 pixels above the button's upper edge, outside its drawn box.
  await page.touchscreen.tap(x + width / 2, y - 4);
  await expect(page.getByText('Presses: 1')).toBeVisible();
});

test('the space bar presses tabs and switches too', async ({ page }) => {
  await page.goto('/gallery?family=controls');
  const tab = page.getByRole('tab', { name: 'Yearly' });
  await tab.press('Space');
  await expect(tab).toHaveAttribute('aria-selected', 'true');
  const row = page.getByRole('switch', { name: 'A row' });
  await row.press('Space');
  await expect(row).not.toBeChecked();
});

test('a toast is heard by a screen reader, and says that a shared work lies on the clipboard', async ({
  page,
  context,
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await page.goto('/gallery?family=toast');
  const show = page.getByRole('button', { name: 'Show a toast' });
  await expect(show).toBeVisible();
  // Its words come into a region that was there before.
  await expect(page.locator('[aria-live="polite"]').first()).toBeAttached();
  // Handles stay with the elements found now, unlike a locator. A region added together with its
  // words would not be among them, and the poll would fail.
  const regions = await page.locator('[aria-live="polite"]').elementHandles();
  await show.click();
  await expect
    .poll(() => Promise.all(regions.map((region) => region.textContent())))
    .toContain('Saved');

  // The browser has no share sheet.
  await page.getByRole('button', { name: 'Share a work' }).click();
  await expect(page.getByText(/copied/i).first()).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(
    'A song of the sea\nhttps://works.test/1',
  );
});

test('in the midst of thousands of tall rows only those in view are drawn', async ({ page }) => {
  await page.goto('/gallery?family=lists');
  await page.getByRole('tab', { name: 'Tall rows' }).click();
  const first = page.getByText('Card 1', { exact: true });
  await expect(first).toBeVisible();
  const most = await first.evaluate(async (row) => {
    let list = row.parentElement as HTMLElement;
    // Climbs to the element that really scrolls. The tall content inside it is over 100,000 pixels
    // high too, but its overflow is visible, so the loop goes on past it.
    while (list.scrollHeight < 100_000 || getComputedStyle(list).overflowY === 'visible') {
      list = list.parentElement as HTMLElement;
    }
    const drawn: number[] = [];
    for (let top = 0; top < 200_000; top += 1000) {
      list.scrollTop = top;
      // Each of the 200 stops gets a frame in which the list can draw its new rows before they are
      // counted.
      await new Promise(requestAnimationFrame);
      drawn.push(list.querySelectorAll('*').length);
    }
    return Math.max(...drawn);
  });
  // Counts every element inside the list, not just the rows, at the fullest of the stops.
  expect(most).toBeLessThan(300);
});
