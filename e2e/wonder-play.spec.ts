/*
 * Drives the play segment of the Wonder page and follows an idea from a game to the text box where
 * it ends, in the studio or with the assistant. A tab that was shown before stays in the page, so
 * the helpers for buttons, navigation tabs and text boxes leave out what lies within an inert
 * element. The page is loaded at the play segment before each test. Inside a test the steps build
 * on each other: a text read early is held against what shows up later, and accessibility is
 * checked at the states in between.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './fixtures.ts';

/** Tabs that were shown before lie beneath. */
const inFront = ':not([inert] *)';
/**
 * Playwright refuses to click when a locator fits more than one element, so the same label in a
 * covered tab would end the test. `exact` counts for string names only; a regular expression is
 * matched as written.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).and(page.locator(inFront));
const game = (page: Page, name: string) =>
  page.getByRole('tablist', { name: 'Play' }).getByRole('tab', { name, exact: true });
const tab = (page: Page, name: string) =>
  page.getByRole('navigation').getByRole('tab', { name, exact: true }).and(page.locator(inFront));
/**
 * `first` has to come after the filter: before it, the pick could settle on a covered text box and
 * then match nothing.
 */
const prompt = (page: Page) => page.getByRole('textbox').and(page.locator(inFront)).first();

// The arrow returns the promise of `goto`, so the hook waits for the load.
test.beforeEach(({ page }) => page.goto('/wonder?segment=play'));

test('a capsule keeps its idea until the next, and Create has the one that was kept', async ({
  page,
}) => {
  await button(page, 'Open it').click();
  // The locator is looked up anew at each use, so after “Another” it reads the idea that stands
  // there then; `first` below is a plain string and stays.
  const idea = page.getByText(/^(Make a \w+ of|Build a) /).and(page.locator(inFront));
  const first = await idea.innerText();
  await button(page, 'Keep').click();
  const told = await page.getByText(/is in your satchel/).innerText();
  // The notice is where the test learns the name under which the idea was kept: the group takes
  // what stands between the curly quotes.
  const name = /“(.+)”/.exec(told)?.[1] ?? '';
  await expect(button(page, 'Saved')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Another').click();
  await expect(idea).not.toHaveText(first);
  await expect(button(page, 'Keep')).toBeVisible();

  await tab(page, 'Create').click();
  // Must bring back the text of the first capsule, not of the one that was shown last.
  await button(page, name).click();
  await expect(prompt(page)).toHaveValue(first);
});

test.describe('the alchemy', () => {
  // The test reads the clipboard back from within the page, which the browser allows only with
  // this permission.
  test.use({ permissions: ['clipboard-read', 'clipboard-write'] });

  test('adds what was chosen, in that order, and says whether it could copy it', async ({
    page,
  }) => {
    await game(page, 'Alchemy').click();
    await button(page, 'Minimalist Space').first().click();
    await button(page, 'Tyndall Light').first().click();
    await expect(page.getByText('+2', { exact: true })).toBeVisible();
    // The order of the two taps shows in the text: the words on an ample composition come before
    // the tyndall haze, and `$` lets nothing follow.
    const whole = page.getByText(/calm eyes, ample .* composition, cinematic tyndall .* haze$/);
    await expect(whole).toBeVisible();
    await expectAccessible(page);
    await button(page, 'Copy').first().click();
    const told = page.getByText('Prompt copied: Window light');
    await expect(told).toBeVisible();
    const copied = await page.evaluate(() => navigator.clipboard.readText());
    expect(copied).toBe(await whole.innerText());

    // Once the first notice is gone, what shows after the second press can only come from that
    // press.
    await expect(told).toBeHidden();
    // Swaps the browser's `writeText` for one that rejects, in this page only, which leads the
    // next copy into its failure path.
    await page.evaluate(() => {
      navigator.clipboard.writeText = () => Promise.reject(new Error('refused'));
    });
    await button(page, 'Copy').first().click();
    await expect(page.getByText('Couldn’t copy')).toBeVisible();
  });
});

test('two words collide, and what comes of it goes to the studio', async ({ page }) => {
  await game(page, 'Collider').click();
  await page.getByRole('tab', { name: 'Story', exact: true }).click();
  const title = page.getByText(/^Chronicles: “/);
  const first = await title.innerText();
  await button(page, 'Mix').click();
  await expect(title).not.toHaveText(first);
  await expectAccessible(page);
  await button(page, 'Create').click();
  await expect(page).toHaveURL(/category=notes/);
  await expect(prompt(page)).toHaveValue(/^Avant-garde narrative outline: /);
});

test('a game of the lab ends in the studio or with the assistant', async ({ page }) => {
  // The games differ in name, so the tiles are told by the verb that ends their label. “Show 12
  // more” doesn't end in one and isn't counted.
  const tiles = page.getByRole('button', { name: /(Play|Tap|Read|Watch|Draw)$/ });
  await expect(tiles).toHaveCount(4);
  await button(page, 'Show 12 more').click();
  await button(page, /Pixel dungeon/).click();
  const dungeon = page.getByRole('dialog', { name: 'Pixel dungeon' });
  await dungeon.getByRole('button', { name: 'Roll the die' }).click();
  // The test doesn't fix the roll, so each of the three outcomes will do.
  await expect(dungeon.getByText(/Critical hit|made it through|That was close/)).toBeVisible();
  await expectAccessible(page);
  await dungeon.getByRole('button', { name: 'Create' }).click();
  await expect(prompt(page)).toHaveValue(
    'Draw a dungeon room in pixel art. Theme: “The Moss Gate”.',
  );
  await expect(page.getByText('“Pixel dungeon” is waiting in the studio')).toBeVisible();

  await tab(page, 'Wonder').click();
  await button(page, /Dream reader/).click();
  const dream = page.getByRole('dialog', { name: 'Dream reader' });
  await dream.getByRole('button', { name: 'Next dream' }).click();
  // “Ask” also ends at a text box in front, so `prompt` serves here as it does for the studio.
  await dream.getByRole('button', { name: 'Ask' }).click();
  await expect(prompt(page)).toHaveValue(/Theme: “An endless stair”/);
});

test('a scene becomes a plan in two taps', async ({ page }) => {
  await button(page, /^Study hour/).click();
  const sheet = page.getByRole('dialog', { name: 'Study hour' });
  const step = sheet.getByRole('progressbar');
  // A choice moves on by itself: mood, then shape, and two taps stand at 3/3.
  await sheet.getByRole('button', { name: /^Tender/ }).click();
  await sheet.getByRole('button', { name: /^A score/ }).click();
  await expect(step).toHaveAttribute('aria-valuetext', '3/3 · Launch');
  await expectAccessible(page);
  await sheet.getByRole('button', { name: 'Back' }).click();
  await expect(step).toHaveAttribute('aria-valuetext', '2/3 · Shape');
  // The mood outlives the step back: a new shape is chosen here, yet the plan still speaks in a
  // tender voice.
  await sheet.getByRole('button', { name: /^A short film/ }).click();
  await expect(sheet.getByText(/^Make a short film .* a tender voice/)).toBeVisible();
  await sheet.getByRole('button', { name: 'Retune' }).click();
  await expect(step).toHaveAttribute('aria-valuetext', '1/3 · Mood');
  await sheet.getByRole('button', { name: /^Bright/ }).click();
  await sheet.getByRole('button', { name: /^A written piece/ }).click();
  await sheet.getByRole('button', { name: 'Launch it' }).click();
  await expect(page.getByText('Plan sent to the studio')).toBeVisible();
  // The last choices win: Bright and a written piece, with Tender and the film replaced.
  await expect(prompt(page)).toHaveValue(/^Make a written piece for an hour of studying: bright/);
});
