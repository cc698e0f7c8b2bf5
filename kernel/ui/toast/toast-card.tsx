/*
 * Draws one toast: a glow, then a body with an optional icon, the message and an optional button.
 * The toast's type picks a pair of accents. Its accent tints the glow, the borders and the ground
 * of the icon, while accentInk derives from the pair a tone for the icon and the button's words. A
 * press goes through act, which lets a toast be answered once.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import type { ColorSet } from '@/kernel/ui/theme/color-sets';
import { accentInk, DANGER_FILL } from '@/kernel/ui/theme/ink';
import { palette } from '@/kernel/ui/theme/palette';
import { type AccentPair, THEME_ACCENTS } from '@/kernel/ui/theme/theme-accents';
import { useColors, useIsDark, useLargeText } from '@/kernel/ui/theme/theme-bridge';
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
  // Only a toast with an action is stacked; without a button nothing needs room beside the words.
  const below = useLargeText() && item.action !== undefined;
  const pair = toastPair(item.type, colors);
  const tint = pair.accent;
  const ink = accentInk(pair, isDark);

  // Holds the id of the toast answered last, not a flag, so a card that is handed another toast
  // can be pressed again. A ref changes at once, where state would let a second quick tap through
  // before the next draw. Ids from showToast start at 1, so 0 matches none of them.
  const answered = useRef(0);

  function act({ onPress }: ToastAction) {
    // The card still takes touches while it leaves.
    if (answered.current === item.id) return;
    answered.current = item.id;
    onLeave(item);
    onPress();
  }

  return (
    <>
      <View
        style={[
          styles.glow,
          {
            borderColor: colorAlpha(tint, isDark ? 0.24 : 0.18),
            boxShadow: `0px 0px 22px ${colorAlpha(tint, isDark ? 0.65 : 0.42)}`,
          },
        ]}
      />
      <View
        style={[
          styles.body,
          below && styles.stacked,
          {
            backgroundColor: colors.surfaceMuted,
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
            <AppIcon name={item.icon} color={ink} size={13} />
          </View>
        )}
        <AppText android_hyphenationFrequency="normal" style={styles.message}>
          {item.message}
        </AppText>
        {item.action && <ToastButton action={item.action} below={below} ink={ink} onPress={act} />}
      </View>
    </>
  );
}

interface ToastButtonProps {
  action: ToastAction;
  /** Under the words instead of beside them. */
  below: boolean;
  ink: string;
  onPress: (action: ToastAction) => void;
}

function ToastButton({ action, below, ink, onPress }: ToastButtonProps) {
  return (
    <Touchable
      label={action.label}
      onPress={() => onPress(action)}
      style={[styles.action, below && styles.actionBelow, { borderColor: colorAlpha(ink, 0.4) }]}
      pressedStyle={styles.actionPressed}
    >
      <AppText style={[styles.actionLabel, { color: ink }]}>{action.label}</AppText>
    </Touchable>
  );
}

/**
 * On light, accentInk returns the soft tone, so mint takes its words from the darker emerald. The
 * same holds for amber below.
 */
const SUCCESS = { accent: palette.mint, accentSoft: THEME_ACCENTS.emerald.accentSoft };
const WARNING = { accent: palette.amber, accentSoft: THEME_ACCENTS.amber.accentSoft };

function toastPair(type: ToastType, colors: ColorSet): AccentPair {
  if (type === 'success') return SUCCESS;
  if (type === 'warning') return WARNING;
  // Info uses the theme's own colours, which already carry both accents.
  return type === 'error' ? { accent: colors.danger, accentSoft: DANGER_FILL } : colors;
}
