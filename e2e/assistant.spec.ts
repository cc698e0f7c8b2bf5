/*
 * Exercises the assistant on its own tab, in its overlay and in its history, both for a signed-in
 * account and without one. `ask` fills the field and presses Send but does not wait for a reply,
 * so each test decides whether to look at the reply while it grows or after it has ended. The
 * backend is steered before asking: a longer `pieceMs` keeps a reply unfinished long enough to be
 * looked at or stopped. Replies begin with "In short" and repeat the question, so the start of
 * that text shows a reply under way and the question's last words show a complete one.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, pressEscape, test } from './fixtures.ts';

/**
 * A plain string matches any part of a name, regardless of case. Several buttons can therefore
 * match, which is why callers add `.last()` or pass an anchored pattern.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const field = (page: Page) => page.getByRole('textbox', { name: 'Message to the assistant' });
const messages = (page: Page) => page.getByRole('group', { name: 'Messages' });
const section = (page: Page, name: string | RegExp) => page.getByRole('tab', { name });

async function ask(page: Page, text: string) {
  await field(page).fill(text);
  await button(page, 'Send').click();
}

test.describe('signed in', () => {
  test.use({ account: 'ana' });

  test('a question shows at once, its answer grows and costs one credit, and both are there after a reload', async ({
    page,
    backend,
  }) => {
    await backend.steer({ chat: { pieceMs: 250 } });
    await page.goto('/assistant');
    await expect(button(page, /1,280 credits · 1 per reply/)).toBeVisible();
    await ask(page, 'What is the best time to see the northern lights from a small boat?');
    await expect(messages(page).getByText('What is the best time')).toBeVisible();
    await expect(field(page)).toHaveValue('');
    await expect(messages(page).getByText(/^In short/)).toBeVisible();
    await expect(button(page, 'Stop').last()).toBeVisible();
    // Two matches are the question and the reply that repeats it. Its last words arrive at the
    // end, so this also waits for the whole reply before the credits are read: 1,280 less one is
    // 1,279.
    await expect(messages(page).getByText(/small boat\?/)).toHaveCount(2);

    await expect(button(page, /1,279 credits · 1 per reply/)).toBeVisible();
    await button(page, /^⚡ 1 credit$/).click();
    const usage = page.getByRole('dialog');
    await expect(usage.getByText('What is the best time')).toBeVisible();
    await pressEscape(page);
    await expect(usage).toBeHidden();

    await page.reload();
    await expect(messages(page).getByText(/small boat\?/)).toHaveCount(2);
    await expectAccessible(page);
  });

  test('a message opens with what its bubble says, and a reply goes on growing there and in the history', async ({
    page,
    backend,
  }) => {
    await backend.steer({ chat: { pieceMs: 400 } });
    await page.goto('/assistant');
    // This locator has no name and matches whichever dialog is open. The first dialog must
    // therefore be seen to close before the locator is used again for the reply.
    const opened = page.getByRole('dialog');
    await section(page, /^Notifications/).click();
    await messages(page).getByText('Your song is ready').click();
    await expect(opened.getByText('Night song is finished')).toBeVisible();
    await pressEscape(page);
    await expect(opened).toBeHidden();

    await section(page, /^Chat/).click();
    await ask(page, 'Which is the best month of the year for a trip to the north of Norway?');
    // The chat is left while its reply is still arriving. The history has to show the reply, and
    // going back must still find a Stop button.
    await section(page, 'History').click();
    await button(page, /^Request · Which is the best month/).click();
    await expect(messages(page).getByText(/^In short/)).toBeVisible();
    await button(page, /Continue chat/).click();
    await expect(button(page, 'Stop').last()).toBeVisible();
    await messages(page)
      .getByText(/^In short/)
      .click();
    // The click came while only the beginning was sure to be there. Finding "Norway?" now means
    // the opened message received the remaining pieces too.
    await expect(opened.getByText(/^In short.*Norway\?/).last()).toBeVisible();
  });

  test('a question is asked once, in however many tabs', async ({ page, context, backend }) => {
    await backend.steer({ chat: { pieceMs: 400 } });
    await page.goto('/assistant');
    await ask(page, 'Which is the best month of the year for a trip to the north of Norway?');
    // A page of the same context shares storage with the first one, as a second tab of one browser
    // does.
    const other = await context.newPage();
    await other.goto('/assistant');
    await expect(messages(other).getByText(/^Which is/)).toBeVisible();
    const again = button(other, 'Try again');
    // The first tab must be receiving its reply before the other is checked. Otherwise a hidden
    // "Try again" would say nothing about a reply in progress elsewhere.
    await expect(messages(page).getByText(/^In short/)).toBeVisible();
    await expect(again).toBeHidden();
    await button(page, 'Stop').last().click();
    await expect(again).toBeVisible();

    // Counted after the stop, so that only the requests caused by the two presses are compared. If
    // `before` were 2, the total must be 4; both tabs asking for themselves would make it 6.
    const { length: before } = await backend.received('/v1/chat/completions');
    await button(page, 'Try again').click();
    await again.click();
    await expect(messages(other).getByText(/^In short.*Norway\?/)).toBeVisible();
    // No Stop button may be left before counting, so that the reply has ended and its requests
    // have been received.
    await expect(button(other, 'Stop')).toHaveCount(0);
    // The question, and before it the one that puts it better.
    expect(await backend.received('/v1/chat/completions')).toHaveLength(before + 2);
  });

  test('what a reply offers is sent by a press, and an app that it names opens', async ({
    page,
  }) => {
    await page.goto('/assistant');
    await ask(page, 'Give me options');
    // What is offered shows while the reply still grows, and can be sent when that has ended.
    await expect(button(page, 'A poster')).toBeVisible();
    // `toHaveCount(0)` waits until the last Stop button has gone, which marks the end of the
    // reply.
    await expect(button(page, 'Stop')).toHaveCount(0);
    await button(page, 'A poster').click();
    // The exact match leaves out the reply, which contains these words after "In short".
    await expect(messages(page).getByText('A poster', { exact: true })).toHaveCount(2);
    await expect(messages(page).getByText(/^In short/)).toBeVisible();
    await ask(page, 'Which app splits a bill?');
    await button(page, /Tip Splitter/)
      .last()
      .click();
    await expect(page).toHaveURL(/\/run\/app_0a1b2c3d4e/);
  });
});

test('a reply that was asked for on the tab can be stopped in the overlay, and asked for again', async ({
  page,
  backend,
}) => {
  await backend.steer({ chat: { pieceMs: 400 } });
  await page.goto('/assistant');
  // No account is chosen outside the group above, and the page then calls replies free instead of
  // showing a balance.
  await expect(button(page, '⚡ Replies are free')).toBeVisible();
  await ask(page, 'Which is the best month of the year for a trip to the north of Norway?');
  await expect(messages(page).getByText(/^In short/)).toBeVisible();
  await section(page, 'Home').click();
  await button(page, 'AI Assistant').click();
  const overlay = page.getByRole('dialog', { name: 'AI Assistant' });
  await overlay.getByRole('button', { name: 'Stop' }).last().click();
  await expect(overlay.getByText('You stopped this reply').last()).toBeVisible();
  // Only the first reply needs to be slow enough to stop. Without a delay the repeated one soon
  // reaches "Norway?", which the check below waits for.
  await backend.steer({ chat: { pieceMs: 0 } });
  await overlay.getByRole('button', { name: 'Try again' }).click();
  await expect(overlay.getByText(/^In short.*Norway\?/)).toBeVisible();
  await overlay.getByRole('button', { name: 'New chat' }).click();
  await expect(overlay.getByText(/Norway/)).toHaveCount(0);
});

test('the field has room for its words beside "Stop", and is as low as before once the reply is there', async ({
  page,
  backend,
}) => {
  await backend.steer({ chat: { pieceMs: 150 } });
  await page.setViewportSize({ width: 360, height: 640 });
  await page.goto('/assistant');
  await expect(field(page)).toBeVisible();
  // A function, because the height has to be measured again after the reply. The first measurement
  // must come before asking, while Stop is not yet there to take up room.
  const heightOf = () => field(page).evaluate((box) => box.clientHeight);
  const before = await heightOf();
  await ask(page, 'A name for my cat');
  await expect(button(page, 'Stop').last()).toBeVisible();
  // Zero means that the content fits without scrolling. A box 40 pixels high with 60 pixels of
  // content would give 20 and fail.
  expect(await field(page).evaluate((box) => box.scrollHeight - box.clientHeight)).toBe(0);
  // Send is back once the reply has ended, so the height is not compared too early.
  await expect(button(page, 'Send')).toBeVisible();
  expect(await heightOf()).toBe(before);
});

test('without the service the device answers where it can and says so; a word that is not allowed stays in the field', async ({
  page,
  backend,
  errors,
}) => {
  const refusal = { path: '/v1/chat/completions', status: 500 };
  // The list holds twelve equal refusals, so that both questions meet a failing service even if
  // one of them takes several requests.
  await backend.steer({ requests: { refuse: Array(12).fill(refusal) } });
  await page.goto('/assistant');
  await ask(page, 'Remind me to relax');
  await expect(messages(page).getByText('Answered on this device')).toBeVisible();
  await expect(button(page, /^⚡ 1 credit$/)).toBeHidden();
  await ask(page, 'How do I relax?');
  await expect(page.getByText('The assistant can’t be reached right now').last()).toBeVisible();
  // Setting the length to zero empties the array that the fixture handed over, without replacing
  // it. What the refused requests left there is dropped, while errors from the next step can still
  // be collected.
  errors.length = 0;

  const refused = 'Tell me about pipe bombs';
  await ask(page, refused);
  await expect(page.getByText(/isn’t allowed here/)).toBeVisible();
  // The text must remain for editing and must not turn up among the messages, so both places are
  // checked.
  await expect(field(page)).toHaveValue(refused);
  await expect(messages(page).getByText(refused)).toBeHidden();
});

test('what was switched off stays off, and a file lends its name to the draft', async ({
  page,
  backend,
}) => {
  await page.goto('/assistant');
  const polish = page.getByRole('switch', { name: 'Polish' });
  await expect(polish).toBeChecked();
  await polish.click();
  await expect(polish).not.toBeChecked();
  await page.reload();
  await expect(polish).not.toBeChecked();

  await field(page).fill('Sum this up');
  // Enter ends a composed word, as Safari tells it.
  await field(page).dispatchEvent('keydown', { key: 'Enter', keyCode: 229 });
  // Listening starts before the press, as the event could otherwise pass unnoticed. The promise is
  // awaited only after the click, because nothing would open the chooser before then.
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Attach').click();
  await (await chooser).setFiles({
    name: 'plan.txt',
    mimeType: 'text/plain',
    buffer: Buffer.from('a'),
  });
  // The words are still here, so the Enter that ended a composed word did not send them. The
  // file's name is added on a line of its own below.
  await expect(field(page)).toHaveValue('Sum this up\nAttach · plan.txt');
  await field(page).press('Enter');
  await expect(messages(page).getByText(/^In short/)).toBeVisible();
  // Nothing was asked before, to put it better.
  expect(await backend.received('/v1/chat/completions')).toHaveLength(1);

  await section(page, 'More').click();
  await page.getByRole('switch', { name: /^Assistant button/ }).click();
  await section(page, 'Home').click();
  await expect(button(page, 'AI Assistant')).toBeHidden();
});

test('old chats are found again and taken up, until the history is cleared', async ({ page }) => {
  await page.goto('/assistant');
  await ask(page, 'A name for my cat');
  await expect(messages(page).getByText(/^In short.*cat/)).toBeVisible();
  await messages(page)
    .getByText(/^In short.*cat/)
    .click();
  const preview = page.getByRole('dialog');
  await expect(preview.getByText(/^In short.*cat/).last()).toBeVisible();
  await preview.getByRole('button', { name: 'Continue in chat' }).click();
  await expect(field(page)).toBeFocused();

  await button(page, 'New chat').click();
  // The exact match looks for the question alone, since the reply contains the same words.
  await expect(messages(page).getByText('A name for my cat', { exact: true })).toBeHidden();
  await section(page, 'History').click();
  await button(page, /^Request · A name for my cat/).click();
  // The second tap falls on a message, which would open over the rest.
  await button(page, /Continue chat/).dblclick();
  await expect(messages(page).getByText('A name for my cat', { exact: true })).toBeVisible();

  await section(page, 'History').click();
  await button(page, /Clear history/).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Clear' }).click();
  await expect(page.getByText('Chat history cleared').first()).toBeVisible();
  await page.reload();
  await section(page, 'History').click();
  // This text was not written by the test. It shows that the history has been drawn again, so the
  // absence of the cat's chat in the next line means something.
  await expect(page.getByText(/three principles/)).toBeVisible();
  await expect(button(page, /A name for my cat/)).toBeHidden();
});

test('a long chat opens at the line that somebody came for', async ({ page }) => {
  const chat = Array.from({ length: 100 }, (_, at) => ({
    id: `c-${at}-1`,
    role: at % 2 ? 'assistant' : 'user',
    kind: 'text',
    text: `Line ${at}. ${'And so on. '.repeat((at * 7) % 40)}`,
    stamp: '',
  }));
  // The script runs at each navigation before the page's own scripts, so the chat is already
  // stored when the app first reads it.
  await page.addInitScript(
    (threads) => localStorage.setItem('orvanta.assistant.extras.guest', threads),
    JSON.stringify({ chat }),
  );
  await page.goto('/chat/chat?at=c-60-1');
  await expect(messages(page).getByText(/^Line 60\./)).toBeInViewport();
  await expect(messages(page).getByText(/^Line 61\./)).toBeInViewport();
  await page.goto('/assistant');
  await expect(messages(page).getByText(/^Line 99\./)).toBeInViewport();
  await section(page, 'History').click();
  await button(page, /^Request · Line 90\./).click();
  await expect(messages(page).getByText(/^Line 90\./)).toBeInViewport();
});

test('feedback waits as a draft until it is sent, and comes back with a reference', async ({
  page,
  context,
}) => {
  // Reading the clipboard back further down needs this permission. It is granted before the page
  // opens.
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await page.goto('/assistant');
  await section(page, 'Feedback').click();
  const text = page.getByRole('textbox', { name: 'Share feedback' });
  await text.fill('Bigger buttons, please');
  // Going to another section and back checks that the unsent words are kept.
  await section(page, /^Chat/).click();
  await section(page, 'Feedback').click();
  await expect(text).toHaveValue('Bigger buttons, please');
  await button(page, 'Send feedback').click();
  await expect(page.getByText('Reference FB-000001 copied')).toBeVisible();
  // The notice only says that the reference was copied, so the clipboard itself is read too.
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('FB-000001');
  await expect(text).toHaveValue('');
});
