/*
 * Draws a titled part of a screen: a head with title, subtitle and an action at its end, and the
 * body below. `AppSection` puts these in a card unless told otherwise, while `AppSectionHead`
 * gives just the head, with a plain text link in place of the bordered chip. Both take their looks
 * from the same styles, so a change to `head`, `titles` or `title` shows in both.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { Heading } from './heading';
import { useStacking } from './use-stacking';

interface AppSectionProps {
  title: string;
  /**
   * Null and an empty text both leave the line out.
   */
  subtitle?: string | null;
  /** Stands at the end of the head, in place of the more chip. */
  headerAction?: ReactNode;
  /**
   * The chip needs the label and `onMore`: with one of them alone nothing is drawn.
   */
  moreLabel?: string;
  onMore?: () => void;
  /** Without the card around it. */
  flush?: boolean;
  children?: ReactNode;
}

export function AppSection({
  title,
  subtitle,
  headerAction,
  moreLabel,
  onMore,
  flush = false,
  children,
}: AppSectionProps) {
  // Read for a flush section too, as hooks must run on every draw.
  const look = cardLook(useColors(), useIsDark());
  const stack = useStacking();
  // With large texts `stack.first` follows `titles` and sets its basis to the full width, so the
  // action wraps below the title. `??` falls back to the chip just for null and undefined: a
  // `headerAction` of false leaves the end of the head empty.
  return (
    <View style={[styles.section, !flush && [styles.card, look]]}>
      <View style={[styles.head, stack.row]}>
        <View style={[styles.titles, stack.first]}>
          <Heading>
            <AppText style={styles.title}>{title}</AppText>
          </Heading>
          {subtitle ? (
            <AppText tone="muted" style={styles.subtitle}>
              {subtitle}
            </AppText>
          ) : null}
        </View>
        {headerAction ??
          (moreLabel && onMore ? <MoreChip label={moreLabel} onPress={onMore} /> : null)}
      </View>
      <View style={styles.body}>{children}</View>
    </View>
  );
}

function MoreChip({ label, onPress }: { label: string; onPress: () => void }) {
  const { accent } = useColors();
  return (
    <Touchable
      label={label}
      feedback="none"
      onPress={onPress}
      style={[
        styles.more,
        { borderColor: colorAlpha(accent, 0.25), backgroundColor: colorAlpha(accent, 0.1) },
      ]}
      pressedStyle={styles.pressed}
    >
      <AppText tone="accent" style={styles.moreText}>
        {label}
      </AppText>
    </Touchable>
  );
}

interface AppSectionHeadProps {
  title: string;
  actionLabel?: string;
  onAction?: () => void;
}

/** The head alone, for lists that draw their own container. */
export function AppSectionHead({ title, actionLabel, onAction }: AppSectionHeadProps) {
  // Unlike the head of `AppSection`, this one does not stack for large texts: title and link share
  // one row.
  return (
    <View style={[styles.head, styles.headAlone]}>
      <Heading style={styles.titles}>
        <AppText style={styles.title}>{title}</AppText>
      </Heading>
      {actionLabel && onAction ? (
        <Touchable
          label={actionLabel}
          feedback="none"
          onPress={onAction}
          style={styles.link}
          pressedStyle={styles.pressed}
        >
          <AppText tone="accent" style={styles.linkText}>
            {actionLabel}
          </AppText>
        </Touchable>
      ) : null}
    </View>
  );
}

/**
 * `titles` takes the width that the action leaves. The chip and the link stop at 60% of the head,
 * so a long label cannot push the title out.
 */
const styles = StyleSheet.create({
  section: { gap: space.md },
  card: { padding: space.lg, borderRadius: radius.lg },
  head: { flexDirection: 'row', alignItems: 'flex-end', gap: space.md, paddingHorizontal: 2 },
  headAlone: { paddingBottom: 10 },
  titles: { flex: 1, minWidth: 0 },
  title: { fontSize: 14, fontWeight: '800', letterSpacing: -0.28 },
  subtitle: { fontSize: 10, marginTop: 2 },
  body: { gap: space.sm },
  more: {
    flexShrink: 0,
    maxWidth: '60%',
    borderRadius: radius.pill,
    borderWidth: 1,
    paddingHorizontal: 10,
    paddingVertical: 5,
  },
  moreText: { fontSize: 11, fontWeight: '700' },
  link: { maxWidth: '60%' },
  linkText: { fontSize: 9, fontWeight: '700' },
  pressed: { opacity: 0.82 },
});
