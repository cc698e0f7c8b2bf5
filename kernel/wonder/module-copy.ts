import { ALMANAC_TEXTS } from '@/kernel/i18n/modules/almanac/en';
import { CAPSULES_TEXTS } from '@/kernel/i18n/modules/capsules/en';
import { WONDER_TEXTS } from '@/kernel/i18n/modules/wonder/en';
import { WONDER_LAB_TEXTS } from '@/kernel/i18n/modules/wonder-lab/en';
import { WONDER_PICKS_TEXTS } from '@/kernel/i18n/modules/wonder-picks/en';
import { WONDER_SPARKS_TEXTS } from '@/kernel/i18n/modules/wonder-sparks/en';
import { textsIn } from '@/kernel/i18n/texts';
import { wonderSatchelPicks } from './satchel-picks';

/** The words of Wonder in one language, in one piece. */
export function getWonderModuleCopy(locale: string) {
  const { seeds, moods, shapes } = textsIn(locale, CAPSULES_TEXTS);
  return {
    spark: textsIn(locale, WONDER_SPARKS_TEXTS),
    satchelPicks: wonderSatchelPicks(textsIn(locale, WONDER_PICKS_TEXTS)),
    capsules: { seeds, moods, shapes },
    almanacLines: textsIn(locale, ALMANAC_TEXTS),
    moods: textsIn(locale, WONDER_TEXTS).moods,
    labPrompts: textsIn(locale, WONDER_LAB_TEXTS).items,
  };
}
