import { Stack } from 'expo-router';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useScreenBackFallback } from '@/kernel/nav/back-claims';
import { replaceScreen } from '@/kernel/nav/go-screen';
import { IS_HARMONY } from '@/kernel/platform/flags';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppScreen } from '@/kernel/ui/layout/app-screen';
import { Heading } from '@/kernel/ui/layout/heading';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';
import { useSurfacePathLanding } from './use-surface-path-landing';

/** As long as the start may wait for the stored session, which a landing needs. */
const LONGEST_BLANK_MS = 1200;

export function NotFoundScreen() {
  useScreenBackFallback('/');
  const landing = useSurfacePathLanding();
  const [waited, setWaited] = useState(false);

  useEffect(() => {
    if (!landing) return;
    const timer = setTimeout(() => setWaited(true), LONGEST_BLANK_MS);
    return () => clearTimeout(timer);
  }, [landing]);

  return <AppScreen>{landing && !waited ? <View style={styles.blank} /> : <LostPage />}</AppScreen>;
}

function LostPage() {
  const { lostTitle, lostBody, backHome } = useTexts().common;
  const { accent } = useColors();
  return (
    <View style={styles.page}>
      {!IS_HARMONY && <Stack.Screen options={{ title: lostTitle }} />}
      <View style={[styles.badge, { backgroundColor: colorAlpha(accent, 0.14) }]}>
        <AppIcon name="explore" size={28} color={accent} />
      </View>
      <Heading>
        <AppText size="heading" style={styles.title}>
          {lostTitle}
        </AppText>
      </Heading>
      <AppText tone="muted" style={styles.body}>
        {lostBody}
      </AppText>
      <AppButton label={backHome} feedback="light" onPress={() => replaceScreen('/')} />
    </View>
  );
}

const styles = StyleSheet.create({
  blank: { flex: 1 },
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.sm,
    padding: space.xxl,
  },
  badge: {
    width: 64,
    height: 64,
    marginBottom: space.sm,
    borderRadius: 32,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { fontWeight: '700', textAlign: 'center' },
  body: { marginBottom: space.lg, textAlign: 'center' },
});
