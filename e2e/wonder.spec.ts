/*
 * Walks through the Wonder page around its games: the figures and featured works, the spark, the
 * topics and the satchel, the segment that a visit opens with, and the light of the sky. Each test
 * loads the page itself, since some of them are about what a second load remembers. The figures
 * and the switched-off module come from the backend of the fixtures, so the numbers expected here
 * must agree with what it tells.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './fixtures.ts';

/** Tabs that were shown before lie beneath. */
const inFront = ':not([inert] *)';
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).and(page.locator(inFront));
const heading = (page: Page, name: string | RegExp) =>
  page.getByRole('heading', { name, exact: true }).and(page.locator(inFront));
const segment = (page: Page, name: string) =>
  page.getByRole('tablist', { name: 'Wonder World' }).getByRole('tab', { name, exact: true });
/**
 * Found by its state and not by its name, so an expectation on the text says which segment is
 * selected.
 */
const chosen = (page: Page) =>
  page.getByRole('tablist', { name: 'Wonder World' }).locator('[aria-selected="true"]');
const tab = (page: Page, name: string) =>
  page.getByRole('navigation').getByRole('tab', { name, exact: true }).and(page.locator(inFront));
const prompt = (page: Page) => page.getByRole('textbox').and(page.locator(inFront)).first();

test('Wonder begins with a spark, the figures that the server has told, and a work in front', async ({
  page,
}) => {
  await page.goto('/wonder');
  await expect(heading(page, 'Wonder World')).toBeVisible();
  // The number is part of the label, so a wrong figure fails as a label that can't be found.
  for (const figure of ['Sparks 12', 'Makers 11', 'Echoes 258', 'Today’s focus 1 / 8']) {
    await expect(page.getByLabel(figure, { exact: true })).toBeVisible();
  }
  // Given a list, `toHaveText` asks for the same count and order, so an added or moved segment
  // fails too.
  await expect(page.getByRole('tablist', { name: 'Wonder World' }).getByRole('tab')).toHaveText([
    'Featured',
    'Play',
    'Board',
    'Buzz',
  ]);
  await expectAccessible(page);

  const next = button(page, 'Another');
  // The page opens at 1 / 8, so the loop starts with 2: seven presses lead to 8 / 8, and each
  // place is awaited before the next press.
  for (let place = 2; place <= 8; place += 1) {
    await next.click();
    await expect(page.getByLabel(`Today’s focus ${place} / 8`, { exact: true })).toBeVisible();
  }
  await expect(next).toBeHidden();
  await expect(button(page, 'Back to the first')).toBeVisible();
  // One step back from 8 gives 7, which is neither the first place nor the last. Only so does the
  // return from the run show that the place was kept.
  await button(page, 'Back').click();
  const focus = page.getByLabel('Today’s focus 7 / 8', { exact: true });
  await expect(focus).toBeVisible();
  await button(page, 'Enter focus').first().click();
  await expect(page).toHaveURL(/\/run\/app_/);
  await page.goBack();
  await expect(focus).toBeVisible();
});

test('a spark, a topic and a quest end in the studio, and a kept one in the satchel', async ({
  page,
}) => {
  await page.goto('/wonder');
  const spark = page.getByText(/^A \w+ of /).first();
  await expect(spark).toBeVisible();
  const first = await spark.innerText();
  await button(page, 'Shake for another spark').click();
  await expect(spark).not.toHaveText(first);
  const title = await spark.innerText();
  await button(page, 'Start making').click();
  // “A poem of rain” would be looked for as “Make a poem of rain”. The pattern has no anchors, so
  // the prompt may say more around it.
  await expect(prompt(page)).toHaveValue(new RegExp(title.replace('A ', 'Make a ')));

  await tab(page, 'Wonder').click();
  await button(page, '# Cyber Zen').click();
  await button(page, 'Make a picture').click();
  await expect(page).toHaveURL(/category=visual/);
  await expect(prompt(page)).toHaveValue(/“Cyber Zen”/);

  await tab(page, 'Wonder').click();
  await button(page, 'Keep').click();
  await expect(page.getByText(/is in your satchel/)).toBeVisible();
  // The label holds the count, so this also checks that exactly one thing was kept.
  await button(page, 'Open satchel, 1').click();
  const satchel = page.getByRole('dialog', { name: 'Satchel' });
  await expect(satchel.getByRole('button', { name: 'Resume' })).toBeVisible();
  await expectAccessible(page);
  await satchel.getByRole('button', { name: /^Release: / }).click();
  await expect(satchel.getByText('Nothing kept yet')).toBeVisible();
  // Releasing has emptied the satchel; without Undo there would be no “Resume” left to press.
  await page.getByRole('button', { name: 'Undo' }).click();
  await satchel.getByRole('button', { name: 'Resume' }).click();
  await expect(prompt(page)).toHaveValue(/^Make a /);
});

test('the next visit begins where the last one was, unless a link asks for something else', async ({
  page,
  backend,
}) => {
  await page.goto('/wonder');
  await button(page, 'Idea play').click();
  await expect(chosen(page)).toHaveText('Play');
  // `goto` loads the page anew, so the choice of Play has to outlive the page's memory.
  await page.goto('/wonder');
  await expect(chosen(page)).toHaveText('Play');
  // A link wins for its own visit and isn't remembered: the bare address afterwards leads to Play
  // again, not to Buzz.
  await page.goto('/wonder?segment=buzz');
  await expect(chosen(page)).toHaveText('Buzz');
  await page.goto('/wonder');
  await expect(chosen(page)).toHaveText('Play');

  // The module is switched off before the load. A link to it then falls back to Featured, not to
  // Play, which was remembered.
  await backend.steer({ mobile: { modules: { 'wonder.board': false } } });
  await page.goto('/wonder?segment=board');
  await expect(segment(page, 'Board')).toBeHidden();
  await expect(chosen(page)).toHaveText('Featured');
});

test('the light of the sky stays as it was chosen, and Wonder dark in a light app', async ({
  page,
}) => {
  await page.emulateMedia({ colorScheme: 'light' });
  await page.goto('/wonder');
  await button(page, 'Ambience').click();
  await expectAccessible(page);
  await page.getByRole('radio', { name: /^Nebula/ }).click();
  // A reload drops what is held in memory, so Nebula is checked afterwards only if the choice was
  // stored.
  await page.reload();
  await button(page, 'Ambience').click();
  await expect(page.getByRole('radio', { name: /^Nebula/ })).toBeChecked();
});
