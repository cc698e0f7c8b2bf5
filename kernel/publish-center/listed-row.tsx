/*
 * Turns one publication into a row with its standing, a way to open it and the verbs that suit its
 * status. Sharing and copying the link are handled here, while opening and withdrawing go back to
 * the caller with the whole publication. The caller also passes the id of the work being dealt
 * with, which marks that row as held and all rows as busy.
 */
import type { Publication } from '@/kernel/bff/publications/publication';
import { publicationStatusLabel } from '@/kernel/creation/publish/publish-words';
import { copyContentLink, shareContent } from '@/kernel/creation/share/share-content';
import { PUBLISH_TEXTS } from '@/kernel/i18n/english/publish';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useDayStamps } from '@/kernel/ui/time/use-day-stamps';
import { type PublicationVerb, PublishCenterRow } from './publication-row';

interface ListedRowProps {
  publication: Publication;
  heldId: string | null;
  onOpen: (publication: Publication) => void;
  onWithdraw: (publication: Publication) => void;
}

/** A work that others see, or soon will. */
export function ListedRow({ publication, heldId, onOpen, onWithdraw }: ListedRowProps) {
  const texts = useTexts(PUBLISH_TEXTS);
  const locale = useLocale();
  const stampOf = useDayStamps(locale);
  const { contentId, title, summary, status, publishedAt } = publication;
  const isLive = status === 'published';
  const held = contentId === heldId;
  // An empty stamp is filtered out before joining, so no separator is left hanging after the
  // status.
  const standing = [publicationStatusLabel(status, locale), stampOf(publishedAt, '')];

  const share: PublicationVerb[] = [
    {
      key: 'share',
      label: texts.share,
      onPress: () => void shareContent({ id: contentId, title, summary }, texts),
    },
    {
      key: 'link',
      label: texts.copyLink,
      onPress: () => void copyContentLink(contentId, texts.linkCopied),
    },
  ];
  const withdraw: PublicationVerb = {
    key: 'withdraw',
    label: texts.withdraw,
    danger: true,
    onPress: () => onWithdraw(publication),
  };
  // Only a held work that isn't live shows the checking text; a live one keeps its status and day.
  // Anything not yet published can't be shared, so it offers withdrawal alone.
  return (
    <PublishCenterRow
      publication={publication}
      line={held && !isLive ? texts.checking : standing.filter(Boolean).join(' · ')}
      openLabel={isLive ? texts.openInDiscover : texts.actionQueued}
      onOpen={() => onOpen(publication)}
      verbs={isLive ? [...share, withdraw] : [withdraw]}
      held={held}
      busy={heldId !== null}
    />
  );
}
