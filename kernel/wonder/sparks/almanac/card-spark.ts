import type { DynamicSpark } from '@/kernel/bff/sparks/dynamic-spark';
import { normalizeSparkCategory } from '@/kernel/surfaces/links/create-category';
import { isIconName } from '@/kernel/ui/icons/icon-names';
import { getSparkCategoryMeta } from '@/kernel/wonder/sparks/category-look';
import type { WonderSpark } from '@/kernel/wonder/sparks/wonder-spark';

/** An idea as a card shows it; it leads to the studio. The kicker is for one that has none. */
export function cardSpark(item: DynamicSpark, kicker: string): WonderSpark {
  const { id, title, body, prompt, icon, tone } = item;
  return {
    id,
    lane: 'almanac',
    kicker: item.kicker ?? kicker,
    title,
    body,
    prompt,
    icon: isIconName(icon) ? icon : 'bolt',
    tone,
    category: normalizeSparkCategory(item.category, prompt, title),
    route: 'create',
  };
}

/** The same, in the color of its category and with the category's name at the top. */
export function leadSpark(item: DynamicSpark, locale: string): WonderSpark {
  const spark = cardSpark(item, '');
  const { label, icon, tone } = getSparkCategoryMeta(spark.category, locale);
  const says = spark.kicker && spark.kicker !== PLACE && !spark.kicker.includes(label);
  return { ...spark, icon, tone, kicker: says ? `${label} · ${spark.kicker}` : label };
}

/** "Today's wonder". The platform sends the name of the section as the idea's own kicker. */
const PLACE = '今日奇妙';
