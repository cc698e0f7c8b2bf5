/*
 * Gives the maker of an app its share link, a button that copies it, and a button that opens the
 * cloud services sheet. That sheet is mounted on the first press and stays mounted from then on,
 * and its visibility is a state of this card.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appShareLink } from '@/kernel/env/share-link';
import { MARKET_TEXTS } from '@/kernel/i18n/english/market';
import { useTexts } from '@/kernel/i18n/use-texts';
import { lazyScreen } from '@/kernel/surfaces/screens/lazy-screen';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppCard } from '@/kernel/ui/layout/app-card';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';
import { copyAppLink } from './share-app';

/**
 * The dynamic import keeps the services out of this module's own imports. The function picks the
 * one component that is needed from the loaded module.
 */
const CloudServices = lazyScreen(
  async () => (await import('@/kernel/market/cloud-services/services-sheet')).AppEnhancementSheet,
  { hold: 'none' },
);

interface OwnAppCardProps {
  appId: string;
  title: string;
}

/** For the app's maker: the way to it for others, and what the platform does for it. */
export function OwnAppCard({ appId, title }: OwnAppCardProps) {
  const { ownApp } = useTexts(MARKET_TEXTS).app;
  const { copyLink } = useTexts(MARKET_TEXTS);
  const { sheetTitle } = useTexts(MARKET_TEXTS).services;
  /** Null until the services have been opened. */
  const [isOpen, setOpen] = useState<boolean | null>(null);
  // The open state goes from null to true on the first press, and after that between true and
  // false. Closing sets false, not null: the sheet is told to hide instead of being unmounted in
  // the middle of it.
  return (
    <AppCard style={styles.card}>
      <AppText style={styles.name}>{ownApp}</AppText>
      <AppText size="caption" tone="muted" numberOfLines={2}>
        {appShareLink(appId)}
      </AppText>
      <View style={styles.actions}>
        <View style={styles.action}>
          <AppButton variant="ghost" label={copyLink} onPress={() => void copyAppLink(appId)} />
        </View>
        <View style={styles.action}>
          <AppButton variant="ghost" label={sheetTitle} onPress={() => setOpen(true)} />
        </View>
      </View>
      {isOpen !== null && (
        <CloudServices
          visible={isOpen}
          appId={appId}
          appTitle={title}
          onClose={() => setOpen(false)}
        />
      )}
    </AppCard>
  );
}

/**
 * Two buttons share a row when it has room for 240 plus the gap; in a narrower one the second
 * wraps. Either way they grow to fill the row.
 */
const styles = StyleSheet.create({
  card: { gap: space.sm },
  name: { fontWeight: '700' },
  actions: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm, marginTop: space.xs },
  action: { flexGrow: 1, flexBasis: 120 },
});
