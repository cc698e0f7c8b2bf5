import { Animated } from 'react-native';
import { SPARKS_TEXTS } from '@/kernel/i18n/english/sparks';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useRevealMotion } from '@/kernel/ui/motion/entry-motion';
import { SparkCard } from '@/kernel/wonder/sparks/card/spark-card';
import { getSparkCategoryMeta } from '@/kernel/wonder/sparks/category-look';
import type { WonderSpark } from '@/kernel/wonder/sparks/wonder-spark';

interface AlmanacCardProps {
  spark: WonderSpark;
  /** Its place in the row. */
  index: number;
  /** The number of the deal that the card belongs to. */
  turn: number;
  kept: boolean;
  onPress: () => void;
  onActionPress: () => void;
}

/** One of the ideas of the day. Those that the user has asked for rise one after the other. */
export function AlmanacCard({ spark, index, turn, kept, ...presses }: AlmanacCardProps) {
  const texts = useTexts(SPARKS_TEXTS).pools;
  const { fill } = useTexts(SPARKS_TEXTS).categories;
  const { label } = getSparkCategoryMeta(spark.category, useLocale());
  const motion = useRevealMotion(turn, index * 70, 10);
  return (
    <Animated.View style={motion}>
      <SparkCard
        {...presses}
        spark={spark}
        badge={kept ? texts.kept : label}
        actionLabel={fill[spark.category]}
      />
    </Animated.View>
  );
}
