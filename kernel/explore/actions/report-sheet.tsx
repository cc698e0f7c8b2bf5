/*
 * Draws a bottom sheet with a row for each reason in EXPLORE_REPORT_REASONS and hands the pressed
 * one to onPick. It sends nothing and keeps no state of its own: the parent owns visible and busy,
 * and has to close the sheet after a pick, since pressing a row doesn't call onClose.
 */
import { StyleSheet } from 'react-native';
import { EXPLORE_REPORT_REASONS, type ExploreReportReason } from '@/kernel/explore/report-reasons';
import { EXPLORE_TEXTS } from '@/kernel/i18n/english/explore';
import { useTexts } from '@/kernel/i18n/use-texts';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppBottomSheet } from '@/kernel/ui/sheets/app-sheet';
import { AppText } from '@/kernel/ui/text/app-text';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';

interface ExploreReportSheetProps {
  visible: boolean;
  /**
   * Dims and disables the rows, so that no second reason can be picked while an action is running.
   */
  busy: boolean;
  onClose: () => void;
  onPick: (reason: ExploreReportReason) => void;
}

/** Asks what is wrong with a piece. */
export function ExploreReportSheet({ visible, busy, onClose, onPick }: ExploreReportSheetProps) {
  const { reportTitle, reportSub, reportReasons } = useTexts(EXPLORE_TEXTS).detail;
  const { textMuted } = useColors();
  return (
    <AppBottomSheet visible={visible} title={reportTitle} subtitle={reportSub} onClose={onClose}>
      {EXPLORE_REPORT_REASONS.map((reason) => (
        <Touchable
          key={reason}
          label={reportReasons[reason]}
          disabled={busy}
          onPress={() => onPick(reason)}
          style={[styles.row, busy && styles.busy]}
        >
          <AppText style={styles.label}>{reportReasons[reason]}</AppText>
          <AppIcon name="chevronRight" weight="line" size={12} color={textMuted} />
        </Touchable>
      ))}
    </AppBottomSheet>
  );
}

/**
 * The label takes the width that the arrow leaves, and minWidth 0 lets a long text shrink into it
 * instead of pushing the arrow out.
 */
const styles = StyleSheet.create({
  row: { minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: space.md },
  busy: { opacity: 0.45 },
  label: { flex: 1, minWidth: 0 },
});
