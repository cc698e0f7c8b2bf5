/*
 * Puts the notes room together: head, capture card, search, filter chips, rows, and the sheets
 * above them. Notes come from the lane, pass through the filter to become the visible ones, and
 * are then cut into steps for display. The writer holds the text for the capture card and the
 * sheet alike, and sends changes to old notes back through lane.update. Preview, attachment and
 * chat are separate states, joined here by the callbacks that close one and open the next.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useTexts } from '@/kernel/i18n/use-texts';
import { todayNotesSearchLane } from '@/kernel/surfaces/search/lanes';
import { ListFind } from '@/kernel/surfaces/search/list-find';
import { useTodayAttachShot } from '@/kernel/today/attachments/attachment-shot';
import { useTodayAttachments } from '@/kernel/today/attachments/use-today-attachments';
import { TodayCapture } from '@/kernel/today/capture/capture-card';
import { TodayCaptureSheet } from '@/kernel/today/capture/capture-sheet';
import type { TodayNote } from '@/kernel/today/notebook/notes/note-record';
import { MoreRows } from '@/kernel/ui/layout/more-rows';
import { useShownRows } from '@/kernel/ui/layout/use-shown-rows';
import { LongRows } from '@/kernel/ui/lists/long-rows';
import { AppFilterRail } from '@/kernel/ui/search/app-filter-rail';
import { space } from '@/kernel/ui/theme/tokens';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { openVoiceSheet } from '@/kernel/voice/voice-state';
import { executeNoteDelete } from './delete-note';
import { TodayNoteRow } from './note-row';
import { TodayNotesEmpty } from './notes-empty';
import { TodayNotesHead } from './notes-head';
import { TodayNotesModals } from './notes-modals';
import { useCaptureFloat } from './use-capture-float';
import { useNotePreview } from './use-note-preview';
import { useNoteWriter } from './use-note-writer';
import { useTodayNotesFilter } from './use-notes-filter';
import { useTodayNotesLane } from './use-notes-lane';

interface TodayNotesProps {
  /** Grows with each pull to refresh. */
  reloadKey?: number;
}

/**
 * Passed to useShownRows as its step over the visible notes; what it returns feeds both the rows
 * and the control below them.
 */
const STEP = 10;

/** What the user has noted down. */
export function TodayNotes({ reloadKey = 0 }: TodayNotesProps) {
  const { today } = useTexts(TODAY_TEXTS);
  const texts = useTexts(TODAY_TEXTS).notes;
  const lane = useTodayNotesLane();
  const find = useTodayNotesFilter(lane.notes);
  const files = useTodayAttachments();
  const shot = useTodayAttachShot();
  // Looks the note up in the whole lane and not in the filtered list, so a change of filter or
  // query does not take an open preview away.
  const preview = useNotePreview(lane.notes);
  const capture = useCaptureFloat();
  const { filter, setFilter } = find;
  // The writer shares the list's filter. A new note is filed under the chip that is selected, and
  // choosing another kind in the sheet moves the list's filter too; with "all" selected, the kind
  // is worked out from the text.
  const writer = useNoteWriter({ filter, setFilter, update: lane.update, files });
  const shown = useShownRows(find.visible, STEP, find.listKey);
  const [isRefreshing, setIsRefreshing] = useState(false);
  // Keeps the note itself, not its id, so the chat goes on with the title and text it was opened
  // with even if the list is read again.
  const [openChat, setOpenChat] = useState<TodayNote | null>(null);

  // An effect event sees the latest lane without being a dependency. The effect below therefore
  // runs when reloadKey changes, and not whenever the lane is a new object.
  const reread = useEffectEvent(() => void lane.reread());
  useEffect(() => {
    // The default of 0 starts no extra read on mount. This read shows no toast, unlike refresh
    // below.
    if (reloadKey > 0) reread();
  }, [reloadKey]);

  async function refresh(): Promise<void> {
    setIsRefreshing(true);
    // The answer says whether the read got through. The spinner goes in either case, and then the
    // toast tells which it was.
    const isReached = await lane.reread();
    setIsRefreshing(false);
    if (isReached) showToast(today.refreshed);
    else showToast(today.unreachedTitle, { type: 'warning' });
  }

  function view(note: TodayNote): void {
    find.noteSearchHit();
    void preview.open(note);
  }

  function compose(): void {
    // Writing from the empty panel needs the sheet. choose also saves this as the user's
    // preference, so the setting stays after the note is done; the capture card calls
    // writer.compose directly and leaves it alone.
    if (!capture.float) capture.choose(true);
    writer.compose();
  }

  const { draft, change } = writer;
  const tools = {
    // Title and body are passed in, not read by writeNote, so that the voice sheet can save spoken
    // text without putting it in the draft first.
    onSave: () => void writer.writeNote(draft.title, draft.body),
    onPhoto: () => void files.pick('photo'),
    // A draft of nothing but spaces is handed over as undefined, so the voice sheet does not start
    // with blank text.
    onVoice: () =>
      openVoiceSheet({
        initialText: draft.body.trim() || undefined,
        placeholder: today.notesPlaceholder,
        // Applying puts the text into the draft for further editing, while sending below saves it
        // at once under the title typed so far.
        onApply: (body) => change({ body }),
        onSend: (body) => void writer.writeNote(draft.title, body),
      }),
  };

  // Emptiness is judged by the filtered list. A lane that is "live" but has nothing to show is
  // passed on as "empty", while its other kinds go through unchanged. The filter rail needs at
  // least two chips, since one leaves nothing to choose.
  return (
    <View style={styles.room}>
      <TodayNotesHead
        noteCount={lane.count}
        isRefreshing={isRefreshing}
        onRefresh={() => void refresh()}
      />
      <TodayCapture
        {...tools}
        float={capture.float}
        title={writer.newDraft.title}
        value={writer.newDraft.body}
        onChangeTitle={(title) => change({ title })}
        onChangeText={(body) => change({ body })}
        onChangeFloat={capture.choose}
        onCompose={writer.compose}
      />
      {find.searchOn && (
        <ListFind
          lane={todayNotesSearchLane}
          query={find.query}
          onQuery={find.setQuery}
          hasHits={find.hasHits}
          placeholder={texts.search.placeholder}
          recentTitle={texts.search.recentTitle}
          recentClear={texts.search.recentClear}
        />
      )}
      {find.chips.length > 1 && (
        <AppFilterRail bleed options={find.chips} value={filter} onChange={setFilter} />
      )}
      <View style={styles.rows}>
        {find.visible.length === 0 && (
          <TodayNotesEmpty
            kind={lane.kind === 'live' ? 'empty' : lane.kind}
            query={find.query}
            onClearQuery={() => find.setQuery('')}
            onCompose={compose}
            onRetry={refresh}
            onSearchHit={find.noteSearchHit}
          />
        )}
        <LongRows
          rows={shown.rows}
          rowKey={({ id }) => id}
          renderRow={(note) => (
            <TodayNoteRow note={note} onView={view} onChat={setOpenChat} onShot={shot.show} />
          )}
        />
        <MoreRows of={shown} more={texts.listMore} fold={texts.listFold} />
      </View>
      <TodayCaptureSheet
        {...tools}
        visible={writer.isOpen}
        isEditing={writer.isEditing}
        title={draft.title}
        body={draft.body}
        attachments={files.count}
        attachBusy={files.busy}
        chips={find.chips}
        filter={writer.kind}
        selectedTag={draft.tag}
        onChangeTitle={(title) => change({ title })}
        onChangeBody={(body) => change({ body })}
        onChangeFilter={writer.chooseKind}
        onChangeTag={(tag) => change({ tag })}
        onAttach={() => void files.pick('clip')}
        onClose={writer.close}
      />
      <TodayNotesModals
        preview={preview.seed}
        previewRefs={preview.note?.assetRefs}
        shot={shot}
        openChat={openChat}
        onClosePreview={preview.close}
        onContinuePreview={() => {
          // Closing only schedules the new state. preview.note still belongs to this render, so it
          // can be handed to the chat on the next line.
          preview.close();
          setOpenChat(preview.note);
        }}
        onEditPreview={() => {
          preview.close();
          if (preview.note) writer.edit(preview.note);
        }}
        onDeletePreview={() => {
          // The preview stays open while the deletion is under way; closing it is left to
          // onDeleted.
          if (!preview.note) return;
          void executeNoteDelete({
            noteId: preview.note.id,
            name: preview.seed?.title,
            removeNote: lane.remove,
            onDeleted: preview.close,
          });
        }}
        onCloseChat={() => setOpenChat(null)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ room: { gap: space.md }, rows: { gap: space.sm } });
