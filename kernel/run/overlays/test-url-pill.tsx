/*
 * Shows the address in a bordered pill, cut to one line, and on a press hands the whole address to
 * copyAndTell with the text that confirms it.
 */
import { StyleSheet } from 'react-native';
import { RUN_SCREEN_TEXTS } from '@/kernel/i18n/english/run-screen';
import { useTexts } from '@/kernel/i18n/use-texts';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { copyAndTell } from '@/kernel/ui/share/copy-and-tell';
import { AppText } from '@/kernel/ui/text/app-text';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

/** For developers: what is being loaded. */
export function TestUrlPill({ url }: { url: string }) {
  const texts = useTexts(RUN_SCREEN_TEXTS);

  // The colours come from a hook that is called inside the markup. It must run on each render, so
  // no early return may be put above it.
  return (
    <Touchable
      label={texts.copyTestUrl}
      onPress={() => void copyAndTell(url, texts.testUrlCopied)}
      style={[styles.pill, { borderColor: useColors().border }]}
    >
      <AppText size="caption" tone="accent" numberOfLines={1} selectable={false}>
        {`${texts.testUrlPrefix} ${url}`}
      </AppText>
    </Touchable>
  );
}

/**
 * The width ends at 320, so a long address is cut on the screen, while a press still copies all of
 * it.
 */
const styles = StyleSheet.create({
  pill: {
    maxWidth: 320,
    paddingHorizontal: space.md,
    paddingVertical: space.sm,
    borderRadius: radius.lg,
    borderWidth: 1,
  },
});
