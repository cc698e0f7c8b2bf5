/*
 * Draws a head with the title and its buttons, an empty screen below it, and the sheet with the
 * compute history. The only state is whether that sheet is open: the coins button sets it and the
 * sheet's own close handler takes it back, apart from `onClose`, which belongs to the whole body.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTexts } from '@/kernel/i18n/use-texts';
import { EmptyScreen } from '@/kernel/surfaces/screens/empty-screen';
import { AppCloseButton } from '@/kernel/ui/buttons/app-close-button';
import { AppIconButton } from '@/kernel/ui/buttons/app-icon-button';
import { Heading } from '@/kernel/ui/layout/heading';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';
import { ComputeHistorySheet } from '@/kernel/wallet/history-sheet/compute-history-sheet';

interface AssistantWorkbenchProps {
  /** Stands in the composer, or is sent at once with `autoSend`. */
  seed?: string;
  autoSend?: boolean;
  /** Without it there is no close button. */
  onClose?: () => void;
}

/** The assistant's whole body; there is nobody to talk to yet. */
export function AssistantWorkbench({ onClose }: AssistantWorkbenchProps) {
  const { assistant, common } = useTexts();
  // The sheet is rendered all the time and only told whether it is visible, so closing it does not
  // unmount it from here.
  const [showsUsage, setShowsUsage] = useState(false);
  return (
    <View style={styles.body}>
      <View style={styles.head}>
        <Heading style={styles.title}>
          <AppText size="heading" style={styles.name}>
            {assistant.title}
          </AppText>
        </Heading>
        <AppIconButton
          name="coins"
          accessibilityLabel={assistant.computeDetailsA11y}
          onPress={() => setShowsUsage(true)}
        />
        {onClose && <AppCloseButton label={common.close} onPress={onClose} />}
      </View>
      <EmptyScreen icon="robot" />
      <ComputeHistorySheet
        visible={showsUsage}
        onClose={() => setShowsUsage(false)}
        currentAppTitle={assistant.title}
      />
    </View>
  );
}

/**
 * The title takes the room that the buttons leave. `minWidth: 0` lets it become narrower than its
 * words, so a long title does not push the buttons out.
 */
const styles = StyleSheet.create({
  body: { flex: 1, minHeight: 240, gap: space.sm, overflow: 'hidden' },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  title: { flex: 1, minWidth: 0 },
  name: { fontWeight: '700' },
});
