/*
 * Checks the fallbacks by which a wish becomes a creation request, what a preview opens, and how a
 * typed price is read.
 */
import { STARTER_APP_IDS } from '@/kernel/apps/starter/starter-app-ids';
import { DEVELOPER_TEXTS } from '@/kernel/i18n/english/developer';
import { devAppTemplates } from './app-templates';
import { type AppWish, creationRequest, previewOf } from './create-request';
import { readPrice } from './price-input';

/**
 * The first template of the list, which is the focus timer; null would stand for an empty list.
 */
const [timer = null] = devAppTemplates(DEVELOPER_TEXTS.english.create);
const WISH: AppWish = {
  appName: ' ',
  prompt: '',
  template: null,
  hostingPlan: 'shared_free',
  annualPrice: 500,
};
/**
 * Each case changes parts of a wish that is blank apart from its plan and price, and 'My app' is
 * the name of last resort.
 */
const request = (wish: Partial<AppWish>) => creationRequest({ ...WISH, ...wish }, 'My app', 'u1');

test.each<[string, Partial<AppWish>, object]>([
  ['nothing', {}, { name: 'My app', prompt: 'My app' }],
  ['a name', { appName: ' Tea ' }, { name: 'Tea', prompt: 'Tea' }],
  ['an idea', { template: timer }, { name: 'Focus timer', prompt: timer?.prompt }],
  ['all', { template: timer, appName: 'Tea', prompt: 'A gong' }, { name: 'Tea', prompt: 'A gong' }],
  ['a public app', {}, { catalogVisibility: 'public', priceCredits: 500, priceUsd: 5 }],
  [
    'a private app, which nobody buys',
    { hostingPlan: 'private_monthly_light' },
    { catalogVisibility: 'private', priceCredits: 0, priceUsd: 0, hostingCredits: 100 },
  ],
])('what is asked for with %s', (_, wish, sent) => {
  expect(request(wish)).toMatchObject(sent);
});

test('an idea as it stands shows an app of its kind, one with another name a page of its own', () => {
  const preview = (appName: string) => previewOf({ appName, template: timer }, 'My app');
  expect(preview('Focus timer').appId).toBe(STARTER_APP_IDS.DEEP_WORK_TIMER);
  expect(preview('Tea')).toEqual({ name: 'Tea', appId: expect.stringMatching(/^app_custom_/) });
  expect(preview('').name).toBe('My app');
});

// Only the digits 0 to 9 count: the comma in '1,000' is dropped, an Arabic digit gives 0, and
// 99999 is held to 10,000.
test.each([
  ['12a3', 123],
  ['1,000', 1000],
  ['007', 7],
  ['', 0],
  ['99999', 10_000],
  ['٣', 0],
])('%p is a price of %p', (text, price) => {
  expect(readPrice(text)).toBe(price);
});
