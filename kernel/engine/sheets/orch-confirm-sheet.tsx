/*
 * Lists the titles of the steps that wait, numbered from 1, and offers two ways on: back to the
 * lab, or closing the sheet. Neither button carries out a step from here. The sheet is visible for
 * as long as it is mounted, so its parent hides it by no longer rendering it.
 */
import { StyleSheet, View } from 'react-native';
import type { OrchConfirmState } from '@/kernel/engine/engine-state';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppBottomSheet } from '@/kernel/ui/sheets/app-sheet';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';

interface OrchConfirmSheetProps {
  /**
   * Its titles serve as keys of the rows and must differ from each other; `settleRun` removes
   * duplicates before it shows them.
   */
  confirm: OrchConfirmState;
  /** Takes the request back to the lab. */
  onAdjust: () => void;
  /**
   * Runs for the acknowledging button as well as for the sheet's own closing.
   */
  onClose: () => void;
}

/** The steps of a run that wait for the user. */
export function OrchConfirmSheet({ confirm, onAdjust, onClose }: OrchConfirmSheetProps) {
  const home = useTexts(HOME_TEXTS);
  return (
    <AppBottomSheet
      visible
      onClose={onClose}
      title={home.labConfirmTitle}
      subtitle={home.labConfirmBody}
      footer={<AppButton label={home.labConfirmAdjust} onPress={onAdjust} />}
    >
      <View style={styles.column}>
        {confirm.titles.map((title, at) => (
          <View key={title} style={styles.row}>
            <AppText tone="accent">{at + 1}</AppText>
            <AppText numberOfLines={2} style={styles.title}>
              {title}
            </AppText>
          </View>
        ))}
        <AppButton variant="ghost" label={home.labConfirmAck} onPress={onClose} />
      </View>
    </AppBottomSheet>
  );
}

const styles = StyleSheet.create({
  column: { gap: space.md },
  row: { flexDirection: 'row', gap: space.md },
  title: { flex: 1 },
});
