/*
 * Turns one work into the props of a card: texts in the user's language, the tag and colour of its
 * kind, the icon and the publish badge. It keeps no state and decides nothing about a tap; both
 * callbacks get the whole work back.
 */
import { isJobInFlight } from '@/kernel/bff/creation/creation-job';
import type { ReceiptPhase } from '@/kernel/creation/publish/publish-receipts';
import { publishBadgeLabel } from '@/kernel/creation/publish/publish-words';
import type { CreationWork } from '@/kernel/creation/works/creation-work';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { hapticLight } from '@/kernel/platform/haptics';
import {
  creationPreviewLabel,
  shownNoteKind,
  todayNoteAccent,
  todayNoteTag,
} from '@/kernel/today/note-look';
import { AppCreationCard } from './creation-card';
import { workBody } from './work-body';
import { workActionIcon } from './work-icon';

interface CreationWorkRowProps {
  item: CreationWork;
  index: number;
  /** Null for a work that nobody else can see. */
  phase: ReceiptPhase | null;
  /** It is being sent back to work. */
  retrying: boolean;
  /**
   * Also called for a work that is lost or being retried: `retrying` changes the label here but
   * doesn't block the press, so the owner must ignore a second one.
   */
  onPreview: (work: CreationWork) => void;
  onChat: (work: CreationWork) => void;
}

export function CreationWorkRow({
  item,
  index,
  phase,
  retrying,
  onPreview,
  onChat,
}: CreationWorkRowProps) {
  const copy = useTexts(TODAY_TEXTS);
  const locale = useLocale();
  const { rowRetrying } = useTexts(CREATION_TEXTS).list;
  // This raw body goes to the helpers for tag, colour and kind, while the reader sees what
  // workBody leaves of it.
  const { kind, title, body, status } = item;
  // A badge needs both a phase and a job that is no longer in flight.
  return (
    <AppCreationCard
      title={title}
      body={workBody(item, locale)}
      createdAt={item.createdAt}
      tag={todayNoteTag(copy, kind, body, title)}
      tagColor={todayNoteAccent(kind, body, title)}
      badge={phase && !isJobInFlight(item) ? publishBadgeLabel(phase, locale) : null}
      status={status}
      statusLabel={item.statusLabel}
      progress={item.progress}
      cover={item.thumbUrl}
      mediaKind={item.mediaKind}
      kind={shownNoteKind(kind, body, title)}
      index={index}
      previewLabel={retrying ? rowRetrying : creationPreviewLabel(copy, kind, status)}
      icon={workActionIcon(item)}
      chatLabel={copy.today.aiChat}
      onPreview={() => {
        hapticLight();
        onPreview(item);
      }}
      onChat={() => onChat(item)}
    />
  );
}
