import type { LocaleCode } from '@/kernel/i18n/locale';
import { ask } from '@/kernel/net/ask';
import { listOf } from '@/kernel/net/fields';
import { valueOr } from '@/kernel/net/result';
import { isRecord } from '@/kernel/net/values';
import { type DynamicSpark, readDynamicSpark } from './dynamic-spark';

export const SPARKS_PATH = '/api/v1/sparks/generate';

interface SparkWish {
  /** Where they will be shown. */
  scenario: string;
  category?: string;
  count?: number;
  locale: LocaleCode;
  prompt?: string;
  /** Made anew, not out of the platform's stock. */
  fresh?: boolean;
}

/** New ideas in that language; none when there is no answer. */
export function fetchDynamicSparksFromBff({
  category = 'all',
  count = 5,
  fresh = false,
  ...wish
}: SparkWish): Promise<DynamicSpark[]> {
  const body = { ...wish, category, count, fresh };
  return ask({ path: SPARKS_PATH, body }, readSparks).then(valueOr([]));
}

function readSparks(body: unknown): DynamicSpark[] | null {
  if (!isRecord(body) || body.ok !== true) return null;
  return listOf(body.data, 'sparks', readDynamicSpark);
}
