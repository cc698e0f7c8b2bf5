import { useEffect, useEffectEvent } from 'react';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { ALMANAC_TEXTS } from '@/kernel/i18n/modules/almanac/en';
import { useTexts } from '@/kernel/i18n/use-texts';
import { dateOfDayStamp, useDayStamp } from '@/kernel/ui/time/day-signal';
import { useDynamicSparkPool } from '@/kernel/wonder/sparks/pools/use-spark-pool';
import type { WonderSpark } from '@/kernel/wonder/sparks/wonder-spark';
import { almanacSeeds } from './almanac-deck';
import { leadSpark } from './card-spark';
import { offerLeadRoller, WONDER_DOME } from './day-roll';

/** The idea of the day. */
export function useWonderLeadSpark(): WonderSpark | null {
  const locale = useLocale();
  const lines = useTexts(ALMANAC_TEXTS);
  const day = dateOfDayStamp(useDayStamp());
  const fallbackItems = almanacSeeds(lines, day, [0, 1, 2, 3]);
  const pool = useDynamicSparkPool({ scenario: WONDER_DOME, fallbackItems });
  const roll = useEffectEvent(() => pool.rollNext());
  useEffect(() => offerLeadRoller(() => roll()), []);
  const item = pool.currentItem ?? fallbackItems[0];
  return item ? leadSpark(item, locale) : null;
}
