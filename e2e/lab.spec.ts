/*
 * Follows a plan through the Orchestration Lab: its steps are reordered, it is applied to Home's
 * text field, sent, and later looked up as a run. The other tests cover runs that fail to load and
 * a plan played through without an account. The lookups stay within the lab's dialog, because Home
 * behind it has buttons of its own.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, pressEscape, test } from './fixtures.ts';

const lab = (page: Page) => page.getByRole('dialog', { name: /Orchestration Lab$/ });
const button = (page: Page, name: string | RegExp) => lab(page).getByRole('button', { name });

async function openLab(page: Page) {
  await page.getByRole('button', { name: 'Orchestration Lab', exact: true }).click();
  await expect(lab(page)).toBeVisible();
}

test.describe('with an account', () => {
  test.use({ account: 'ana' });

  test('a plan in the user’s own order is what the next send asks for', async ({
    page,
    backend,
  }) => {
    await page.goto('/');
    await openLab(page);
    await expect(lab(page).getByText(/^No runs yet/)).toBeVisible();
    await button(page, 'Music creation').click();
    // The second Move up belongs to the second step, so s1, s2, s3 becomes s2, s1, s3, the order
    // the backend must receive.
    await button(page, 'Move up').nth(1).click();
    await button(page, /^Apply configuration/).click();

    await expect(lab(page)).toBeHidden();
    const field = page.getByRole('textbox', { name: 'AI Super Engine' });
    await expect(field).toHaveValue(/^Music creation\n/);
    await expect(
      page.getByText('Music creation · Orchestration ready to send', { exact: true }),
    ).toBeVisible();
    await page.getByRole('button', { name: 'Send', exact: true }).click();
    // The field empties once the plan is sent, so the request is looked up only after that. Had
    // none arrived, parsing the empty text would throw and fail the test.
    await expect(field).toHaveValue('');
    const [asked] = await backend.received('/v1/orch/runs');
    expect(JSON.parse(asked?.body ?? '')).toMatchObject({
      kind: 'music',
      stepIds: ['s2', 's1', 's3'],
    });

    // The song that the plan began shows by itself.
    await expect(page.getByRole('dialog')).toBeVisible();
    await pressEscape(page);
    await expect(page.getByRole('dialog')).toBeHidden();

    // The run is there to look into, and to go on from.
    await openLab(page);
    await button(page, 'View timeline').click();
    const trace = page.getByRole('dialog', { name: 'View timeline' });
    await trace.getByRole('button').filter({ hasText: 'Own time' }).nth(1).click();
    await trace.getByRole('button', { name: 'New run from here' }).click();
    await expect(trace).toBeHidden();
    expect(await backend.received('/v1/orch/checkpoint/fork')).toHaveLength(1);
  });

  test('runs that can’t be read are not replaced by invented ones', async ({
    page,
    backend,
    errors,
  }) => {
    const path = '/v1/orch/tracing/runs';
    // A single refusal: the first load fails and Try again gets through.
    await backend.steer({ requests: { refuse: [{ path, status: 500 }] } });
    await page.goto('/');
    await openLab(page);
    await expect(lab(page).getByText('Couldn’t load your runs')).toBeVisible();
    await button(page, 'Try again').click();
    await expect(lab(page).getByText(/^No runs yet/)).toBeVisible();
    errors.length = 0;
  });
});

test('the steps play one after the other, and the lab remembers them', async ({ page }) => {
  await page.goto('/');
  await openLab(page);
  await expectAccessible(page);
  // The check starts before the press and keeps trying. Begun afterwards, it could miss the short
  // time in which the steps are locked.
  await Promise.all([
    expect(button(page, 'Move down').first()).toBeDisabled(),
    button(page, 'Play it through').click(),
  ]);
  await expect(lab(page).getByText('Played to the end')).toBeVisible();
  await expect(button(page, 'Move down').first()).toBeEnabled();
  // Closing the lab and opening it again without a reload is what brings up the offer of the last
  // plan.
  await pressEscape(page);
  await expect(lab(page)).toBeHidden();
  await openLab(page);
  await expect(lab(page).getByText('Pick up your last plan?')).toBeVisible();
});
