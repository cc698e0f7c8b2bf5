/*
 * Offers the modes of the collider as a row of tabs under a label. It keeps no choice itself: the
 * parent passes the current mode in, hears of a new one through onChange and renders again.
 * COLLIDER_MODES gives the order, the icons and the accents, and the texts give the words.
 */
import { StyleSheet, View } from 'react-native';
import { WONDER_PLAY_TEXTS } from '@/kernel/i18n/english/wonder-play';
import { useTexts } from '@/kernel/i18n/use-texts';
import { a11yTabList } from '@/kernel/ui/a11y/a11y-props';
import { OptionTabs } from '@/kernel/ui/controls/option-tabs';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { wonderRadius } from '@/kernel/wonder/sparks/look/tokens';
import { useWonderSkin } from '@/kernel/wonder/sparks/look/use-skin';
import { COLLIDER_MODES, type ColliderMode } from './modes';

interface ModePillsProps {
  value: ColliderMode;
  onChange: (mode: ColliderMode) => void;
}

export function ModePills({ value, onChange }: ModePillsProps) {
  // The words are keyed by mode id, so each mode needs one there. The label serves twice, as the
  // visible line and for the accessibility props of the tab list.
  const { modes, modesLabel } = useTexts(WONDER_PLAY_TEXTS).collider;
  const { float, line, muted, isDark } = useWonderSkin();
  return (
    <View style={styles.modes}>
      <AppText style={[styles.label, { color: muted }]}>{modesLabel}</AppText>
      <View {...a11yTabList(modesLabel)} style={styles.pills}>
        <OptionTabs
          options={COLLIDER_MODES.map(({ id, icon }) => ({ id, icon, label: modes[id] }))}
          value={value}
          onChange={onChange}
          oneLine
          mostGrowth={1.3}
          look={(selected, id) => {
            // The look is told only the id, so the accent is looked up again; muted stands in if
            // no mode matches.
            const accent = COLLIDER_MODES.find((mode) => mode.id === id)?.accent ?? muted;
            // The two states differ only in colors, so a pill keeps its size when it is chosen.
            return {
              tile: [
                styles.pill,
                selected
                  ? { backgroundColor: colorAlpha(accent, 0.18), borderColor: accent }
                  : { backgroundColor: float, borderColor: line },
              ],
              ink: selected ? tagInk(accent, isDark) : muted,
              words: styles.word,
            };
          }}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  modes: { gap: 6 },
  label: { fontSize: 12, fontWeight: '600' },
  pills: { flexDirection: 'row', gap: 6 },
  pill: {
    // By their words, or the longest is cut.
    flexGrow: 1,
    flexShrink: 1,
    minHeight: 52,
    flexDirection: 'column',
    gap: 4,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: wonderRadius.chip,
  },
  word: { fontSize: 11, fontWeight: '700' },
});
