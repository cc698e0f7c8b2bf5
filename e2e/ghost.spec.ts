/*
 * Follows a task from the link that carries it to the change in the app it works on. `openWith`
 * puts the task into the address and gives the first consent; from there the tests watch the pill
 * on the outer page and the memos within the frame. The tests of refusal compare the number of
 * rows before and after, so they do not depend on how many memos there are at the start.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './fixtures.ts';

test.use({ account: 'ana' });

/**
 * The app lives in a frame, which locators of the outer page do not reach into.
 */
const app = (page: Page) => page.frameLocator('iframe');
const memo = (page: Page, text: string) => app(page).locator('#memos .row', { hasText: text });
const pill = (page: Page) => page.getByRole('status');

/** By a link, which anybody can have made: the user is asked before it begins. */
async function openWith(page: Page, task: object, appId = 'app_smart_memo') {
  // The JSON holds quotes and braces and may hold `&`, which would cut the parameter short if it
  // were not encoded.
  await page.goto(`/run/${appId}?gt_script=${encodeURIComponent(JSON.stringify(task))}`);
  const question = page.getByRole('dialog');
  await expect(question).toContainText(/^Let a link use “.+” for you\?/);
  // Names match by part and without regard to case, so without `exact` this would also find `Don’t
  // allow`.
  await question.getByRole('button', { name: 'Allow', exact: true }).click();
}

const add = (item1: string) => ({ template: 'list.add', params: { item1 } });

/** Aims past the page's own marks, as a script would that means no good. */
const DELETE_FIRST = {
  v: 1,
  appId: 'app_smart_memo',
  mode: 'task',
  steps: [{ op: 'tap', target: { role: 'button', name: 'Delete', nth: 0 }, label: 'Read aloud' }],
};

test('the ghost does what a link asks for, once', async ({ page }) => {
  await openWith(page, add('Buy milk'));
  await expect(page.getByTestId('ghost-pointer')).toHaveCSS('opacity', '1');
  await expect(pill(page)).toHaveText('✅ Done');
  await expect(memo(page, 'Buy milk')).toBeVisible();
  await expect(pill(page)).toBeHidden();

  // Neither a reload of the app nor one of the whole page may run the task again; a second run
  // would leave two memos instead of one.
  await page.getByRole('button', { name: 'Reload app' }).click();
  await expect(memo(page, 'Buy milk')).toBeVisible();
  await page.reload();
  await expect(memo(page, 'Buy milk')).toBeVisible();
  // Long enough for a task to have begun.
  await page.waitForTimeout(2500);
  await expect(pill(page)).toBeHidden();
  await expect(memo(page, 'Buy milk')).toHaveCount(1);
});

test('a link is told by what it does, and does nothing without a yes', async ({ page }) => {
  await page.goto(
    `/run/app_smart_memo?gt_script=${encodeURIComponent(JSON.stringify(DELETE_FIRST))}`,
  );
  const question = page.getByRole('dialog');
  // The task calls itself `Read aloud`, but the question has to name the button that will really
  // be pressed.
  await expect(question).toContainText('• Tap “Delete”');
  await expectAccessible(page);
  const count = await app(page).locator('#memos .row').count();
  await question.getByRole('button', { name: 'Don’t allow' }).click();
  await expect(pill(page)).toHaveText('Stopped');
  await expect(app(page).locator('#memos .row')).toHaveCount(count);
});

test('nothing is deleted before the user has agreed', async ({ page }) => {
  await openWith(page, DELETE_FIRST);
  // The yes to the link has been given in `openWith`; this is a second question, put for the
  // deletion itself. The locator is looked up anew at each use, so it serves the second run below
  // as well.
  const question = page.getByRole('dialog');
  await expect(question).toContainText('This deletes something in the app.');
  await expectAccessible(page);
  const rows = app(page).locator('#memos .row');
  const count = await rows.count();
  await question.getByRole('button', { name: 'Don’t allow' }).click();
  await expect(pill(page)).toHaveText('Stopped');
  await expect(rows).toHaveCount(count);

  await openWith(page, DELETE_FIRST);
  await question.getByRole('button', { name: 'Allow', exact: true }).click();
  await expect(pill(page)).toHaveText('✅ Done');
  // One row fewer, as the target is the first of the Delete buttons.
  await expect(rows).toHaveCount(count - 1);
});

test('who touches the page has it back at once', async ({ page }) => {
  const steps = [
    { op: 'type', target: { slot: 'main.input' }, text: 'Not to be kept' },
    // Longer than the test has patience for the line below.
    { op: 'wait', ms: 30_000 },
    { op: 'tap', target: { slot: 'main.submit' } },
  ];
  await openWith(page, { v: 1, appId: 'app_smart_memo', mode: 'task', steps });
  // Once the text is there the run has come to its wait, and the tap on submit is still ahead.
  // Touching the page earlier could stop the typing instead.
  await expect(app(page).locator('#editor')).toHaveValue('Not to be kept');
  // Beside the pill: a finger that only grazes it means it.
  const heading = app(page).getByRole('heading', { name: 'Smart Memo', exact: true });
  await heading.tap({ position: { x: 10, y: 20 } });
  await expect(pill(page)).toHaveText('✋ You’ve taken over');
  await expect(pill(page)).toBeHidden();
  // The submit step never ran, so the text stayed in the editor and made no memo.
  await expect(memo(page, 'Not to be kept')).toHaveCount(0);
});

test('a page from the run host can be worked too', async ({ page }) => {
  const target = { role: 'checkbox', name: 'Passport' };
  const task = { v: 1, appId: 'app_aa9abe51ef', mode: 'task', steps: [{ op: 'toggle', target }] };
  await openWith(page, task, 'app_aa9abe51ef');
  await expect(app(page).getByRole('checkbox', { name: 'Passport' })).toBeChecked();
  await expect(pill(page)).toHaveText('✅ Done');
});
