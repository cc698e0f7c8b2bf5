/*
 * Shows two tabs that choose between writing a note in a sheet and writing it in the card. The
 * owner holds the choice as a boolean; it becomes an option id for the tabs, and the id that is
 * picked becomes a boolean again for onChange. The ids must match on both ways, since whatever
 * isn't 'float' is reported as inline.
 */
import { StyleSheet, View } from 'react-native';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useTexts } from '@/kernel/i18n/use-texts';
import { a11yTabList } from '@/kernel/ui/a11y/a11y-props';
import { type OptionLook, OptionTabs } from '@/kernel/ui/controls/option-tabs';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { pink } from '@/kernel/ui/theme/palette';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius } from '@/kernel/ui/theme/tokens';

interface ModeSwitchProps {
  /**
   * True stands for the sheet, false for the card; there is no unset state.
   */
  float: boolean;
  onChange: (float: boolean) => void;
}

/** Whether a note is written in a sheet or in the card itself. */
export function ModeSwitch({ float, onChange }: ModeSwitchProps) {
  const { today } = useTexts(TODAY_TEXTS);
  const { textMuted } = useColors();
  const ink = tagInk(pink, useIsDark());
  // Gives the look of one tab. Only the selected one has a tinted tile; for the other, `&&` leaves
  // false in the style array, which React Native ignores.
  const look = (selected: boolean): OptionLook => ({
    tile: [styles.pill, selected && { backgroundColor: colorAlpha(pink, 0.13) }],
    ink: selected ? ink : textMuted,
    words: styles.words,
  });
  return (
    <View
      {...a11yTabList(today.notesCapture)}
      style={[styles.track, { backgroundColor: colorAlpha(textMuted, 0.07) }]}
    >
      <OptionTabs
        oneLine
        mostGrowth={1.3}
        options={[
          { id: 'float', label: today.captureModeFloat },
          { id: 'inline', label: today.captureModeInline },
        ]}
        value={float ? 'float' : 'inline'}
        onChange={(mode) => onChange(mode === 'float')}
        look={look}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { flexDirection: 'row', flexShrink: 0, padding: 2, borderRadius: radius.pill },
  pill: { paddingHorizontal: 10, paddingVertical: 5, borderRadius: radius.pill },
  words: { fontSize: 11, fontWeight: '700' },
});
