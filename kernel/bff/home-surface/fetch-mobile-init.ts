import { seedRecommendationsCache } from '@/kernel/bff/recommendations/recommendations';
import { ask } from '@/kernel/net/ask';
import { parseMobileEnvelope } from '@/kernel/net/envelope';
import { listOf, recordOf, withoutNone } from '@/kernel/net/fields';
import { isRecord, type JsonRecord } from '@/kernel/net/values';
import { keepHomeSurface } from './fetch-home-surface';
import { type HomeSurface, parseHomeSurface } from './home-surface';

/** All that Home needs, in one answer. The rows are as they were sent: whoever shows one reads its fields. */
export interface MobileInit {
  surface: HomeSurface | null;
  hero?: readonly JsonRecord[];
  feed?: readonly JsonRecord[];
  apps?: readonly JsonRecord[];
  hot?: readonly JsonRecord[];
  /** Recommendations by the section that shows them. */
  sections?: JsonRecord;
}

export const MOBILE_INIT_PATH = '/api/v1/mobile/init';

/** Null without an answer. Never fails. */
export async function fetchMobileInit(): Promise<MobileInit | null> {
  const answer = await ask(MOBILE_INIT_PATH, readInit);
  if (!answer.ok) return null;
  const { surface, sections } = answer.value;
  if (surface) keepHomeSurface(surface);
  if (sections) seedRecommendationsCache(sections);
  return answer.value;
}

function readInit(body: unknown): MobileInit | null {
  const payload = parseMobileEnvelope(body);
  if (!isRecord(payload)) return null;
  const rowsOf = (key: string) => listOf(payload, key, (row) => (isRecord(row) ? row : null));
  return {
    surface: parseHomeSurface(payload.surface ?? payload),
    ...withoutNone({
      hero: rowsOf('hero'),
      feed: rowsOf('feed'),
      apps: rowsOf('apps'),
      hot: rowsOf('hot'),
      sections: recordOf(payload, 'sections'),
    }),
  };
}
