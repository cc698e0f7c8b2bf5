/*
 * Fills the place of an empty list with an icon, a title, a body and up to three buttons. Missing
 * texts come from the shared ones, while an empty string leaves its part out. A button needs
 * something to call as well as its label. The retry button gets its busy state from `useRetry`,
 * which follows the promise the owner returns.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTexts } from '@/kernel/i18n/use-texts';
import { IconDisc } from '@/kernel/ui/icons/icon-disc';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { Heading } from '@/kernel/ui/layout/heading';
import { useLatestRun } from '@/kernel/ui/state/use-latest-run';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { PanelButton } from './panel-button';

interface SignedEmptyProps {
  title?: string | null;
  body?: string | null;
  icon?: AppIconName | null;
  actionLabel?: string | null;
  /** What a screen reader says for it. */
  actionReading?: string;
  /**
   * Without it no action button is drawn, even though its label has a common text to fall back on.
   */
  onAction?: () => void;
  /**
   * Has no common text to fall back on: the button needs both this and `onAlt`.
   */
  altLabel?: string | null;
  onAlt?: () => void;
  /** A promise keeps the retry button busy until it settles. */
  onRetry?: () => unknown;
}

/** In the place of a list with nothing in it: why, and the way on. An empty text shows none. */
export function SignedEmpty({
  title,
  body,
  icon,
  actionLabel,
  actionReading,
  onAction,
  altLabel,
  onAlt,
  onRetry,
}: SignedEmptyProps) {
  const { common, surface } = useTexts();
  const { busy, retry } = useRetry(onRetry);
  // `??` and not `||`: an empty title has to survive here, so that the check below can leave the
  // heading out.
  const shownTitle = title ?? surface.emptyTitle;
  const shownBody = body ?? surface.emptyBody;
  const action = actionLabel ?? surface.goCreate;

  return (
    <View style={[styles.panel, cardLook(useColors(), useIsDark()), styles.hairline]}>
      <IconDisc icon={icon ?? 'spark'} />
      {shownTitle ? (
        <Heading style={styles.wide}>
          <AppText style={styles.title}>{shownTitle}</AppText>
        </Heading>
      ) : null}
      {shownBody ? (
        <AppText tone="muted" style={styles.body}>
          {shownBody}
        </AppText>
      ) : null}
      <View style={styles.buttons}>
        {action && onAction ? (
          <PanelButton primary label={action} reading={actionReading} onPress={onAction} />
        ) : null}
        {onRetry ? (
          <PanelButton label={busy ? common.retrying : common.retry} busy={busy} onPress={retry} />
        ) : null}
        {altLabel && onAlt ? <PanelButton label={altLabel} onPress={onAlt} /> : null}
      </View>
    </View>
  );
}

/**
 * Runs the owner's retry and tells whether its answer is still awaited. `busy` changes the label
 * and blocks further presses until then.
 */
function useRetry(onRetry: (() => unknown) | undefined) {
  const [busy, setBusy] = useState(false);
  const run = useLatestRun();
  const retry = () => {
    // Keeps a second attempt from starting while one is awaited.
    if (busy || !onRetry) return;
    // Called before `busy` is set: if it throws at once, the button is not left busy.
    const result = onRetry();
    // Nothing came back to wait for, so the button never turns busy and can be pressed again at
    // once.
    if (result === undefined || result === null) return;
    // Passed twice below, so that a failed attempt frees the button just as a successful one does.
    const rest = () => setBusy(false);
    setBusy(true);
    // The attempt has already started; the function only hands over its result and doesn't call
    // `onRetry` again.
    void run(() => result, rest, rest);
  };
  return { busy, retry };
}

const styles = StyleSheet.create({
  panel: { gap: space.sm, padding: space.lg, borderRadius: radius.md },
  hairline: { borderWidth: StyleSheet.hairlineWidth },
  wide: { width: '100%' },
  title: { fontSize: 16, fontWeight: '700' },
  body: { fontSize: 13, lineHeight: 20 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm, marginTop: space.xs },
});
