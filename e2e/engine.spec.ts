/*
 * Drives the prompt field of the start page and checks where a request ends up: with the
 * assistant, in an app run, in a job, in a question to the user, or back in the field. A test that
 * needs a special answer steers the backend first and only then opens the page and sends.
 * Afterwards it looks at the page and, where a call must or must not have been made, at what the
 * backend received. The tests in the group start signed in; those after it start as a guest.
 */
import type { Page } from '@playwright/test';
import { expect, pressEscape, test } from './fixtures.ts';

const field = (page: Page) => page.getByRole('textbox', { name: 'AI Super Engine' });

/**
 * Returns right after the click, without waiting for an answer, so the caller's next `expect` has
 * to do the waiting. It loads the page anew, which means wishes for the backend must be set
 * before.
 */
async function send(page: Page, prompt: string) {
  await page.goto('/');
  await field(page).fill(prompt);
  await page.getByRole('button', { name: 'Send', exact: true }).click();
}

test.describe('with an account', () => {
  test.use({ account: 'ana' });

  test('a question goes to the assistant, and the field is free again', async ({ page }) => {
    await send(page, 'Tell me about the sea');
    await expect(page.getByText('Tell me about the sea').last()).toBeVisible();
    await expect(field(page)).toHaveValue('');
  });

  test('an app is made without asking what it is', async ({ page, backend }) => {
    await send(page, 'Build a calculator for tips');
    await expect(page).toHaveURL(/\/run\/.*forging=1/);
    // Asked only after the address has changed, so a routing call made on the way there would be
    // in the list.
    expect(await backend.received('/v1/intent/route')).toEqual([]);
  });

  test('a planned song is made and paid once, then comes what waits for the user', async ({
    page,
    backend,
  }) => {
    // The order matters: the job's window comes first, and the question must wait until Escape has
    // closed it.
    const actions = [
      { type: 'im.send' },
      { type: 'create.job', kind: 'music' },
      { type: 'confirm.human', prompt: 'Keep the chorus?' },
    ];
    await backend.steer({ orch: { actions } });
    await send(page, 'Write a song about rain');
    const job = page.getByRole('dialog').first();
    await expect(job).toBeVisible();
    // A hidden check passes at once on a page that is still loading. It means something here
    // because the job's window is already open.
    await expect(page.getByText('Keep the chorus?')).toBeHidden();
    await pressEscape(page);
    await expect(page.getByText('Keep the chorus?')).toBeVisible();
    // Counted after the window has closed, so a second order sent by then would make it 2.
    expect(await backend.received('/v1/creation/music/jobs')).toHaveLength(1);
    await pressEscape(page);
    await expect(page.getByRole('button', { name: /1,272 credits/ })).toBeVisible();
  });

  test('a song that was refused is not said to be on its way', async ({
    page,
    backend,
    errors,
  }) => {
    // The plan is accepted but its one paid step is answered with 402, so the page must not report
    // the run as submitted.
    await backend.steer({
      orch: { actions: [{ type: 'im.send' }, { type: 'create.job', kind: 'music' }] },
      requests: { refuse: [{ path: '/v1/creation/music/jobs', status: 402 }] },
    });
    await send(page, 'Write a song about rain');
    await expect(page.getByText(/Not enough|credits/i).last()).toBeVisible();
    await expect(page.getByText('Orchestration run submitted')).toBeHidden();
    // The browser logs the refused request as an error, and the `errors` fixture expects an empty
    // list at the end. The array is emptied in place because the fixture holds that same array.
    errors.length = 0;
  });

  test('an unclear request is asked about, and begins with a tap', async ({ page, backend }) => {
    await backend.steer({ intent: { confidence: 0.4, missing: ['How many guests'] } });
    await send(page, 'Plan a garden party');
    await expect(page.getByText('How many guests')).toBeVisible();
    await page.getByRole('button', { name: 'Craft copy' }).click();
    await expect(page.getByText('Choose a direction')).toBeHidden();
    await expect(page.getByText('Plan a garden party').last()).toBeVisible();
  });
});

test('a guest who signs in gets the picture without asking again', async ({ page }) => {
  await send(page, 'Draw a fox');
  const signIn = page.getByRole('dialog');
  await signIn.getByLabel('Email / Username').fill('ana');
  await signIn.getByLabel('Password', { exact: true }).fill('ana-demo');
  await signIn.getByRole('button', { name: 'Secure sign in' }).click();
  // There is no second `send`: the request made as a guest must survive the sign-in and start its
  // task.
  await expect(page.getByRole('dialog', { name: 'Task details' })).toBeVisible();
  await expect(field(page)).toHaveValue('');
});

test('a request that nobody understood stays in the field', async ({ page, backend, errors }) => {
  await backend.steer({ requests: { refuse: [{ path: '/v1/intent/route', status: 500 }] } });
  await send(page, 'Plan a garden party');
  await expect(page.getByText(/We could not tell this time/)).toBeVisible();
  await expect(field(page)).toHaveValue('Plan a garden party');
  errors.length = 0;
});

test('a link asks, and starts nothing by itself', async ({ page, backend }) => {
  await page.goto('/?prompt=Draw%20a%20fox&auto=1');
  await expect(page.getByText('Choose a direction')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Visual creation' })).toBeVisible();
  // Once the prompt has left the address, a reload finds nothing there to ask again.
  await expect(page).not.toHaveURL(/prompt=/);
  expect(await backend.received('/v1/creation/visual/jobs')).toEqual([]);
});

test('an empty field takes the suggestion and sends nothing, not even for a hasty finger', async ({
  page,
  backend,
}) => {
  await page.goto('/');
  // `boundingBox` gives null for a button that is not visible. The click would then land at (10,
  // 10), and the check of the field would fail.
  const button = await page.getByRole('button', { name: 'Send', exact: true }).boundingBox();
  // On one spot, where the first tap puts another button.
  await page.mouse.dblclick((button?.x ?? 0) + 10, (button?.y ?? 0) + 10);
  await expect(field(page)).toHaveValue(/travel expense/);
  expect(await backend.received('/v1/chat/completions')).toEqual([]);
  expect(await backend.received('/v1/intent/route')).toEqual([]);
});
