/*
 * Shows ready-made ideas as a group of cards, one of which may be lit. Which one is for the parent
 * to hold: a tap hands the whole spark up, and the id that comes back lights its card. A lit card
 * swaps its content rather than growing: a check takes the title's place, and the title moves down
 * to where the body was.
 */
import { StyleSheet, View } from 'react-native';
import type { CreateSpark } from '@/kernel/creation/categories';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { useTexts } from '@/kernel/i18n/use-texts';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { IdeaGroup } from './idea-group';

interface CreateInspirationProps {
  items: readonly CreateSpark[];
  /**
   * Null lights none, and so does an id that is not among the items.
   */
  selectedId: string | null;
  accent: string;
  /**
   * Called for the lit card as well, so the parent decides what a second tap does.
   */
  onSelect: (spark: CreateSpark) => void;
}

/** Ideas that need no typing. */
export function CreateInspiration({ items, selectedId, accent, onSelect }: CreateInspirationProps) {
  const { sparkTitle } = useTexts(CREATION_TEXTS).create;
  return (
    <IdeaGroup title={sparkTitle}>
      {items.map((spark) => (
        <SparkCard
          key={spark.id}
          spark={spark}
          isSelected={spark.id === selectedId}
          accent={accent}
          onPress={() => onSelect(spark)}
        />
      ))}
    </IdeaGroup>
  );
}

interface SparkCardProps {
  spark: CreateSpark;
  isSelected: boolean;
  accent: string;
  onPress: () => void;
}

/**
 * The card has two visible lines in either state: mark and title over body, or mark and check over
 * title. In the second, the body is laid out once more, unseen, to hold the width.
 */
function SparkCard({ spark, isSelected, accent, onPress }: SparkCardProps) {
  const { title, body, icon } = spark;
  const { border, surfaceMuted } = useColors();
  // This ink follows the theme. The fill of the check asks for the light theme's ink in both,
  // since a white sign stands on it.
  const ink = tagInk(accent, useIsDark());
  const paint = isSelected
    ? { borderColor: accent, backgroundColor: colorAlpha(accent, 0.16) }
    : { borderColor: border, backgroundColor: colorAlpha(surfaceMuted, 0.6) };
  return (
    <Touchable
      label={title}
      worded
      selected={isSelected}
      onPress={onPress}
      style={[styles.card, paint]}
    >
      <View style={styles.line}>
        <View style={[styles.mark, { backgroundColor: colorAlpha(accent, 0.16) }]}>
          <AppIcon name={icon} size={11} color={ink} />
        </View>
        {isSelected ? (
          <View style={[styles.check, { backgroundColor: tagInk(accent, false) }]}>
            <AppIcon name="check" size={9} color="#fff" />
          </View>
        ) : (
          <AppText numberOfLines={1} selectable={false} style={[styles.title, { color: ink }]}>
            {title}
          </AppText>
        )}
      </View>
      <AppText numberOfLines={1} selectable={false} style={styles.words}>
        {isSelected ? title : body}
      </AppText>
      {/* The card stays as wide as it was, so that its neighbours don't move under the finger. */}
      {isSelected && (
        <AppText aria-hidden numberOfLines={1} style={[styles.words, styles.unseen]}>
          {body}
        </AppText>
      )}
    </Touchable>
  );
}

/**
 * The unseen body adds nothing to the card's height: it is 0 high, and its margin of -2 takes back
 * the gap of 2 that one more child brings.
 */
const styles = StyleSheet.create({
  // As wide as its one line, which would be cut off in most languages else.
  card: {
    minWidth: 136,
    maxWidth: 260,
    minHeight: 52,
    justifyContent: 'center',
    gap: 2,
    paddingHorizontal: space.sm,
    paddingVertical: 5,
    borderWidth: 1,
    borderRadius: radius.sm,
  },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 6,
  },
  mark: { width: 20, height: 20, alignItems: 'center', justifyContent: 'center', borderRadius: 6 },
  check: { width: 18, height: 18, alignItems: 'center', justifyContent: 'center', borderRadius: 9 },
  title: { flexShrink: 1, fontSize: 11, fontWeight: '700' },
  words: { fontSize: 11 },
  unseen: { height: 0, marginTop: -2, opacity: 0 },
});
