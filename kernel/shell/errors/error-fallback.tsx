/*
 * Draws the screen that replaces a failed tree: the message, a report to copy or unfold, and two
 * ways out. Once mounted, it closes the surfaces that were left open. Both ways out go through
 * `useWayOn`, which asks for an address and calls `onRetry` only when the path has arrived there.
 * Until the parent then stops drawing it, this view stays.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { CopyTree } from '@/kernel/i18n/copy-types';
import { textsNow } from '@/kernel/i18n/texts';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { copyText } from '@/kernel/ui/share/clipboard';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { font, radius, space } from '@/kernel/ui/theme/tokens';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { ToastHost } from '@/kernel/ui/toast/toast-host';
import { errorParts, formatErrorReport } from './error-report';
import { resetSurfaces } from './reset-surfaces';
import { useWayOn } from './use-way-on';

interface ErrorFallbackViewProps {
  /**
   * Whatever was thrown, not necessarily an Error; `errorParts` gives an empty object for the
   * rest.
   */
  error: unknown;
  /**
   * Null until React has delivered it; the report then leaves out that section.
   */
  componentStack?: string | null;
  copy?: CopyTree;
  /**
   * Must clear the parent's error state. It runs after the address has changed, not at the press
   * itself.
   */
  onRetry: () => void;
}

/** Stands alone: the providers may be what failed, so its texts and colours need none of them. */
export function ErrorFallbackView({
  error,
  componentStack,
  copy,
  onRetry,
}: ErrorFallbackViewProps) {
  const { common } = copy ?? textsNow();
  const colors = useColors();
  const [open, setOpen] = useState(false);
  const { goHome, goAgain } = useWayOn(onRetry);
  // A function, not a value: each call formats anew, so a component stack that arrives after the
  // first draw is included, and the timestamp is that of the call.
  const report = () => formatErrorReport(error, componentStack);

  // An effect, because it changes stores outside this component, which must not happen during a
  // render. `resetSurfaces` catches its own errors and returns nothing, so it can serve as the
  // effect directly.
  useEffect(resetSurfaces, []);

  async function copyReport() {
    // The outcome shows in the `ToastHost` that this view draws for itself, so the message needs
    // no host from the failed tree.
    const copied = await copyText(report());
    if (copied) showToast(common.copyErrorSuccess, { type: 'success' });
    else showToast(common.copyErrorMissed, { type: 'error' });
  }

  // The card cuts the message to three lines; the details hold all of it. A thrown text such as
  // `throw 'x'` has no `message` here, so the card shows the fixed English line instead. The
  // details scroll inside a page that scrolls too, which Android allows only with
  // `nestedScrollEnabled`.
  return (
    <View style={[styles.screen, { backgroundColor: colors.bg }]}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={[styles.badge, { backgroundColor: colorAlpha(colors.danger, 0.14) }]}>
          <AppIcon name="bolt" color={colors.danger} size={30} />
        </View>
        <AppText accessibilityRole="header" style={styles.title}>
          {common.errorTitle}
        </AppText>
        <AppText tone="muted" style={styles.subtitle}>
          {common.errorSubtitle}
        </AppText>
        <View
          style={[styles.card, { backgroundColor: colors.surface, borderColor: colors.border }]}
        >
          <AppText numberOfLines={3} style={[styles.code, { color: colors.danger }]}>
            {errorParts(error).message || 'Unknown runtime error'}
          </AppText>
        </View>
        <TextButton icon="doc" label={common.copyError} onPress={() => void copyReport()} />
        <TextButton
          icon={open ? 'chevronUp' : 'chevronDown'}
          label={open ? common.hideDetails : common.viewDetails}
          onPress={() => setOpen(!open)}
        />
        {open && (
          <ScrollView
            nestedScrollEnabled
            style={[
              styles.card,
              styles.details,
              { backgroundColor: colors.surface, borderColor: colors.border },
            ]}
          >
            <AppText selectable tone="muted" style={styles.code}>
              {report()}
            </AppText>
          </ScrollView>
        )}
        <View style={styles.actions}>
          <View style={styles.action}>
            <AppButton label={common.backHome} variant="ghost" feedback="light" onPress={goHome} />
          </View>
          <View style={styles.action}>
            <AppButton label={common.retry} feedback="light" onPress={goAgain} />
          </View>
        </View>
      </ScrollView>
      <ToastHost />
    </View>
  );
}

interface TextButtonProps {
  icon: AppIconName;
  label: string;
  onPress: () => void;
}

/**
 * The label goes both to `Touchable` and into the drawn text, so the two cannot differ.
 */
function TextButton({ icon, label, onPress }: TextButtonProps) {
  return (
    <Touchable
      label={label}
      onPress={onPress}
      repeats
      style={styles.textButton}
      pressedStyle={styles.pressed}
    >
      <AppIcon name={icon} size={16} />
      <AppText tone="accent" style={styles.textButtonLabel}>
        {label}
      </AppText>
    </Touchable>
  );
}

/**
 * `flexGrow` on `content` centres a short page and still lets a long one scroll. `details` must
 * follow `card` in the style list, for its zero margin to win; its height limit keeps a long stack
 * from pushing the buttons far down.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.sm,
    paddingHorizontal: space.xl,
    paddingVertical: space.xxl * 2,
  },
  badge: {
    width: 72,
    height: 72,
    marginBottom: space.sm,
    borderRadius: radius.pill,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { fontSize: 22, fontWeight: '700', textAlign: 'center' },
  subtitle: { maxWidth: 340, lineHeight: 22, textAlign: 'center' },
  card: {
    width: '100%',
    maxWidth: 440,
    marginTop: space.sm,
    padding: space.md,
    borderWidth: 1,
    borderRadius: radius.sm,
  },
  details: { flexGrow: 0, maxHeight: 160, marginTop: 0 },
  code: { fontFamily: 'monospace', fontSize: font.caption, lineHeight: 18 },
  textButton: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    minHeight: 44,
    paddingHorizontal: space.md,
  },
  textButtonLabel: { fontWeight: '600' },
  pressed: { opacity: 0.7 },
  actions: {
    flexDirection: 'row',
    gap: space.md,
    width: '100%',
    maxWidth: 440,
    marginTop: space.lg,
  },
  action: { flex: 1 },
});
