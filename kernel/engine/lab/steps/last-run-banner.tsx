/*
 * Shows the rounded progress and the goal of a kept run, and passes the user's choice to one of
 * two callbacks. The banner holds no state and touches no storage itself: the pill button calls
 * onResume, the close button calls onForget, and the caller does the work behind both.
 */
import { StyleSheet, View } from 'react-native';
import { labKindRow } from '@/kernel/engine/lab/lab-kinds';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { LAB_TEXTS } from '@/kernel/i18n/english/lab';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppCloseButton } from '@/kernel/ui/buttons/app-close-button';
import { PillButton } from '@/kernel/ui/buttons/pill-button';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import type { WorkflowSnapshot } from './run-snapshot';

interface LastRunBannerProps {
  run: WorkflowSnapshot;
  onResume: () => void;
  onForget: () => void;
}

/** Offers the plan of the last run. */
export function LastRunBanner({ run, onResume, onForget }: LastRunBannerProps) {
  const texts = useTexts(LAB_TEXTS).steps;
  const home = useTexts(HOME_TEXTS);
  const { accent } = useColors();
  // Stands in for the goal when that is blank, as it is when only a kind was chosen. A kind
  // without a row falls back to the general label, so there is a key to look up even for a kindId
  // that is no longer known. With 33.4 percent and a goal of two spaces, the line reads "33% · "
  // and then this label.
  const kind = home[labKindRow(run.kindId)?.labelKey ?? 'labKindGeneral'];
  return (
    <View style={[styles.banner, { backgroundColor: colorAlpha(accent, 0.1) }]}>
      <View style={styles.lines}>
        <AppText size="caption" style={styles.title}>
          {texts.lastRun}
        </AppText>
        <AppText size="caption" tone="muted" numberOfLines={2}>
          {`${Math.round(run.progressPercent)}% · ${run.goal.trim() || kind}`}
        </AppText>
        <PillButton label={texts.resumeRun} active onPress={onResume} />
      </View>
      <AppCloseButton label={texts.forgetRun} onPress={onForget} />
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    gap: space.md,
    padding: space.md,
    borderRadius: radius.sm,
  },
  lines: { flex: 1, minWidth: 0, alignItems: 'flex-start', gap: 6 },
  title: { fontWeight: '700' },
});
