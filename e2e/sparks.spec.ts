/*
 * Checks the three ideas on Home and where each can lead. The app shows ideas of its own at once
 * and puts the platform's in their place when the answer comes; the prefix `PLATFORM` tells the
 * two apart. The tests read titles and prompts from the screen and compare them with what later
 * ideas or Create show, so they depend on the order of the lines within a card.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './fixtures.ts';

const GENERATE = '/api/v1/sparks/generate';
/** Stands on each idea of the platform, and on none of the app’s own. */
const PLATFORM = 'Begin with ';

const title = (page: Page) => page.getByText('Today’s spark rail');
/**
 * `cards` also starts from this button and climbs two levels to the rail, so moving the button in
 * the markup changes what counts as a card.
 */
const reshuffle = (page: Page) => page.getByRole('button', { name: 'Reshuffle' });
/** Each says what kind of thing it would become, or that it is kept. */
const cards = (page: Page) =>
  reshuffle(page)
    .locator('../..')
    .getByRole('button')
    .filter({ hasText: /App Dev|Image Gen|Music|Video|Manga|Writing|Agent|In satchel/ });
/** Its label says what kind of thing is being made, and that is up to the idea. */
const composer = (page: Page) => page.getByRole('main').getByRole('textbox');

/** Above the title stand the kicker and the kind. */
async function titlesOf(page: Page): Promise<string[]> {
  // Empty lines are dropped first, so kicker, kind and title have the indexes 0, 1 and 2. A card
  // with fewer lines yields an empty string.
  const texts = await cards(page).allInnerTexts();
  return texts.map((text) => text.split('\n').filter(Boolean)[2] ?? '');
}

test('Home has three ideas at once, the platform’s take their place, and none comes twice', async ({
  page,
  backend,
}) => {
  // The answer is held back for a second, which leaves time to see the app's own ideas before they
  // are replaced.
  await backend.steer({ requests: { delayMs: 1000 } });
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await page.goto('/');
  await expect(title(page)).toBeVisible();
  await expect(cards(page)).toHaveCount(3);
  expect((await cards(page).allInnerTexts()).join()).not.toContain(PLATFORM);
  // Rounded to whole pixels, so that a fraction does not count as a move. The rail has to stay in
  // place while its cards are exchanged.
  const top = async () => Math.round((await title(page).boundingBox())?.y ?? 0);
  const place = await top();
  await expect(cards(page).first()).toContainText(PLATFORM);
  expect(await top()).toBe(place);
  expect(await backend.received(GENERATE)).toHaveLength(1);

  const seen = await titlesOf(page);
  // The three titles already seen and three more from each of the four steps make the 15 expected
  // below. The reload in between shows that what has been seen is remembered beyond the page.
  for (const step of ['shuffle', 'shuffle', 'start', 'shuffle']) {
    if (step === 'start') await page.reload();
    else await reshuffle(page).click();
    // `seen.at(-3)` is the first title of the latest three. Waiting until it has gone keeps the
    // old cards from being read twice.
    await expect.poll(async () => (await titlesOf(page))[0]).not.toBe(seen.at(-3));
    // After the reload the app's own ideas come first again, so a new title alone does not mean
    // that the platform has answered.
    await expect(cards(page).first()).toContainText(PLATFORM);
    seen.push(...(await titlesOf(page)));
  }
  expect(seen).toHaveLength(15);
  expect(new Set(seen).size).toBe(15);
});

test('without an answer of the platform there are the app’s own ideas', async ({
  page,
  backend,
}) => {
  await backend.steer({ sparks: { silent: true } });
  await page.goto('/');
  await expect(cards(page)).toHaveCount(3);
  const before = await titlesOf(page);
  await reshuffle(page).click();
  // The lists are compared as a whole, so one changed title or another order is enough.
  await expect.poll(() => titlesOf(page)).not.toEqual(before);
  await expect(cards(page)).toHaveCount(3);
});

test('an idea is kept, and Create has it in its satchel', async ({ page }) => {
  await page.goto('/');
  await expect(cards(page).first()).toContainText(PLATFORM);
  // The title is also the name of the dialog that opens, and further down that of the button in
  // Create.
  const [name = ''] = await titlesOf(page);
  await cards(page).first().click();
  const sheet = page.getByRole('dialog', { name });
  // Read before the idea is kept, to be compared with what Create puts into its text field.
  const prompt = (await sheet.getByText(/^Make a /).textContent()) ?? '';
  await expectAccessible(page);
  await sheet.getByRole('button', { name: 'Keep it' }).click();
  await expect(page.getByText('Kept in the satchel')).toBeVisible();
  await expect(sheet.getByRole('button', { name: 'In satchel' })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(cards(page).first()).toContainText('In satchel');

  await page.goto('/create');
  await page.getByRole('button', { name, exact: true }).click();
  await expect(composer(page)).toHaveValue(prompt);
});

test('an idea leads to Create with its prompt, or elsewhere', async ({ page }) => {
  await page.goto('/');
  await expect(cards(page).first()).toContainText(PLATFORM);
  const open = () => cards(page).first().click();
  await open();
  const prompt =
    (await page
      .getByRole('dialog')
      .getByText(/^Make a /)
      .textContent()) ?? '';
  // The button's label and `category=coding` both rest on the first idea being one for an app.
  await page.getByRole('dialog').getByRole('button', { name: 'Make it an app' }).click();
  await expect(page).toHaveURL(/\/create\?category=coding/);
  await expect(composer(page)).toHaveValue(prompt);

  await page.goto('/');
  // Here three cards are enough, whoever they come from, since the way to Explore does not depend
  // on the prompt.
  await expect(cards(page)).toHaveCount(3);
  await open();
  await page.getByRole('dialog').getByRole('button', { name: 'Read intel' }).click();
  await expect(page).toHaveURL(/\/explore\?channel=insights/);
});
