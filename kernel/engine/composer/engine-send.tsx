/*
 * Draws one of two buttons by the busy flag: the shared send button while nothing is under way,
 * and an accent-tinted pill that stops the work once something is. It holds no state, so the
 * caller decides when they swap and does the actual sending and stopping.
 */
import { StyleSheet } from 'react-native';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppSendButton } from '@/kernel/ui/buttons/app-send-button';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface EngineSendProps {
  busy: boolean;
  onPress: () => void;
  onStop: () => void;
}

/** Sends, or stops what is on its way. */
export function EngineSend({ busy, onPress, onStop }: EngineSendProps) {
  const { send, stop } = useTexts().common;
  const { accent } = useColors();
  // The early return puts just one of the buttons on screen, so a press while busy can reach
  // onStop but not onPress.
  if (!busy) return <AppSendButton label={send} onPress={onPress} />;
  return (
    <Touchable
      label={stop}
      onPress={onStop}
      style={[
        styles.stop,
        { borderColor: colorAlpha(accent, 0.4), backgroundColor: colorAlpha(accent, 0.12) },
      ]}
    >
      <AppText size="caption" tone="accent" selectable={false} style={styles.label}>
        {stop}
      </AppText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  stop: {
    minWidth: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.md,
    borderWidth: 1,
    borderRadius: radius.pill,
  },
  label: { fontWeight: '700' },
});
