import { Pressable, StyleSheet, View } from 'react-native';
import { hapticSelection } from '@/kernel/platform/haptics';
import { a11yTab, a11yTabList } from '@/kernel/ui/a11y/a11y-props';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius } from '@/kernel/ui/theme/tokens';

export interface SegmentOption<Id extends string = string> {
  id: Id;
  label: string;
}

interface AppSegmentedProps<Id extends string> {
  options: readonly SegmentOption<Id>[];
  /** The id of the selected option. */
  value: Id | null;
  onChange: (id: Id) => void;
  label?: string;
}

export function AppSegmented<Id extends string>({
  options,
  value,
  onChange,
  label,
}: AppSegmentedProps<Id>) {
  const { accentSoft, surfaceMuted, text, textMuted } = useColors();

  function choose(id: Id) {
    if (id === value) return;
    hapticSelection();
    onChange(id);
  }

  return (
    <View
      {...a11yTabList(label)}
      style={[
        styles.row,
        { backgroundColor: colorAlpha(surfaceMuted, 0.8), borderColor: colorAlpha(text, 0.08) },
      ]}
    >
      {options.map((option) => {
        const selected = option.id === value;
        return (
          <Pressable
            key={option.id}
            {...a11yTab(option.label, selected)}
            onPress={() => choose(option.id)}
            hitSlop={TOUCH_SLOP}
            style={({ pressed }) => [
              styles.segment,
              selected && { backgroundColor: accentSoft },
              pressed && styles.pressed,
            ]}
          >
            <AppText
              size="caption"
              selectable={false}
              android_hyphenationFrequency="normal"
              style={[styles.label, { color: selected ? '#fff' : textMuted }]}
            >
              {option.label}
            </AppText>
          </Pressable>
        );
      })}
    </View>
  );
}

const TOUCH_SLOP = { top: 6, bottom: 6, left: 2, right: 2 };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', padding: 3, borderWidth: 1, borderRadius: radius.md },
  segment: {
    flex: 1,
    minHeight: 38,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    paddingVertical: 7,
    borderRadius: radius.sm,
  },
  label: {
    maxWidth: '100%',
    fontWeight: '700',
    textAlign: 'center',
    pointerEvents: 'none',
    userSelect: 'none',
  },
  pressed: { opacity: 0.85 },
});
