/** For hosts on HarmonyOS that show an app as a card. @public */

import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { launchHarmonyMicroApp } from './launch-container';
import { resolveMicroAppMeta } from './launcher-meta';

/**
 * Each field may be left out, since `resolveMicroAppMeta` fills the gaps. A `url` given here wins
 * over the page known for the app.
 */
interface MicroAppNativeLauncherCardProps {
  appId?: string;
  title?: string;
  url?: string;
  /** The app was opened without a touch. */
  onAutoLaunch?: () => void;
}

/**
 * The wait leaves time to cancel: a card that is removed within these 150 ms opens nothing.
 */
const AUTO_LAUNCH_MS = 150;

/** Opens an app in the system's container by itself, and offers it once more to those who come back. */
export function MicroAppNativeLauncherCard({
  appId,
  title,
  url,
  onAutoLaunch,
}: MicroAppNativeLauncherCardProps) {
  const { apps } = useTexts();
  const { surface, border, accent } = useColors();
  // The translated texts are used only where neither the caller nor a matching starter app has
  // one. `cdnUrl` is "" when there is an id but no page is known for it.
  const meta = resolveMicroAppMeta(appId, title, url, {
    title: apps.launcherUniversalTitle,
    subtitle: apps.launcherUniversalSubtitle,
    domain: apps.launcherDefaultDomain,
  });
  const { cdnUrl, title: shownTitle } = meta;
  // The promise can be dropped because the launch never fails. If the system refuses, the card
  // simply stays with its buttons. The launch also gives the haptic itself, once the page has
  // passed its checks.
  const open = (external = false) => void launchHarmonyMicroApp(cdnUrl, shownTitle, external);

  // Reads the newest `onAutoLaunch` without making it a dependency. Otherwise a parent that passes
  // a new function on each render would restart the timer each time.
  const launched = useEffectEvent(() => onAutoLaunch?.());
  useEffect(() => {
    const timer = setTimeout(() => {
      void launchHarmonyMicroApp(cdnUrl, shownTitle);
      launched();
    }, AUTO_LAUNCH_MS);
    // Runs on unmount and also when the page or title changes, so a pending launch never uses old
    // values. A change after the launch starts a new timer, and with it another launch.
    return () => clearTimeout(timer);
  }, [cdnUrl, shownTitle]);

  return (
    <View
      style={[
        styles.card,
        { backgroundColor: colorAlpha(surface, 0.7), borderColor: colorAlpha(border, 0.5) },
      ]}
    >
      <View
        style={[
          styles.badge,
          { backgroundColor: colorAlpha(accent, 0.15), borderColor: colorAlpha(accent, 0.3) },
        ]}
      >
        <AppText size="caption" tone="accent" style={styles.bold}>
          {`${meta.domainLabel} · ${apps.launcherUniversalArch}`}
        </AppText>
      </View>
      <AppText size="title" style={[styles.bold, styles.centred]}>
        {shownTitle}
      </AppText>
      <AppText size="caption" tone="muted" style={styles.centred}>
        {meta.subtitle}
      </AppText>
      <View style={styles.buttons}>
        <AppButton feedback="none" label={apps.launcherEnterApp} onPress={() => open()} />
        <AppButton
          variant="ghost"
          feedback="none"
          label={apps.launcherOpenInBrowser}
          onPress={() => open(true)}
        />
      </View>
    </View>
  );
}

/**
 * Only what does not depend on the theme stands here; the colors are added at render, so that they
 * follow `useColors`.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: space.md,
    padding: space.xl,
    borderWidth: 1,
    borderRadius: radius.lg,
  },
  badge: {
    paddingHorizontal: space.md,
    paddingVertical: space.xs,
    borderWidth: 1,
    borderRadius: radius.pill,
  },
  bold: { fontWeight: '700' },
  centred: { textAlign: 'center' },
  buttons: { alignSelf: 'stretch', gap: space.sm },
});
