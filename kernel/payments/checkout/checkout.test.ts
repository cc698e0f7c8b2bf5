import { MEMBERSHIP_PLANS, POWER_CREDIT_PACKS } from '@/kernel/bff/pay-catalog/packs-and-plans';
import { CHECKOUT_TEXTS } from '@/kernel/i18n/english/checkout';
import { VISIBLE_ANTOM_CHANNELS } from '@/kernel/payments/antom/channels';
import { economicConfigStore } from '@/kernel/wallet/economy/config-store';
import { readAntomMethod } from './antom-method';
import { methodsInView } from './channels/antom-grid';
import { checkoutFailCopy, checkoutNeedsAccount } from './checkout-texts';
import { packUnitPrice } from './packs/unit-price';
import { itemNotes, payFace } from './pay-face';
import { compactCount, monthOfYear, perksOf, shownTiers } from './plans/plan-figures';
import { changeSelection, fitSelection, type Offer, openSelection } from './selection';

const [, value] = POWER_CREDIT_PACKS;
const plan = (wanted: string) => MEMBERSHIP_PLANS.find(({ id }) => id === wanted) as never;
const nobody: Offer = {
  packs: POWER_CREDIT_PACKS,
  plans: MEMBERSHIP_PLANS,
  held: new Set(),
  heldTier: 'free',
};
const ofPro: Offer = { ...nobody, held: new Set(['pro_year']), heldTier: 'pro' };
/** As another service names the plans. */
const renamed: Offer = {
  ...nobody,
  plans: MEMBERSHIP_PLANS.map((old) => ({ ...old, id: `vip.${old.id.replace('_', '.')}` })),
};

describe('what is chosen', () => {
  test.each([
    ['the popular one', undefined, nobody, 'pro_year'],
    ['the one that was asked for', 'max_month', nobody, 'max_month'],
    ['the one that was meant', 'ultra_year', renamed, 'vip.ultra.year'],
    ['none that one has', undefined, ofPro, 'pro_month'],
    ['what one has, if it was asked for', 'pro_year', ofPro, 'pro_year'],
  ])('at the start: %s', (_, wanted, offer, planId) => {
    const opened = openSelection('membership', wanted, nobody);
    expect(fitSelection(opened, offer).planId).toBe(planId);
  });

  test('a late catalog leaves a choice alone that it has too, and finds the others again', () => {
    const opened = openSelection('power_credits', 'credits.5000', nobody);
    expect(fitSelection(opened, nobody).packId).toBe('pkg_pro');
    const named = [...POWER_CREDIT_PACKS, { ...value, id: 'credits.5000' }] as Offer['packs'];
    expect(fitSelection(opened, { ...nobody, packs: named }).packId).toBe('credits.5000');

    const chosen = changeSelection(opened, { pack: 'pkg_value' }, nobody);
    const popular = POWER_CREDIT_PACKS.map((pack) => ({
      ...pack,
      popular: pack.id === 'pkg_mega',
    }));
    expect(fitSelection(chosen, { ...nobody, packs: popular }).packId).toBe('pkg_value');
    const fewer = popular.filter(({ id }) => id !== 'pkg_value');
    expect(fitSelection(chosen, { ...nobody, packs: fewer }).packId).toBe('pkg_mega');
  });

  test('tier and period change one another only where a plan is not sold', () => {
    const opened = openSelection('membership', undefined, nobody);
    const max = changeSelection(opened, { tier: 'max' }, nobody);
    const monthly = changeSelection(max, { period: 'monthly' }, nobody);
    expect([max.planId, monthly.planId]).toEqual(['max_year', 'max_month']);
    const plans = MEMBERSHIP_PLANS.filter(({ id }) => id !== 'max_year');
    expect(changeSelection(opened, { tier: 'max' }, { ...nobody, plans }).planId).toBe('max_month');
    // A plan that the user picks stays picked, even if they have it already.
    const own = changeSelection(monthly, { tier: 'pro' }, nobody);
    const held = { ...nobody, held: new Set(['pro_month']) };
    expect(fitSelection(own, held).planId).toBe('pro_month');
  });
});

describe('what it says', () => {
  const { centre, picker } = CHECKOUT_TEXTS.english;
  const pack = { kind: 'credits', pack: value as never } as const;
  const held = { kind: 'membership', plan: plan('pro_year'), isHeld: true } as const;

  test('the button names the price in the money that is charged', () => {
    const stripe = { channel: 'stripe', currency: 'USD', methodName: '' } as const;
    const gcash = { channel: 'antom', currency: 'PHP', methodName: 'GCash' } as const;
    expect([payFace(pack, stripe, centre), payFace(held, gcash, centre)]).toEqual([
      'Pay US$29 · Stripe',
      'Renew for ₱17,043 · GCash',
    ]);
  });

  test.each([
    [false, '6,000 credits', '+20%'],
    [true, '5,500 credits', '+10%'],
  ])('a pack brings less through the store: %s', (isStore, subFace, badge) => {
    expect(itemNotes(pack, isStore, null, centre)).toMatchObject({ subFace, badge });
  });

  test('counts are short where people count in ten thousands', () => {
    const shown = ['zh-CN', 'ko', 'en'].map((locale) => compactCount(14_400, locale));
    expect(shown).toEqual(['1.4万', '1.4만', '14,400']);
    expect([10_000, 9999].map((count) => compactCount(count, 'zh-TW'))).toEqual(['1萬', '9,999']);
  });

  test('the perks name the bonus of the plan and the free apps of today', () => {
    economicConfigStore.applyRemoteConfigs([{ key: 'vip.quota_usd.pro', value: 7.5 }]);
    const texts = { tiers: CHECKOUT_TEXTS.english.plans.tiers, picker };
    const { perks, freeApps } = perksOf(plan('pro_month'), texts, false, 'en');
    expect(perks).toEqual([
      '600 bonus credits a month',
      'Unlimited Zodoru Diduru Exports',
      'Priority Queue & 1,200+ Scenario Matrix',
    ]);
    expect(freeApps).toContain('7.5 USD (750 ZELK)');
    economicConfigStore.resetToDefaults();
  });

  test('prices that are worked out of others', () => {
    expect(monthOfYear(plan('pro_year'), 'USD')).toBe('US$24.92');
    const unit = (isStore: boolean) => packUnitPrice(value as never, 'USD', isStore);
    expect([unit(false), unit(true)]).toEqual(['US$4.83', 'US$5.27']);
    expect(shownTiers([plan('max_year'), plan('pro_month')])).toEqual(['pro', 'max']);
  });

  test.each([
    ['cancelled', 'failCancelled', false],
    ['unauthorized', 'failNeedSignIn', true],
    ['HTTP 502', 'failGeneric', false],
  ])('a checkout that ended with "%s"', (reason, key, needsAccount) => {
    const pay = new Proxy({}, { get: (_, name) => name }) as never;
    expect(checkoutFailCopy(reason, pay)).toBe(key);
    expect(checkoutNeedsAccount(reason)).toBe(needsAccount);
  });
});

test.each([
  ['credit-card', 'CARD'],
  [' Alipay ', 'ALIPAY_CN'],
  ['wechat', 'WECHAT_PAY'],
  ['paynow', 'PAYNOW'],
  ['constructor', null],
  [undefined, null],
])('the method "%s" is %s', (name, method) => {
  expect(readAntomMethod(name)).toBe(method);
});

test('the chosen method is in view also while the others are folded away', () => {
  const view = (selected: 'PIX' | 'CARD' | 'WECHAT_PAY', isExpanded = false) =>
    methodsInView(VISIBLE_ANTOM_CHANNELS, { selected, isExpanded, region: 'SE_ASIA' }).map(
      ({ type }) => type,
    );
  expect(view('PIX')).toEqual(['ALIPAY_CN', 'ALIPAY_HK', 'JKOPAY', 'PIX']);
  expect(view('CARD')).toEqual(view('WECHAT_PAY'));
  expect(view('PIX', true)).toHaveLength(8);
});
