import { DarkTheme, DefaultTheme, Stack, ThemeProvider } from 'expo-router';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MainPart } from '@/kernel/ui/layout/main-part';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';

const TABS = '(tabs)';

/** The router paints a ground of its own under every screen; here it takes the app's colours. */
export function RootStack() {
  const { accent: primary, bg: background, surface: card, text, border } = useColors();
  const base = useIsDark() ? DarkTheme : DefaultTheme;
  const theme = {
    ...base,
    colors: { ...base.colors, primary, background, card, text, border },
  };
  return (
    <ThemeProvider value={theme}>
      <Stack
        screenOptions={{ headerShown: false }}
        screenLayout={({ route, children }) =>
          // The tab group marks its own main part, which leaves out the tab bar.
          route.name === TABS ? (
            children
          ) : (
            <AboveSystemBar>
              <MainPart>{children}</MainPart>
            </AboveSystemBar>
          )
        }
      >
        {/* First, so that the tabs are where the router begins when it has no address. */}
        <Stack.Screen name={TABS} />
      </Stack>
    </ThemeProvider>
  );
}

/** The app draws behind the phone's own bar at the bottom. A screen without the tab bar has to end above it. */
function AboveSystemBar({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return <View style={[styles.screen, { paddingBottom: bottom }]}>{children}</View>;
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
