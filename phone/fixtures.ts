import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { Script } from 'node:vm';
import { test as browserTest, expect, signIn } from '../e2e/fixtures.ts';
import { PHONE_BUILD } from '../scripts/phone-build.mjs';
import { BACKEND_PLACEHOLDER } from '../scripts/web-build.mjs';
import { createPhone, type Phone } from './phone.ts';

const BUNDLES = join(import.meta.dirname, '..', PHONE_BUILD, '_expo/static/js/android');

export { expect };

/** As in the browser tests, with a phone in place of the page. */
export const test = browserTest.extend<{ phone: Phone }, { code: Script }>({
  code: [
    async ({ servers }, use) => {
      const [filename = ''] = readdirSync(BUNDLES);
      const code = readFileSync(join(BUNDLES, filename), 'utf8');
      await use(new Script(code.replaceAll(BACKEND_PLACEHOLDER, servers.backend), { filename }));
    },
    { scope: 'worker' },
  ],
  /** What the app failed at or wrote to its console as an error. */
  // biome-ignore lint/correctness/noEmptyPattern: the runner reads the parameters' names from this pattern
  errors: async ({}, use) => {
    const errors: string[] = [];
    await use(errors);
    expect(errors).toEqual([]);
  },
  phone: async ({ account, backend, code, context, errors }, use) => {
    const phone = createPhone({ code, browser: context, onError: (text) => errors.push(text) });
    if (account) phone.secrets.set('orvanta.session', await signIn(backend.url, account));
    await use(phone);
    phone.end();
  },
});
