/*
 * Draws the line above a text: its title, and a button that copies the text. The head passes the
 * text and an optional label on to the capsule, which can also be used alone and draws nothing for
 * a blank text.
 */
import { StyleSheet, View } from 'react-native';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { useTexts } from '@/kernel/i18n/use-texts';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { copyAndTell } from '@/kernel/ui/share/copy-and-tell';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface JobTextHeadProps {
  title: string;
  /** What the button copies. */
  text: string;
  /**
   * Replaces the usual copy label, both in the visible words and in the button's accessible name.
   */
  copyLabel?: string;
}

export function JobTextHead({ title, text, copyLabel }: JobTextHeadProps) {
  return (
    <View style={styles.row}>
      <AppText size="caption" tone="muted" style={styles.title}>
        {title}
      </AppText>
      <CopyCapsule text={text} label={copyLabel} />
    </View>
  );
}

/** Without a text there is nothing to copy, and no button. */
export function CopyCapsule({ text, label }: { text: string; label?: string }) {
  // The hooks stand before the early return because they must run in the same order on each
  // render, even when the text turns blank.
  const { job } = useTexts(CREATION_TEXTS);
  const { border, surfaceMuted, textMuted } = useColors();
  // The trimmed text is what gets tested and copied, so " a " is copied as "a".
  const words = text.trim();
  if (words === '') return null;

  return (
    <Touchable
      label={label ?? job.copyClip}
      onPress={() => void copyAndTell(words, job.copied)}
      style={[
        styles.capsule,
        { borderColor: border, backgroundColor: colorAlpha(surfaceMuted, 0.8) },
      ]}
    >
      <AppIcon name="copy" size={12} color={textMuted} />
      <AppText size="caption" tone="muted" selectable={false}>
        {label ?? job.copyClip}
      </AppText>
    </Touchable>
  );
}

/**
 * A long title gives way to the capsule: it may shrink to nothing, while the capsule keeps its
 * width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  title: { flex: 1, minWidth: 0 },
  capsule: {
    flexShrink: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    paddingHorizontal: space.sm,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: radius.pill,
  },
});
