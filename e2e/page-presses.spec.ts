/*
 * Checks when a press inside a published page, shown in a frame of the app, may lead the person
 * on: to another app through vokt.call, or to a new tab. Each test publishes a small script as a
 * page, opens it through runOf and acts inside its frame. The result is then read from the outer
 * address, from the page's own words or from the opened tab.
 */
import { expect, test } from './fixtures.ts';
import { app, publish, runOf } from './stranger-pages.ts';

test.use({ account: 'ana' });

/**
 * Source text, not a call: it is spliced into the scripts below and runs inside the published
 * page.
 */
const lead = `vokt.call('host.app.open', { appId: 'app_water' })`;

test('a page leads on after a press in a frame of its own', async ({ page, backend }) => {
  // The press falls in the inner frame, but the page around it makes the call once the message 1
  // arrives. Single and double quotes are both taken in the markup, hence the escaped backticks
  // around the star.
  const url = await publish(
    page,
    `${backend.url}/users/5f/u_1/framed/v1/index.html`,
    `const inner = document.createElement('iframe');
     inner.srcdoc = "<button onclick='parent.postMessage(1, \`*\`)'>On</button>";
     document.body.append(inner);
     addEventListener('message', ({ data }) => data === 1 && ${lead});`,
  );
  await page.goto(runOf('app_0a1b2c3d4f', { url }));
  await app(page).frameLocator('iframe').getByRole('button', { name: 'On' }).click();
  await expect(page).toHaveURL(/\/run\/app_water$/);
});

test('a page leads on after it has written itself anew', async ({ page, backend }) => {
  // The timer lets the load event finish first. From then on document.write opens a new document
  // and wipes the old one, so the handler has to go on the newly written button.
  const url = await publish(
    page,
    `${backend.url}/users/5f/u_1/written/v1/index.html`,
    `addEventListener('load', () => setTimeout(() => {
       document.write('<button>On</button>');
       document.close();
       document.querySelector('button').onclick = () => ${lead};
     }));`,
  );
  await page.goto(runOf('app_0a1b2c3d4f', { url }));
  await app(page).getByRole('button', { name: 'On' }).click();
  await expect(page).toHaveURL(/\/run\/app_water$/);
});

test('a finger that swipes back presses nothing', async ({ page, backend }) => {
  const url = await publish(
    page,
    `${backend.url}/users/5f/u_1/sticky/v1/index.html`,
    `addEventListener('pointerdown', async () => say(await ${lead}));
     say('sticky');`,
  );
  await page.goto(runOf('app_0a1b2c3d4f', { url }));
  await expect(app(page).getByText('sticky')).toBeVisible();
  const finger = await page.context().newCDPSession(page);
  const touchPoints = [{ x: 5, y: 400 }];
  await finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints });
  // With touch, a browser counts the release as the user's press and not pointerdown, so a call
  // made at pointerdown is answered with touch_required. The cancel below ends the touch without a
  // release.
  await expect(app(page).getByText('touch_required')).toBeVisible();
  await finger.send('Input.dispatchTouchEvent', { type: 'touchCancel', touchPoints: [] });
});

// Firefox has no vendor, and there the app opens what pages ask for.
for (const [what, vendor, isReadable] of [
  ['a page', 'Google Inc.', true],
  ['a page that the app can’t read', 'Google Inc.', false],
  ['a page in Firefox', '', true],
] as const) {
  test(`one can sign in where ${what} leads in a new tab`, async ({ page, backend }) => {
    await page.addInitScript(
      (value) => Object.defineProperty(Navigator.prototype, 'vendor', { get: () => value }),
      vendor,
    );
    const url = await publish(
      page,
      `${backend.url}/users/5f/u_1/site/v1/index.html`,
      `document.body.insertAdjacentHTML('beforeend', '<a target="_blank" rel="opener" href="${backend.url}/apps/0a/app_0a1b2c3d4e/v1/index.html">Link</a><button>Window</button>');
       document.querySelector('button').onclick = () => { open(document.links[0].href); };`,
      isReadable,
    );
    await page.goto(runOf('app_0a1b2c3d4f', { url }));
    for (const way of ['Link', 'Window']) {
      // The wait starts before the press, as the tab could otherwise open unnoticed.
      const opened = page.context().waitForEvent('page');
      await app(page).getByText(way).click();
      const tab = await opened;
      await expect(tab.getByText('Each pays')).toBeVisible();
      // Inside the sandbox this would throw.
      expect(await tab.evaluate(() => localStorage.length)).toBe(0);
      // Runs for the Firefox row alone. Both ways ask for an opener, the link through its rel and
      // the button through a plain open, yet the tab must have none.
      if (!vendor) expect(await tab.evaluate(() => opener)).toBeNull();
      await tab.close();
    }
  });
}
