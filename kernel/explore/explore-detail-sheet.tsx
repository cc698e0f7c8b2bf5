import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ContentSeed } from '@/kernel/surfaces/overlay/content-queue';
import { EmptyScreen } from '@/kernel/surfaces/screens/empty-screen';
import { AppImage } from '@/kernel/ui/images/app-image';
import { AppBottomSheet } from '@/kernel/ui/sheets/app-sheet';
import { radius } from '@/kernel/ui/theme/tokens';
import type { ExploreDetail } from './use-explore-detail';

/** The way from the sheet back to the list that the piece stood in. */
export interface ExploreDetailPort extends ExploreDetail {
  siblings: readonly ContentSeed[];
  step: (count: number) => void;
  /** The piece in front must leave the list. */
  drop: () => void;
  /** How many siblings can still be loaded; absent when there are none. */
  more?: number;
  onMore?: () => void;
}

/** One piece in front of the screen; what it holds can't be read yet. */
export function ExploreDetailSheet({ port }: { port: ExploreDetailPort }) {
  const [shown, setShown] = useState(port.seed);
  // The piece stays drawn while the sheet slides out.
  if (port.seed && port.seed !== shown) setShown(port.seed);
  if (!shown) return null;
  return (
    <AppBottomSheet
      visible={port.visible}
      tellsAtOnce
      title={shown.title}
      subtitle={shown.meta}
      onClose={port.close}
    >
      {shown.cover && (
        <View style={styles.cover}>
          <AppImage uri={shown.cover} fill recyclingKey={shown.id} />
        </View>
      )}
      <EmptyScreen icon="explore" />
    </AppBottomSheet>
  );
}

const styles = StyleSheet.create({
  cover: { width: '100%', aspectRatio: 16 / 10, borderRadius: radius.md, overflow: 'hidden' },
});
