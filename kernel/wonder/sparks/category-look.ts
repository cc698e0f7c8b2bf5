import type { SparkTone } from '@/kernel/bff/sparks/dynamic-spark';
import { SPARK_CATEGORY_TEXTS } from '@/kernel/i18n/modules/spark-category/en';
import { textsIn } from '@/kernel/i18n/texts';
import type { CreateCategory } from '@/kernel/surfaces/links/create-category';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';

/** How a category looks wherever ideas are shown. */
interface SparkCategoryMeta {
  label: string;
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

/** A category that nobody knows looks like a text. */
export function getSparkCategoryMeta(id: string, locale: string): SparkCategoryMeta {
  const category = Object.hasOwn(LOOKS, id) ? (id as CreateCategory) : 'notes';
  const [icon, tone] = LOOKS[category];
  return { label: textsIn(locale, SPARK_CATEGORY_TEXTS).label[category], icon, tone };
}
