/*
 * Shows the settings row that opens the feedback sheet, and holds whether that sheet is open. The
 * row's hint comes from two kept records, drafts and receipts, which are watched as signals, so it
 * follows a save or a send without a reload. The sheet stays mounted while it is closed and only
 * its visible flag changes, so the form inside can finish a send after closing.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSessionIdentityKey } from '@/kernel/hooks';
import { FEEDBACK_TEXTS } from '@/kernel/i18n/english/feedback';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useValue } from '@/kernel/signals/use-value';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { PressRow } from '@/kernel/ui/rows/press-row';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius } from '@/kernel/ui/theme/tokens';
import { useDayStamps } from '@/kernel/ui/time/use-day-stamps';
import { draftIn, feedbackDrafts } from './feedback-draft';
import { feedbackReceipts } from './feedback-receipts';
import { withDay } from './feedback-refs-text';
import { FeedbackSheet } from './feedback-sheet';

/** The way to the feedback form. Each account has a form, and a draft, of its own. */
export function SettingsFeedbackSection() {
  // A changed key remounts the entry, so the open flag, the form's state and the bucket it took at
  // mount all start afresh.
  return <FeedbackEntry key={useSessionIdentityKey()} />;
}

function FeedbackEntry() {
  const { entryTitle } = useTexts(FEEDBACK_TEXTS);
  const colors = useColors();
  const look = cardLook(colors, useIsDark());
  const { hint, isDraft } = useHint();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <PressRow
        label={entryTitle}
        hint={hint}
        hintTone={isDraft ? 'accent' : 'muted'}
        onPress={() => setIsOpen(true)}
        style={[styles.card, look]}
      >
        <AppIcon name="chat" size={14} color={colors.textMuted} />
      </PressRow>
      <FeedbackSheet visible={isOpen} onClose={() => setIsOpen(false)} />
    </>
  );
}

/** What waits to be sent, else what was sent last. */
function useHint(): { hint: string; isDraft: boolean } {
  const texts = useTexts(FEEDBACK_TEXTS);
  const stampOf = useDayStamps(useLocale());
  const stored = useValue(feedbackDrafts);
  const draft = stored && draftIn(stored);
  // The newest receipt stands first. With no list yet, or an empty one, this is undefined and the
  // hint falls back to entryHint.
  const newest = useValue(feedbackReceipts)?.[0];
  // A waiting draft hides the last receipt. withDay leaves the day off when the stamp is empty.
  if (draft) return { hint: withDay(texts.draftWaiting, stampOf(draft.at, '')), isDraft: true };
  const last = newest && withDay(texts.lastRef(newest.reference), stampOf(newest.at, ''));
  return { hint: last ?? texts.entryHint, isDraft: false };
}

const styles = StyleSheet.create({ card: { borderRadius: radius.md } });
