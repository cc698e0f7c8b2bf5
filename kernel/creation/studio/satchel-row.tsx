/*
 * Offers the ideas that the user has kept as chips, with a control to list more of them or fold
 * them again. One hook gives the kept ideas, a second one decides which are shown, and a tap turns
 * a spark into an offer that is handed to the parent. The satchel itself is only read here.
 */
import { StyleSheet } from 'react-native';
import type { PromptOffer } from '@/kernel/creation/create-tab/prompt-lane';
import { useSessionIdentityKey } from '@/kernel/hooks';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { useTexts } from '@/kernel/i18n/use-texts';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { MoreRows } from '@/kernel/ui/layout/more-rows';
import { useShownRows } from '@/kernel/ui/layout/use-shown-rows';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { useWonderSatchel } from '@/kernel/wonder/sparks/use-satchel';
import type { WonderSpark } from '@/kernel/wonder/sparks/wonder-spark';
import { IdeaGroup } from './idea-group';

interface CreateSatchelRowProps {
  /**
   * The offer carries the spark's prompt, though the chip shows only its title, along with a note
   * and the spark's category.
   */
  onPick: (offer: PromptOffer) => void;
}

const STEP = 3;

/** The ideas that the user has kept; without any it is not there. */
export function CreateSatchelRow({ onPick }: CreateSatchelRowProps) {
  const { satchel } = useTexts(CREATION_TEXTS);
  const { rows: kept } = useWonderSatchel();
  // The chips and the MoreRows control both work from this one object, so they agree on what is in
  // view.
  const shown = useShownRows(kept, STEP, useSessionIdentityKey());
  // This must come after the hooks, since React needs the same ones in the same order on each
  // render. It takes the heading away too, so that no title stands beside an empty row.
  if (kept.length === 0) return null;
  return (
    <IdeaGroup title={satchel.title}>
      {shown.rows.map((spark) => (
        <SatchelChip
          key={spark.id}
          spark={spark}
          hint={satchel.subtitle}
          onPress={() =>
            onPick({ text: spark.prompt, note: satchel.loaded, category: spark.category })
          }
        />
      ))}
      <MoreRows of={shown} more={satchel.listMore} fold={satchel.listFold} />
    </IdeaGroup>
  );
}

interface SatchelChipProps {
  spark: WonderSpark;
  hint: string;
  onPress: () => void;
}

/**
 * Has no lit state, unlike the cards of ready-made ideas: a tap just hands over the prompt.
 */
function SatchelChip({ spark, hint, onPress }: SatchelChipProps) {
  const colors = useColors();
  const isDark = useIsDark();
  return (
    <Touchable
      label={spark.title}
      hint={hint}
      onPress={onPress}
      style={[styles.chip, cardLook(colors, isDark)]}
    >
      <AppIcon name={spark.icon} size={14} color={accentInk(colors, isDark)} />
      <AppText size="caption" numberOfLines={2} selectable={false} style={styles.title}>
        {spark.title}
      </AppText>
      <AppIcon name="chevronRight" weight="line" size={10} color={colors.textMuted} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  chip: {
    minWidth: 136,
    maxWidth: 230,
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    paddingHorizontal: space.md,
    paddingVertical: 5,
    borderRadius: radius.sm,
  },
  title: { flexShrink: 1, minWidth: 0, fontWeight: '600' },
});
