/*
 * Holds the one picture that is open and shows it in a bottom sheet. The hook owns the shot from
 * the moment it is passed to show, and releases it on replacement, on closing and on unmount. The
 * sheet only draws what it is given and is visible as long as there is a shot.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { useTexts } from '@/kernel/i18n/use-texts';
import { createCell } from '@/kernel/signals/cell';
import { useValue } from '@/kernel/signals/use-value';
import { AppImage } from '@/kernel/ui/images/app-image';
import { AppBottomSheet } from '@/kernel/ui/sheets/app-sheet';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { todayAttachPiece } from './attachment-texts';
import type { AttachShot } from './open-attachment';

const SMALLEST = 160;
const LARGEST = 520;

/** The picture that is shown. Its memory is released when it is closed or replaced. */
export function useTodayAttachShot() {
  // Made once per component. The cell lets the cleanup below read the latest shot, not the one of
  // the first render.
  const [held] = useState(() => createCell<AttachShot | null>(null));
  const shot = useValue(held);
  const show = (next: AttachShot | null) => {
    // The old shot is released before the new one is set, so showing the very shot already held
    // would release it.
    held.get()?.release();
    held.set(next);
  };
  useEffect(() => () => held.get()?.release(), [held]);
  return { shot, show: (next: AttachShot) => show(next), close: () => show(null) };
}

interface TodayAttachShotSheetProps {
  shot: AttachShot | null;
  onClose: () => void;
}

export function TodayAttachShotSheet({ shot, onClose }: TodayAttachShotSheetProps) {
  const { attach } = useTexts(CREATION_TEXTS);
  const { width } = useWindowDimensions();
  // The square follows the window but stays between 160 and 520.
  const side = Math.min(LARGEST, Math.max(SMALLEST, Math.round(width - 2 * space.lg)));
  const name = todayAttachPiece(attach, shot?.name);
  return (
    <AppBottomSheet
      visible={shot !== null}
      title={attach.shotTitle}
      subtitle={shot?.name}
      onClose={onClose}
    >
      <View style={styles.frame}>
        <AppImage
          uri={shot?.uri}
          width={side}
          height={side}
          radius={radius.md}
          contentFit="contain"
          label={name}
        />
      </View>
    </AppBottomSheet>
  );
}

const styles = StyleSheet.create({ frame: { alignItems: 'center', paddingVertical: space.sm } });
