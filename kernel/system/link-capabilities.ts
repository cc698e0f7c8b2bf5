/*
 * Lets a page open an address outside the app, or read the link that the app was opened with. Both
 * openers trim the given text, refuse an empty one and test the address before the platform gets
 * it, so a failed test and a failed opening give the page the same reason.
 */
import { readInitialLink } from '@/kernel/platform/incoming-links';
import { openInBrowser } from '@/kernel/platform/open-in-browser';
import { openOutside } from '@/kernel/platform/open-outside';
import { registerCapability } from './capability-registry';
import { givenText } from './given-text';
import { isWebAddress, leadsOutside } from './outside-address';

const NO_ADDRESS = { ok: false, reason: 'url_required' };
/** The way back from a sign-in may hold a token. */
const SIGN_IN_LINK = /oauth\/callback/i;

export function registerBrowserCapability(): void {
  registerCapability({
    id: 'system.browser.open',
    tier: 0,
    interrupts: true,
    label: '打开系统浏览器',
    handler: async ({ url }) => {
      const address = givenText(url).trim();
      if (!address) return NO_ADDRESS;
      // For "tel:1" the test is false, so the platform isn't called and the page gets
      // "browser_failed".
      const opened = isWebAddress(address) && (await openInBrowser(address));
      return opened ? { ok: true } : { ok: false, reason: 'browser_failed' };
    },
  });
}

export function registerLinkCapabilities(): void {
  registerCapability({
    id: 'system.linking.open',
    tier: 0,
    interrupts: true,
    label: '打开链接 / 深度链接',
    handler: async ({ url }) => {
      const address = givenText(url).trim();
      if (!address) return NO_ADDRESS;
      const opened = leadsOutside(address) && (await openOutside(address));
      return opened ? { ok: true } : { ok: false, reason: 'linking_failed' };
    },
  });
  registerCapability({
    id: 'system.linking.getInitialUrl',
    tier: 0,
    label: '获取初始链接',
    handler: async () => {
      const url = await readInitialLink();
      // A sign-in link is answered as null with ok still true. An empty or null one passes through
      // as it is.
      return { ok: true, url: url && SIGN_IN_LINK.test(url) ? null : url };
    },
  });
}
