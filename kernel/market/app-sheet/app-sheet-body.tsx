/*
 * Lays out the inside of the app sheet: icon, description, marks and star at the top, then the
 * main action, the share button and, for the app's maker, a card of their own. It holds no state.
 * What is pressed goes out through the callbacks it is given, except for sharing, which it starts
 * itself.
 */
import { StyleSheet, View } from 'react-native';
import { MicroAppBadge } from '@/kernel/apps/badge/micro-app-badge';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { MARKET_TEXTS } from '@/kernel/i18n/english/market';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useAppUser } from '@/kernel/market/rights/app-user';
import { isOwnApp } from '@/kernel/market/rights/may-run';
import { ShelfStarButton } from '@/kernel/market/shelf/star-button';
import type { ToggleStar } from '@/kernel/market/stars/use-star-echo';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';
import { AppMarks } from './app-marks';
import { OwnAppCard } from './own-app-card';
import { shareApp } from './share-app';
import { AppSheetAction, type AppSheetSteps } from './sheet-action';

/**
 * The inherited steps are not used here but handed on whole to AppSheetAction, so a step added
 * there becomes a prop of this body too.
 */
interface AppSheetBodyProps extends AppSheetSteps {
  app: CatalogApp;
  /** As people read them. */
  words: { title: string; body: string };
  onToggleFavorite: ToggleStar;
}

export function AppSheetBody({ app, words, onToggleFavorite, ...steps }: AppSheetBodyProps) {
  const { detailShare } = useTexts(MARKET_TEXTS);
  // Read once and passed down, so that the marks, the action and the maker's card judge by the
  // same user within one render.
  const user = useAppUser();
  return (
    <View style={styles.body}>
      <View style={styles.head}>
        <MicroAppBadge
          appId={app.appId}
          title={words.title}
          domain={app.domainLabel || app.kindLabel}
          uri={app.iconUrl}
          size={56}
          showBadge={false}
        />
        <View style={styles.texts}>
          <AppText style={styles.line}>{words.body}</AppText>
          <AppMarks app={app} user={user} />
        </View>
        <ShelfStarButton app={app} onToggle={onToggleFavorite} />
      </View>
      <AppSheetAction app={app} user={user} {...steps} />
      <AppButton variant="ghost" label={detailShare} onPress={() => void shareApp(app)} />
      {isOwnApp(app, user) && <OwnAppCard appId={app.appId} title={words.title} />}
    </View>
  );
}

/**
 * The text column takes the width left between icon and star, and minWidth 0 lets it shrink below
 * the width of its content.
 */
const styles = StyleSheet.create({
  body: { gap: space.md },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: space.md },
  texts: { flex: 1, minWidth: 0, gap: space.sm },
  line: { lineHeight: 22 },
});
