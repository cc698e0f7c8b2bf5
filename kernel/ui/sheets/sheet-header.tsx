/*
 * Lays out the head of a sheet: the handle, then a row with an optional back pill, the title block
 * and an optional close button. It keeps no state; `SheetPanel` hands in the texts, colours and
 * callbacks, and each press goes straight back to one of them. The outer view carries the grip
 * handlers, so a drag may begin anywhere in the head, not just on the handle.
 */
import type { ReactNode } from 'react';
import { type GestureResponderHandlers, View } from 'react-native';
import type { CopyTree } from '@/kernel/i18n/copy-types';
import { getLocaleMeta } from '@/kernel/i18n/locale';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { AppCloseButton } from '@/kernel/ui/buttons/app-close-button';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { Heading } from '@/kernel/ui/layout/heading';
import { AppText } from '@/kernel/ui/text/app-text';
import type { ColorSet } from '@/kernel/ui/theme/color-sets';
import { SheetHandle } from './sheet-handle';
import { sheetStyles as styles } from './sheet-styles';

interface SheetHeaderProps {
  /** A sheet that hangs from the top has its handle at its other end. */
  isTop: boolean;
  /**
   * Only marks that the touch began here; the handlers on the whole panel then follow the finger.
   */
  panHandlers?: GestureResponderHandlers;
  onTap: () => void;
  /**
   * The pill exists only when this is given. It is separate from `onClose`, so a sheet can offer a
   * step back and a way out side by side.
   */
  onBack?: () => void;
  backLabel?: string;
  title: string;
  subtitle?: string | null;
  /** The title is never cut, since it is what a yes is given to. */
  isQuestion: boolean;
  showCloseButton: boolean;
  onClose: () => void;
  palette: ColorSet;
  copy: CopyTree;
  /** In place of all but the handle. */
  children?: ReactNode;
}

/**
 * Children replace the row unless they are null or undefined; even `false` would replace it and
 * leave the handle alone.
 */
export function SheetHeader({
  isTop,
  panHandlers,
  onTap,
  onBack,
  backLabel,
  title,
  subtitle,
  isQuestion,
  showCloseButton,
  onClose,
  palette,
  copy: { common },
  children,
}: SheetHeaderProps) {
  // An empty label falls back to the common one too, since the pill shows this text and also gives
  // it to screen readers.
  const back = backLabel || common.back;
  // Both lines on one side, also where one of them holds the name of something in other letters.
  const side = getLocaleMeta(useLocale()).dir === 'rtl' && styles.rightSide;
  return (
    <View style={styles.grab} {...panHandlers}>
      {!isTop && <SheetHandle label={common.close} color={palette.textMuted} onTap={onTap} />}
      {children ?? (
        <View style={styles.header}>
          {onBack && (
            <Touchable
              label={back}
              feedback="none"
              onPress={onBack}
              style={[styles.back, { borderColor: palette.border }]}
              pressedStyle={styles.backPressed}
            >
              <AppText size="caption" tone="accent" numberOfLines={1}>
                {back}
              </AppText>
            </Touchable>
          )}
          <View style={styles.headerCopy}>
            <Heading>
              <AppText
                size="heading"
                numberOfLines={isQuestion ? undefined : 2}
                android_hyphenationFrequency="normal"
                style={[styles.title, side]}
              >
                {title}
              </AppText>
            </Heading>
            {subtitle ? (
              <AppText size="caption" tone="muted" numberOfLines={2} style={side}>
                {subtitle}
              </AppText>
            ) : null}
          </View>
          {showCloseButton && <AppCloseButton label={common.close} onPress={onClose} />}
        </View>
      )}
    </View>
  );
}
