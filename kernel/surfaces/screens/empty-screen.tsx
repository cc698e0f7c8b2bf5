/*
 * Draws a centred placeholder: an icon on a tinted tile, a heading, a line of text and, when
 * children are given, a block below for what to do next. Texts that the caller leaves out are
 * filled in from the common ones, so an icon alone is enough to draw it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { Heading } from '@/kernel/ui/layout/heading';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface EmptyScreenProps {
  icon: AppIconName;
  /** Where one is. A sheet says so in its own header. */
  title?: string;
  /**
   * Without it, a titled screen shows the common empty title here, because its heading is already
   * taken. With neither given, heading and body are the two common texts.
   */
  body?: string;
  /** The way on. */
  children?: ReactNode;
}

/** Fills a screen, or the body of a sheet, that has nothing to show yet. */
export function EmptyScreen({ icon, title, body, children }: EmptyScreenProps) {
  const { common } = useTexts();
  // The icon has this colour in full and its tile the same at 0.14 opacity, so both follow the
  // theme together.
  const accent = accentInk(useColors(), useIsDark());
  return (
    <View style={styles.screen}>
      <View style={[styles.tile, { backgroundColor: colorAlpha(accent, 0.14) }]}>
        <AppIcon name={icon} weight="line" size={28} color={accent} />
      </View>
      <Heading style={styles.heading}>
        <AppText size="heading" style={styles.title}>
          {title ?? common.emptyTitle}
        </AppText>
      </Heading>
      <AppText tone="muted" style={styles.body}>
        {body ?? (title ? common.emptyTitle : common.emptyBody)}
      </AppText>
      {children && <View style={styles.wayOn}>{children}</View>}
    </View>
  );
}

/**
 * The screen grows into spare height but keeps the height of its content, and the block for
 * children stops widening at 320.
 */
const styles = StyleSheet.create({
  screen: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.sm,
    padding: space.xxl,
  },
  tile: {
    width: 64,
    height: 64,
    marginBottom: space.sm,
    borderRadius: radius.lg,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // An e-mail address may be one word, wider than the screen.
  heading: { maxWidth: '100%' },
  title: { fontWeight: '700', textAlign: 'center' },
  body: { textAlign: 'center' },
  wayOn: { width: '100%', maxWidth: 320, gap: space.md, marginTop: space.lg },
});
