/*
 * Sends feedback from the settings page, once with success and once with a refusal, and checks
 * what the form and its entry button say. The entry carries the state between visits: the last
 * reference, or a draft not yet sent. The backend's record shows how many requests really went
 * out.
 */
import type { Page } from '@playwright/test';
import { expect, pressEscape, test } from './fixtures.ts';

const PATH = '/api/v1/mobile/feedback';

const entry = (page: Page) => page.getByRole('button', { name: /^Send feedback/ });
const form = (page: Page) => page.getByRole('dialog', { name: 'Send feedback' });
const message = (page: Page) => form(page).getByRole('textbox', { name: 'Your message' });
/**
 * The button's name changes with the state: “Send”, “Send, At least 4 characters” or, after a
 * failure, “Try again”.
 */
const send = (page: Page) => form(page).getByRole('button', { name: /^(Send|Try again)/ });

test('feedback gives a reference, and the form says what it still needs', async ({
  page,
  backend,
}) => {
  await page.goto('/settings');
  await entry(page).click();
  // Three characters, one short of the least allowed.
  await message(page).fill('abc');
  await expect(send(page)).toBeDisabled();
  await expect(send(page)).toHaveAccessibleName('Send, At least 4 characters');

  await form(page).getByRole('tab', { name: 'Problem' }).click();
  await message(page).fill('The song stops halfway');
  await send(page).click();
  await expect(page.getByText(/^Thank you! .*FB-/).first()).toBeVisible();
  await expect(form(page)).toBeHidden();
  await expect(entry(page)).toContainText(/Last reference: FB-\w+ · Just now/);
  // `more` takes whatever follows the first request, and must be empty: one click, one request.
  const [sent, ...more] = await backend.received(PATH);
  expect(JSON.parse(sent?.body ?? '')).toMatchObject({
    category: 'bug',
    message: 'The song stops halfway',
  });
  expect(more).toEqual([]);
});

test('what was not sent waits, whatever happens to the form', async ({ page, backend, errors }) => {
  // One refusal for one attempt: the first send fails and the second gets through.
  await backend.steer({ requests: { refuse: [{ path: PATH, status: 500 }] } });
  await page.goto('/settings');
  await entry(page).click();
  await message(page).fill('Darker nights, please');
  await send(page).click();
  await expect(form(page).getByRole('alert')).toContainText('Your text is still here');
  await expect(send(page)).toHaveAccessibleName('Try again');

  // The page is loaded anew, so the draft must be kept outside the form. Closing it by Escape
  // further down must not lose it either.
  await page.goto('/settings');
  await expect(entry(page)).toContainText('Your draft isn’t sent yet');
  await entry(page).click();
  await expect(message(page)).toHaveValue('Darker nights, please');
  await pressEscape(page);
  await expect(form(page)).toBeHidden();
  await entry(page).click();
  await send(page).click();
  await expect(entry(page)).toContainText('Last reference: FB-');
  // The refused attempt counts as received too, which makes two.
  expect(await backend.received(PATH)).toHaveLength(2);
  errors.splice(0);
});
