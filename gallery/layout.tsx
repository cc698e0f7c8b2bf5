/*
 * Draws sections, cards, dividers and scroll areas with short, long German and Arabic texts. One
 * list of 25 rows feeds three examples: a sideways strip of buttons, a list that grows step by
 * step, and a card of fixed height that scrolls inside. Only the growing list has state, and that
 * lives in its hook; the other actions do nothing.
 */
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppCard } from '@/kernel/ui/layout/app-card';
import { AppDivider } from '@/kernel/ui/layout/app-divider';
import { AppHScroll } from '@/kernel/ui/layout/app-h-scroll';
import { AppScroll } from '@/kernel/ui/layout/app-scroll';
import { AppSection, AppSectionHead } from '@/kernel/ui/layout/app-section';
import { AppShowMore } from '@/kernel/ui/layout/app-show-more';
import { useShownRows } from '@/kernel/ui/layout/use-shown-rows';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';

/**
 * Runs from "Row 1" to "Row 25". The texts double as React keys in all three examples, so they
 * must stay different from one another. Made outside the component, the array is also the same
 * object on each render.
 */
const ROWS = Array.from({ length: 25 }, (_, at) => `Row ${at + 1}`);
const TEXTS = {
  held: 'What it holds',
  below: 'And what comes after a rule',
  german: 'Inhalt',
  arabic: 'بطاقة داخل قسم بلا إطار',
};
const nothing = () => {};

export function LayoutGallery() {
  // The list and its button work from this one result: rows is drawn, and the rest goes to
  // AppShowMore. The button's label holds {count} as literal text, because braces inside a quoted
  // JSX attribute are not evaluated; the number travels separately as left.
  const { rows, left, expanded, grow, fold } = useShownRows(ROWS, 10);
  return (
    <View style={styles.column}>
      <AppSection title="Section" subtitle="With a line below" moreLabel="More" onMore={nothing}>
        <AppText>{TEXTS.held}</AppText>
        <AppDivider />
        <AppText tone="muted">{TEXTS.below}</AppText>
      </AppSection>
      <AppSection
        title="Datenschutzeinstellungen und Benachrichtigungsverwaltung"
        subtitle="Lange Wörter brechen um, die Aktion behält ihren Platz"
        moreLabel="Alle anzeigen"
        onMore={nothing}
      >
        <AppText>{TEXTS.german}</AppText>
      </AppSection>
      <AppSection title="الأعمال الأخيرة" subtitle="كل ما أنشأته هذا الأسبوع" flush>
        <AppCard>
          <AppText>{TEXTS.arabic}</AppText>
        </AppCard>
      </AppSection>
      <View>
        <AppSectionHead title="A head alone" actionLabel="See all" onAction={nothing} />
        <AppHScroll compact gap={space.sm}>
          {ROWS.map((row) => (
            <AppButton key={row} variant="ghost" label={row} onPress={nothing} />
          ))}
        </AppHScroll>
      </View>
      <AppSection title="A list shown step by step">
        {rows.map((row) => (
          <AppText key={row}>{row}</AppText>
        ))}
        <AppShowMore
          label="Show {count} more"
          left={left}
          onPress={grow}
          expanded={expanded}
          foldLabel="Show less"
          onFold={fold}
        />
      </AppSection>
      <AppCard style={styles.window}>
        <AppScroll contentContainerStyle={styles.rows}>
          {ROWS.map((row) => (
            <AppText key={row}>{row}</AppText>
          ))}
          <AppButton label="The end" onPress={nothing} />
        </AppScroll>
      </AppCard>
    </View>
  );
}

/**
 * The window needs a fixed height, since without a limit the card would grow with its content and
 * leave nothing to scroll. At 160 the 25 rows and the last button don't fit, so the end is reached
 * by scrolling.
 */
const styles = StyleSheet.create({
  column: { gap: space.lg },
  window: { height: 160 },
  rows: { gap: space.sm },
});
