/*
 * Lets the user choose the light of the sky from a list of moods, each with a small picture of its
 * colors. The sheet holds no choice of its own: the parent passes the present mood in, receives
 * the new one through onPick and decides through visible whether the sheet is open. The pictures
 * take their colors from the same function as the sky.
 */
import { StyleSheet, View } from 'react-native';
import { WONDER_TEXTS } from '@/kernel/i18n/english/wonder';
import { useTexts } from '@/kernel/i18n/use-texts';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppCenterModal } from '@/kernel/ui/modals/center-modal';
import { AppPanelHeader } from '@/kernel/ui/modals/panel-header';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { CARD_PRESSED } from '@/kernel/wonder/cards/card-shell';
import { WONDER_MOODS, type WonderMood } from '@/kernel/wonder/sparks/look/mood';
import { wonderRadius, wonderRhythm, wonderType } from '@/kernel/wonder/sparks/look/tokens';
import { useWonderSkin } from '@/kernel/wonder/sparks/look/use-skin';
import { wonderMoodColors } from './mood-colors';

interface WonderMoodSheetProps {
  value: WonderMood;
  visible: boolean;
  /**
   * Runs after a pick as well as when the sheet is dismissed, so it doesn't mean that the mood
   * stayed the same.
   */
  onClose: () => void;
  onPick: (mood: WonderMood) => void;
}

/** The light of the sky. */
export function WonderMoodSheet({ value, visible, onClose, onPick }: WonderMoodSheetProps) {
  const { moodTitle, moodSub, moodDone, moods } = useTexts(WONDER_TEXTS);
  const { accent, glass, line, lineLive, text, muted, isDark } = useWonderSkin();
  return (
    <AppCenterModal visible={visible} onClose={onClose} accent={accent} title={moodTitle}>
      <View style={styles.panel}>
        <AppPanelHeader
          title={moodTitle}
          subtitle={moodSub}
          closeLabel={moodDone}
          onClose={onClose}
        />
        <View accessibilityRole="radiogroup" accessibilityLabel={moodTitle} style={styles.moods}>
          {WONDER_MOODS.map((mood) => {
            // Depends on the parent's value alone, so the mark moves only once the parent has
            // taken over the pick.
            const isChosen = mood === value;
            return (
              <Touchable
                key={mood}
                role="radio"
                label={`${moods[mood].name}, ${moods[mood].hint}`}
                selected={isChosen}
                onPress={() => {
                  // The pick is reported before the sheet is asked to close, even if this mood was
                  // already the chosen one.
                  onPick(mood);
                  onClose();
                }}
                style={[
                  styles.mood,
                  { backgroundColor: glass, borderColor: isChosen ? lineLive : line },
                ]}
                pressedStyle={CARD_PRESSED}
              >
                <MoodSwatch mood={mood} />
                <View style={styles.texts}>
                  <AppText style={[styles.name, { color: text }]}>{moods[mood].name}</AppText>
                  <AppText numberOfLines={2} style={[styles.hint, { color: muted }]}>
                    {moods[mood].hint}
                  </AppText>
                </View>
                {isChosen && <AppIcon name="check" size={13} color={tagInk(accent, isDark)} />}
              </Touchable>
            );
          })}
        </View>
      </View>
    </AppCenterModal>
  );
}

/**
 * Shows the three colors of a mood as overlapping dots. No phase is passed on, so "auto" takes the
 * one that is current when this is drawn.
 */
function MoodSwatch({ mood }: { mood: WonderMood }) {
  const { inset } = useWonderSkin();
  return (
    <View style={[styles.swatch, { backgroundColor: inset }]}>
      {wonderMoodColors(mood).map((color, at) => {
        // The dots grow paler from left to right: 0.85, 0.6 and 0.35.
        const backgroundColor = colorAlpha(color, 0.85 - at * 0.25);
        // Dots of 16 at 5, 14 and 23 overlap by 7. The last ends at 39, which leaves 5 free in the
        // swatch of 44, as much as on the left.
        const left = 5 + at * 9;
        // Two lights may have the same color, so the key also has the place.
        return <View key={`${color} ${left}`} style={[styles.light, { left, backgroundColor }]} />;
      })}
    </View>
  );
}

/**
 * The sizes of the swatch and its lights belong together: 10 above a light of 16 puts it in the
 * middle of a height of 36.
 */
const styles = StyleSheet.create({
  panel: { gap: 16, padding: 16 },
  moods: { gap: wonderRhythm.tight },
  mood: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: wonderRhythm.stack,
    padding: 10,
    borderWidth: 1,
    borderRadius: wonderRadius.chip,
  },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  name: { fontSize: wonderType.cardTitle, fontWeight: '800' },
  hint: { fontSize: 12 },
  swatch: { width: 44, height: 36, borderRadius: 10, overflow: 'hidden' },
  light: { position: 'absolute', top: 10, width: 16, height: 16, borderRadius: 8 },
});
