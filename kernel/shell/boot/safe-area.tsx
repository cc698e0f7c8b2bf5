import type { ReactNode } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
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
