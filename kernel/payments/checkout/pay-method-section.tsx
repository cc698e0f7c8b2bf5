/** For checkouts that name who takes the payment. @public */

import { StyleSheet, View } from 'react-native';
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CHECKOUT_TEXTS } from '@/kernel/i18n/english/checkout';
import { storeSurface } from '@/kernel/platform/store-surface';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import type { ColorSet } from '@/kernel/ui/theme/color-sets';
import { radius, space } from '@/kernel/ui/theme/tokens';

/**
 * Made by resolvePayChannel and handed by the caller to PayMethodSection.
 */
interface PayChannelLook {
  label: string;
  icon: AppIconName;
  color: string;
}

/** Who takes the payment on this device. */
export function resolvePayChannel(pay: TextsOf<typeof CHECKOUT_TEXTS>['pay']): PayChannelLook {
  // The keys are the values that storeSurface() gives, so a new surface needs its row here. The
  // labels come from the texts passed in, which is why the table is built on each call.
  const looks = {
    ios_app: { label: pay.methodApple, color: '#A78BFA' },
    android_app: { label: pay.methodGoogle, color: '#10B981' },
    web: { label: pay.methodAntom, color: '#8B5CF6' },
  };
  // The row is spread last, so an icon of its own would replace the shared one.
  return { icon: 'spark', ...looks[storeSurface()] };
}

interface PayMethodSectionProps {
  label: string;
  paidViaText: string;
  channel: PayChannelLook;
  palette: ColorSet;
}

/**
 * Shows what it is given and takes no press. The channel lends its icon and colour, but its label
 * is not drawn: the name has to be part of paidViaText.
 */
export function PayMethodSection({ label, paidViaText, channel, palette }: PayMethodSectionProps) {
  // The row's ground is a faint wash of the text colour, so it follows whichever palette is
  // passed.
  const { text, textMuted, border } = palette;
  return (
    <View style={styles.section}>
      <AppText size="caption" style={{ color: textMuted }}>
        {label}
      </AppText>
      <View style={[styles.row, { borderColor: border, backgroundColor: colorAlpha(text, 0.04) }]}>
        <AppIcon name={channel.icon} size={16} color={channel.color} />
        <AppText numberOfLines={1} style={[styles.words, { color: text }]}>
          {paidViaText}
        </AppText>
      </View>
    </View>
  );
}

/**
 * The words may shrink, so a long line is cut at the row's edge instead of running past it.
 */
const styles = StyleSheet.create({
  section: { gap: space.sm },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    padding: space.md,
    borderWidth: 1,
    borderRadius: radius.md,
  },
  words: { flexShrink: 1 },
});
