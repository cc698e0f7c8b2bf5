import { openApp } from '@/kernel/apps/open-app';
import { appShareLink, contentShareLink } from '@/kernel/env/share-link';
import { navigateScreen, pushScreen, replaceScreen } from '@/kernel/nav/go-screen';
import { openOutside } from '@/kernel/platform/open-outside';
import { dispatchGlobalLocale } from '@/kernel/prefs/pref-state';
import { saveLocaleChoice } from '@/kernel/prefs/pref-storage';
import { isSignedIn } from '@/kernel/session/session-settle';
import * as chrome from '@/kernel/surfaces/chrome/chrome-sheets';
import { leaveForLink } from '@/kernel/surfaces/links/leave-for-link';
import { registerLinkTargets } from '@/kernel/surfaces/links/link-targets';
import { openHref } from '@/kernel/surfaces/links/open-href';
import { openAssistant, openSearch } from '@/kernel/surfaces/overlay/overlay-store';
import { copyText } from '@/kernel/ui/share/clipboard';
import { settle } from '@/testing/settle';
import { LINK_TARGETS } from './link-table';

jest.mock('@/kernel/nav/go-screen');
jest.mock('@/kernel/platform/open-outside');
jest.mock('@/kernel/prefs/pref-state');
jest.mock('@/kernel/prefs/pref-storage');
jest.mock('@/kernel/session/session-settle');
jest.mock('@/kernel/surfaces/chrome/chrome-sheets');
jest.mock('@/kernel/surfaces/overlay/overlay-store');
jest.mock('@/kernel/ui/share/clipboard');

/** What a link set off, as one line. */
async function follow(link: string): Promise<string> {
  const calls = Object.entries({
    navigate: navigateScreen,
    push: pushScreen,
    replace: replaceScreen,
    outside: openOutside,
    assistant: openAssistant,
    search: openSearch,
    ...chrome,
  }).filter(([, spy]) => jest.isMockFunction(spy));
  for (const [, spy] of calls) jest.mocked(spy as jest.Mock).mockClear();
  const led = await openHref(link);
  await settle();
  const made = calls.flatMap(([name, spy]) =>
    jest.mocked(spy as jest.Mock).mock.calls.map((args) => [name, ...args].join(' ').trim()),
  );
  return led ? made.join(', ') : 'nowhere';
}

registerLinkTargets({ follow: (name, query) => LINK_TARGETS[name](query), openApp });
beforeEach(() => jest.mocked(openOutside).mockResolvedValue(true));

test.each([
  // Refused, or left to the system.
  ['http://orvanta.example', 'nowhere'],
  ['//elsewhere.example', 'nowhere'],
  ['/\t/elsewhere.example', 'nowhere'],
  ['/\\elsewhere.example', 'nowhere'],
  ['orvanta://\\elsewhere.example', 'nowhere'],
  ['mailto:ana@example.com', 'nowhere'],
  [' https://orvanta.example/terms ', 'outside https://orvanta.example/terms'],
  ['orvanta:vip', 'outside orvanta:vip'],
  // Names, with or without a prefix.
  ['revididavu://vip?plan=pro', 'openVip pro'],
  ['revididavu://open/vip?plan=pro', 'openVip pro'],
  ['REVIDIDAVU://VIP?plan=pro', 'openVip pro'],
  ['revididavu://vip/anything', 'openVip'],
  ['revididavu://', 'replace /'],
  ['revididavu://pay', 'replace /'],
  ['revididavu://open/pay?plan=max', 'openVip max'],
  ['revididavu://search?tab=SAVED&q=a?b', 'search a favorite'],
  ['revididavu://constructor', 'push /constructor'],
  // Micro-apps.
  [
    'revididavu://app_abc?title=Hi%20there&url=https%3A%2F%2Fa.example%2F%3Fb%3D1',
    'push /run/app_abc?title=Hi%20there&url=https%3A%2F%2Fa.example%2F%3Fb%3D1',
  ],
  ['revididavu://run/app_abc?title=A&url=%zz&title=B', 'push /run/app_abc?title=A'],
  ['orvanta://app_abc', 'push /app_abc'],
  ['https://a.example/app_x9-y', 'push /run/app_x9?url=https%3A%2F%2Fa.example%2Fapp_x9-y'],
  [appShareLink('app_x'), 'navigate /market?app=app_x'],
  [appShareLink('daraz_x'), 'navigate /market?app=daraz_x'],
  [contentShareLink('app_x'), 'navigate /explore?content=app_x'],
  // Paths.
  ['/membership?plan=pro', 'openVip pro'],
  ['/open/vip', 'openVip'],
  ['/OPEN/vip', 'push /OPEN/vip'],
  ['/vip/x', 'push /vip/x'],
  ['/today?room=notes', 'navigate /today?room=notes'],
  ['/run/app_x', 'push /run/app_x'],
  ['orvanta://run/app_x?refine=1', 'push /run/app_x?refine=1'],
  ['/pay?plan=max', 'openVip max'],
  ['/wonders?segment=play', 'navigate /wonder?segment=play'],
  ['/shorts', 'navigate /reels'],
])('%s: %s', async (link, outcome) => {
  expect(await follow(link)).toBe(outcome);
});

test.each([
  ['home?q=hi+there&auto=1', 'navigate /?prompt=hi%20there&auto=1'],
  ['today?room=tasks', 'navigate /today?room=tasks'],
  ['today?room=Tasks', 'navigate /today'],
  ['explore?channel=music', 'navigate /explore?channel=music'],
  ['explore?channel=Music', 'navigate /explore'],
  ['wonder?segment=play', 'navigate /wonder?segment=play'],
  ['wonder?segment=x', 'navigate /wonder'],
  ['create?job=j1&category=music', 'navigate /create?tab=history&job=j1'],
  ['create?job=a/b&category=music&tab=create', 'navigate /create?category=music&tab=create'],
  ['studio?tab=history', 'navigate /create?tab=history'],
  ['market?app=app_x&q=notes', 'navigate /market?app=app_x'],
  ['market?scope=pinned', 'navigate /market?scope=mine'],
  ['market?q=%01', 'navigate /market?scope=featured'],
  ['assistant?thread=Chat&at=l%201', 'push /chat/chat?at=l%201'],
  ['assistant?thread=1x', 'navigate /assistant'],
  ['vip?channel=antom&forceStripe=1&method=&antomMethod=card', 'openVip  true  true'],
  ['credits?package=p1&antomMethod=card', 'openCompute p1  card'],
  ['plans', 'openVip'],
  ['refine?appId=a/b', 'navigate /run/a%2Fb?refine=1, assistant  [object Object]'],
  ['auth', 'openAuth'],
])('the target %s: %s', async (link, outcome) => {
  expect(await follow(`revididavu://${link}`)).toBe(outcome);
});

test('a signed-in user who follows the link to sign in sees the profile', async () => {
  jest.mocked(isSignedIn).mockReturnValueOnce(true);
  expect(await follow('/signin')).toBe('openProfile');
});

test.each([
  ['de', 'de'],
  ['system', 'system'],
  ['a_b', 'en'],
  ['zh-TW', 'zh-Hant'],
])(
  'the language %s of a link shows as %s, and is kept as the settings would',
  async (lang, shown) => {
    expect(await follow(`/settings?lang=${lang}`)).toBe('openSettings');
    expect(dispatchGlobalLocale).toHaveBeenLastCalledWith(shown);
    expect(saveLocaleChoice).toHaveBeenLastCalledWith(lang);
  },
);

test('a link that opens nowhere lies on the clipboard, or is told', async () => {
  const texts = { failed: 'failed', failedCopied: 'copied', failedAt: (at: string) => `see ${at}` };
  const leave = (href?: string) => leaveForLink(href, texts);
  expect(await leave('https://a.example')).toBeNull();
  expect(await leave('')).toBe('failed');
  jest.mocked(openOutside).mockResolvedValue(false);
  jest.mocked(copyText).mockResolvedValueOnce(true).mockResolvedValueOnce(false);
  expect(await leave('https://a.example')).toBe('copied');
  expect(await leave('HTTPS://a.example')).toBe('see a.example');
});
