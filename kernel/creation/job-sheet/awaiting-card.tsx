/*
 * Shows a card with a title, an explanation and a reload button in place of a result whose file
 * hasn't arrived. It starts no reload by itself: the button calls `onReload`, and the parent
 * answers through `reloading`.
 */
import { StyleSheet, View } from 'react-native';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { IconDisc } from '@/kernel/ui/icons/icon-disc';
import { AppCard } from '@/kernel/ui/layout/app-card';
import { Heading } from '@/kernel/ui/layout/heading';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';

interface CreateJobAwaitingProps {
  /**
   * Stands in its own block under a small heading, and can be selected for copying.
   */
  caption?: string;
  /**
   * Reaches only the button; the words of the card stay as they are meanwhile.
   */
  reloading: boolean;
  onReload: () => void;
}

/** The work is finished, and its file is not there yet. */
export function CreateJobAwaiting({ caption = '', reloading, onReload }: CreateJobAwaitingProps) {
  const { job } = useTexts(CREATION_TEXTS);
  // A caption of nothing but spaces becomes empty here, which leaves out its heading as well.
  const words = caption.trim();
  return (
    <AppCard style={styles.card}>
      <View style={styles.mark}>
        <IconDisc icon="layers" side={52} />
      </View>
      <Heading>
        <AppText size="heading" style={styles.centred}>
          {job.awaitingTitle}
        </AppText>
      </Heading>
      <AppText tone="muted" style={styles.centred}>
        {job.awaitingBody}
      </AppText>
      {words !== '' && (
        <View style={styles.caption}>
          <AppText size="caption" tone="muted" style={styles.bold}>
            {job.awaitingCaption}
          </AppText>
          <AppText selectable>{words}</AppText>
        </View>
      )}
      <AppButton variant="ghost" label={job.awaitingReload} busy={reloading} onPress={onReload} />
    </AppCard>
  );
}

const styles = StyleSheet.create({
  card: { gap: space.md },
  mark: { alignSelf: 'center' },
  centred: { textAlign: 'center' },
  caption: { gap: space.xs },
  bold: { fontWeight: '700' },
});
