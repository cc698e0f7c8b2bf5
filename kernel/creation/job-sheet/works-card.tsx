/*
 * Draws one pressable card with an icon beside a title, a muted line and a call to action. It
 * keeps no state: the words come from the creation texts, the look from the theme, and the press
 * goes straight to the caller's handler.
 */
import { StyleSheet, View } from 'react-native';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { useTexts } from '@/kernel/i18n/use-texts';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { IconDisc } from '@/kernel/ui/icons/icon-disc';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

/** Leads to where the works of the day are kept. */
export function CreateJobWorksCard({ onPress }: { onPress: () => void }) {
  const { job } = useTexts(CREATION_TEXTS);
  const colors = useColors();
  const { accent } = colors;
  return (
    <Touchable
      worded
      label={`${job.guideTitle}, ${job.goToCreate}`}
      hint={job.guideSub}
      onPress={onPress}
      style={[styles.card, cardLook(colors, useIsDark())]}
    >
      <IconDisc icon="wand" tint={accent} />
      <View style={styles.words}>
        <AppText style={styles.bold}>{job.guideTitle}</AppText>
        <AppText size="caption" tone="muted">
          {job.guideSub}
        </AppText>
        <AppText size="caption" tone="accent" style={styles.bold}>
          {job.goToCreate} →
        </AppText>
      </View>
    </Touchable>
  );
}

/**
 * The words take the width that the icon leaves, and the zero minimum lets them shrink and wrap
 * instead of pushing past the card's edge. Aligning to the start keeps the icon at the top when
 * the text runs over several lines.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: space.md,
    padding: space.md,
    borderRadius: radius.md,
  },
  words: { flex: 1, minWidth: 0, gap: space.xs },
  bold: { fontWeight: '700' },
});
