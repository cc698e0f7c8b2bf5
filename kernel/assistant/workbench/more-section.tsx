/*
 * Lays out two groups in a scrolling view: switches for the floating button and the haptics, and
 * some paragraphs about the assistant. It holds no state of its own. Each switch shows what one
 * hook reads and hands a change to the setter from another, so its position follows the app's
 * setting and not the tap itself.
 */
import { StyleSheet, View } from 'react-native';
import {
  useFabVisible,
  useHapticEnabled,
  useSetFabVisible,
  useSetHapticEnabled,
} from '@/kernel/hooks';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useModuleOn } from '@/kernel/modules/module-gate';
import { AppDivider } from '@/kernel/ui/layout/app-divider';
import { AppScroll } from '@/kernel/ui/layout/app-scroll';
import { AppSectionHead } from '@/kernel/ui/layout/app-section';
import { SettingsSwitchRow } from '@/kernel/ui/rows/switch-row';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

/** How the assistant is reached and felt, and what to know about it. */
export function AssistantMoreSection() {
  const texts = useTexts(ASSISTANT_TEXTS).moreSection;
  // The module decides whether the button's switch is offered at all. The user's choice is read
  // either way, since hooks can't be skipped, but it isn't shown while the module is off.
  const offersButton = useModuleOn('assistant.fab');
  const showsButton = useFabVisible();
  const setShowsButton = useSetFabVisible();
  const isHaptic = useHapticEnabled();
  const setHaptic = useSetHapticEnabled();
  // Both cards share this look, which follows the colors and the dark mode.
  const look = cardLook(useColors(), useIsDark());
  // The divider belongs to the first switch and goes with it, otherwise the haptics row would
  // begin with a line above it. The paragraphs serve as their own keys, so no two of them may have
  // the same text.
  return (
    <AppScroll contentContainerStyle={styles.groups}>
      <View style={styles.group}>
        <AppSectionHead title={texts.prefsTitle} />
        <View style={[styles.card, look]}>
          {offersButton && (
            <>
              <SettingsSwitchRow
                label={texts.fabLabel}
                hint={texts.fabHint}
                value={showsButton}
                onValueChange={setShowsButton}
              />
              <AppDivider />
            </>
          )}
          <SettingsSwitchRow
            label={texts.hapticLabel}
            hint={texts.hapticHint}
            value={isHaptic}
            onValueChange={setHaptic}
          />
        </View>
      </View>
      <View style={styles.group}>
        <AppSectionHead title={texts.aboutTitle} />
        <View style={[styles.about, look]}>
          {texts.aboutBody.map((paragraph) => (
            <AppText key={paragraph} size="caption" tone="muted">
              {paragraph}
            </AppText>
          ))}
        </View>
      </View>
    </AppScroll>
  );
}

/**
 * Only `about` has padding, because it holds bare text that would otherwise touch the edge of the
 * card.
 */
const styles = StyleSheet.create({
  groups: { gap: space.lg },
  group: { gap: space.sm },
  card: { borderRadius: radius.md },
  about: {
    gap: space.sm,
    paddingHorizontal: space.lg,
    paddingVertical: space.md,
    borderRadius: radius.md,
  },
});
