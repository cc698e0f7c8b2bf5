import { Pressable, View } from 'react-native';
import { hapticLight } from '@/kernel/platform/haptics';
import { a11yButton } from '@/kernel/ui/a11y/a11y-props';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import type { ColorSet } from '@/kernel/ui/theme/color-sets';
import { palette } from '@/kernel/ui/theme/palette';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import type { ToastAction, ToastItem, ToastType } from './toast-queue';
import { toastStyles as styles } from './toast-styles';

interface ToastCardProps {
  item: ToastItem;
  /** Called before the action of the toast runs. */
  onLeave: (item: ToastItem) => void;
}

export function ToastCard({ item, onLeave }: ToastCardProps) {
  const colors = useColors();
  const isDark = useIsDark();
  const tint = toastTint(item.type, colors);

  function act({ onPress }: ToastAction) {
    hapticLight();
    onLeave(item);
    onPress();
  }

  return (
    <>
      <View
        style={[
          styles.glow,
          {
            backgroundColor: colorAlpha(tint, isDark ? 0.14 : 0.1),
            borderColor: colorAlpha(tint, isDark ? 0.24 : 0.18),
            boxShadow: `0px 0px 22px ${colorAlpha(tint, isDark ? 0.65 : 0.42)}`,
          },
        ]}
      />
      <View
        style={[
          styles.body,
          {
            backgroundColor: colorAlpha(colors.surfaceMuted, 0.94),
            borderColor: colorAlpha(tint, 0.32),
          },
        ]}
      >
        {item.icon && (
          <View
            style={[
              styles.orb,
              { backgroundColor: colorAlpha(tint, 0.16), borderColor: colorAlpha(tint, 0.28) },
            ]}
          >
            <AppIcon name={item.icon} color={tint} size={13} />
          </View>
        )}
        <AppText android_hyphenationFrequency="normal" style={styles.message}>
          {item.message}
        </AppText>
        {item.action && <ToastButton action={item.action} tint={tint} onPress={act} />}
      </View>
    </>
  );
}

interface ToastButtonProps {
  action: ToastAction;
  tint: string;
  onPress: (action: ToastAction) => void;
}

function ToastButton({ action, tint, onPress }: ToastButtonProps) {
  return (
    <Pressable
      {...a11yButton(action.label)}
      onPress={() => onPress(action)}
      hitSlop={10}
      style={({ pressed }) => [
        styles.action,
        { borderColor: colorAlpha(tint, 0.4) },
        pressed && styles.actionPressed,
      ]}
    >
      <AppText style={[styles.actionLabel, { color: tint }]}>{action.label}</AppText>
    </Pressable>
  );
}

function toastTint(type: ToastType, { accent, danger }: ColorSet): string {
  if (type === 'success') return palette.mint;
  if (type === 'warning') return palette.amber;
  return type === 'error' ? danger : accent;
}
