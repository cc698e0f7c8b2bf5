/*
 * Asks for a title and a category and then keeps a text as a note. The outer component decides
 * which text is shown and keeps the last one while the modal closes; the form inside holds what
 * the user changes. Title and category start from proposals made from the text, and `onClose` runs
 * after a save that succeeded as well as when the user leaves.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { snippetFromText } from '@/kernel/assistant/history/snippet';
import type { NoteKind } from '@/kernel/bff/workspace/note-kinds';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useTexts } from '@/kernel/i18n/use-texts';
import { classifyTaskIntent } from '@/kernel/today/notebook/kinds/note-kind';
import { saveAsNote } from '@/kernel/today/save-as-note';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppChip } from '@/kernel/ui/controls/app-chip';
import { AppField } from '@/kernel/ui/fields/app-field';
import { AppInput } from '@/kernel/ui/fields/app-input';
import { AppCenterModal } from '@/kernel/ui/modals/center-modal';
import { AppPanelHeader } from '@/kernel/ui/modals/panel-header';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';
import { extractInitialTitle, LONGEST_TITLE } from './note-titles';

interface NoteSaveAsModalProps {
  /** Null while nothing is to be saved. */
  text: string | null;
  /** What the chat is about. */
  defaultTitle?: string;
  onClose: () => void;
}

/** Keeps a text as a note, under a title and a category that the user may change. */
export function NoteSaveAsModal({ text, defaultTitle, onClose }: NoteSaveAsModalProps) {
  const { today } = useTexts(TODAY_TEXTS);
  // While it leaves it still shows what it showed.
  const [shown, setShown] = useState(text);
  // Sets state during rendering, so React renders again at once with the new text and never paints
  // the old one. The comparison ends this after one round. Null is passed over, which leaves the
  // last text in place while the modal closes.
  if (text !== null && text !== shown) setShown(text);
  return (
    <AppCenterModal visible={text !== null} onClose={onClose} title={today.saveAsNoteTitle}>
      {shown !== null && (
        <SaveAsForm key={shown} text={shown} defaultTitle={defaultTitle} onClose={onClose} />
      )}
    </AppCenterModal>
  );
}

interface SaveAsFormProps extends Pick<NoteSaveAsModalProps, 'defaultTitle' | 'onClose'> {
  text: string;
}

/**
 * The form is keyed by its text: another text mounts a new form, and the initial values below are
 * worked out afresh instead of staying with the former text.
 */
function SaveAsForm({ text, defaultTitle, onClose }: SaveAsFormProps) {
  const { common } = useTexts();
  const { today } = useTexts(TODAY_TEXTS);
  const { categories } = useTexts(TODAY_TEXTS).notes;
  // Worked out once and then fixed, because `save` falls back on it when the title field is blank.
  // For "## 1. Plan" it is "Plan".
  const [proposed] = useState(() => extractInitialTitle(text, defaultTitle));
  const [title, setTitle] = useState(proposed);
  // Judged by the proposed title; what the user types later does not change the category.
  const [kind, setKind] = useState<NoteKind>(() => classifyTaskIntent(text, proposed));
  const [isSaving, setIsSaving] = useState(false);

  async function save(): Promise<void> {
    setIsSaving(true);
    const note = { title: title.trim() || proposed, body: text, kind };
    // If nothing was kept, the form stays open with the title and category as the user left them,
    // ready for another try.
    const kept = await saveAsNote(note, today.saveAsNoteSuccess);
    setIsSaving(false);
    if (kept) onClose();
  }

  return (
    <View style={styles.form}>
      <AppPanelHeader title={today.saveAsNoteTitle} closeLabel={common.close} onClose={onClose} />
      <AppField label={today.titlePlaceholder}>
        <AppInput
          value={title}
          onChangeText={setTitle}
          placeholder={today.saveAsNotePlaceholder}
          maxLength={LONGEST_TITLE}
        />
      </AppField>
      <AppField label={today.saveAsNoteCategory}>
        <View style={styles.chips}>
          {CATEGORIES.map((id) => (
            <AppChip
              key={id}
              label={categories[id]}
              selected={id === kind}
              onPress={() => setKind(id)}
            />
          ))}
        </View>
      </AppField>
      <AppText tone="muted" numberOfLines={5}>
        {snippetFromText(text, LONGEST_PREVIEW)}
      </AppText>
      <AppButton label={today.saveAsNoteConfirm} busy={isSaving} onPress={() => void save()} />
    </View>
  );
}

/** More than its five lines take. */
const LONGEST_PREVIEW = 400;

/** What a reply may be kept as. One that is proposed and not among them stays, until another is chosen. */
const CATEGORIES = ['ideas', 'analysis', 'coding', 'writing', 'tasks', 'reads'] as const;

/**
 * Like the two constants above, this may stand below the components that use it: they read it when
 * they render, after the whole module has run.
 */
const styles = StyleSheet.create({
  form: { gap: space.lg, padding: space.lg },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm },
});
