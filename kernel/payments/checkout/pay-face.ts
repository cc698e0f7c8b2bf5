/*
 * Finds the words on and around the pay button for a plan or a pack. payFace picks a text by
 * channel and deed and fills in the price; itemNotes tells what arrives and what comes on top, and
 * leaves packs to packNotes. The texts and the saving note are handed in by the caller, so nothing
 * here is a hook.
 */
import type { MembershipPlan, PowerCreditPack } from '@/kernel/bff/pay-catalog/packs-and-plans';
import { formatPrice } from '@/kernel/i18n/currency-quote';
import type { CHECKOUT_TEXTS } from '@/kernel/i18n/english/checkout';
import { groupCount } from '@/kernel/i18n/group-amount';
import { interpolate } from '@/kernel/i18n/translate';
import type { PayChannel } from '@/kernel/payments/pay-run/pay-order';
import { effectiveBonus } from './effective-bonus';
import { bonusPercent } from './packs/pack-figures';

type CentreTexts = typeof CHECKOUT_TEXTS.english.centre;

/** What one is about to pay for. */
export type CheckoutItem =
  | {
      kind: 'membership';
      plan: MembershipPlan;
      isHeld: boolean;
      /** Says why it can't be bought now. */
      waitingNote?: string | null;
    }
  | { kind: 'credits'; pack: PowerCreditPack };

interface CheckoutWay {
  channel: PayChannel;
  /** In which the channel charges. */
  currency: string;
  /** Of the wallet, card or bank, where the channel has several. */
  methodName: string;
}

/** What stands on the pay button: "Pay US$99 · Stripe". */
export function payFace(item: CheckoutItem, way: CheckoutWay, texts: CentreTexts): string {
  const product = item.kind === 'membership' ? item.plan : item.pack;
  const price = formatPrice(product, way.currency).display;
  // A held plan in the store channel, for instance, has the deed 'renew', which leads to the text
  // 'renewMain'.
  return interpolate(texts[FACES[way.channel][deedOf(item)]], { price, ch: way.methodName });
}

/**
 * The values are keys of the centre texts, and "as const" keeps them literal so that the lookup is
 * type-checked. A new channel needs a row with all three deeds.
 */
const FACES = {
  stripe: { pay: 'payStripe', subscribe: 'subscribeStripe', renew: 'renewStripe' },
  antom: { pay: 'payAntom', subscribe: 'subscribeAntom', renew: 'renewAntom' },
  store: { pay: 'payMain', subscribe: 'subscribeMain', renew: 'renewMain' },
} as const;

/**
 * The kind is tested first because isHeld exists on memberships alone; a pack can be bought again
 * and again and is plainly paid for.
 */
function deedOf(item: CheckoutItem) {
  if (item.kind === 'credits') return 'pay';
  return item.isHeld ? 'renew' : 'subscribe';
}

interface ItemNotes {
  /** Below the price: what arrives. */
  subFace: string;
  /** What comes on top. */
  promo: string;
  badge: string;
}

/**
 * The saving note matters for a yearly plan only, where null falls back to the default text. A
 * monthly plan ignores it.
 */
export function itemNotes(
  item: CheckoutItem,
  isStore: boolean,
  savingNote: string | null,
  texts: CentreTexts,
): ItemNotes {
  if (item.kind === 'credits') return packNotes(item.pack, isStore, texts);
  const { plan } = item;
  const isYearly = plan.period === 'yearly';
  const facts = {
    tier: plan.tier.toUpperCase(),
    bonus: groupCount(effectiveBonus(plan, isStore)),
  };
  // Whatever is not the store, Stripe included, takes the Antom wording.
  const yearlyPromo = isStore ? texts.promoVipYearlyStore : texts.promoVipYearlyAntom;
  return {
    subFace: interpolate(isYearly ? texts.vipYearlySubFace : texts.vipMonthlySubFace, facts),
    promo: interpolate(isYearly ? yearlyPromo : texts.promoVipMonthly, facts),
    badge: isYearly ? (savingNote ?? texts.savePercentDefault) : texts.activeInstant,
  };
}

/**
 * The sum includes the bonus: a pack of 1,000 credits with 200 on top gives 1,200 in subFace and
 * 200 in promo.
 */
function packNotes(pack: PowerCreditPack, isStore: boolean, texts: CentreTexts): ItemNotes {
  const count = effectiveBonus(pack, isStore);
  const subFace = interpolate(texts.packSubFace, { credits: groupCount(pack.credits + count) });
  // Without a bonus there is no amount or percentage to name, so the plain texts stand in.
  if (count === 0) return { subFace, promo: texts.promoPackStandard, badge: texts.instantTag };
  const promo = isStore ? texts.promoPackBonusStore : texts.promoPackBonusAntom;
  return {
    subFace,
    promo: interpolate(promo, { bonus: groupCount(count) }),
    badge: interpolate(texts.packBonusTag, { percent: bonusPercent(pack, count) }),
  };
}
