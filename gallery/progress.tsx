/*
 * Shows the loading and progress views in one section, with fixed samples beside live ones. One
 * percent value drives a bar and two rings, so a press on Further moves the three together. The
 * step row works on its own pair of values, index and total, and hands its events back to them.
 * Everything is local state, so it starts over when the gallery is mounted again.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppCard } from '@/kernel/ui/layout/app-card';
import { AppSection } from '@/kernel/ui/layout/app-section';
import { AppCircularProgress } from '@/kernel/ui/progress/app-circular-progress';
import { AppProgress } from '@/kernel/ui/progress/app-progress';
import { AppSkeleton } from '@/kernel/ui/progress/app-skeleton';
import { AppSpinner } from '@/kernel/ui/progress/app-spinner';
import { AppStepRow } from '@/kernel/ui/progress/app-step-row';
import { AppShelfSkeleton } from '@/kernel/ui/progress/shelf-skeleton';
import { space } from '@/kernel/ui/theme/tokens';

/**
 * Each value is also the React key of its ring, so no value may occur twice.
 */
const RINGS = [0, 8, 25, 62.5, 100];

export function ProgressGallery() {
  const [index, setIndex] = useState(0);
  // Loading more adds 12, the same number the row is given as more: 3 becomes 15, then 27.
  const [total, setTotal] = useState(3);
  // Further adds 12.5 until the value is above 90, then goes back to 0: 42.5, 55, 67.5, 80, 92.5,
  // 0. From 0 the steps reach exactly 100 before they wrap.
  const [percent, setPercent] = useState(42.5);
  return (
    <AppSection flush title="Loading and progress">
      <AppSkeleton />
      <AppShelfSkeleton rows={2} />
      <AppCard style={styles.row}>
        <AppSpinner />
        <AppSpinner label="Signing you in" />
      </AppCard>
      <AppProgress title="Rendering the cover" meta="Step 3 of 7" percent={percent} />
      <AppProgress
        title="Benutzerkontenverwaltung wird aktualisiert"
        meta="Zugriffsberechtigungen werden übertragen"
        percent={99.6}
      />
      <AppButton
        variant="ghost"
        label="Further"
        onPress={() => setPercent(percent > 90 ? 0 : percent + 12.5)}
      />
      <AppCard style={styles.row}>
        {RINGS.map((part) => (
          <AppCircularProgress key={part} percent={part} label="Creation" />
        ))}
        <AppCircularProgress percent={percent} size={56} fontSize={11} label="Large" />
        <AppCircularProgress percent={percent} size={34} showLabel={false} label="Plain" />
      </AppCard>
      <AppStepRow
        index={index}
        total={total}
        onStep={(step) => setIndex(index + step)}
        prevLabel="Previous"
        nextLabel="Next"
        position="{index} of {total}"
        more={12}
        moreLabel="Load {count} more"
        onMore={() => setTotal(total + 12)}
      />
    </AppSection>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.lg },
});
