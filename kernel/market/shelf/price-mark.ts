import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { groupCount } from '@/kernel/i18n/group-amount';
import { type AppUser, appPrice, appRight } from '@/kernel/market/rights/may-run';

interface PriceMark {
  text: string;
  /** The user's membership pays for it. */
  covered: boolean;
}

interface PriceTexts {
  vipFree: string;
  ptsPerYear: string;
}

/** What an app costs the user; null for one that is free for everybody, or theirs already. */
export function priceMark(app: CatalogApp, user: AppUser, texts: PriceTexts): PriceMark | null {
  const right = appRight(app, user);
  if (right === 'free' || right === 'bought') return null;
  if (right === 'covered') return { text: texts.vipFree, covered: true };
  return { text: `${groupCount(appPrice(app))} ${texts.ptsPerYear}`, covered: false };
}
