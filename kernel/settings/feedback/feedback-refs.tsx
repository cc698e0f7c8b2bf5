/*
 * Lists the references of feedback already sent, each as a line that copies it when pressed. The
 * receipts come from the kept record, newest first, and the only state held here is whether the
 * older ones are unfolded. With three receipts the folded list shows the newest and a line for the
 * 2 others; unfolded it shows all three, a line that copies them together, and the line that folds
 * them again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FEEDBACK_TEXTS } from '@/kernel/i18n/english/feedback';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useValue } from '@/kernel/signals/use-value';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { AppDivider } from '@/kernel/ui/layout/app-divider';
import { copyAndTell, copyOrShow } from '@/kernel/ui/share/copy-and-tell';
import { AppText } from '@/kernel/ui/text/app-text';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';
import { useDayStamps } from '@/kernel/ui/time/use-day-stamps';
import { feedbackReceipts } from './feedback-receipts';
import { feedbackRefsText, withDay } from './feedback-refs-text';

/** By what the user can ask after earlier feedback: the last reference, which unfolds the others. */
export function FeedbackRefs() {
  const texts = useTexts(FEEDBACK_TEXTS);
  const stampOf = useDayStamps(useLocale());
  // A record without a value yet counts as an empty list.
  const receipts = useValue(feedbackReceipts) ?? [];
  const [isWhole, setIsWhole] = useState(false);
  const [newest, ...older] = receipts;
  // Without a receipt there is nothing to show, not even the divider. This return has to stay
  // below the hooks, which must run in the same order at every render.
  if (!newest) return null;

  // One reference is copied bare, without its day. The line for all of them goes through
  // feedbackRefsText, which takes the day from the ISO time and not from the stamp shown on
  // screen.
  const copyOne = (reference: string) => void copyOrShow(reference, texts.refCopied);

  return (
    <View style={styles.refs}>
      <AppDivider />
      <RefLine
        words={withDay(texts.lastRef(newest.reference), stampOf(newest.at, ''))}
        hint={texts.copyRef}
        icon="copy"
        onPress={() => copyOne(newest.reference)}
      />
      {isWhole &&
        older.map(({ reference, at }) => (
          <RefLine
            key={reference}
            words={withDay(reference, stampOf(at, ''))}
            hint={texts.copyRef}
            icon="copy"
            onPress={() => copyOne(reference)}
          />
        ))}
      {isWhole && (
        <RefLine
          words={texts.copyAllRefs}
          icon="clipboard"
          onPress={() =>
            void copyAndTell(feedbackRefsText(receipts), texts.refsCopied(receipts.length))
          }
        />
      )}
      {older.length > 0 && (
        <RefLine
          words={isWhole ? texts.hideRefs : texts.moreRefs(older.length)}
          icon={isWhole ? 'chevronUp' : 'chevronDown'}
          expanded={isWhole}
          onPress={() => setIsWhole(!isWhole)}
        />
      )}
    </View>
  );
}

interface RefLineProps {
  words: string;
  hint?: string;
  icon: AppIconName;
  /**
   * Given only by the line that folds and unfolds; the copying lines leave it out.
   */
  expanded?: boolean;
  onPress: () => void;
}

/**
 * What is left of the props, namely hint, expanded and onPress, goes to Touchable as it is.
 */
function RefLine({ words, icon, ...touchable }: RefLineProps) {
  const { textMuted } = useColors();
  return (
    <Touchable label={words} hitSlop={0} style={styles.line} {...touchable}>
      <AppText size="caption" tone="muted" selectable={false} style={styles.words}>
        {words}
      </AppText>
      <AppIcon name={icon} size={12} color={textMuted} />
    </Touchable>
  );
}

/**
 * The lines stand directly under one another at 44 high, so they need no hitSlop, which would
 * reach into the neighbours. The words take the free width and may shrink, which keeps the icon in
 * the row.
 */
const styles = StyleSheet.create({
  refs: { marginTop: space.xs },
  line: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: space.sm },
  words: { flex: 1, minWidth: 0 },
});
