import { maybeCompleteAuthSession } from 'expo-web-browser';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSearchParams } from '@/kernel/nav/route-hooks';
import { firstParam } from '@/kernel/nav/route-param';
import { AppSpinner } from '@/kernel/ui/progress/app-spinner';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { landOauthReturn, leaveForReturn } from './land-oauth-return';
import { paramsFromUrl } from './social-redirect';

/** By then the page that opened this window has closed it, unless that page is gone. */
const CLOSED_AFTER_MS = 4000;

export function OauthCallbackScreen() {
  const colors = useColors();
  const route = useAppSearchParams();
  const flat = Object.entries(route).map(([name, value]) => [name, firstParam(value) ?? '']);
  // As a text, so that only other parameters count as a new return, and not another record.
  const query = new URLSearchParams(flat).toString();

  useEffect(() => {
    if (maybeCompleteAuthSession().type === 'success') {
      const timer = setTimeout(leaveForReturn, CLOSED_AFTER_MS);
      return () => clearTimeout(timer);
    }
    let isShown = true;
    void landOauthReturn(paramsFromUrl(`?${query}`), () => isShown);
    return () => {
      isShown = false;
    };
  }, [query]);

  return (
    <View style={[styles.screen, { backgroundColor: colors.bg }]}>
      <AppSpinner />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
