/*
 * Draws a bordered, lightly tinted card with a title and a body text. Content and look are built
 * once and then put into either a pressable card or a plain view, so both kinds look alike.
 */
import { StyleSheet, View } from 'react-native';
import { CardPress } from '@/kernel/ui/buttons/card-press';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface AppPromoProps {
  title: string;
  body: string;
  /**
   * Leave it out for a card that only informs; it is then no button for a screen reader either.
   */
  onPress?: () => void;
}

/** What leads a part of Today. */
export function AppPromo({ title, body, onPress }: AppPromoProps) {
  const { accent, accentSoft } = useColors();
  const isDark = useIsDark();
  const content = (
    <View style={styles.texts}>
      <AppText size="heading" style={styles.title}>
        {title}
      </AppText>
      <AppText size="caption" tone="muted">
        {body}
      </AppText>
    </View>
  );
  const look = [
    styles.card,
    {
      borderColor: colorAlpha(accent, 0.25),
      // On more of it the grey words could not be read in light.
      backgroundColor: colorAlpha(accentSoft, isDark ? 0.18 : 0.08),
    },
  ];
  if (!onPress) return <View style={look}>{content}</View>;
  return (
    <CardPress label={title} onPress={onPress} style={look}>
      {content}
    </CardPress>
  );
}

/**
 * `minWidth: 0` lets the column of texts get narrower than its longest word or line, so that it
 * keeps within the card.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    padding: space.lg,
    borderWidth: 1,
    borderRadius: radius.lg,
    overflow: 'hidden',
  },
  texts: { flex: 1, minWidth: 0, gap: space.xs },
  title: { fontWeight: '700' },
});
