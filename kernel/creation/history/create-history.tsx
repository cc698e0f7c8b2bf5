/*
 * Lists the user's works with search, tabs, paging and buttons to publish or to retry. The works
 * that were read pass through the search word, then the tab, then the paging; a shown one is
 * turned into a row and a cell when it is drawn. Tabs are counted after the search, so their
 * numbers are those of the hits. The paging gets the same filtered list, so the job sheet steps
 * through what is listed here. A single action and a batch share one busy flag, which holds back
 * the buttons of all rows.
 */
import { type ReactElement, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isJobLost } from '@/kernel/bff/creation/creation-job';
import { useJobPages } from '@/kernel/creation/job-sheet/use-job-pages';
import type { JobPage } from '@/kernel/creation/job-sheet/use-job-queue';
import type { CreateJob, CreateJobSeed } from '@/kernel/creation/jobs/create-job';
import { readCreateJobs } from '@/kernel/creation/jobs/job-list';
import { usePublishPhases } from '@/kernel/creation/publish/use-publish-phases';
import { useSessionIdentityKey } from '@/kernel/hooks';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useModuleOn } from '@/kernel/modules/module-gate';
import { createSearchLane } from '@/kernel/surfaces/search/lanes';
import { searchNeedle } from '@/kernel/surfaces/search/match-words';
import { useRecentSearchTerms, useSearchHit } from '@/kernel/surfaces/search/use-recent-terms';
import { AppList, type ListHandle } from '@/kernel/ui/lists/app-list';
import { AppConfirm } from '@/kernel/ui/modals/app-confirm';
import { useLaterNote } from '@/kernel/ui/state/use-later-note';
import { space } from '@/kernel/ui/theme/tokens';
import { createHistoryTabs, isInBucket } from './buckets';
import { type CreateHistoryCell, createHistoryCell } from './cells';
import { CreateHistoryEmpty, CreateHistoryUnread } from './history-empty';
import { CreateHistoryFooter } from './history-footer';
import { CreateHistoryHead } from './history-head';
import { CreateHistoryRow } from './history-row';
import { handleHistoryAppRowOpen } from './open-app-row';
import { matchesCreateSearch } from './row-search';
import { type CreateHistoryEntry, historyRow, seedFromRow } from './rows';
import { useCreateHistoryLane } from './use-history-lane';
import { useCreateHistoryRead } from './use-history-read';
import { useCreateHistoryVerbs } from './use-history-verbs';
import { useCreateRetryBatch } from './use-retry-batch';
import { warmUpRows } from './warm-up-rows';

interface CreateHistoryProps {
  /** Stands above it and scrolls along. */
  header: ReactElement;
  onOpen: (job: CreateJobSeed, page: JobPage) => void;
  /** Called with each change of the list, for the job sheet that steps through it. */
  onPage: (page: JobPage) => void;
  refreshing: boolean;
  onRefresh: () => void;
}

const STEP = 10;
/**
 * With fewer works the search field is left out, unless a word is already set and has to be
 * clearable.
 */
const LEAST_TO_SEARCH = 2;

/** Everything that the user has had made, or is having made. */
export function CreateHistory({
  header,
  onOpen,
  onPage,
  refreshing,
  onRefresh,
}: CreateHistoryProps) {
  const account = useSessionIdentityKey();
  const locale = useLocale();
  const { works, unread } = useCreateHistoryRead();
  const phases = usePublishPhases(account);
  const canPublish = useModuleOn('create.publish');
  const list = useRef<ListHandle>(null);

  const isHit = (term: string) => (work: CreateJob) => matchesCreateSearch(work, term, locale);
  // `null` means that the works have not been read yet, which is not the same as no hits. Callers
  // have to keep the two apart.
  const hasHits = (term: string) => works?.some(isHit(term)) ?? null;
  const noteHandedWord = useLaterNote(useRecentSearchTerms(createSearchLane).note, hasHits);
  const lane = useCreateHistoryLane({ account, onHandedWord: noteHandedWord });
  const { query, setQuery } = lane;
  const noteHit = useSearchHit(createSearchLane, query);

  const needle = searchNeedle(query);
  const all = works ?? [];
  // Without a needle the filter is skipped and all works count as found.
  const found = needle ? all.filter(isHit(needle)) : all;
  const tabs = createHistoryTabs(found);
  // A tab without works is not shown. The user's choice is kept, and counts again when the tab is back.
  const bucket = tabs.some(({ id }) => id === lane.bucket) ? lane.bucket : 'all';
  // `bucket` is either a tab with a count above zero or `all`, so this is empty only when nothing
  // was found at all.
  const listed = found.filter((work) => isInBucket(work, bucket));
  // Tab, word and account are what make this another list for the paging. The works themselves are
  // not part of the key, so a new job alone does not have to change it.
  const listKey = [bucket, needle, account].join('|');
  const { shown, page } = useJobPages(listed, {
    step: STEP,
    listKey,
    // The same conversion as in `open`, so a work reached by stepping through the sheet has the
    // same kind of seed as one that was tapped.
    seedOf: (work) => seedFromRow(historyRow(work, locale)),
    onPage,
  });
  // The arrow returns what `warmUpRows` gives back; if that is a function, React runs it as the
  // clean-up before the next rows and on unmount.
  useEffect(() => warmUpRows(shown.rows, locale), [shown.rows, locale]);

  const verbs = useCreateHistoryVerbs();
  const batch = useCreateRetryBatch();
  // Publishing or retrying one row, or a running batch, sets this for the whole list, so no second
  // action is started from a row meanwhile.
  const busy = verbs.actingId !== null || batch.progress !== null;
  // Only rows that are shown are gathered: of 25 failed works with 10 on view, 10 are run again.
  // On the other tabs the list is empty, which takes the button for it away.
  const retryIds = bucket === 'failed' ? shown.rows.filter(isJobLost).map(({ id }) => id) : [];
  const [asksRetryAll, setAsksRetryAll] = useState(false);

  function open(row: CreateHistoryEntry) {
    noteHit();
    // A row that `handleHistoryAppRowOpen` takes care of ends there. For the others `page()` is
    // called at the press, so the sheet gets the list as it is then.
    if (!handleHistoryAppRowOpen(row)) onOpen(seedFromRow(row), page());
  }

  // Rows whose action is `none` draw no button, so what is not `publish` here is a retry.
  function act({ row, action }: CreateHistoryCell) {
    noteHit();
    if (action === 'publish') verbs.publishRow(row);
    else verbs.retryRow(row);
  }

  function fold() {
    // Scrolls to the top first. At the end of the shorter list the next rows would be loaded at once.
    list.current?.scrollTo({ y: 0, animated: false });
    shown.fold();
  }

  return (
    <>
      <AppList
        tab="create"
        scrollRef={list}
        rows={works && shown.rows}
        failure={unread}
        failed={<CreateHistoryUnread onReload={() => void readCreateJobs({ force: true })} />}
        empty={<CreateHistoryEmpty query={query} onClearQuery={() => setQuery('')} />}
        rowKey={({ id }) => id}
        renderRow={(work, index) => (
          <CreateHistoryRow
            cell={createHistoryCell(historyRow(work, locale), { phases, locale, canPublish })}
            index={index}
            acting={work.id === verbs.actingId}
            busy={busy}
            onOpen={open}
            onAction={act}
          />
        )}
        header={
          <View style={styles.header}>
            {header}
            <CreateHistoryHead
              offersSearch={all.length >= LEAST_TO_SEARCH || needle !== ''}
              query={query}
              onQuery={setQuery}
              hasHits={hasHits}
              tabs={tabs}
              bucket={bucket}
              onBucket={lane.moveBucket}
              retryCount={retryIds.length}
              batch={batch.progress}
              onRetryAll={() => setAsksRetryAll(true)}
            />
          </View>
        }
        footer={
          <CreateHistoryFooter
            total={listed.length}
            left={shown.left}
            expanded={shown.expanded}
            onMore={shown.grow}
            onFold={fold}
          />
        }
        onEndReached={() => {
          // The end of the list can be reached with nothing left to show, and then there is
          // nothing to grow by.
          if (shown.left > 0) shown.grow();
        }}
        onEndReachedThreshold={0.4}
        onRefresh={() => {
          // Goes back to the short list before the parent reads anew. The list is at its top when
          // it is pulled, so this needs no scroll, unlike `fold`.
          shown.fold();
          onRefresh();
        }}
        refreshing={refreshing}
        contentContainerStyle={styles.list}
      />
      <RetryAllQuestion
        visible={asksRetryAll}
        count={retryIds.length}
        onClose={() => setAsksRetryAll(false)}
        onConfirm={() => {
          setAsksRetryAll(false);
          // These ids and the count in the question come from the same render, so as many jobs are
          // run as the question names. Progress is then shown by the button in the head.
          void batch.run(retryIds);
        }}
      />
    </>
  );
}

interface RetryAllQuestionProps {
  visible: boolean;
  count: number;
  onConfirm: () => void;
  onClose: () => void;
}

/**
 * Takes out `count` for the title and hands the rest, visibility and both callbacks, to the dialog
 * as they are.
 */
function RetryAllQuestion({ count, ...question }: RetryAllQuestionProps) {
  const { confirmTitle, confirmBody, confirmAction } = useTexts(CREATION_TEXTS).retryBatch;
  return (
    <AppConfirm
      {...question}
      title={interpolate(confirmTitle, { count })}
      body={confirmBody}
      confirmLabel={confirmAction}
    />
  );
}

const styles = StyleSheet.create({
  header: { gap: space.md },
  list: { paddingHorizontal: space.lg, paddingTop: space.sm },
});
