/*
 * Shows a blank screen while an address without a screen is being followed to something the app
 * can open, and the lost page when it names nothing. The landing hook does the navigating; this
 * component only decides what is seen meanwhile.
 */
import { Stack } from 'expo-router';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useScreenBackFallback } from '@/kernel/nav/back-claims';
import { replaceScreen } from '@/kernel/nav/go-screen';
import { IS_HARMONY } from '@/kernel/platform/flags';
import { EmptyScreen } from '@/kernel/surfaces/screens/empty-screen';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppScreen } from '@/kernel/ui/layout/app-screen';
import { useSurfacePathLanding } from './use-surface-path-landing';

/** As long as the start may wait for the stored session, which a landing needs. */
const LONGEST_BLANK_MS = 1200;

export function NotFoundScreen() {
  useScreenBackFallback('/');
  const landing = useSurfacePathLanding();
  const [waited, setWaited] = useState(false);

  // Limits the blank to 1200 ms, after which the lost page appears. That doesn't cancel the
  // landing: a session that settles later still carries it out. Nothing sets waited back to false.
  useEffect(() => {
    if (!landing) return;
    const timer = setTimeout(() => setWaited(true), LONGEST_BLANK_MS);
    return () => clearTimeout(timer);
  }, [landing]);

  return <AppScreen>{landing && !waited ? <View style={styles.blank} /> : <LostPage />}</AppScreen>;
}

function LostPage() {
  const { lostTitle, lostBody, backHome } = useTexts().common;
  return (
    <>
      {!IS_HARMONY && <Stack.Screen options={{ title: lostTitle }} />}
      <EmptyScreen icon="explore" title={lostTitle} body={lostBody}>
        <AppButton label={backHome} feedback="light" onPress={() => replaceScreen('/')} />
      </EmptyScreen>
    </>
  );
}

const styles = StyleSheet.create({ blank: { flex: 1 } });
