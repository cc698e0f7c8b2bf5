/*
 * Draws the top of a message preview: tag, title, a line of facts and the copy button. The facts
 * are the time and the length of the texts, and each is left out when it has nothing to say. The
 * texts come from the owner already in plain form, so what is counted is also what is copied.
 */
import { StyleSheet, View } from 'react-native';
import type { MessagePreview } from '@/kernel/assistant/history/history-records';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { FeedTag } from '@/kernel/ui/feed/feed-tag';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { Heading } from '@/kernel/ui/layout/heading';
import { copyAndTell } from '@/kernel/ui/share/copy-and-tell';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface PreviewHeaderProps {
  preview: MessagePreview;
  /**
   * Set when title and time already stand above, so both are left out here.
   */
  named?: boolean;
  /** What there is to read, and to copy. */
  texts: readonly string[];
  /**
   * Replaces the copying altogether, its message to the user included.
   */
  onCopy?: () => void;
}

export function PreviewHeader({ preview, named = false, texts, onCopy }: PreviewHeaderProps) {
  const { common } = useTexts();
  const { assistant } = useTexts(ASSISTANT_TEXTS);
  const { border, surfaceMuted, textMuted } = useColors();
  // A blank title gives way to the general one, which is also what gets copied when there is no
  // text.
  const title = preview.title.trim() || assistant.previewTitle;
  const stamp = named ? '' : preview.stamp.trim();
  // Joined without a gap, so that the separator is not counted: 'Hi' and 'Hello' make 7, though
  // the copied text has a blank line between them. The count is in UTF-16 units, so an emoji may
  // count as two or more.
  const length = texts.join('').length;
  // An empty stamp or a length of 0 leaves a falsy entry, which the filter removes. If both are
  // gone the whole row goes, and the dot appears only between two facts.
  const facts = [
    stamp && assistant.createdTimeWithStamp(stamp),
    length > 0 && interpolate(assistant.charCount, { count: length }),
  ].filter(Boolean);

  return (
    <View style={styles.row}>
      <View style={styles.words}>
        {preview.tag && <FeedTag text={preview.tag} color={preview.tagColor} />}
        {!named && (
          <Heading>
            <AppText size="heading" style={styles.bold}>
              {title}
            </AppText>
          </Heading>
        )}
        {facts.length > 0 && (
          <View style={styles.facts}>
            {stamp !== '' && <AppIcon name="clock" size={11} color={textMuted} />}
            <AppText size="caption" tone="muted" style={styles.fact}>
              {facts.join(' · ')}
            </AppText>
          </View>
        )}
      </View>
      <Touchable
        label={common.copy}
        onPress={onCopy ?? (() => void copyAndTell(texts.join('\n\n') || title))}
        style={[
          styles.copy,
          { borderColor: border, backgroundColor: colorAlpha(surfaceMuted, 0.8) },
        ]}
      >
        <AppIcon name="copy" size={12} color={textMuted} />
        <AppText size="caption" tone="muted" selectable={false}>
          {common.copy}
        </AppText>
      </Touchable>
    </View>
  );
}

/**
 * The words may shrink and the copy button may not, so a long title wraps beside the button
 * instead of squeezing it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: space.sm },
  words: { flex: 1, minWidth: 0, gap: space.xs },
  bold: { fontWeight: '700' },
  facts: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  fact: { flexShrink: 1 },
  copy: {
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
