/*
 * Draws a list of numbered principles as cards, each with a badge, a title and a body.
 * `SettingsKernelNotes` only supplies the translated home principles, while `AppPrincipleList`
 * takes its items from the caller and so can show another list in the same look.
 */
import { StyleSheet, View } from 'react-native';
import { type HomePrinciple, homePrinciples } from '@/kernel/assistant/principles';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

export function SettingsKernelNotes() {
  return <AppPrincipleList items={homePrinciples(useTexts(HOME_TEXTS))} />;
}

export function AppPrincipleList({ items }: { items: readonly HomePrinciple[] }) {
  const colors = useColors();
  // Worked out once for the list and shared by its cards, since it depends on the theme and not on
  // an item.
  const look = cardLook(colors, useIsDark());
  return (
    <View style={styles.list}>
      {items.map(({ id, num, title, body }) => (
        <View key={id} style={[styles.card, look]}>
          <View style={[styles.badge, { backgroundColor: colorAlpha(colors.accentSoft, 0.14) }]}>
            <AppText size="caption" tone="accent" style={styles.bold}>
              {num}
            </AppText>
          </View>
          <View style={styles.words}>
            <AppText style={styles.bold}>{title}</AppText>
            <AppText size="caption" tone="muted">
              {body}
            </AppText>
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * The badge has a fixed size, and `words` takes the width that is left. Its `minWidth: 0` lets a
 * long title or body shrink and wrap instead of pushing past the edge of the card.
 */
const styles = StyleSheet.create({
  list: { gap: space.sm },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    padding: space.md,
    borderRadius: radius.md,
  },
  badge: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.sm,
  },
  words: { flex: 1, minWidth: 0, gap: 2 },
  bold: { fontWeight: '700' },
});
