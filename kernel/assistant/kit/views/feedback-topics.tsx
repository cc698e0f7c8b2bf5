/*
 * Draws a caption and, below it, a wrapping row of chips that act as tabs. It holds no state: the
 * chosen id comes in as value, and a tap hands the chip's id to onChange. The mark moves only when
 * the owner passes the new value back.
 */
import { View } from 'react-native';
import { useAssistantTheme } from '@/kernel/assistant/kit/providers/theme';
import { assistantStyles } from '@/kernel/assistant/kit/providers/theme-styles';
import { KitText } from '@/kernel/assistant/kit/ui/text';
import { a11yTabList } from '@/kernel/ui/a11y/a11y-props';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';

export interface FeedbackTopic {
  /**
   * Serves as the React key and as what onChange receives, so it must be unique in the list.
   */
  id: string;
  label: string;
}

interface FeedbackTopicsProps {
  label: string;
  topics: readonly FeedbackTopic[];
  /**
   * Undefined, or an id that is not among the topics, leaves all chips unmarked.
   */
  value: string | undefined;
  /**
   * Blocks each chip and dims the row as a whole; the caption above keeps its full strength.
   */
  disabled: boolean;
  onChange: (id: string) => void;
}

export function FeedbackTopics({ label, topics, value, disabled, onChange }: FeedbackTopicsProps) {
  const styles = stylesOf(useAssistantTheme());
  return (
    <>
      <KitText size="caption" tone="muted" style={styles.bold}>
        {label}
      </KitText>
      <View {...a11yTabList(label)} style={[styles.row, disabled && styles.off]}>
        {topics.map(({ id, label: name }) => {
          const selected = id === value;
          return (
            <Touchable
              key={id}
              role="tab"
              label={name}
              selected={selected}
              disabled={disabled}
              feedback="selection"
              onPress={() => onChange(id)}
              repeats
              hitSlop={REACH}
              style={[styles.chip, selected && styles.selected]}
            >
              <KitText
                size="caption"
                tone={selected ? 'accent' : 'muted'}
                style={selected && styles.bold}
              >
                {name}
              </KitText>
            </Touchable>
          );
        })}
      </View>
    </>
  );
}

/**
 * Widens the touch area without moving the layout: a chip of the minimum height of 30 gets 8 above
 * and 8 below, so it answers over a height of 46.
 */
const REACH = { top: 8, bottom: 8, left: 4, right: 4 };

const stylesOf = assistantStyles(({ colors, radius, space }) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm },
  off: { opacity: 0.6 },
  chip: {
    minHeight: 30,
    justifyContent: 'center',
    paddingHorizontal: space.md,
    paddingVertical: 6,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: radius.pill,
    backgroundColor: colorAlpha(colors.surfaceMuted, 0.8),
  },
  selected: { borderColor: colors.accent, backgroundColor: colorAlpha(colors.accent, 0.16) },
  bold: { fontWeight: '700' },
}));
