import type { DayflowBriefItem } from '@/kernel/bff/dayflow/brief';
import { useSession, useSessionIdentityKey } from '@/kernel/hooks';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useTexts } from '@/kernel/i18n/use-texts';
import { todayBrief } from '@/kernel/today/showcase-rows';
import { type SurfaceKind, surfaceRowsFor } from '@/kernel/today/surface/surface-kind';
import { useTodaySurface } from '@/kernel/today/surface/use-today-surface';
import { fetchTodayBrief } from '@/kernel/today/today-probes';
import { useDayStamp } from '@/kernel/ui/time/day-signal';

export interface DayBrief {
  kind: SurfaceKind;
  /** Samples for a guest for whom there is nothing real. */
  rows: readonly DayflowBriefItem[];
  /** Resolves to whether an answer came. */
  reread: () => Promise<boolean>;
}

/** What is worth knowing today: read once, for all parts of the screen that show it. */
export function useDayBrief(): DayBrief {
  const copy = useTexts(TODAY_TEXTS);
  const tag = copy.today.brief;
  const key = [useSessionIdentityKey(), tag, useDayStamp()].join('|');
  const { probe, reread } = useTodaySurface(() => fetchTodayBrief(tag), key);
  return { ...surfaceRowsFor(useSession(), todayBrief(copy), probe), reread };
}
