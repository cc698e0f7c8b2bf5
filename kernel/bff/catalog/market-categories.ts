import { ask } from '@/kernel/net/ask';
import { unwrapRecord } from '@/kernel/net/envelope';
import { listOf, textOf } from '@/kernel/net/fields';
import { valueOr } from '@/kernel/net/result';

export const MARKET_CATEGORIES_PATH = '/api/v1/mobile/market/categories';

export interface MarketCategory {
  id: string;
  /** Empty where the server leaves it to the app to name a category. */
  label: string;
  /** What the category searches for; empty for all apps. */
  q: string;
}

export function fetchMarketCategories(): Promise<MarketCategory[] | null> {
  return ask(MARKET_CATEGORIES_PATH, (body) => {
    const rows = listOf(unwrapRecord(body)?.categories, [], readCategory, { unique: 'id' });
    return rows && rows.length > 0 ? rows : null;
  }).then(valueOr(null));
}

function readCategory(row: unknown): MarketCategory | null {
  const id = textOf(row, 'id', { max: 32 });
  if (!id) return null;
  return {
    id,
    label: textOf(row, 'label', { max: 24 }) ?? '',
    q: textOf(row, 'q', { max: 64, cut: true }) ?? '',
  };
}
