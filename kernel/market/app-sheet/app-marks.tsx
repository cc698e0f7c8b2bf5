/*
 * Draws the row of small badges for a market app: its state when it cannot be used, why the user
 * need not pay, and its kind. The user's right to the app decides on the second, so the row
 * changes with the user as well as with the app.
 */
import { StyleSheet, View } from 'react-native';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { CREATOR_EARNINGS_TEXTS } from '@/kernel/i18n/english/creator-earnings';
import { MARKET_TEXTS } from '@/kernel/i18n/english/market';
import { useTexts } from '@/kernel/i18n/use-texts';
import { type AppUser, appRight, isOwnApp } from '@/kernel/market/rights/may-run';
import { AppBadge } from '@/kernel/ui/controls/app-badge';
import { space } from '@/kernel/ui/theme/tokens';

interface AppMarksProps {
  app: CatalogApp;
  user: AppUser;
}

/** What kind of app it is, and why it costs nothing more. */
export function AppMarks({ app, user }: AppMarksProps) {
  const { stateUpdating, statePaused } = useTexts(MARKET_TEXTS);
  const { bought } = useTexts(MARKET_TEXTS).app;
  const { vipFree } = useTexts(CREATOR_EARNINGS_TEXTS);
  const right = appRight(app, user);
  const states = { available: null, update_required: stateUpdating, unavailable: statePaused };
  // A maker does not see "bought" on an app of their own.
  const isBought = right === 'bought' && !isOwnApp(app, user);
  // Null and false stand for marks that do not apply, and the map below skips them.
  const marks = [states[app.availability], isBought && bought, right === 'covered' && vipFree];
  // A domain label of blanks counts as none and gives way to the kind label; if both are blank, no
  // badge is drawn.
  const kind = app.domainLabel.trim() || app.kindLabel.trim();
  return (
    <View style={styles.chips}>
      {marks.map((mark) => mark && <AppBadge key={mark} label={mark} />)}
      {kind !== '' && <AppBadge tone="muted" label={kind} />}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: space.xs },
});
