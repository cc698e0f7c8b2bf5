/*
 * Shows one mark for a step: an icon once it runs, is completed or has failed, and its position
 * while it is pending.
 */
import { StyleSheet, View } from 'react-native';
import { BAD, GOOD } from '@/kernel/engine/lab/trace/status-color';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import type { StepStatus } from './run-state';

/** How far a step is, or its place while there is nothing to tell. */
export function StepMark({ status, position }: { status: StepStatus; position: number }) {
  // The four conditions exclude each other, and together they cover StepStatus. A new status would
  // leave the mark empty until it gets a line here. The position is shown as given, so callers
  // pass it counted from 1.
  return (
    <View style={styles.mark}>
      {status === 'completed' && <AppIcon name="check" size={14} color={GOOD} />}
      {status === 'running' && <AppIcon name="bolt" size={14} />}
      {status === 'failed' && <AppIcon name="close" size={14} color={BAD} />}
      {status === 'pending' && (
        <AppText tone="accent" selectable={false} style={styles.number}>
          {position}
        </AppText>
      )}
    </View>
  );
}

/**
 * The fixed width keeps the title beside it in place when the number gives way to an icon.
 */
const styles = StyleSheet.create({
  mark: { width: 20, alignItems: 'center' },
  number: { fontWeight: '800' },
});
