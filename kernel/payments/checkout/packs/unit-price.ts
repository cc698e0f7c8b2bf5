/** For checkouts that compare the packs. @public */

import type { PowerCreditPack } from '@/kernel/bff/pay-catalog/packs-and-plans';
import { formatPrice } from '@/kernel/i18n/currency-quote';
import { CHECKOUT_TEXTS } from '@/kernel/i18n/english/checkout';
import { textsIn } from '@/kernel/i18n/texts';
import { interpolate } from '@/kernel/i18n/translate';
import { effectiveBonus } from '@/kernel/payments/checkout/effective-bonus';

/** What 1,000 credits of the pack come to; null for one that costs or brings nothing. */
export function packUnitPrice(
  pack: PowerCreditPack,
  currency: string,
  isStore: boolean,
): string | null {
  const thousands = (pack.credits + effectiveBonus(pack, isStore)) / 1000;
  if (!(thousands > 0 && pack.priceCny > 0)) return null;
  const priceCny = Math.round((pack.priceCny / thousands) * 10) / 10;
  const priceUsd = Math.round((pack.priceUsd / thousands) * 100) / 100;
  return priceCny > 0 ? formatPrice({ priceCny, priceUsd }, currency).display : null;
}

/** "≈ US$4.83 / 1,000 credits" @public */
export function packUnitLine(locale: string, price: string, unit: string): string {
  return interpolate(textsIn(locale, CHECKOUT_TEXTS).packCard.unitLine, { price, unit });
}
