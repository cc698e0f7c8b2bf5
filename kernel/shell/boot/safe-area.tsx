import type { ReactNode } from 'react';
import { AppRegistry } from 'react-native';
import {
  initialWindowMetrics,
  SafeAreaInsetsContext,
  SafeAreaProvider,
} from 'react-native-safe-area-context';
import { IS_HARMONY } from '@/kernel/platform/flags';
import { FALLBACK_METRICS, HarmonySafeAreaShim } from './harmony-safe-area';

/** Tells the screens which edges the phone's own bars cover. */
export function SafeArea({ children }: { children: ReactNode }) {
  if (IS_HARMONY) return <HarmonySafeAreaShim>{children}</HarmonySafeAreaShim>;
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics ?? FALLBACK_METRICS}>
      {children}
    </SafeAreaProvider>
  );
}

/** The router has a provider of its own, which else draws nothing until the phone has measured it. */
export function tellRouterFirstInsets(): void {
  AppRegistry.setWrapperComponentProvider(() => FirstInsets);
}

function FirstInsets({ children }: { children: ReactNode }) {
  const { insets } = initialWindowMetrics ?? FALLBACK_METRICS;
  return <SafeAreaInsetsContext value={insets}>{children}</SafeAreaInsetsContext>;
}
