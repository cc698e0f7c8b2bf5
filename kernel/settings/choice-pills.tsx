/*
 * Draws a set of choices as pills, of which the one whose id equals the given value is marked. The
 * parent owns the value: a press gives a haptic tick and reports the id, and the mark moves only
 * when the parent passes the new value back. For screen readers the row is a tab list and each
 * pill a tab.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { hapticSelection } from '@/kernel/platform/haptics';
import { a11yTab, a11yTabList } from '@/kernel/ui/a11y/a11y-props';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface Choice<Id extends string> {
  id: Id;
  label: string;
  /** A colour to show before the label. */
  swatch?: string;
}

interface ChoicePillsProps<Id extends string> {
  /** What is chosen here, for a screen reader. */
  label: string;
  choices: readonly Choice<Id>[];
  /**
   * Where no choice has this id, no pill is marked.
   */
  value: Id;
  onChange: (id: Id) => void;
}

/** All choices in sight, in as many lines as they need. */
export function ChoicePills<Id extends string>({
  label,
  choices,
  value,
  onChange,
}: ChoicePillsProps<Id>) {
  const { accentSoft, surface, border, textMuted } = useColors();

  // Also runs for the pill that is already chosen, so the parent must be able to take the same id
  // again.
  function choose(id: Id) {
    hapticSelection();
    onChange(id);
  }

  return (
    <View {...a11yTabList(label)} style={styles.row}>
      {choices.map((choice) => {
        const selected = choice.id === value;
        // The pressed look comes last, so it lies over the chosen look as well as the plain one.
        // Both of those set only colours, and the border is equally wide in both, so choosing a
        // pill doesn't shift its neighbours.
        return (
          <Pressable
            key={choice.id}
            {...a11yTab(choice.label, selected)}
            onPress={() => choose(choice.id)}
            hitSlop={TOUCH_SLOP}
            style={({ pressed }) => [
              styles.pill,
              selected
                ? { backgroundColor: accentSoft, borderColor: accentSoft }
                : { backgroundColor: colorAlpha(surface, 0.85), borderColor: border },
              pressed && styles.pressed,
            ]}
          >
            {choice.swatch && (
              <View
                style={[
                  styles.swatch,
                  { backgroundColor: choice.swatch },
                  selected && styles.ringed,
                ]}
              />
            )}
            <AppText
              size="caption"
              selectable={false}
              style={[styles.label, { color: selected ? '#fff' : textMuted }]}
            >
              {choice.label}
            </AppText>
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * Adds 4 on each side to the area that takes a touch: a pill 38 high answers over a height of 46.
 */
const TOUCH_SLOP = { top: 4, bottom: 4, left: 4, right: 4 };

/**
 * A pill is never wider than the row and its label may shrink, so a long label wraps inside the
 * pill. The ring lies within the swatch's 12, leaving 9 of the colour in sight, and sets it off
 * from the accent behind it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    maxWidth: '100%',
    minHeight: 38,
    paddingHorizontal: space.md,
    borderWidth: 1,
    borderRadius: radius.pill,
  },
  pressed: { opacity: 0.85, transform: [{ scale: 0.98 }] },
  swatch: { width: 12, height: 12, borderRadius: radius.pill },
  ringed: { borderWidth: 1.5, borderColor: '#fff' },
  label: { flexShrink: 1, fontWeight: '600' },
});
