/*
 * Draws the row of round buttons for a job from flags alone; it keeps no state and hands each
 * press to a callback. The first place goes to cancel or retry, which exclude each other through
 * `inFlight`, and stays out when neither applies. The other four buttons are there in any case.
 */
import { StyleSheet, View } from 'react-native';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { useTexts } from '@/kernel/i18n/use-texts';
import { space } from '@/kernel/ui/theme/tokens';
import { RoundAction } from './round-action';

interface CreateJobActionBarProps {
  /**
   * Disables whichever buttons are shown, but hides none.
   */
  busy: boolean;
  /** A server has the job: it can be stopped, and run again. */
  live: boolean;
  inFlight: boolean;
  /**
   * Counts only for a live job that is no longer in flight.
   */
  canRetry: boolean;
  /**
   * Chooses between download and copy for the same button. With neither media nor words to copy,
   * it shows copy, disabled.
   */
  hasMedia: boolean;
  canCopy: boolean;
  /**
   * Changes only the star's tone. Label and callback stay the same, so `onFavorite` has to handle
   * both directions.
   */
  favored: boolean;
  onCancel: () => void;
  onRetry: () => void;
  /**
   * Also called when the button shows copy, so the caller must tell the two cases apart.
   */
  onDownload: () => void;
  onShare: () => void;
  onFavorite: () => void;
  onRemove: () => void;
}

export function CreateJobActionBar({
  busy,
  live,
  inFlight,
  canRetry,
  hasMedia,
  canCopy,
  favored,
  onCancel,
  onRetry,
  onDownload,
  onShare,
  onFavorite,
  onRemove,
}: CreateJobActionBarProps) {
  const { job } = useTexts(CREATION_TEXTS);
  return (
    <View style={styles.row}>
      {live && inFlight && (
        <RoundAction
          name="close"
          label={job.cancel}
          caption={job.capCancel}
          tone="danger"
          disabled={busy}
          onPress={onCancel}
        />
      )}
      {live && !inFlight && canRetry && (
        <RoundAction
          name="wand"
          label={job.retry}
          caption={job.capRetry}
          tone="accent"
          disabled={busy}
          onPress={onRetry}
        />
      )}
      <RoundAction
        name={hasMedia ? 'download' : 'copy'}
        label={hasMedia ? job.download : job.copyClip}
        caption={hasMedia ? job.capDownload : job.capCopy}
        tone="muted"
        disabled={busy || !(hasMedia || canCopy)}
        onPress={onDownload}
      />
      <RoundAction
        name="share"
        label={job.share}
        caption={job.capShare}
        tone="muted"
        disabled={busy}
        onPress={onShare}
      />
      <RoundAction
        name="star"
        label={job.favorite}
        caption={job.capFavorite}
        tone={favored ? 'on' : 'muted'}
        disabled={busy}
        onPress={onFavorite}
      />
      <RoundAction
        name="trash"
        label={job.remove}
        caption={job.capRemove}
        tone="danger"
        disabled={busy}
        onPress={onRemove}
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: space.xs } });
