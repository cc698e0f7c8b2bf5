/*
 * Lays a dark shade with a progress ring and a line of text over a still picture. It holds no
 * state and reads no progress itself, so the owner has to render it again with a new `percent` for
 * the ring to move.
 */
import { StyleSheet, View } from 'react-native';
import { AppCircularProgress } from '@/kernel/ui/progress/app-circular-progress';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';
import { StillFrame } from './still-frame';

interface CreateJobPendingCoverProps {
  url: string;
  /** From 0 to 100. */
  percent: number;
  /**
   * Used twice: handed to the ring and written below it.
   */
  label: string;
}

/** The cover of a work that is still being made. */
export function CreateJobPendingCover({ url, percent, label }: CreateJobPendingCoverProps) {
  return (
    <StillFrame uri={url}>
      <View style={styles.shade}>
        <AppCircularProgress
          percent={percent}
          size={56}
          fontSize={11}
          color="#fff"
          trackColor="rgba(255, 255, 255, 0.28)"
          label={label}
        />
        <AppText size="caption" style={styles.label}>
          {label}
        </AppText>
      </View>
    </StillFrame>
  );
}

/**
 * The half-dark shade keeps the white ring and text readable on a bright picture.
 */
const styles = StyleSheet.create({
  shade: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.sm,
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
  label: { fontWeight: '700', color: '#fff' },
});
