/*
 * Shows a centred card with a title and a body for a place that has nothing in it. The owner's
 * texts and the common ones are never mixed: one given text is enough to keep both common ones
 * away.
 */
import { StyleSheet, View } from 'react-native';
import { useTexts } from '@/kernel/i18n/use-texts';
import { Heading } from '@/kernel/ui/layout/heading';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface AppEmptyProps {
  title?: string | null;
  body?: string | null;
}

/** A quiet notice with nothing to press. Our own words stand in only where the owner gives none at all. */
export function AppEmpty({ title, body }: AppEmptyProps) {
  const { common } = useTexts();
  // Tests for null and undefined only, so an empty string counts as given and is a way to show no
  // text.
  const worded = title != null || body != null;
  // With only a body given, the title stays undefined and no heading is drawn, rather than a
  // common title above a body it doesn't belong to.
  const shownTitle = worded ? title : common.emptyTitle;
  const shownBody = worded ? body : common.emptyBody;
  return (
    <View style={styles.box}>
      <View style={[styles.panel, cardLook(useColors(), useIsDark())]}>
        {shownTitle ? (
          <Heading style={styles.wide}>
            <AppText size="heading" style={styles.centred}>
              {shownTitle}
            </AppText>
          </Heading>
        ) : null}
        {shownBody ? (
          <AppText tone="muted" style={styles.centred}>
            {shownBody}
          </AppText>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', padding: space.xl },
  panel: {
    width: '100%',
    alignItems: 'center',
    gap: space.sm,
    paddingHorizontal: space.xl,
    paddingVertical: space.xxl,
    borderRadius: radius.lg,
  },
  wide: { width: '100%' },
  centred: { textAlign: 'center' },
});
