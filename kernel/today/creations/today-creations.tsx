/*
 * Lists the user's works with a filter by kind, and hosts the two sheets that open from a row.
 * Cached works pass through useSteadyRows, then the filter, then paging, and the rows shown come
 * from that page. Pressing a row goes through usePressWork, which can open the job sheet with the
 * current page, while its chat button sets the work that the chat sheet is about. What stands in
 * place of the list, such as a panel for guests or for a failed read, follows from the session and
 * the state of the cache.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CreateHistoryUnread } from '@/kernel/creation/history/history-empty';
import { CreateJobSheet } from '@/kernel/creation/job-sheet/job-sheet';
import { useJobPages } from '@/kernel/creation/job-sheet/use-job-pages';
import { useJobQueue } from '@/kernel/creation/job-sheet/use-job-queue';
import { readCreateJobs } from '@/kernel/creation/jobs/job-list';
import { badgePhase, usePublishPhases } from '@/kernel/creation/publish/use-publish-phases';
import type { CreationWork } from '@/kernel/creation/works/creation-work';
import { cachedWorks } from '@/kernel/creation/works/today-works';
import { seedOfWork } from '@/kernel/creation/works/work-seed';
import { useSession, useSessionIdentityKey } from '@/kernel/hooks';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useIsInFront } from '@/kernel/nav/back-claims';
import { useValue } from '@/kernel/signals/use-value';
import { openAuth } from '@/kernel/surfaces/chrome/chrome-open';
import { openCreateStudioHome } from '@/kernel/surfaces/links/create-links';
import { ContextChatSheet } from '@/kernel/today/note-chat/context-chat-sheet';
import type { NoteFilterId } from '@/kernel/today/note-look';
import {
  pendingProbe,
  settledProbe,
  surfaceFor,
  unreachedProbe,
} from '@/kernel/today/surface/surface-kind';
import { TodayStatePanel } from '@/kernel/today/surface/today-state-panel';
import { useSteadyRows } from '@/kernel/today/surface/use-steady-rows';
import { SignedEmpty } from '@/kernel/ui/empty/signed-empty';
import { MoreRows } from '@/kernel/ui/layout/more-rows';
import { LongRows } from '@/kernel/ui/lists/long-rows';
import { AppFilterRail } from '@/kernel/ui/search/app-filter-rail';
import { space } from '@/kernel/ui/theme/tokens';
import { usePressWork } from './use-press-work';
import { buildCreationChips } from './work-chips';
import { CreationWorkRow } from './work-row';

/**
 * How many rows a page step holds.
 */
const STEP = 8;
/**
 * One shared empty list, so that the rows hook gets the same array on each render while nothing
 * has been read. A literal in its place would be a new array every time.
 */
const NONE: readonly CreationWork[] = [];

interface TodayCreationsProps {
  /** Grows with each pull to refresh: then the works stand in their order again. */
  reloadKey?: number;
}

/** What the user has made, or is having made. */
export function TodayCreations({ reloadKey = 0 }: TodayCreationsProps) {
  const copy = useTexts(TODAY_TEXTS);
  const { listMore, listFold } = useTexts(CREATION_TEXTS).list;
  const account = useSessionIdentityKey();
  const phases = usePublishPhases(account);
  // The key changes with the account, with a pull to refresh, and when the screen comes to the
  // front or leaves it. As long as it stays the same, the rows in view keep their places.
  const { works, kind } = useListedWorks([account, reloadKey, useIsInFront()].join('|'));
  const [wanted, setWanted] = useState<NoteFilterId>('all');
  // The work being talked about, which doubles as the sheet's open state: null means closed, and
  // onClose sets it back to null.
  const [chatted, setChatted] = useState<CreationWork | null>(null);

  // Built from all works, not the filtered ones, so choosing a kind does not make the other chips
  // vanish. The rail needs at least three chips; with fewer there is no real choice to offer.
  const chips = buildCreationChips(copy, works);
  // A kind without works is not shown. The user's choice is kept, and counts again when the kind is back.
  const filter = chips.some(({ id }) => id === wanted) ? wanted : 'all';
  const listed = filter === 'all' ? works : works.filter((work) => work.kind === filter);
  // Must come before the paging below, which hands its pages to the queue through adoptPage.
  const queue = useJobQueue();
  // The filter and the account are both in the list key, so a change of either counts as another
  // list.
  const { shown, page } = useJobPages(listed, {
    step: STEP,
    listKey: `${filter}|${account}`,
    seedOf: seedOfWork,
    onPage: queue.adoptPage,
  });

  // The page is asked for at the moment the sheet opens, not when the row was drawn, so the queue
  // starts from the rows as they then stand.
  const { press, retrying } = usePressWork((work) => queue.openFromList(seedOfWork(work), page()));

  // For the chat body an empty prompt falls through to the body and then to the title, because ||
  // skips empty strings. The id uses ??, which passes over just null and undefined: the note's id
  // first, then the work's own.
  return (
    <View style={styles.room}>
      {chips.length > 2 && (
        <AppFilterRail bleed options={chips} value={filter} onChange={setWanted} />
      )}
      {kind === 'unreached' ? (
        <CreateHistoryUnread onReload={() => void readCreateJobs({ force: true })} />
      ) : (
        <TodayStatePanel
          kind={kind}
          rows={3}
          icon="wand"
          showcase={<GuestPanel />}
          emptyTitle={copy.today.emptyCreationsTitle}
          emptyBody={copy.today.emptyCreationsBody}
          actionLabel={copy.today.creationsGoCreate}
          onAction={() => openCreateStudioHome()}
          onRetry={() => readCreateJobs({ force: true })}
        >
          <LongRows
            rows={shown.rows}
            rowKey={({ id }) => id}
            gap={space.md}
            renderRow={(work, index) => (
              <CreationWorkRow
                item={work}
                index={index}
                phase={badgePhase(phases, work.id)}
                retrying={retrying.includes(work.id)}
                onPreview={press}
                onChat={setChatted}
              />
            )}
          />
          <MoreRows of={shown} more={listMore} fold={listFold} />
        </TodayStatePanel>
      )}
      <CreateJobSheet {...queue.sheet} hideWorksGuide />
      <ContextChatSheet
        visible={chatted !== null}
        contextId={chatted?.noteId ?? chatted?.id ?? ''}
        contextTitle={chatted?.title}
        contextBody={chatted?.prompt || chatted?.body || chatted?.title}
        conversation={chatted?.conversation}
        headingPrefix={copy.today.creationChat}
        onClose={() => setChatted(null)}
      />
    </View>
  );
}

/** The works, those in view where they were, and what the room shows of them. */
function useListedWorks(turn: string) {
  const session = useSession();
  const { works, unread } = useValue(cachedWorks);
  const steady = useSteadyRows(works ?? NONE, turn, (id) => id);
  // Works that are there win over a failed read, so an error on a later read does not take the
  // list away. An empty list counts as settled too. Without works, a failed read gives unreached,
  // and no result yet gives pending.
  const probe = works ? settledProbe(works) : unread ? unreachedProbe : pendingProbe;
  return { works: steady, kind: surfaceFor(session, probe) };
}

/**
 * Handed to the state panel as its showcase, with signing in as its one action.
 */
function GuestPanel() {
  const { common } = useTexts();
  const { today } = useTexts(TODAY_TEXTS);
  return (
    <SignedEmpty
      icon="wand"
      title={today.emptyCreationsGuestTitle}
      body={today.emptyCreationsGuestBody}
      actionLabel={common.signIn}
      onAction={openAuth}
    />
  );
}

const styles = StyleSheet.create({ room: { gap: space.md } });
