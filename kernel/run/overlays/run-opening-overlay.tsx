/*
 * Covers the stage with one of two looks, chosen by slow. At first there is a spinner with the
 * app's title and summary; once slow is set, the spinner gives way to an explanation, a retry and
 * a way back. It keeps no timer and decides nothing itself: RunStateOverlays sets slow both for a
 * long wait and for a page that gave no answer.
 */
import { StyleSheet, View } from 'react-native';
import { useAppChannel } from '@/kernel/hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { catalogName } from '@/kernel/run/catalog-texts';
import type { RunLaunch } from '@/kernel/run/launch/launch-run';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { Heading } from '@/kernel/ui/layout/heading';
import { AppSpinner } from '@/kernel/ui/progress/app-spinner';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';
import { TestUrlPill } from './test-url-pill';
import { WayBackButton } from './way-back-button';

interface RunOpeningOverlayProps {
  /**
   * May still be null while the run is being planned, so nothing below can count on a launch being
   * there.
   */
  launch: RunLaunch | null;
  /** It has taken so long that the user gets a way on. */
  slow: boolean;
  title: string;
  summary?: string | null;
  returnOrigin: string;
  onRetry: () => void;
}

/** Lies over the stage until the app's page is there. */
export function RunOpeningOverlay({
  launch,
  slow,
  title,
  summary,
  returnOrigin,
  onRetry,
}: RunOpeningOverlayProps) {
  const { apps } = useTexts();
  const isDev = useAppChannel() === 'dev';
  // Not each kind of launch has a url, so the property is tested for before it is read. The
  // address is shown on the dev channel only.
  const url = launch && 'url' in launch ? launch.url : '';
  // The slow text takes the place of the summary. An app without a summary has no caption until
  // then.
  const caption = slow ? apps.slowBody : summary;

  // At 0.95 the background lets a trace of the stage through. When slow, the heading prefers the
  // name that catalogName finds for the launch and falls back to a general title.
  return (
    <View style={[styles.overlay, { backgroundColor: colorAlpha(useColors().bg, 0.95) }]}>
      {!slow && <AppSpinner label={apps.opening} />}
      <Heading>
        <AppText size="heading" style={styles.title}>
          {slow ? (catalogName(launch) ?? apps.slowTitle) : title}
        </AppText>
      </Heading>
      {caption && (
        <AppText tone="muted" style={styles.centred}>
          {caption}
        </AppText>
      )}
      {isDev && url && <TestUrlPill url={url} />}
      {slow && (
        <View style={styles.actions}>
          <AppButton feedback="light" label={apps.slowRetry} onPress={onRetry} />
          <WayBackButton returnOrigin={returnOrigin} variant="ghost" />
        </View>
      )}
    </View>
  );
}

/**
 * The fill takes the overlay out of the layout, so it lies over the stage without moving it. The
 * buttons use the full width up to 320.
 */
const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.md,
    padding: space.xxl,
  },
  title: { fontWeight: '700', textAlign: 'center' },
  centred: { textAlign: 'center' },
  actions: { width: '100%', maxWidth: 320, gap: space.md, marginTop: space.sm },
});
