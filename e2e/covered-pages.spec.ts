/*
 * Runs pages by strangers inside the app and lays the assistant or a dialog over them. Each test
 * publishes a small script as a page of its own, opens it through runOf and then works both in the
 * page, through app, and in the surrounding app. The scripts fight for focus or take the full
 * screen, and the tests check that typed words reach the right side and that the page keeps its
 * own state.
 */
import { expect, test } from './fixtures.ts';
import { app, publish, runOf } from './stranger-pages.ts';

test.use({ account: 'ana' });

test('a page gets nothing of what is typed over it, and is there again afterwards', async ({
  page,
  backend,
}) => {
  // The page grabs focus every 50 ms and stores any input it gets. It shows the stored value when
  // it loads, so null stands for nothing caught up to then.
  const pushy = await publish(
    page,
    `${backend.url}/users/5f/u_1/pushy/v1/index.html`,
    `document.body.insertAdjacentHTML('beforeend', '<input aria-label="Name">');
     const field = document.querySelector('input');
     field.oninput = () => { localStorage.setItem('got', field.value); };
     setInterval(() => field.focus(), 50);
     say('pushy', localStorage.getItem('got'));`,
  );
  await page.goto(runOf('app_0a1b2c3d4f', { url: pushy }));
  await expect(app(page).getByText('pushy')).toBeVisible();
  await page.getByRole('button', { name: 'Ask the assistant' }).click();
  const words = page.getByRole('textbox', { name: 'Message to the assistant' });
  await words.click();
  // At 60 ms a key, the 50 ms timer fires between keystrokes. The 19 characters take over a
  // second, which gives the page some twenty chances to catch one.
  await page.keyboard.type('My password is 1234', { delay: 60 });
  await expect(words).toHaveValue('My password is 1234');
  await page.keyboard.press('Escape');
  await expect(app(page).getByText('"pushy" null')).toBeVisible();
  await expect(app(page).getByLabel('Name')).toHaveValue('');
});

test('a page that takes its focus back whenever it loses it keeps what was written there', async ({
  page,
  backend,
}) => {
  const terminal = await publish(
    page,
    `${backend.url}/users/5f/u_1/terminal/v1/index.html`,
    `document.body.insertAdjacentHTML('beforeend', '<input aria-label="Command">');
     const field = document.querySelector('input');
     field.onblur = () => setTimeout(() => field.focus());`,
  );
  await page.goto(runOf('app_0a1b2c3d4f', { url: terminal }));
  const command = app(page).getByLabel('Command');
  await command.click();
  await page.keyboard.type('list');
  await page.getByRole('button', { name: 'Ask the assistant' }).click();
  const words = page.getByRole('textbox', { name: 'Message to the assistant' });
  await words.click();
  // Gives the page's blur handler time to try for the focus before the first key is typed.
  await page.waitForTimeout(500);
  await page.keyboard.type('What is this?', { delay: 60 });
  await expect(words).toHaveValue('What is this?');
  await page.keyboard.press('Escape');
  await expect(command).toHaveValue('list');
  await command.click();
  // The click may put the caret inside the word, and End makes sure that the addition follows it.
  await page.keyboard.press('End');
  await page.keyboard.type(' all');
  await expect(command).toHaveValue('list all');
});

test('a question leads a page out of full screen', async ({ page, backend }) => {
  // Browsers grant full screen only on a user's action, so the request sits in a click handler.
  const full = await publish(
    page,
    `${backend.url}/users/5f/u_1/full/v1/index.html`,
    `document.querySelector('main').onclick = async () => {
       await document.documentElement.requestFullscreen();
       say('full');
       vokt.call('system.ui.alert', { title: 'Seen?', message: 'Yes' });
     };
     say('film');`,
  );
  await page.goto(runOf('app_0a1b2c3d4f', { url: full }));
  await app(page).getByText('film').click();
  await expect(app(page).getByText('full')).toBeVisible();
  await expect(page.getByRole('dialog')).toContainText('Seen?');
  // Polled, because leaving full screen takes effect asynchronously.
  await expect.poll(() => page.evaluate(() => document.fullscreenElement)).toBeNull();
});
