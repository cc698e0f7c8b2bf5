/*
 * Draws the outcome of a payment as one centred card. ResultScreen shows Waiting as long as its
 * result is null and Result once there is one; it holds no state and starts no timer, so the
 * caller decides when the card changes and when the screen leaves by itself.
 */
import { StyleSheet, View } from 'react-native';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useScreenBackFallback } from '@/kernel/nav/back-claims';
import { backScreen, replaceScreen } from '@/kernel/nav/go-screen';
import { AppHeader } from '@/kernel/surfaces/header/app-header';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { AppCard } from '@/kernel/ui/layout/app-card';
import { AppScreen } from '@/kernel/ui/layout/app-screen';
import { Heading } from '@/kernel/ui/layout/heading';
import { AppSpinner } from '@/kernel/ui/progress/app-spinner';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';

/**
 * The words come ready for display and already translated; nothing here formats or looks them up.
 */
export interface PaymentResult {
  title: string;
  body: string;
  /** "US$99.00" */
  amount?: string | null;
  icon: AppIconName;
  /** In the accent colour. */
  isDone?: boolean;
}

interface ResultScreenProps {
  /** In the header. */
  title: string;
  /** Said while there is no result. */
  waiting: string;
  /**
   * Null means no answer yet, and also an outcome for which the caller has no card.
   */
  result: PaymentResult | null;
}

/** What became of a payment, in the middle of a screen that leads home. */
export function ResultScreen({ title, waiting, result }: ResultScreenProps) {
  // The same path as for the header's back button and the button on the card. Change all of them
  // together, or the ways out lead to different screens.
  useScreenBackFallback('/');
  return (
    <AppScreen>
      {/* Without the search: the screen leaves by itself, and would take it along. */}
      <AppHeader title={title} onBack={() => backScreen('/')} right={false} />
      <View style={styles.middle}>
        <AppCard style={styles.card}>
          {result ? <Result {...result} /> : <Waiting words={waiting} />}
        </AppCard>
      </View>
    </AppScreen>
  );
}

/**
 * Shares the content style with Result, so the padding and gaps stay the same when one replaces
 * the other.
 */
function Waiting({ words }: { words: string }) {
  return (
    <View style={styles.content}>
      <AppSpinner />
      <AppText tone="muted" style={styles.words}>
        {words}
      </AppText>
    </View>
  );
}

/**
 * An amount that is null, missing or empty takes no line. The test for it ends in an explicit
 * null, because a short-circuit with an empty string could leave bare text inside a View, which
 * React Native may reject.
 */
function Result({ title, body, amount, icon, isDone = false }: PaymentResult) {
  const colors = useColors();
  const { common } = useTexts();
  // Worked out even when isDone is false, since useIsDark is a hook and has to run on each render.
  const accent = accentInk(colors, useIsDark());
  // Colours the icon fully and the badge behind it at 0.12, so the two can't drift apart.
  const ink = isDone ? accent : colors.text;
  return (
    <View style={styles.content}>
      <View style={[styles.badge, { backgroundColor: colorAlpha(ink, 0.12) }]}>
        <AppIcon name={icon} size={28} color={ink} />
      </View>
      <Heading>
        <AppText size="heading" style={[styles.words, styles.title]}>
          {title}
        </AppText>
      </Heading>
      {amount ? <AppText style={[styles.words, styles.title]}>{amount}</AppText> : null}
      <AppText tone="muted" style={styles.words}>
        {body}
      </AppText>
      <View style={styles.wayOn}>
        <AppButton label={common.backHome} feedback="light" onPress={() => replaceScreen('/')} />
      </View>
    </View>
  );
}

/**
 * The badge is a circle because its radius of 32 is half its side of 64. The card fills a narrow
 * screen and stops growing at 360.
 */
const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: space.lg },
  card: { width: '100%', maxWidth: 360 },
  content: { alignItems: 'center', gap: space.md, paddingVertical: space.lg },
  badge: {
    width: 64,
    height: 64,
    borderRadius: 32,
    alignItems: 'center',
    justifyContent: 'center',
  },
  words: { textAlign: 'center' },
  title: { fontWeight: '700' },
  wayOn: { alignSelf: 'stretch', marginTop: space.sm },
});
