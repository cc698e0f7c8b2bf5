import { StyleSheet, View } from 'react-native';
import { CREATE_TODAY_TEXTS } from '@/kernel/i18n/modules/create-today/en';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppCard } from '@/kernel/ui/layout/app-card';
import { Heading } from '@/kernel/ui/layout/heading';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface CreateJobAwaitingProps {
  caption?: string;
  reloading: boolean;
  onReload: () => void;
}

/** The work is finished, and its file is not there yet. */
export function CreateJobAwaiting({ caption = '', reloading, onReload }: CreateJobAwaitingProps) {
  const { job } = useTexts(CREATE_TODAY_TEXTS);
  const { accent } = useColors();
  const words = caption.trim();
  return (
    <AppCard style={styles.card}>
      <View style={[styles.mark, { backgroundColor: colorAlpha(accent, 0.14) }]}>
        <AppIcon name="layers" size={22} color={accent} />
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
  mark: {
    alignSelf: 'center',
    width: 52,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
  },
  centred: { textAlign: 'center' },
  caption: { gap: space.xs },
  bold: { fontWeight: '700' },
});
