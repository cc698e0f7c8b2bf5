/*
 * Draws one note as a feed card with its attachments underneath, and hands taps back to the parent
 * through callbacks. It keeps no state of its own: heading, text, tag and accent colour are worked
 * out from the note on every render. A tap on the card and the view button both end in onView, the
 * chat button ends in onChat, and an attachment reports to onShot.
 */
import { StyleSheet, View } from 'react-native';
import { snippetFromText } from '@/kernel/assistant/history/snippet';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useTexts } from '@/kernel/i18n/use-texts';
import { hapticLight } from '@/kernel/platform/haptics';
import { TodayNoteAttachments } from '@/kernel/today/attachments/note-attachments';
import type { AttachShot } from '@/kernel/today/attachments/open-attachment';
import { resolveNoteStamp } from '@/kernel/today/draft-stamp';
import { todayNoteAccent, todayNoteTag } from '@/kernel/today/note-look';
import type { TodayNote } from '@/kernel/today/notebook/notes/note-record';
import { titleToRead } from '@/kernel/today/notebook/title-to-read';
import { PillButton } from '@/kernel/ui/buttons/pill-button';
import { AppFeedCard } from '@/kernel/ui/feed/app-feed-card';
import { space } from '@/kernel/ui/theme/tokens';

interface TodayNoteRowProps {
  note: TodayNote;
  onView: (note: TodayNote) => void;
  onChat: (note: TodayNote) => void;
  onShot: (shot: AttachShot) => void;
}

/** More than two lines take on the widest screen. */
const LONGEST_BODY = 240;

export function TodayNoteRow({ note, onView, onChat, onShot }: TodayNoteRowProps) {
  const copy = useTexts(TODAY_TEXTS);
  // The body is compared with the stored title, not with the shortened heading. A note whose title
  // and body are both "Buy milk" therefore passes null as its body, and the words stand there
  // once. A tag of the note's own wins; an empty one falls through to the tag worked out from kind
  // and text.
  const { title, body, kind, tag, assetRefs } = note;
  return (
    <View style={styles.row}>
      <AppFeedCard
        title={snippetFromText(titleToRead(note))}
        body={body === title ? null : snippetFromText(body, LONGEST_BODY)}
        tag={tag || todayNoteTag(copy, kind, body, title)}
        tagColor={todayNoteAccent(kind, body, title)}
        // A note has no picture, whatever it is about.
        kind="note"
        createdAt={resolveNoteStamp(note)}
        onPress={() => {
          hapticLight();
          onView(note);
        }}
        actionsOnTop
        actions={
          <>
            <PillButton quiet label={copy.today.viewNote} onPress={() => onView(note)} />
            <PillButton label={copy.today.aiChat} onPress={() => onChat(note)} />
          </>
        }
      />
      <TodayNoteAttachments refs={assetRefs} onShot={onShot} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { gap: space.xs } });
