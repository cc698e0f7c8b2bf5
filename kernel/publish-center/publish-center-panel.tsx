/*
 * Shows the user's publications as a searchable list, with recently withdrawn ones in the footer
 * and a question asked before one is withdrawn or published again. The shelf supplies the rows and
 * the id of the one being worked on; bucket and search needle turn them into the lists that the
 * header, rows and footer share. A press on a row either opens the publication or sets a question,
 * and only the confirmed question reaches the shelf.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Publication } from '@/kernel/bff/publications/publication';
import { useSession, useSessionIdentityKey } from '@/kernel/hooks';
import { PUBLISH_TEXTS } from '@/kernel/i18n/english/publish';
import { SEARCH_TEXTS } from '@/kernel/i18n/english/search';
import { useTexts } from '@/kernel/i18n/use-texts';
import { matchesWords, searchNeedle } from '@/kernel/surfaces/search/match-words';
import { SheetNoHits } from '@/kernel/surfaces/search/sheet-no-hits';
import { MoreRows } from '@/kernel/ui/layout/more-rows';
import { useShownRows } from '@/kernel/ui/layout/use-shown-rows';
import { AppList, type ListHandle } from '@/kernel/ui/lists/app-list';
import { space } from '@/kernel/ui/theme/tokens';
import { GuestBlank, NothingBlank, UnreadBlank } from './blanks';
import { PublishCenterConfirms, type PublishQuestion } from './confirms';
import { ListedRow } from './listed-row';
import { publishCenterLists } from './lists';
import { PublishCenterHead } from './panel-head';
import { ShelvedRow } from './shelved-row';
import { PublishCenterShelved } from './shelved-section';
import { useCenterSearch } from './use-center-search';
import { usePublishCenterOpen } from './use-open-publication';
import { usePublishShelf } from './use-shelf';

interface PublishCenterPanelProps {
  /** The user leaves for what an entry shows. */
  onOpen: () => void;
}

/**
 * Rows the list starts with and grows by. Opening a publication uses the same step, so that what
 * is paged through there grows as the list does.
 */
const STEP = 10;

/** The body of the publish center sheet. Each account finds it as new. */
export function PublishCenterPanel({ onOpen }: PublishCenterPanelProps) {
  // As the key of the inner component, a changed identity throws away its whole state, so an open
  // question or a typed query never carries over to another account.
  const account = useSessionIdentityKey();
  return <PublishCenter key={account} account={account} onOpen={onOpen} />;
}

function PublishCenter({ account, onOpen }: PublishCenterPanelProps & { account: string }) {
  const signedIn = useSession().kind === 'signed-in';
  const texts = useTexts(PUBLISH_TEXTS);
  const { more, fold } = useTexts(SEARCH_TEXTS);
  const shelf = usePublishShelf();
  // Rows are null until they are known, which differs from an empty array: the code below treats
  // null as no answer yet.
  const { rows, heldId } = shelf;
  const list = useRef<ListHandle>(null);
  const [question, setQuestion] = useState<PublishQuestion | null>(null);

  // Title and summary are both searched; a missing summary counts as empty text.
  const isHit = (term: string) => (row: Publication) =>
    matchesWords(term, row.title, row.summary ?? '');
  // Answers null while the rows are unknown, so that a term isn't judged to be without hits too
  // early. With known but empty rows it answers false.
  const hasHits = (term: string) => rows?.some(isHit(term)) ?? null;
  const { query, setQuery, bucket, pickBucket, noteHit } = useCenterSearch(account, hasHits);
  const needle = searchNeedle(query);
  // Takes the rows as an argument because opening a pending work reads fresh ones, which must go
  // through the same bucket and needle as those on screen.
  const listsOf = (known: readonly Publication[]) =>
    publishCenterLists({ bucket, needle, rows: known });
  const lists = listsOf(rows ?? []);
  // The key joins the resulting bucket and the needle, so it differs as soon as either of them
  // does.
  const shown = useShownRows(lists.listed, STEP, `${lists.bucket}|${needle}`);

  const open = usePublishCenterOpen({
    shelf,
    listOf: (known) => listsOf(known).listed,
    shown: shown.rows.length,
    step: STEP,
    onOpen,
  });
  // First takes the kind of question, then the publication, so that a row can be handed the
  // finished callback. Nothing happens to the publication yet.
  const askTo = (about: PublishQuestion['about']) => (publication: Publication) =>
    setQuestion({ about, publication });

  function renderRow(publication: Publication) {
    const row = { publication, heldId };
    // Withdrawn rows can also be in the main list, not just in the footer, and there they need the
    // row that offers publishing again.
    if (publication.status === 'withdrawn') {
      return <ShelvedRow {...row} onPutBack={askTo('republish')} />;
    }
    return (
      <ListedRow
        {...row}
        onOpen={() => {
          // A hit is noted for the current query when a listed row is opened; withdrawn rows don't
          // pass through here.
          noteHit();
          open(publication);
        }}
        onWithdraw={askTo('withdraw')}
      />
    );
  }

  // Guests get their own blank only after the rows are known. An empty array is truthy and counts
  // as known.
  if (rows && !signedIn) return <GuestBlank />;
  return (
    <>
      <AppList
        label={texts.centerTitle}
        scrollRef={list}
        rows={rows && shown.rows}
        reading={shelf.reading}
        failure={shelf.failure}
        failed={<UnreadBlank onReload={() => void shelf.reload()} />}
        empty={
          lists.size === 0 ? (
            <NothingBlank onReload={shelf.reload} onOpen={onOpen} />
          ) : (
            <SheetNoHits
              query={query}
              texts={texts.search}
              onClear={() => setQuery('')}
              onOpen={onOpen}
            />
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
            <PublishCenterShelved
              rows={lists.aside}
              folded={lists.folded}
              heldId={heldId}
              onPutBack={askTo('republish')}
              onSeeAll={() => {
                // The link sits in the footer, far down the list. Without the jump to the top the
                // user could land in the middle of the newly chosen bucket.
                pickBucket('shelved');
                list.current?.scrollTo({ y: 0, animated: false });
              }}
            />
          </View>
        }
      />
      <PublishCenterConfirms
        question={question}
        onClose={() => setQuestion(null)}
        onConfirm={({ about, publication }) => {
          // The question closes at once and the work goes on without being awaited here. If the
          // shelf is still busy with another publication, it does nothing with this one.
          setQuestion(null);
          void (about === 'withdraw' ? shelf.takeDown(publication) : shelf.putBack(publication));
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({ footer: { gap: space.lg, paddingTop: space.sm } });
