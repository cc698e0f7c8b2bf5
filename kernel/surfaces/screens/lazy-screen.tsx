import { type ComponentType, Suspense, use, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCopy } from '@/kernel/i18n/locale-hooks';
import { AppSkeleton } from '@/kernel/ui/progress/app-skeleton';
import { AppShelfSkeleton } from '@/kernel/ui/progress/shelf-skeleton';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';

export type HoldKind = 'lines' | 'shelf' | 'none';

type LoadScreen = () => Promise<ComponentType>;

/** A screen whose code is loaded when it first shows, with a placeholder until then. */
export function lazyScreen(load: LoadScreen, { hold = 'lines' }: { hold?: HoldKind } = {}) {
  let loading: Promise<ComponentType> | null = null;
  // React.lazy keeps a failed load for good; here the next mount starts afresh.
  const loadOnce: LoadScreen = () => {
    loading ??= load().catch((error: unknown) => {
      loading = null;
      throw error;
    });
    return loading;
  };
  return () => <LazyScreen load={loadOnce} hold={hold} />;
}

function LazyScreen({ load, hold }: { load: LoadScreen; hold: HoldKind }) {
  // Kept out here: what waits inside is drawn anew, and would load for ever where each load fails.
  const [loading] = useState(load);
  return (
    <Suspense fallback={hold === 'none' ? null : <HoldView hold={hold} />}>
      <LoadedScreen loading={loading} />
    </Suspense>
  );
}

function LoadedScreen({ loading }: { loading: Promise<ComponentType> }) {
  const Screen = use(loading);
  return <Screen />;
}

function HoldView({ hold }: { hold: Exclude<HoldKind, 'none'> }) {
  const { holdLabel } = useCopy().apps;
  const { bg } = useColors();
  return (
    <View style={[styles.hold, { backgroundColor: bg }]}>
      {hold === 'shelf' ? (
        <AppShelfSkeleton label={holdLabel} />
      ) : (
        <AppSkeleton label={holdLabel} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  hold: { flex: 1, gap: space.md, paddingHorizontal: space.lg, paddingTop: space.xl },
});
