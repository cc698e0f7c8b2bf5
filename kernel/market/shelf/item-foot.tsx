/*
 * Draws the last line of a shelf item: a text that fills the line, sometimes the word for opening,
 * and a chevron. What `priceMark` finds for this app and user decides the rest. A price takes the
 * place of the hint and of the open word; without one, the hint is shown after
 * `sanitizeUserFacingText`.
 */
import { StyleSheet, View } from 'react-native';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { CREATOR_EARNINGS_TEXTS } from '@/kernel/i18n/english/creator-earnings';
import { useTexts } from '@/kernel/i18n/use-texts';
import { sanitizeUserFacingText } from '@/kernel/i18n/user-facing-text';
import { useAppUser } from '@/kernel/market/rights/app-user';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';
import { priceMark } from './price-mark';

interface ShelfItemFootProps {
  app?: CatalogApp;
  hint: string;
}

/** Below an app: what it costs or what it is, and that it opens. */
export function ShelfItemFoot({ app, hint }: ShelfItemFootProps) {
  const { search } = useTexts();
  const texts = useTexts(CREATOR_EARNINGS_TEXTS);
  const user = useAppUser();
  const colors = useColors();
  const isDark = useIsDark();
  const accent = accentInk(colors, isDark);
  const price = app ? priceMark(app, user, texts) : null;
  // An item without an app leads somewhere else, so it counts as ready. An app in
  // `update_required` does not: without a price it shows its hint and the chevron, but no open
  // word.
  const isReady = !app || app.availability === 'available';
  // Green tells that membership pays, the accent that points are still due. The ink is worked out
  // without a price too, but the style is applied only together with one, so a plain hint stays
  // muted.
  const priceInk = price?.covered ? tagInk(GREEN, isDark) : accent;
  return (
    <View style={styles.line}>
      <AppText
        size="caption"
        tone="muted"
        numberOfLines={1}
        style={[styles.hint, price && [styles.price, { color: priceInk }]]}
      >
        {price?.text ?? sanitizeUserFacingText(hint)}
      </AppText>
      {isReady && !price && (
        <AppText size="caption" tone="accent" numberOfLines={1} style={styles.open}>
          {search.open}
        </AppText>
      )}
      <AppIcon name="chevronRight" weight="line" size={10} color={accent} />
    </View>
  );
}

const GREEN = '#10B981';

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  hint: { flex: 1, minWidth: 0 },
  price: { fontWeight: '700' },
  open: { flexShrink: 0, fontWeight: '700' },
});
