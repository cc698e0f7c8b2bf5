/*
 * Shows a small pill for each file attached to a note and opens the file when its pill is pressed.
 * The row looks up what the shared asset book knows of each id and passes that on as a hint. The
 * piece fetches the file through openTodayAttachment, hands a picture that can be previewed up
 * through onShot, and shows a toast where the outcome has a receipt. Nothing is downloaded before
 * a press.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useValue } from '@/kernel/signals/use-value';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { assetBook, assetBookIndex } from './asset-book';
import type { AssetHint } from './asset-names';
import { todayAttachOpenLabel, todayAttachPiece, todayAttachTakeReceipt } from './attachment-texts';
import { type AttachShot, openTodayAttachment } from './open-attachment';

interface TodayNoteAttachmentsProps {
  refs: readonly string[] | undefined;
  /** A picture is to be shown. */
  onShot: (shot: AttachShot) => void;
}

/** The files of a note. */
export function TodayNoteAttachments({ refs = [], onShot }: TodayNoteAttachmentsProps) {
  // Read before the empty check, because hooks must run in the same order on each render, and a
  // note may go from no files to some.
  const book = assetBookIndex(useValue(assetBook));
  if (refs.length === 0) return null;
  return (
    <View style={styles.row}>
      {refs.map((assetId) => (
        <AttachPiece key={assetId} assetId={assetId} hint={book.get(assetId)} onShot={onShot} />
      ))}
    </View>
  );
}

interface AttachPieceProps {
  assetId: string;
  /** What the device knows of it. */
  hint?: AssetHint;
  /**
   * Receives the shot together with its release function. The piece never calls release itself, so
   * that duty passes to whoever shows the picture.
   */
  onShot: (shot: AttachShot) => void;
}

function AttachPiece({ assetId, hint, onShot }: AttachPieceProps) {
  const { attach } = useTexts(CREATION_TEXTS);
  const { border, surfaceMuted, textMuted } = useColors();
  // Kept per piece, so that one slow download dims only its own pill.
  const [busy, setBusy] = useState(false);

  async function open(): Promise<void> {
    // Set before the await, so that the pill shows the "taking" text during the download. It is
    // cleared before the picture is handed over or a toast appears.
    setBusy(true);
    const opened = await openTodayAttachment(assetId, hint);
    setBusy(false);
    if (opened.landing === 'previewed') onShot(opened.shot);
    const receipt = todayAttachTakeReceipt(attach, opened);
    if (receipt) showToast(receipt.line, { type: receipt.type });
  }

  return (
    <Touchable
      label={todayAttachOpenLabel(attach, hint?.name)}
      busy={busy}
      onPress={() => void open()}
      style={[
        styles.piece,
        { borderColor: border, backgroundColor: colorAlpha(surfaceMuted, 0.8) },
        busy && styles.busy,
      ]}
    >
      <AppIcon
        name={hint?.mime?.startsWith('image/') ? 'photo' : 'clip'}
        size={12}
        color={textMuted}
      />
      <AppText size="caption" tone="muted" numberOfLines={1} style={styles.name}>
        {busy ? attach.taking : todayAttachPiece(attach, hint?.name)}
      </AppText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm },
  piece: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    maxWidth: 200,
    paddingHorizontal: space.md,
    paddingVertical: space.sm,
    borderWidth: 1,
    borderRadius: radius.pill,
  },
  busy: { opacity: 0.6 },
  name: { flexShrink: 1 },
});
