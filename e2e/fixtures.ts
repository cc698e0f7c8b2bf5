import { AxeBuilder } from '@axe-core/playwright';
import { test as base, expect, type Locator, type Page } from '@playwright/test';
import { DEMO_ACCOUNTS } from '../backend/accounts.ts';
import { startBackend } from '../backend/server.ts';
import type { Received } from '../backend/switchboard.ts';
import { serveApp } from './app-server.ts';

interface Backend {
  url: string;
  /** What the services follow: `requests: { delayMs, refuse }`, and each service's own `wishes(…)`. */
  steer(wishes: Record<string, object>): Promise<void>;
  received(path: string): Promise<Received[]>;
}

interface Fixtures {
  /** The demo account that the app starts with, as in `test.use({ account: 'ana' })`; else a guest. */
  account: string | null;
  backend: Backend;
  /** What the page wrote to its console as an error. Empty at the end, unless the test emptied it. */
  errors: string[];
}

interface WorkerFixtures {
  servers: { app: string; backend: string };
}

export { expect };

/** Each worker has an app and a backend of its own; each test finds that backend as it was made. */
export const test = base.extend<Fixtures, WorkerFixtures>({
  servers: [
    // biome-ignore lint/correctness/noEmptyPattern: the runner reads the parameters' names from this pattern
    async ({}, use) => {
      const backend = await startBackend(0);
      const app = await serveApp(backend.url);
      await use({ app: app.url, backend: backend.url });
      app.close();
      backend.close();
    },
    { scope: 'worker' },
  ],
  baseURL: ({ servers }, use) => use(servers.app),
  account: [null, { option: true }],
  storageState: async ({ account, servers, backend }, use) => {
    if (!account) return use({ cookies: [], origins: [] });
    const session = { name: 'orvanta.session', value: await signIn(backend.url, account) };
    await use({ cookies: [], origins: [{ origin: servers.app, localStorage: [session] }] });
  },
  backend: [
    async ({ servers: { backend: url } }, use) => {
      await fetch(`${url}/_test/reset`, { method: 'POST' });
      await use({
        url,
        async steer(wishes) {
          const answer = await post(`${url}/_test/steer`, wishes);
          expect(answer).toEqual({ ok: true });
        },
        async received(path) {
          return (await fetch(`${url}/_test/received?path=${encodeURIComponent(path)}`)).json();
        },
      });
    },
    { auto: true },
  ],
  errors: [
    async ({ page }, use) => {
      const errors: string[] = [];
      page.on('pageerror', (error) => errors.push(String(error)));
      page.on('console', (message) => {
        // One sample cover is missing on purpose, to show what stands in its place.
        const isSample = message.location().url.includes('/covers/missing');
        if (message.type() === 'error' && !isSample) errors.push(message.text());
      });
      await use(errors);
      expect(errors).toEqual([]);
    },
    { auto: true },
  ],
});

/** What stands on the page now gives nobody trouble who listens to it or sees badly, in dark or in light. */
export async function expectAccessible(page: Page): Promise<void> {
  const axe = () => new AxeBuilder({ page }).setLegacyMode();
  await showLayer(page, 'none');
  await page.emulateMedia({ colorScheme: 'dark', reducedMotion: 'reduce' });
  await expect.poll(() => groundOf(page)).toBe(GROUNDS.dark);
  const { violations: inDark } = await axe().analyze();
  await page.emulateMedia({ colorScheme: 'light' });
  await expect.poll(() => groundOf(page)).toBe(GROUNDS.light);
  const { violations: inLight } = await axe().withRules(['color-contrast']).analyze();
  await showLayer(page, '');
  const found = [...inDark, ...inLight].flatMap(({ id, nodes }) =>
    nodes.map(({ html }) => `${id}: ${html}`),
  );
  expect(found).toEqual([]);
}

/**
 * What lies over the page for a while. Of words below another layer, even a clear one, axe does not judge the colours,
 * and a toast that fades has none of its own: the gallery shows it at rest.
 */
async function showLayer(page: Page, display: 'none' | ''): Promise<void> {
  const assistant = page.locator('[aria-label="AI Assistant"][role="button"]').locator('..');
  for (const layer of [assistant, page.getByTestId('toast')]) {
    await layer.evaluateAll((parts, value) => {
      for (const part of parts) (part as HTMLElement).style.setProperty('display', value);
    }, display);
  }
}

/** A window hears the key from the moment it has the focus, which is just after it shows. A tap may take it away again. */
export async function pressEscape(page: Page): Promise<void> {
  const hasFocus = () => {
    const dialog = document.querySelector('[role="dialog"]');
    return !dialog || dialog.contains(document.activeElement);
  };
  await page.waitForFunction(hasFocus, null, { timeout: 5000 }).catch(() => undefined);
  await page.keyboard.press('Escape');
}

/** For what may go or move by itself as it is pressed: until what should come of it is seen. */
export async function pressUntil(target: Locator, seen: () => Promise<void>): Promise<void> {
  await expect(async () => {
    await target.click({ timeout: 1_000 }).catch(() => undefined);
    await seen();
  }).toPass();
}

export const GROUNDS = { dark: 'rgb(11, 12, 16)', light: 'rgb(244, 246, 251)' };

/** The colour on which the app lies. */
function groundOf(page: Page): Promise<string | undefined> {
  return page.evaluate(() => {
    for (const part of document.querySelectorAll('#root *')) {
      const { backgroundColor } = getComputedStyle(part);
      if (backgroundColor !== 'rgba(0, 0, 0, 0)') return backgroundColor;
    }
  });
}

/** The titles of what Ana's workspace has, the newest first, as in "x Call the bank" for what is done. */
export async function listWorkspace(
  backend: string,
  list: 'notes' | 'tasks' = 'tasks',
): Promise<string[]> {
  const { token } = JSON.parse(await signIn(backend, 'ana'));
  const headers = { authorization: `Bearer ${token}` };
  const answer = await fetch(`${backend}/v1/workspace/${list}`, { headers });
  const body = await answer.json();
  const rows: { title: string; done?: boolean }[] = body.tasks ?? body.data.notes;
  return rows.map(({ title, done }) => (done ? `x ${title}` : title));
}

/** Ana orders 5,000 credits on another device. Gives the id of the payment, which waits at `/cashier/<id>`. */
export async function orderForAna(backend: string): Promise<string> {
  const order = await post(`${backend}/payment/pay`, {
    paymentMethodType: 'CARD',
    currency: 'USD',
    packageId: 'cc.orvanta.app.credits.5000',
    buyerId: 'u-ana',
  });
  return order.paymentRequestId;
}

/** The record that the app would have kept after signing in by hand. */
export async function signIn(backend: string, username: string): Promise<string> {
  const password = DEMO_ACCOUNTS.find((demo) => demo.username === username)?.password;
  const grant = await post(`${backend}/api/v1/auth/login`, { username, password });
  const { access_token: token, refresh_token: refreshToken, user } = grant;
  const { id: userId, display_name: displayName } = user;
  return JSON.stringify({ kind: 'signed-in', token, refreshToken, userId, username, displayName });
}

async function post(url: string, body: object) {
  const headers = { 'content-type': 'application/json' };
  return (await fetch(url, { method: 'POST', headers, body: JSON.stringify(body) })).json();
}
