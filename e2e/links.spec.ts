import type { Locator, Page } from '@playwright/test';
import { expect, pressEscape, test } from './fixtures.ts';

/** Screens that lie beneath the one in front are drawn all the same. */
const inFront = (part: Locator) => part.and(part.page().locator(':not([inert] *)'));
const button = (page: Page, name: string) =>
  inFront(page.getByRole('button', { name, exact: true }));
const tab = (page: Page, name: string) =>
  inFront(page.getByRole('navigation').getByRole('tab', { name, exact: true }));
/** What stands above the screen of a tab, where that is not its name. */
const TITLES = new Map([
  ['Home', 'Core spaces'],
  ['Create', 'What will it be?'],
  ['Wonder', 'Wonder World'],
]);
const heading = (page: Page, name: string) =>
  inFront(page.getByRole('heading', { name: TITLES.get(name) ?? name, exact: true }));

test('each tab shows its screen, and Back goes through them as they were visited', async ({
  page,
}) => {
  const visits = { Home: '/', Today: '/today', Create: '/create', Wonder: '/wonder' };
  const expectScreen = async ([name, path]: [string, string]) => {
    await expect(heading(page, name)).toBeVisible();
    await expect(tab(page, name)).toHaveAttribute('aria-selected', 'true');
    expect(new URL(page.url()).pathname).toBe(path);
  };
  await page.goto('/');
  for (const visit of Object.entries(visits)) {
    await tab(page, visit[0]).click();
    await expectScreen(visit);
  }
  for (const visit of Object.entries(visits).reverse().slice(1)) {
    await page.goBack();
    await expectScreen(visit);
  }

  // The search does not stay over a screen that it was not opened for, whoever leads there.
  await tab(page, 'Today').click();
  await button(page, 'Search').click();
  await expect(page.getByRole('dialog', { name: 'Search' })).toBeVisible();
  await page.evaluate(() => history.back());
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(heading(page, 'Home')).toBeVisible();
});

test('links open a sheet over Home, the market with its own way back, and settings that stay', async ({
  page,
}) => {
  await page.goto('/membership?plan=pro');
  await expect(page.getByRole('dialog', { name: 'VIP Membership' })).toBeVisible();
  await expect(page).toHaveURL(/\/$/);
  await pressEscape(page);
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(heading(page, 'Home')).toBeVisible();

  await page.goto('/market');
  await expect(heading(page, 'App Center').first()).toBeVisible();
  await expect(button(page, 'Guest, Profile')).toBeHidden();
  await expect(tab(page, 'Home')).toHaveAttribute('aria-selected', 'true');
  await button(page, 'Back').click();
  await expect(heading(page, 'Home')).toBeVisible();
  await expect(page).toHaveURL(/\/$/);

  await page.goto('/settings?lang=de');
  await expect(page.getByRole('dialog', { name: 'Einstellungen' })).toBeVisible();
  await page.goto('/');
  await expect(tab(page, 'Heute')).toBeVisible();
});

test('however fast one taps, goes back and follows links, the screen stays alive', async ({
  page,
}) => {
  const pick = createDice(5);
  const { width, height } = page.viewportSize() ?? { width: 0, height: 0 };
  const header = [38, 120, 259, 299, 339, 379].map((x) => [x, 30] as const);
  const bar = [48, 127, 206, 285, 364].map((x) => [x, height - 30] as const);
  const others = [
    [width - 38, height - 112],
    [width / 2, height / 2],
  ] as const;
  const tapSomewhere = () => page.mouse.click(...pick([...header, ...bar, ...others]));
  // Between two addresses the page loads anew, which ends the call.
  const travel = (way: string) => page.evaluate(way).catch(() => undefined);
  const steps = [
    ...[tapSomewhere, tapSomewhere, tapSomewhere, tapSomewhere],
    () => page.keyboard.press('Escape'),
    // Only as far as the app itself.
    () => travel('navigation.canGoBack && history.back()'),
    () => travel('history.forward()'),
  ];

  for (const address of ['/', '/shorts', '/signin']) {
    await page.goto(address);
    await expect(button(page, 'Search')).toBeVisible();
    // Nothing waits for a step: its end comes at a calm finger's pace.
    const taken: Promise<unknown>[] = [];
    for (let step = 0; step < 20; step += 1) {
      taken.push(pick(steps)());
      await page.waitForTimeout(pick([0, 0, 0, 20, 60, 200]));
    }
    await Promise.all(taken);
    await expectWayHome(page);
  }
});

/** Closes what is open and goes back to Home, as a person would. */
async function expectWayHome(page: Page) {
  await expect(async () => {
    // Whatever has the focus: a tap beside all buttons leaves none.
    await page.keyboard.press('Escape');
    await expect(page.getByRole('dialog')).toHaveCount(0, { timeout: 2_000 });
    const back = button(page, 'Back');
    await ((await back.isVisible()) ? back : tab(page, 'Home')).click({ timeout: 2_000 });
    await expect(heading(page, 'Home')).toBeVisible({ timeout: 2_000 });
  }).toPass();
}

/** The same throws in every run. */
function createDice(seed: number) {
  let state = seed;
  return <T>(choices: readonly T[]): T => {
    state = (state * 48_271) % 2_147_483_647;
    return choices[state % choices.length] as T;
  };
}
