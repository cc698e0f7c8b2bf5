/*
 * Drives the dialog in which an app is made, improved or opened in a given version, in a browser
 * against a backend that a test can steer and question. A test opens the dialog with openLab,
 * works in it through the small locator helpers, and then checks what the page shows, where it
 * went, or what the backend received. Steering that concerns the page's first reading, such as a
 * purse, comes before openLab; steering that concerns one request need only come before the click
 * that sends it. The account has 1,280 credits unless a test sets the purse, and the sums that are
 * checked start from there.
 */
import type { Locator, Page, Route } from '@playwright/test';
import { expect, expectAccessible, test } from './fixtures.ts';

const CREATION = '/api/v1/mobile/apps/create-and-publish';
const SETTINGS = '/api/v1/lumekit/credits/config';

/** What lies beneath is drawn all the same. */
const inFront = (part: Locator) => part.and(part.page().locator(':not([inert] *)'));
const button = (page: Page, name: string | RegExp) => inFront(page.getByRole('button', { name }));
const lab = (page: Page) => page.getByRole('dialog', { name: 'Make your own app' });
/**
 * Playwright matches names by part and without regard to case; exact keeps a short name such as
 * "v2" from also finding a longer one.
 */
const tab = (page: Page, name: string) => lab(page).getByRole('tab', { name, exact: true });
const field = (page: Page, name: string) => lab(page).getByRole('textbox', { name });
/**
 * The label goes on after these words, so its beginning is enough to find it whatever plan or
 * price is chosen.
 */
const create = (page: Page) => lab(page).getByRole('button', { name: /^Create app for/ });

/** The window fades in, and half seen its colours are others. */
async function rest(page: Page) {
  // Runs inside the page, to which Playwright sends it as source text, so it can use nothing from
  // this module.
  const isSeen = () => {
    // Opacity is not inherited: while a parent fades in, the computed value of the tab list itself
    // is already 1. That is why each ancestor is asked up to the root. Without a tab list the loop
    // does not run and the answer is true, so the dialog must be open before this is called.
    for (let part = document.querySelector('[role=dialog] [role=tablist]'); part; ) {
      if (getComputedStyle(part).opacity !== '1') return false;
      part = part.parentElement;
    }
    return true;
  };
  await page.waitForFunction(isSeen);
}

async function openLab(page: Page) {
  await page.goto('/market');
  // Matched by its beginning, because the same button also says "Draft" when something is kept.
  await button(page, /^Make your own app/).click();
}

test.describe('with an account', () => {
  test.use({ account: 'ana' });

  test('an idea becomes an app with a price', async ({ page, backend }) => {
    await openLab(page);
    await tab(page, 'Use the idea “Habit tracker”').click();
    await expect(field(page, 'Name')).toHaveValue('Habit tracker');
    // The contrast of colours is measured as drawn, so the check for accessibility has to wait for
    // the fade.
    await rest(page);
    await expectAccessible(page);
    // The space after the number keeps out a longer one, such as 5000.
    await lab(page).getByRole('radio', { name: /^500 / }).click();
    await create(page).click();
    await expect(page).toHaveURL(/\/run\/app_/);
    const [sent] = await backend.received(CREATION);
    // Fields that are not named here may be sent as well. The two prices belong together: 500
    // credits go with 5 dollars, a hundred to one.
    expect(JSON.parse(sent?.body ?? '')).toMatchObject({
      name: 'Habit tracker',
      template_id: 'habits',
      catalog_visibility: 'public',
      price_credits: 500,
      price_usd: 5,
      hosting_plan: 'shared_free',
    });

    await page.goto('/market?scope=mine');
    await expect(button(page, /^Habit tracker/).first()).toBeVisible();
    // A draft outlives a reload, but not the making of its app: opened again, the dialog must not
    // bring the used idea back.
    await button(page, /^Make your own app/).click();
    await expect(field(page, 'Name')).toHaveValue('');
    await page.goto('/');
    // Making the app took 50 credits, 1,280 - 50 = 1,230. The 500 chosen above are what a buyer
    // pays, not the maker.
    await expect(page.getByText('1,230').first()).toBeVisible();
  });

  test('who does not wait for the app is told, and not called back', async ({ page, backend }) => {
    await openLab(page);
    await field(page, 'Name').fill('Tea Timer');
    // Set once the dialog is open, so that opening it stays quick. Two seconds leave time to read
    // the notice and to close the dialog before the answer comes.
    await backend.steer({ requests: { delayMs: 2000 } });
    await create(page).click();
    await expect(lab(page).getByText('You can leave')).toBeVisible();
    await lab(page).getByRole('button', { name: 'Close' }).last().click();
    // With the dialog closed, the finished app does not take over the page; it is offered by a
    // button, and the address changes after that is pressed.
    await button(page, 'Open app').click();
    await expect(page).toHaveURL(/\/run\/app_.*Tea/);
  });

  test('nothing is sent when there are too few credits', async ({ page, backend }) => {
    // One credit below the 150 that the private plan takes, which is the nearest sum that must be
    // refused.
    await backend.steer({ purses: { credits: { ana: 149 } } });
    await openLab(page);
    await lab(page)
      .getByRole('radio', { name: /^Private Light/ })
      .click();
    await create(page).click();
    await expect(page.getByText('Not enough credits: you have 149, this takes 150')).toBeVisible();
    // Asked after the notice has appeared. Asked right after the click, an empty list would prove
    // nothing.
    expect(await backend.received(CREATION)).toEqual([]);
  });

  test('who gets no app is told why', async ({ page, backend, errors }) => {
    const body = { error: 'This name is taken' };
    // The text in the body is what the user gets to read, so it has to pass through the page
    // unchanged.
    await backend.steer({ requests: { refuse: [{ path: CREATION, status: 409, body }] } });
    await openLab(page);
    await field(page, 'Name').fill('Tea Timer');
    await create(page).click();
    await expect(page.getByText('This name is taken')).toBeVisible();
    // Empties the same array in place, so whoever else holds it finds nothing in it either.
    errors.splice(0);
  });

  test('an app whose answer got lost opens all the same, and is paid for once', async ({
    page,
    errors,
  }) => {
    await openLab(page);
    await field(page, 'What should it do?').fill('A gong for tea');
    const loseAnswer = async (route: Route) => {
      // The backend gets the order and carries it out, while the page sees a broken connection.
      // Aborting without this fetch would test an order that never arrived.
      await route.fetch();
      await route.abort();
    };
    // Once only: whatever the page sends to this path next goes through untouched.
    await page.route(`**${CREATION}`, loseAnswer, { times: 1 });
    await create(page).click();
    await expect(page).toHaveURL(/\/run\/app_/);
    await page.goto('/');
    // One payment leaves 1,280 - 50 = 1,230; a second one would leave 1,180.
    await expect(page.getByText('1,230').first()).toBeVisible();
    errors.splice(0);
  });

  test('the draft is there after a reload', async ({ page }) => {
    await openLab(page);
    await field(page, 'Name').fill('Tea Timer');
    await lab(page).getByRole('button', { name: 'Close' }).last().click();
    await page.reload();
    await expect(button(page, /^Make your own app/)).toContainText('Draft');
    await button(page, /^Make your own app/).click();
    await expect(field(page, 'Name')).toHaveValue('Tea Timer');
  });

  test('a version opens, and a request goes on to Create', async ({ page }) => {
    await openLab(page);
    await tab(page, 'Improve').click();
    await rest(page);
    await expectAccessible(page);
    await tab(page, 'v2').click();
    await lab(page).getByRole('button', { name: 'Open version' }).click();
    await expect(page).toHaveURL(/\/run\/daraz_tidemark.*v2/);
    await page.goBack();
    await button(page, /^Make your own app/).click();
    // This is a path and not an ID. The form must answer as if no app had been picked, and stay
    // where it is.
    await field(page, 'App ID').fill('../../elsewhere');
    await lab(page).getByRole('button', { name: 'Open version' }).click();
    await expect(page.getByText('Pick an app or enter its ID first')).toBeVisible();
    await field(page, 'App ID').fill('daraz_tidemark');
    // In a replacement string of JavaScript's replace, $& stands for the matched text. The
    // sentence expected below shows that the request arrives letter by letter.
    await field(page, 'What should change?').fill('Show $& the moon too');
    await lab(page).getByRole('button', { name: 'Improve app' }).click();
    await expect(page).toHaveURL(/\/create/);
    await expect(inFront(page.getByRole('textbox')).first()).toHaveValue(
      'Improve the app daraz_tidemark: Show $& the moon too',
    );
  });

  test('the console changes a setting, and refuses an empty one', async ({ page, backend }) => {
    // An init script runs before the page's own scripts, so the page finds the value at its first
    // look. It must be added before openLab.
    await page.addInitScript(() => localStorage.setItem('orvanta.appChannel', 'dev'));
    await openLab(page);
    // Hides the global console for the rest of this test.
    const console = page.getByRole('dialog', { name: 'REZA Economic Console' });
    await lab(page).getByRole('button', { name: 'Economic console' }).click();
    await expect(lab(page)).toBeHidden();
    await expect(console.getByRole('button', { name: /^Tune/ }).first()).toBeVisible();
    await expectAccessible(page);
    await console.getByRole('button', { name: /^Tune/ }).first().click();
    const value = console.getByRole('textbox');
    const before = await value.inputValue();
    // Blanks need a case of their own: Number('  ') is 0 in JavaScript, so a plain conversion
    // would store a zero.
    await value.fill('  ');
    await console.getByRole('button', { name: 'Save' }).click();
    await expect(page.getByText('Please enter a valid number')).toBeVisible();
    // Reading the settings may use the same path, so only what would write them is counted.
    expect((await backend.received(SETTINGS)).filter(({ method }) => method === 'PUT')).toEqual([]);
    // One more digit makes a valid number that differs from the old one: 50 would become 507.
    await value.fill(`${before}7`);
    await console.getByRole('button', { name: 'Save' }).click();
    await expect(value).toBeHidden();
    await console.getByRole('button', { name: 'Close' }).last().click();
    // Opening the console has hidden the dialog, so the way back to it starts at the market's
    // button.
    await button(page, /^Make your own app/).click();
    await lab(page).getByRole('button', { name: 'Economic console' }).click();
    await expect(console.getByText(`${before}7`)).toBeVisible();
  });
});

test('a guest signs in before anything is made, and gets what they have asked for', async ({
  page,
  backend,
}) => {
  const idea = { appName: 'Coffee', prompt: 'With milk', isModified: true };
  // An older draft that the account already has in this browser. It differs in name, prompt and
  // tab from what the guest is about to type, so a mix-up would show.
  const earlier = { ...idea, activeTab: 'test' };
  // The function runs in the page and cannot see the test's variables, so the draft is handed over
  // as an argument, already a string as localStorage needs it.
  await page.addInitScript(
    (draft) => localStorage.setItem('orvanta.market.dev_lab_draft.u.u-ana', draft),
    JSON.stringify(earlier),
  );
  await openLab(page);
  await field(page, 'Name').fill('Tea Timer');
  await lab(page)
    .getByRole('radio', { name: /^Private Light/ })
    .click();
  await create(page).click();
  const signIn = page.getByRole('dialog', { name: /Sign in/ });
  await signIn.getByRole('textbox').first().fill('ana');
  await signIn.getByRole('textbox').nth(1).fill('ana-demo');
  await button(page, 'Secure sign in').click();
  await expect(signIn).toBeHidden();
  // It is in front again by itself.
  await expect(field(page, 'Name')).toHaveValue('Tea Timer');
  // Signing in does not send the order by itself; the guest has to press again.
  await create(page).click();
  await expect(page).toHaveURL(/\/run\/app_/);
  const [sent] = await backend.received(CREATION);
  // No prompt was typed, so the name stands in for it. "With milk" here would mean that the older
  // draft had got into the guest's order.
  expect(JSON.parse(sent?.body ?? '')).toMatchObject({
    name: 'Tea Timer',
    prompt: 'Tea Timer',
    catalog_visibility: 'private',
    hosting_plan: 'private_monthly_light',
  });
});
