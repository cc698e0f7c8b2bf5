import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { listCatalogApps } from '@/kernel/apps/catalog/catalog';
import { catalogApps } from '@/kernel/apps/catalog/catalog-lists';
import { openWork } from '@/kernel/apps/open-work';
import { recentOpens } from '@/kernel/apps/recent-opens';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { homeRecentOpens, type RecentOpenView } from '@/kernel/home/showcase/recent-rows';
import { useSession, useSessionIdentityKey } from '@/kernel/hooks';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { hapticLight } from '@/kernel/platform/haptics';
import { useValue } from '@/kernel/signals/use-value';
import { SignedEmpty } from '@/kernel/ui/empty/signed-empty';
import { AppHScroll } from '@/kernel/ui/layout/app-h-scroll';
import { AppSectionHead } from '@/kernel/ui/layout/app-section';
import { space } from '@/kernel/ui/theme/tokens';
import { useFreshStamps } from '@/kernel/ui/time/use-day-stamps';
import { RECENT_CARD_HEIGHT, RecentOpenCard } from './recent-open-card';
import { overlayHomeRecents } from './recent-open-rows';

interface HomeRecentOpensProps {
  /** The account's apps are read again when this changes. */
  reloadKey?: number;
}

/** The way back into what was used last. */
export function HomeRecentOpens({ reloadKey = 0 }: HomeRecentOpensProps) {
  const { recentOpened } = useTexts(HOME_TEXTS);
  return (
    <View>
      <AppSectionHead title={recentOpened} />
      {/* One account's apps are not shown to the next. */}
      <RecentRail key={useSessionIdentityKey()} reloadKey={reloadKey} />
    </View>
  );
}

function RecentRail({ reloadKey }: { reloadKey: number }) {
  const home = useTexts(HOME_TEXTS);
  const signedIn = useSession().kind === 'signed-in';
  const stored = useValue(recentOpens);
  const catalog = useRecentCatalog(reloadKey);
  const { recentOpenedNow: now, recentOpenedYesterday: yesterday, tileHint } = home;
  const stampOf = useFreshStamps(useLocale(), { now, yesterday });

  const opened = overlayHomeRecents({ stored: stored ?? [], catalog, stampOf, hint: tileHint });
  if (signedIn && stored && opened.length === 0) return <SignedEmpty />;
  // Samples are only for guests who have opened nothing, so this waits until that is known.
  const isShowcase = !signedIn && stored !== null && opened.length === 0;
  const rows = isShowcase ? homeRecentOpens(home, openWork) : opened;
  return (
    <AppHScroll compact gap={10} style={styles.rail} contentContainerStyle={styles.track}>
      {rows.map((row) => (
        <RecentOpenCard key={row.id} row={row} onPress={() => open(row)} />
      ))}
    </AppHScroll>
  );
}

/** Empty for a guest. */
function useRecentCatalog(reloadKey: number): readonly CatalogApp[] {
  const locale = useLocale();
  // biome-ignore lint/correctness/useExhaustiveDependencies: each language has a list of its own.
  useEffect(() => {
    void listCatalogApps('recent', { forceRefresh: reloadKey > 0 });
  }, [reloadKey, locale]);
  return useValue(catalogApps('recent')) ?? [];
}

function open({ id, title, appId, onPress }: RecentOpenView): void {
  hapticLight();
  if (onPress) onPress();
  else openWork({ id, title, appId });
}

const styles = StyleSheet.create({
  // To the edges of the screen, whose content is padded. The shadows of the cards need their room below.
  rail: {
    minHeight: RECENT_CARD_HEIGHT,
    marginHorizontal: -space.lg,
    marginBottom: -space.sm,
  },
  track: { paddingHorizontal: space.lg },
});
