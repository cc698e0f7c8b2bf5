/*
 * Turns the preset wishes into chips in the reader's language and puts a send button beside the
 * chosen one. It holds no state: a tap reports the translated wish to the host, which passes it
 * back as the selection, and that makes the send button appear. Sending therefore takes two taps,
 * one to choose and one to execute.
 */
import { View } from 'react-native';
import { BUILTIN_PAGES_TEXTS } from '@/kernel/i18n/english/builtin-pages';
import { useLocale } from '@/kernel/i18n/locale-hooks';
// biome-ignore lint/style/noRestrictedImports: the wishes are offered as texts in all languages.
import { translate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { PRESET_OPTIONS } from './refine-card/refine-presets';
import { refineCardStyles as styles } from './refine-card-styles';

interface RefinePresetChipsProps {
  /**
   * The text of the chosen wish, not an id; null when none is chosen.
   */
  selected: string | null;
  /** Nothing can be sent now: a wish is being built in, or there are too few credits. */
  locked: boolean;
  /**
   * Stays possible while locked, since choosing sends nothing.
   */
  onSelect: (wish: string) => void;
  onExecute: (wish: string) => void;
}

/** Wishes that are ready to be sent, for a row that holds more. */
export function RefinePresetChips({
  selected,
  locked,
  onSelect,
  onExecute,
}: RefinePresetChipsProps) {
  const colors = useColors();
  const locale = useLocale();
  const { directExecute } = useTexts(BUILTIN_PAGES_TEXTS).refine;
  // The chips are returned as a bare array, so they become direct children of the host's row.
  // Their keys are the English texts, which stay the same when the language changes.
  return PRESET_OPTIONS.map((option) => {
    const wish = translate(option, locale);
    // The comparison is by the exact translated text. A selection made in one language matches no
    // chip after a switch to a language that words it differently.
    const isSelected = wish === selected;
    return (
      <View key={option.en} style={styles.preset}>
        <Touchable
          label={wish}
          selected={isSelected}
          onPress={() => onSelect(wish)}
          style={[
            styles.chip,
            isSelected
              ? {
                  borderColor: colors.accent,
                  backgroundColor: colorAlpha(colors.accent, 0.14),
                }
              : { borderColor: colors.border },
          ]}
          pressedStyle={styles.pressed}
        >
          <AppText
            size="caption"
            tone={isSelected ? 'accent' : 'muted'}
            selectable={false}
            style={isSelected && styles.chosen}
          >
            {wish}
          </AppText>
        </Touchable>
        {isSelected && (
          <Touchable
            label={directExecute}
            disabled={locked}
            onPress={() => onExecute(wish)}
            style={[styles.execute, { backgroundColor: colors.accentSoft }, locked && styles.off]}
            pressedStyle={styles.pressed}
          >
            <AppIcon name="bolt" size={14} color="#fff" />
          </Touchable>
        )}
      </View>
    );
  });
}
