import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Publication } from '@/kernel/bff/publications/publication';
import { publicationStatusLabel } from '@/kernel/creation/publish/publish-words';
import { copyContentLink, shareContent } from '@/kernel/creation/share/share-content';
import { useSession, useSessionIdentityKey } from '@/kernel/hooks';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { PUBLISH_TEXTS } from '@/kernel/i18n/modules/publish/en';
import { SEARCH_TEXTS } from '@/kernel/i18n/modules/search/en';
import { useTexts } from '@/kernel/i18n/use-texts';
import { matchesWords, searchNeedle } from '@/kernel/surfaces/search/match-words';
import { MoreRows } from '@/kernel/ui/layout/more-rows';
import { useShownRows } from '@/kernel/ui/layout/use-shown-rows';
import { AppList } from '@/kernel/ui/lists/app-list';
import { space } from '@/kernel/ui/theme/tokens';
import { useDayStamps } from '@/kernel/ui/time/use-day-stamps';
import { GuestBlank, NoMatchBlank, NothingBlank, UnreadBlank } from './blanks';
import { PublishCenterConfirms, type PublishQuestion } from './confirms';
import { publishCenterLists } from './lists';
import { PublishCenterHead } from './panel-head';
import { PublicationRow, type PublicationVerb } from './publication-row';
import { ShelvedRow } from './shelved-row';
import { ShelvedSection } from './shelved-section';
import { useCenterSearch } from './use-center-search';
import { useOpenPublication } from './use-open-publication';
import { usePublishShelf } from './use-shelf';

interface PublishCenterPanelProps {
  /** The user leaves for what an entry shows. */
  onOpen: () => void;
}

const STEP = 10;

/** The body of the publish center sheet. Each account finds it as new. */
export function PublishCenterPanel({ onOpen }: PublishCenterPanelProps) {
  const account = useSessionIdentityKey();
  return <PublishCenter key={account} account={account} onOpen={onOpen} />;
}

function PublishCenter({ account, onOpen }: PublishCenterPanelProps & { account: string }) {
  const signedIn = useSession().kind === 'signed-in';
  const locale = useLocale();
  const texts = useTexts(PUBLISH_TEXTS);
  const { more, fold } = useTexts(SEARCH_TEXTS);
  const stampOf = useDayStamps(locale);
  const shelf = usePublishShelf();
  const { rows, undone, heldId } = shelf;
  const [question, setQuestion] = useState<PublishQuestion | null>(null);

  const isHit = (term: string) => (row: Publication) =>
    matchesWords(term, row.title, row.summary ?? '');
  const hasHits = (term: string) => rows && [...undone, ...rows].some(isHit(term));
  const { query, setQuery, bucket, pickBucket, noteHit } = useCenterSearch(account, hasHits);
  const needle = searchNeedle(query);
  const listsOf = (known: readonly Publication[]) =>
    publishCenterLists({ bucket, needle, rows: known, undone });
  const lists = listsOf(rows ?? []);
  const shown = useShownRows(lists.listed, STEP, `${lists.bucket}|${needle}`);

  const open = useOpenPublication({
    shelf,
    listOf: (known) => listsOf(known).listed,
    shown: shown.rows.length,
    step: STEP,
    onOpen,
  });
  const askToPutBack = (publication: Publication) =>
    setQuestion({ about: 'republish', publication });

  function verbsOf(publication: Publication): PublicationVerb[] {
    const { contentId: id, title, summary, status } = publication;
    const share: PublicationVerb[] = [
      {
        key: 'share',
        label: texts.share,
        onPress: () => void shareContent({ id, title, summary }, texts),
      },
      { key: 'link', label: texts.copyLink, onPress: () => void copyContentLink(id, texts) },
    ];
    const withdraw: PublicationVerb = {
      key: 'withdraw',
      label: texts.withdraw,
      danger: true,
      onPress: () => setQuestion({ about: 'withdraw', publication }),
    };
    return status === 'published' ? [...share, withdraw] : [withdraw];
  }

  function renderRow(publication: Publication) {
    const { contentId, status, publishedAt } = publication;
    if (status === 'withdrawn') {
      return <ShelvedRow publication={publication} heldId={heldId} onPutBack={askToPutBack} />;
    }
    const isLive = status === 'published';
    const held = contentId === heldId;
    const standing = [publicationStatusLabel(status, locale), stampOf(publishedAt, '')];
    return (
      <PublicationRow
        publication={publication}
        line={held && !isLive ? texts.checking : standing.filter(Boolean).join(' · ')}
        openLabel={isLive ? texts.openInDiscover : texts.actionQueued}
        onOpen={() => {
          noteHit();
          open(publication);
        }}
        verbs={verbsOf(publication)}
        held={held}
        busy={heldId !== null}
      />
    );
  }

  if (rows && !signedIn) return <GuestBlank />;
  return (
    <>
      <AppList
        label={texts.centerTitle}
        rows={rows && shown.rows}
        reading={shelf.reading}
        failure={shelf.failure}
        failed={<UnreadBlank onReload={() => void shelf.reload()} />}
        empty={
          lists.size === 0 ? (
            <NothingBlank onReload={shelf.reload} onOpen={onOpen} />
          ) : (
            <NoMatchBlank query={query} onClearQuery={() => setQuery('')} onOpen={onOpen} />
          )
        }
        rowKey={({ contentId }) => contentId}
        renderRow={renderRow}
        header={
          lists.size > 0 ? (
            <PublishCenterHead
              lists={lists}
              query={query}
              onQuery={setQuery}
              hasHits={hasHits}
              onBucket={pickBucket}
              reading={shelf.reading}
              busy={heldId !== null}
              onRefresh={() => void shelf.reload()}
            />
          ) : null
        }
        footer={
          <View style={styles.footer}>
            <MoreRows of={shown} more={more} fold={fold} />
            <ShelvedSection
              rows={lists.aside}
              folded={lists.folded}
              heldId={heldId}
              onPutBack={askToPutBack}
              onSeeAll={() => pickBucket('shelved')}
            />
          </View>
        }
      />
      <PublishCenterConfirms
        question={question}
        onClose={() => setQuestion(null)}
        onConfirm={({ about, publication }) => {
          setQuestion(null);
          void (about === 'withdraw' ? shelf.takeDown(publication) : shelf.putBack(publication));
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({ footer: { gap: space.lg, paddingTop: space.sm } });
