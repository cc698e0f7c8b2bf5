/*
 * Offers a lane's shapes and styles as rows of chips; a list that is empty gets no row. The picks
 * live with the parent: a tap builds a new set from the current one and hands it up, and the chips
 * are painted from what comes back. The two rows share one look but not one rule, since a style
 * can be taken back and a shape cannot.
 */
import { StyleSheet, View } from 'react-native';
import type { CreationLane } from '@/kernel/bff/creation/capabilities';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { useTexts } from '@/kernel/i18n/use-texts';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

/** What the user has picked. */
export interface ComposerParams {
  aspectRatio?: string;
  /**
   * Undefined means that no style is asked for, and no chip is lit then.
   */
  styleId?: string;
}

interface CreateComposerParamsProps {
  lane: CreationLane;
  value: ComposerParams;
  /**
   * Gets the whole set, not just the part that changed, so the receiver may replace what it holds.
   */
  onChange: (params: ComposerParams) => void;
  accent: string;
}

/** The shapes and styles that a work may be asked for in. */
export function CreateComposerParams({ lane, value, onChange, accent }: CreateComposerParamsProps) {
  const { paramRatio, paramStyle } = useTexts(CREATION_TEXTS).create;
  const { aspectRatios, styles: looks } = lane;
  return (
    <>
      {aspectRatios.length > 0 && (
        <ChoiceRow
          caption={paramRatio}
          choices={aspectRatios}
          // The platform takes the first by itself: it is shown, and not sent.
          chosen={value.aspectRatio ?? aspectRatios[0]?.id}
          accent={accent}
          onChoose={(aspectRatio) => onChange({ ...value, aspectRatio })}
        />
      )}
      {looks.length > 0 && (
        <ChoiceRow
          caption={paramStyle}
          choices={looks}
          chosen={value.styleId}
          accent={accent}
          onChoose={(id) => onChange({ ...value, styleId: id === value.styleId ? undefined : id })}
        />
      )}
    </>
  );
}

interface ChoiceRowProps {
  caption: string;
  choices: readonly { id: string; label: string }[];
  /**
   * Undefined, or an id that is in none of the choices, leaves the whole row unlit.
   */
  chosen: string | undefined;
  accent: string;
  /**
   * Called for the lit chip too; what a second tap means is up to the caller. With style 'a'
   * picked, tapping 'a' gives undefined and tapping 'b' gives 'b', while a shape tapped twice
   * stays.
   */
  onChoose: (id: string) => void;
}

function ChoiceRow({ caption, choices, chosen, accent, onChoose }: ChoiceRowProps) {
  const { border, textMuted } = useColors();
  const ink = tagInk(accent, useIsDark());
  return (
    <View style={styles.row}>
      <AppText size="caption" tone="muted" style={styles.bold}>
        {caption}
      </AppText>
      <View style={styles.chips}>
        {choices.map(({ id, label }) => {
          const isChosen = id === chosen;
          // Only colours differ, so chips keep their size and the wrapped lines stay as they are
          // when the choice moves.
          const paint = isChosen
            ? { borderColor: colorAlpha(accent, 0.55), backgroundColor: colorAlpha(accent, 0.16) }
            : { borderColor: border };
          return (
            <Touchable
              key={id}
              label={label}
              selected={isChosen}
              repeats
              onPress={() => onChoose(id)}
              style={[styles.chip, paint]}
            >
              <AppText
                size="caption"
                selectable={false}
                style={[styles.bold, { color: isChosen ? ink : textMuted }]}
              >
                {label}
              </AppText>
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: space.sm },
  bold: { fontWeight: '700' },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm },
  chip: {
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: space.md,
    borderWidth: 1,
    borderRadius: radius.pill,
  },
});
