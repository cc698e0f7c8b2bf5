import { SPARK_TONES, type SparkTone } from '@/kernel/bff/sparks/dynamic-spark';
import { palette } from '@/kernel/ui/theme/palette';

const ON_LIGHT: Readonly<Record<SparkTone, string>> = {
  violet: '#6366F1',
  sky: '#0284C7',
  cyan: '#0891B2',
  teal: '#0D9488',
};

export function sparkToneColor(tone: SparkTone, dark = true): string {
  return dark ? palette[tone] : ON_LIGHT[tone];
}

/** The tones in turn, for things that have none of their own. @public */
export function sparkToneAt(index: number): SparkTone {
  return SPARK_TONES.at(index % SPARK_TONES.length) ?? 'violet';
}
