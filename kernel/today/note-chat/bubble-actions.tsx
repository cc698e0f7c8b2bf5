/*
 * Draws the row of buttons below a reply: copy, save as a note, save under a title, like and star.
 * Only "copied" is state of this component; liked, starred and saved are read from kept records
 * shared by all bubbles, so a button changes its look when its record does. Each action works on
 * the plain text of the reply, not on its markup.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { plainTextOf } from '@/kernel/assistant/history/snippet';
import type { AssistantLine } from '@/kernel/bff/threads/assistant-line';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useValue } from '@/kernel/signals/use-value';
import { todayNotes } from '@/kernel/today/notebook/notes/note-list';
import { PillButton } from '@/kernel/ui/buttons/pill-button';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { copyAndTell } from '@/kernel/ui/share/copy-and-tell';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';
import { showToast } from '@/kernel/ui/toast/show-toast';
import {
  favoriteLines,
  likedLines,
  savedLines,
  toggleNoteChatFavorite,
  toggleNoteChatLike,
} from './line-marks';
import { saveNoteChatLineToTodayNote } from './save-line';

interface NoteChatBubbleActionsProps {
  line: AssistantLine;
  /** What the chat is about. */
  contextTitle?: string;
  /** To be kept under a title of the user's own. */
  onSaveAs: (text: string) => void;
}

const GREEN = '#34D399';
const AMBER = '#FBBF24';
/**
 * How long the copy button shows its check mark before it offers copying again.
 */
const COPIED_MS = 2000;

/** What can be done with a reply. */
export function NoteChatBubbleActions({
  line,
  contextTitle,
  onSaveAs,
}: NoteChatBubbleActionsProps) {
  const { common } = useTexts();
  const { today } = useTexts(TODAY_TEXTS);
  const { accent } = useColors();
  const [isCopied, setIsCopied] = useState(false);
  const { id } = line;
  // The same plain text is copied, stored with a star, saved as a note and later compared with the
  // notes, so all of these must use this one value.
  const text = plainTextOf(line.text);
  // The comparison with true turns a list that isn't there yet into false: the button starts out
  // as not liked.
  const isLiked = useValue(likedLines)?.includes(id) === true;
  const isStarred = useValue(favoriteLines)?.includes(id) === true;
  const isSaved = useIsSaved(id, text);

  async function copy(): Promise<void> {
    // The check mark appears only if copying worked.
    if (!(await copyAndTell(text))) return;
    setIsCopied(true);
    setTimeout(() => setIsCopied(false), COPIED_MS);
  }

  async function like(): Promise<void> {
    // Waits for the toggle and words the toast by its result, not by `isLiked`, which belongs to
    // the last render.
    const told = (await toggleNoteChatLike(id)) ? today.liked : today.likeCanceled;
    showToast(told, { type: 'info', icon: 'thumbsUp', about: `like:${id}` });
  }

  async function star(): Promise<void> {
    // The text and title go along because a star keeps the words too, not just the id.
    const isNow = await toggleNoteChatFavorite(id, text, contextTitle);
    const told = isNow ? today.favorited : today.favoriteCanceled;
    showToast(told, { type: 'info', icon: 'star', about: `line:${id}` });
  }

  // Stands below the hooks, which must run in the same order on every render, even when a reply
  // that was empty gets its first words. The user's own lines and replies without text get no
  // buttons.
  if (line.role !== 'assistant' || text === '') return null;
  return (
    <View style={styles.row}>
      <Action
        icon="copy"
        label={common.copy}
        done={isCopied ? { icon: 'check', label: common.copied, color: GREEN } : null}
        onPress={() => void copy()}
      />
      <Action
        icon="note"
        label={today.saveToNote}
        done={isSaved ? { icon: 'check', label: today.savedToNote, color: GREEN } : null}
        onPress={() => {
          // A saved reply only gets a notice, so pressing again doesn't make a second note.
          if (isSaved) showToast(today.saveToNoteAlready, { type: 'info', icon: 'note' });
          else void saveNoteChatLineToTodayNote(id, text, contextTitle);
        }}
      />
      <Action icon="bookmark" label={today.saveAsNote} onPress={() => onSaveAs(text)} />
      <Action
        icon="thumbsUp"
        label={today.like}
        done={isLiked ? { icon: 'thumbsUp', label: today.liked, color: accent } : null}
        onPress={() => void like()}
      />
      <Action
        icon="star"
        label={today.favorite}
        done={isStarred ? { icon: 'star', label: today.favorited, color: AMBER } : null}
        onPress={() => void star()}
      />
    </View>
  );
}

/** Whether the answer is still kept as a note: that note may have been deleted or changed. */
function useIsSaved(lineId: string, text: string): boolean {
  // The mark alone isn't enough, as it stays when the note is deleted.
  const isMarked = useValue(savedLines)?.includes(lineId) === true;
  // Without a list of notes, `some` is never called and gives undefined, which is not false, so
  // the mark decides. An empty list gives false. The body must equal the text exactly: once the
  // note is edited, the button offers saving again.
  const notes = useValue(todayNotes);
  return isMarked && notes?.some(({ body }) => body === text) !== false;
}

interface ActionProps {
  icon: AppIconName;
  label: string;
  /** How it looks once it has been done. */
  done?: { icon: AppIconName; label: string; color: string } | null;
  onPress: () => void;
}

/**
 * `done` replaces icon, label and colour together, but `onPress` stays the same, so the caller
 * handles a press on a button that is already done.
 */
function Action({ icon, label, done, onPress }: ActionProps) {
  return (
    <PillButton
      icon={done?.icon ?? icon}
      label={done?.label ?? label}
      quiet={!done}
      color={done?.color}
      selected={Boolean(done)}
      onPress={onPress}
    />
  );
}

/** Puts the buttons below the text of the answer, not below the assistant's icon. */
const BESIDE_MARK = 44;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 6,
    marginStart: BESIDE_MARK,
    marginBottom: space.lg,
  },
});
