import type { SparkTone } from '@/kernel/bff/sparks/dynamic-spark';
import { activeLocale } from '@/kernel/i18n/active-locale';
// biome-ignore lint/style/noRestrictedImports: the labels are handed on in all languages.
import { type LocaleText, translate } from '@/kernel/i18n/translate';
import type { CreateCategory } from '@/kernel/surfaces/links/create-category';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { SPARK_CATEGORY_DICT } from './category-labels';

/** How a category looks wherever ideas are shown. */
export interface SparkCategoryMeta {
  id: string;
  label: string;
  labelZh: string;
  labelEn: string;
  icon: AppIconName;
  tone: SparkTone;
}

const LOOKS: Readonly<Record<CreateCategory, readonly [AppIconName, SparkTone]>> = {
  coding: ['code', 'violet'],
  visual: ['photo', 'cyan'],
  music: ['mic', 'sky'],
  video: ['camera', 'sky'],
  notes: ['note', 'teal'],
  manga: ['palette', 'violet'],
  assistant: ['people', 'cyan'],
};

/** A category that nobody knows looks like a text. Views hand in their locale, or the label keeps the old language. */
export function getSparkCategoryMeta(
  id: string,
  locale: string = activeLocale(),
): SparkCategoryMeta {
  const category = Object.hasOwn(LOOKS, id) ? (id as CreateCategory) : 'notes';
  const labels: LocaleText = SPARK_CATEGORY_DICT[category];
  const [icon, tone] = LOOKS[category];
  return {
    id,
    label: translate(labels, locale),
    labelZh: translate(labels, 'zh'),
    labelEn: translate(labels, 'en'),
    icon,
    tone,
  };
}
