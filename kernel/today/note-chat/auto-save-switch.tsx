/*
 * Shows the auto-save preference as a switch, flips it on a press and explains it on a long press.
 * The stored record is the only state: the switch moves when that record changes.
 */
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useValue } from '@/kernel/signals/use-value';
import { NoteSwitch } from '@/kernel/ui/controls/note-switch';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { noteAutoSave, saveNoteAutoSavePref } from './auto-save-pref';

const HINT_MS = 4200;

/** Whether each reply becomes a note by itself. */
export function NoteAutoSaveSwitch() {
  const { today } = useTexts(TODAY_TEXTS);
  // Without a value it counts as on, like the record's own `empty`.
  const on = useValue(noteAutoSave)?.enabled ?? true;
  return (
    <NoteSwitch
      label={today.autoSaveNote}
      on={on}
      onPress={() => {
        // `on` is still the state before the tap: from true, it announces off and stores false.
        const told = on ? today.autoSaveNoteOff : today.autoSaveNoteOn;
        showToast(told, { type: 'info', icon: 'note', about: 'note-auto-save' });
        void saveNoteAutoSavePref(!on);
      }}
      hint={today.autoSaveNoteHint}
      onLongPress={() =>
        showToast(today.autoSaveNoteHint, { type: 'info', icon: 'note', durationMs: HINT_MS })
      }
    />
  );
}
