/*
 * Lays out one reel at a given height: a framed stage on top, then title and line, then the button
 * that opens the real app. Only the page that is on mounts the running stage; the others show a
 * badge in the same frame. Scrolling and the choice of the current reel are left to the caller,
 * which tells its decision through isOn and onNext.
 */
import { StyleSheet, View } from 'react-native';
import { MicroAppBadge } from '@/kernel/apps/badge/micro-app-badge';
import { openApp } from '@/kernel/apps/open-app';
import { REELS_TEXTS } from '@/kernel/i18n/english/reels';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppIconButton } from '@/kernel/ui/buttons/app-icon-button';
import { Heading } from '@/kernel/ui/layout/heading';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import type { Reel } from './reel-rows';
import { ReelStage } from './reel-stage';

interface ReelPageProps {
  reel: Reel;
  /**
   * Fixes the height of the whole page. The frame takes what the texts, the button and the gaps
   * leave over.
   */
  height: number;
  /** The app runs; the others wait with their picture. */
  isOn: boolean;
  /** Not there after the last one. */
  onNext?: () => void;
}

/** An app at work, what it is, and the way into it. */
export function ReelPage({ reel, height, isOn, onNext }: ReelPageProps) {
  // The label is renamed because the imported function that opens the app has the same name.
  const { openApp: openLabel, nextApp } = useTexts(REELS_TEXTS);
  const look = cardLook(useColors(), useIsDark());
  const { appId, title, line } = reel;
  return (
    <View style={[styles.page, { height }]}>
      <View style={[styles.frame, look]}>
        {isOn ? (
          <ReelStage reel={reel} />
        ) : (
          <View style={styles.waiting}>
            <MicroAppBadge appId={appId} title={title} size={72} showBadge={false} />
          </View>
        )}
      </View>
      <View style={styles.about}>
        <View style={styles.texts}>
          <Heading>
            <AppText size="heading" numberOfLines={1}>
              {title}
            </AppText>
          </Heading>
          <AppText size="caption" tone="muted" numberOfLines={2}>
            {line}
          </AppText>
        </View>
        {onNext && (
          <AppIconButton name="chevronDown" accessibilityLabel={nextApp} onPress={onNext} />
        )}
      </View>
      <AppButton label={openLabel} onPress={() => void openApp(appId, title)} />
    </View>
  );
}

/**
 * The texts may shrink below their natural width through minWidth 0, so a long title is cut to its
 * line and doesn't push the next button out.
 */
const styles = StyleSheet.create({
  page: { gap: space.lg, paddingHorizontal: space.lg, paddingVertical: space.md },
  frame: { flex: 1, borderRadius: radius.lg },
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  about: { flexDirection: 'row', alignItems: 'center', gap: space.md },
  texts: { flex: 1, minWidth: 0, gap: 2 },
});
