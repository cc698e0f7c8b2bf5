/*
 * Plays whole journeys of a person through the app on a simulated phone. A test opens the app,
 * perhaps by a link, and finds buttons, fields and texts by their names. Steps that look for
 * something keep looking for up to 20 seconds, so no pauses stand between them. A plain string
 * must be the whole name; a name of which only a part is known needs a pattern. What is in a web
 * view is reached through its browser page instead.
 */
import { expect, test } from './fixtures.ts';

/**
 * The link to the micro-app whose web view the tests below find by a label that starts with
 * “Bridge”.
 */
const BRIDGE_CHECK = 'orvanta://run/app_b41d9e7c20';

test('a note is there after a restart', async ({ phone }) => {
  phone.open();
  await phone.press('Today');
  await phone.press(/^Quick note/);
  await phone.see('New note');
  await phone.write('What’s on your mind?', 'By train to Norway');
  await phone.press('Save');
  await phone.see('Saved');
  // Ending drops the running app but not the phone's storage, so the note can come back below only
  // if it was stored.
  phone.end();
  phone.open();
  await phone.press('Today');
  await phone.see('By train to Norway');
});

test.describe('signed in', () => {
  test.use({ account: 'ana' });

  test('a search finds an app, which opens', async ({ phone }) => {
    phone.open();
    await phone.press('Search');
    await phone.write('Apps, works and more', 'tip');
    await phone.see('Finance · App');
    await phone.press(/^Tip Splitter/);
    const page = await phone.page('Tip Splitter');
    await expect(page.getByText('Bill')).toBeVisible();
  });

  test('what is saved is among the favorites', async ({ phone }) => {
    phone.open('orvanta://explore?content=cnt_fox');
    await phone.press('Save');
    await phone.see('Saved to favorites');
    phone.end();
    // A new start at another screen: the favorite cannot come from what the ended app still held.
    phone.open('orvanta://favorites');
    await phone.press(/^Fox in the Snow/);
    await phone.see('Watercolor, two colors only.');
  });

  test('the reply to a question grows', async ({ phone, backend }) => {
    await backend.steer({ chat: { pieceMs: 300 } });
    phone.open();
    await phone.press('AI Assistant');
    await phone.write('Message to the assistant', 'Tell me about the sea');
    await phone.press('Send');
    // Fits “In short: Tell me” but no longer fits once “sea” is there, so the reply must be seen
    // half done. The phone looks about every 50 ms, which pieces of 300 ms leave time for.
    await phone.see(/^In short: Tell(?!.*sea)/);
    await phone.see(/^In short: Tell me about the sea/);
    await phone.see('Reply finished');
  });

  test('a picture is made of a text', async ({ phone, backend }) => {
    await backend.steer({ creation: { seconds: 1 } });
    phone.open();
    await phone.press('Create');
    await phone.press(/^Image, /);
    await phone.write('A fox reading under a streetlight, watercolor', 'A red fox in snow');
    await phone.press('Create image');
    await phone.see('Task details');
    await phone.see('See it in Discover');
  });

  test('a micro-app spends credits once it may', async ({ phone }) => {
    phone.open(BRIDGE_CHECK);
    const page = await phone.page(/^Bridge/);
    await page.getByRole('button', { name: 'system.ai.chat' }).click();
    await phone.see('“Bridge Check” wants to use your credits');
    await phone.press('Allow');
    await expect(page.getByText('In short: Say hello')).toBeVisible();
  });

  test('a micro-app leads on to another one when somebody touches it', async ({ phone }) => {
    phone.open(BRIDGE_CHECK);
    const page = await phone.page(/^Bridge/);
    const lead = "vokt.call('host.app.open', { appId: 'app_0a1b2c3d4e' })";
    expect(await page.evaluate(lead)).toEqual({ ok: false, reason: 'touch_required' });
    // The same call that was just refused, now made by a click on the heading. The click below is
    // a real one in the browser, which the app is told of as a touch.
    await page.evaluate(`document.querySelector('h1').onclick = () => ${lead}`);
    await page.locator('h1').click();
    await phone.page('Tip Splitter');
  });

  test('the alarm of a micro-app waits on the phone, and opens it', async ({ phone }) => {
    phone.open(BRIDGE_CHECK);
    const page = await phone.page(/^Bridge/);
    // Not awaited yet: the call may stay open until both questions are answered, and waiting here
    // would keep the presses below from happening.
    const isSet = page.evaluate(
      "vokt.call('system.alarm.schedule', { title: 'Tea', delaySeconds: 600 })",
    );
    await phone.see('“Bridge Check” wants to send you reminders');
    await phone.press('Allow');
    await phone.see('Get reminders on time?');
    await phone.press('Allow');
    await isSet;
    phone.end();
    // This start has no link, so only the tapped notice can lead to the micro-app.
    phone.openByNotice('Bridge Check · Tea');
    await phone.page(/^Bridge/);
  });

  test('credits from the phone’s store are in the account', async ({ phone }) => {
    phone.open();
    await phone.press(/1,280 credits/);
    await phone.press('Google Play');
    await phone.press(/^1,000 credits/);
    await phone.press(/^Pay/);
    // The 1,280 credits from before and the 1,000 bought.
    await phone.see(/2,280 credits/);
    // Else the store would sell no second pack.
    await expect.poll(() => phone.purchases.size).toBe(0);
  });
});
