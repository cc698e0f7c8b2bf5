/*
 * Every row of `STORES` is put through two runs of the app: a record is read, written and read
 * again, then the app ends, and the next run must read the same value. `store` turns each row into
 * a start function that waits for the sign-in, loads the row's module and hands back its write and
 * read. Along the way the tests collect the storage keys found on the device in `written`. The
 * last test holds these against `STORED_RECORDS`, so it depends on the rows having run before it
 * in the same file. A record without a row has to stand in `WITHOUT_ROW`.
 */
import type { AssistantLine } from '@/kernel/bff/threads/assistant-line';
import type { WonderSpark } from '@/kernel/wonder/sparks/wonder-spark';
import { device } from '@/testing/fake-device';
import { endApp } from '@/testing/fake-foreground';
import { settle } from '@/testing/settle';
import { type RecordPrefix, STORED_RECORDS } from './stored-records';

/**
 * Three rows share this line: the conversations, the earlier chats and the lines put away. A
 * change to it changes what all three write.
 */
const LINE: AssistantLine = { id: 'a1', role: 'user', kind: 'text', text: 'Hello', stamp: '9:05' };

/**
 * The two spreads make one flat object. TypeScript still reports a required field that is missing,
 * but it does not look for surplus fields in spreads, so a misspelt optional one would pass
 * unnoticed.
 */
const SPARK: WonderSpark = {
  ...{ id: 's1', lane: 'almanac', kicker: 'Today', title: 'A song', body: 'Of rain' },
  ...{ prompt: 'Make it', icon: 'spark', tone: 'cyan', category: 'music', route: 'create' },
};

/** What a record is written by and read by, as the app does it. Each run of the app loads its own store. */
const STORES = {
  'that an account is to be deleted': store(
    () =>
      require('@/kernel/profile/account/unanswered-deletion') as typeof import('@/kernel/profile/account/unanswered-deletion'),
    ({ unansweredDeletions }) =>
      unansweredDeletions.change(() => [{ account: 'u.ana', name: 'Ana', at: 1000 }]),
    ({ unansweredDeletions }) => unansweredDeletions.load(),
  ),
  'app ownership': store(
    () => require('@/kernel/apps/app-ownership') as typeof import('@/kernel/apps/app-ownership'),
    ({ markAppAsOwned }) => markAppAsOwned('app_a'),
    ({ ownedApps }) => ownedApps.load(),
  ),
  'what the catalog has called apps': store(
    () => require('@/kernel/apps/app-names') as typeof import('@/kernel/apps/app-names'),
    async ({ noteAppName }) => noteAppName('app_a', 'Tips'),
    ({ lastAppName }) => lastAppName('app_a'),
  ),
  'apps opened last': store(
    () => require('@/kernel/apps/recent-opens') as typeof import('@/kernel/apps/recent-opens'),
    ({ recordRecentOpen }) => recordRecentOpen({ appId: 'app_tips', title: 'Tips' }),
    ({ loadRecentOpens }) => loadRecentOpens(),
  ),
  'starred apps': store(
    () =>
      require('@/kernel/apps/favorites-store') as typeof import('@/kernel/apps/favorites-store'),
    ({ starKeeper }) => starKeeper('app_checklist')(true),
    ({ loadFavorites }) => loadFavorites(),
  ),
  'what was searched for everywhere': store(
    () =>
      require('@/kernel/search/search-history') as typeof import('@/kernel/search/search-history'),
    ({ searchHistory }) => searchHistory.remember('tip'),
    ({ searchHistory }) => searchHistory.load(),
  ),
  'alarms of apps': store(
    () =>
      require('@/kernel/system/alarms/alarm-ledger') as typeof import('@/kernel/system/alarms/alarm-ledger'),
    ({ addTask }) =>
      addTask({
        taskId: 't1',
        appId: 'app_a',
        tenantId: 'default',
        userId: 'ana',
        title: 'Tea',
        sound: 'default',
        priority: 'high',
        triggerAt: 5000,
        recurrence: 'none',
        status: 'pending',
        createdAt: 1000,
        updatedAt: 1000,
        cloudSynced: false,
      }),
    ({ listTasks }) => listTasks(),
  ),
  'to-dos': store(
    () =>
      require('@/kernel/today/notebook/tasks/task-store') as typeof import('@/kernel/today/notebook/tasks/task-store'),
    ({ appendTodayTask }) => appendTodayTask({ title: 'Call Jonas', body: '', tag: '' }),
    () => {
      // The write goes through `task-store`, the read through `task-list`, so the row also shows
      // that both mean the same record. The list is required within the read, not at the top of
      // the file, because it has to come from the run of the app that is being asked. The `typeof
      // import` gives only the type and loads nothing.
      const list: typeof import('@/kernel/today/notebook/tasks/task-list') = require('@/kernel/today/notebook/tasks/task-list');
      return list.taskRows.load();
    },
  ),
  'messages read': store(
    () => require('@/kernel/inbox/read-marks') as typeof import('@/kernel/inbox/read-marks'),
    ({ markInboxRead }) => markInboxRead(['m1']),
    ({ inboxReadMarks }) => inboxReadMarks.load(),
  ),
  'hidden pieces': store(
    () =>
      require('@/kernel/explore/kept/hidden-items') as typeof import('@/kernel/explore/kept/hidden-items'),
    ({ hideDiscoverItem }) => hideDiscoverItem('d1', 'A piece'),
    ({ listDiscoverHides }) => listDiscoverHides(),
  ),
  'blocked creators': store(
    () =>
      require('@/kernel/explore/kept/blocked-creators') as typeof import('@/kernel/explore/kept/blocked-creators'),
    ({ blockCreator }) => blockCreator('c1', 'Mo'),
    ({ listBlockedCreators }) => listBlockedCreators(),
  ),
  'starred pieces': store(
    () =>
      require('@/kernel/explore/kept/saved-content') as typeof import('@/kernel/explore/kept/saved-content'),
    ({ toggleSavedContent }) => toggleSavedContent({ id: 'd1', title: 'A piece', meta: 'Mo' }),
    ({ listSavedContent }) => listSavedContent(),
  ),
  'starred works': store(
    () =>
      require('@/kernel/creation/favorites/work-favorites') as typeof import('@/kernel/creation/favorites/work-favorites'),
    ({ toggleWorkFavorite }) => toggleWorkFavorite('j1'),
    ({ listFavoredWorkIds }) => listFavoredWorkIds(),
  ),
  'deleted works': store(
    () =>
      require('@/kernel/creation/works/deleted-works') as typeof import('@/kernel/creation/works/deleted-works'),
    ({ markWorkDeleted }) => markWorkDeleted('j1'),
    ({ restoreDeletedWorks }) => restoreDeletedWorks(),
  ),
  notes: store(
    () =>
      require('@/kernel/today/notebook/notes/note-store') as typeof import('@/kernel/today/notebook/notes/note-store'),
    ({ appendTodayNote }) => appendTodayNote({ body: 'Buy oat milk', tag: 'Home' }),
    () => {
      // As with the to-dos, writer and reader are two modules, and the reader is required at the
      // moment of the read. Held in a constant outside, it would still be the list of the first
      // run when the second one is asked, and its memory could answer in place of the device.
      const list: typeof import('@/kernel/today/notebook/notes/note-list') = require('@/kernel/today/notebook/notes/note-list');
      return list.todayNotes.load();
    },
  ),
  'deleted samples of notes': store(
    () =>
      require('@/kernel/today/notes/hidden-samples') as typeof import('@/kernel/today/notes/hidden-samples'),
    ({ hideSample }) => hideSample('n1'),
    ({ hiddenSamples }) => hiddenSamples.load(),
  ),
  'the text in Create': store(
    () =>
      require('@/kernel/creation/create-tab/kept-prompt') as typeof import('@/kernel/creation/create-tab/kept-prompt'),
    ({ keepPromptNow }) => keepPromptNow('A quiet song', 'music'),
    ({ loadKeptPrompt }) => loadKeptPrompt(),
  ),
  'payments that may still arrive': store(
    () =>
      require('@/kernel/payments/landing/open-payments') as typeof import('@/kernel/payments/landing/open-payments'),
    ({ noteOpenPayment }) =>
      noteOpenPayment(
        {
          id: 'cs_1',
          cashier: 'stripe',
          item: { kind: 'membership', id: 'pro_year' },
          gain: { credits: 14_400, tier: 'pro', period: 'yearly' },
          orderedAt: '2026-12-05T10:00:00.000Z',
        },
        'u.ana',
      ),
    ({ openPayments }) => openPayments.load(),
  ),
  'what the phone’s store has not confirmed': store(
    () =>
      require('@/kernel/payments/store/awaited-products') as typeof import('@/kernel/payments/store/awaited-products'),
    ({ awaitProduct }) => awaitProduct('credits.5000'),
    ({ awaitedProducts }) => awaitedProducts.load(),
  ),
  'the membership that begins later': store(
    () =>
      require('@/kernel/payments/store/later-plan') as typeof import('@/kernel/payments/store/later-plan'),
    ({ noteLaterPlan }) => noteLaterPlan('vip.pro.month'),
    ({ loadLaterPlan }) => loadLaterPlan(),
  ),
  'works that were ordered': store(
    () =>
      require('@/kernel/creation/jobs/work-orders') as typeof import('@/kernel/creation/jobs/work-orders'),
    ({ workOrders }) =>
      workOrders.open({
        wish: 'music|||A song',
        kind: 'music',
        words: 'A song',
        key: 'k1',
        sent: { at: 1, server: 2 },
        prompt: 'A quiet song',
      }),
    ({ workOrders }) => workOrders.rows(),
  ),
  'purchases that were ordered': store(
    () =>
      require('@/kernel/wallet/purchase-orders') as typeof import('@/kernel/wallet/purchase-orders'),
    ({ purchaseOrders }) =>
      purchaseOrders.open({
        what: 'app a',
        wish: 'app a',
        key: 'k1',
        before: { credits: 5 },
        sent: { at: 1 },
      }),
    ({ purchaseOrders }) => purchaseOrders.rows(),
  ),
  'what had no answer': store(
    () => require('@/kernel/bff/unanswered') as typeof import('@/kernel/bff/unanswered'),
    ({ noteSending }) => noteSending('A memo', 'first'),
    async ({ noteSending }) => {
      // This row looks by sending: it notes the same memo under another mark and sees which mark
      // comes back. Before the write it gets its own "second", as nothing else was waiting. After
      // the write it must get "first", and "first" once more at the next start.
      const { mark, answered } = await noteSending('A memo', 'second');
      // Takes back what the look itself has noted. Without this, the read before the write would
      // leave "second" behind, the write of "first" would come too late, and the values before and
      // after would be equal. A "first" is left unanswered on purpose, since the next start has to
      // find it.
      if (mark === 'second') await answered();
      return mark;
    },
  ),
  'whether works are published': store(
    () =>
      require('@/kernel/creation/publish/publish-intents') as typeof import('@/kernel/creation/publish/publish-intents'),
    ({ writeAutoPublish }) => writeAutoPublish(false),
    ({ settledAutoPublish }) => settledAutoPublish(),
  ),
  'works to publish': store(
    () =>
      require('@/kernel/creation/publish/publish-intents') as typeof import('@/kernel/creation/publish/publish-intents'),
    ({ promisePublishIntent }) => promisePublishIntent('j1'),
    async ({ hydratePublishIntent, publishPromises }) => {
      // Has to be awaited before `get`: in the second run the modules are new, and the row is to
      // compare what came from the device, not what memory holds before that.
      await hydratePublishIntent();
      return publishPromises.get();
    },
  ),
  'published works': store(
    () =>
      require('@/kernel/creation/publish/publish-state') as typeof import('@/kernel/creation/publish/publish-state'),
    ({ writePublishState }) => writePublishState('j1', { phase: 'queued', contentId: 'c1' }),
    async ({ hydratePublishStates, readPublishState }) => {
      // The same order as in the row above: first the states are fetched, then the one of "j1" is
      // looked up. Only that work is compared, so the id must be the one that the write uses.
      await hydratePublishStates();
      return readPublishState('j1');
    },
  ),
  'search terms': store(
    () =>
      require('@/kernel/surfaces/search/lanes') as typeof import('@/kernel/surfaces/search/lanes'),
    ({ marketSearchLane }) => marketSearchLane.remember('chess'),
    ({ marketSearchLane }) => marketSearchLane.load(),
  ),
  conversations: store(
    () =>
      require('@/kernel/assistant/threads/threads-store') as typeof import('@/kernel/assistant/threads/threads-store'),
    ({ changeThreads }) => changeThreads((threads) => ({ ...threads, chat: [LINE] })),
    ({ loadAssistantExtras }) => loadAssistantExtras(),
  ),
  'earlier chats': store(
    () =>
      require('@/kernel/assistant/history/chat-archive') as typeof import('@/kernel/assistant/history/chat-archive'),
    ({ archiveCurrentChat }) => archiveCurrentChat('chat', [LINE]),
    ({ loadArchivedSessions }) => loadArchivedSessions(),
  ),
  'lines put away': store(
    () =>
      require('@/kernel/assistant/threads/cleared-lines') as typeof import('@/kernel/assistant/threads/cleared-lines'),
    ({ noteClearedLines }) => noteClearedLines([LINE]),
    ({ clearedLines }) => clearedLines.load(),
  ),
  'whether wishes are refined': store(
    () =>
      require('@/kernel/assistant/prompts/refine/refine-pref') as typeof import('@/kernel/assistant/prompts/refine/refine-pref'),
    ({ saveRefinePref }) => saveRefinePref({ enabled: false }),
    ({ loadRefinePref }) => loadRefinePref(),
  ),
  'tags for notes': store(
    () =>
      require('@/kernel/today/capture/custom-tags') as typeof import('@/kernel/today/capture/custom-tags'),
    ({ saveCustomTag }) => saveCustomTag('Garden'),
    ({ customTags }) => customTags.load(),
  ),
  'files of notes': store(
    () =>
      require('@/kernel/today/attachments/asset-book') as typeof import('@/kernel/today/attachments/asset-book'),
    ({ rememberAssets }) =>
      rememberAssets([{ id: 'ast_pic1', name: 'cat.png', mime: 'image/png', size: 5 }]),
    ({ assetBook }) => assetBook.load(),
  ),
  'the draft of an app': store(
    () =>
      require('@/kernel/market/developer/lab-draft') as typeof import('@/kernel/market/developer/lab-draft'),
    ({ updateDevLabDraft }) => updateDevLabDraft({ appName: 'Tea Timer' }),
    ({ loadDevLabDraft }) => loadDevLabDraft(),
  ),
  'unsent feedback': store(
    () =>
      require('@/kernel/settings/feedback/feedback-draft') as typeof import('@/kernel/settings/feedback/feedback-draft'),
    ({ saveFeedbackDraft }) => saveFeedbackDraft({ category: 'improve', message: 'More colours' }),
    ({ loadFeedbackDraft }) => loadFeedbackDraft(),
  ),
  'what was entered in offline versions of apps': store(
    () =>
      require('@/kernel/run/runtime/stand-in-entries') as typeof import('@/kernel/run/runtime/stand-in-entries'),
    ({ noteStandInEntry }) => noteStandInEntry('app_water'),
    ({ hasStandInEntries }) => hasStandInEntries('app_water'),
  ),
  'what apps have not told the account': store(
    () =>
      require('@/kernel/apps/app-values/unsent-values') as typeof import('@/kernel/apps/app-values/unsent-values'),
    ({ changeUnsent }) => changeUnsent(() => ({ app_a: [null, '[1]'] })),
    ({ readUnsent }) => readUnsent(),
  ),
  'receipts of orders': store(
    () =>
      require('@/kernel/payments/orders/order-receipts') as typeof import('@/kernel/payments/orders/order-receipts'),
    ({ keepOrderReceipt }) => keepOrderReceipt(1002),
    ({ loadOrderReceipts }) => loadOrderReceipts(),
  ),
  'liked replies': store(
    () =>
      require('@/kernel/today/note-chat/line-marks') as typeof import('@/kernel/today/note-chat/line-marks'),
    ({ toggleNoteChatLike }) => toggleNoteChatLike('c-1'),
    ({ likedLines }) => likedLines.load(),
  ),
  'starred replies': store(
    () =>
      require('@/kernel/today/note-chat/line-marks') as typeof import('@/kernel/today/note-chat/line-marks'),
    ({ toggleNoteChatFavorite }) => toggleNoteChatFavorite('c-1', 'Take the train'),
    ({ favoriteLines }) => favoriteLines.load(),
  ),
  'whether replies become notes': store(
    () =>
      require('@/kernel/today/note-chat/auto-save-pref') as typeof import('@/kernel/today/note-chat/auto-save-pref'),
    async ({ noteAutoSave, saveNoteAutoSavePref }) =>
      saveNoteAutoSavePref(!(await noteAutoSave.load()).enabled),
    ({ noteAutoSave }) => noteAutoSave.load(),
  ),
  'kept ideas': store(
    () =>
      require('@/kernel/wonder/sparks/satchel') as typeof import('@/kernel/wonder/sparks/satchel'),
    ({ keepWonderSpark }) => keepWonderSpark(SPARK),
    ({ wonderSatchel }) => wonderSatchel.load(),
  ),
  'feedback references': store(
    () =>
      require('@/kernel/settings/feedback/feedback-receipts') as typeof import('@/kernel/settings/feedback/feedback-receipts'),
    ({ keepFeedbackReceipt }) => keepFeedbackReceipt('FB-12345678'),
    ({ loadFeedbackReceipts }) => loadFeedbackReceipts(),
  ),
  'likes and follows': store(
    () =>
      require('@/kernel/wonder/taps/likes-and-follows') as typeof import('@/kernel/wonder/taps/likes-and-follows'),
    ({ setWonderFollow }) => setWonderFollow('m1', true),
    ({ loadWonderFollows }) => loadWonderFollows(),
  ),
  'the last run of the lab': store(
    () =>
      require('@/kernel/engine/lab/steps/run-snapshot') as typeof import('@/kernel/engine/lab/steps/run-snapshot'),
    ({ saveLocalWorkflowSnapshot }) =>
      saveLocalWorkflowSnapshot({
        runId: 'r1',
        goal: 'A film',
        kindId: null,
        stepIds: ['s1', 's2'],
        currentStepId: 's2',
        completedStepIds: ['s1'],
        progressPercent: 50,
        status: 'paused',
        updatedAt: 1000,
      }),
    ({ loadLatestWorkflowSnapshot }) => loadLatestWorkflowSnapshot(),
  ),
};

/** The records without a row, by the reason. */
const WITHOUT_ROW: Record<string, readonly RecordPrefix[]> = {
  'another row has the same store': [
    'orvanta.note_chat.saved',
    'orvanta.wonder.likes',
    'orvanta.create-draft.recent-search',
    'orvanta.create.recent-search',
    'orvanta.explore.recent-search',
    'orvanta.favorites.recent-search',
    'orvanta.inbox.recent-search',
    'orvanta.publish.recent-search',
    'orvanta.today-notes.recent-search',
    'orvanta.today-tasks.recent-search',
  ],
  'one word, kept as it is (nav/kept-lane.test.ts)': [
    'orvanta.create.history-bucket',
    'orvanta.create.lane',
    'orvanta.create.mode',
    'orvanta.explore.channel',
    'orvanta.market.scope',
    'orvanta.publish.bucket',
    'orvanta.wonder.rail.board',
    'orvanta.wonder.rail.buzz',
    'orvanta.wonder.segment',
  ],
  'it takes a sign-in that expires (session/draft-cell.test.ts)': ['orvanta.drafts.waiting'],
  'it takes an answer of the user (system/app-consents.test.ts)': ['orvanta.apps.consents'],
  'only a hook reads it (e2e/wonder.spec.ts)': ['orvanta.wonder.mood'],
  'an account’s has another key (wallet/usage-ledger.ts)': ['orvanta.compute.ledger'],
  'nobody writes it any more': ['orvanta.inbox.tally', 'orvanta.today.works_snapshot'],
};

/**
 * The keys seen on the device after the writes, without the ending of the account. It belongs to
 * the test file and not to a run of the app, so it outlasts each `endApp` and grows from row to
 * row. If only some rows are run, by a name filter for instance, the last test reports the records
 * of the others as missing.
 */
const written = new Set<string>();

// Each entry is a pair: the name fills `%s` in the title, and the start function does the work.
// The name isn't needed in the body.
test.each(Object.entries(STORES))(
  '%s: what was written is there at the next start',
  async (_, start) => {
    // Of the app that runs: that of an earlier test is signed in still, and would store nothing.
    const { signInAs }: typeof import('@/testing/sign-in-as') = require('@/testing/sign-in-as');
    // Signing in comes before the first start because `start` only waits for the session and signs
    // nobody in. The records then lie under keys that end in ".u.ana", which is what the loop over
    // the keys counts on.
    signInAs('ana');
    await settle();
    // Ends the run in which the sign-in took place, so that the row's store is loaded anew and
    // brings nothing along in memory.
    endApp();
    const first = await start();
    // Kept for the comparison further down. Without it, a write that did nothing would go
    // unnoticed: the empty value would be equal to the empty value at the next start, and the row
    // would pass.
    const before = await first.read();
    await first.write();
    // A store may put off its writing by a timer. Moving the fake clock on by two seconds lets
    // such timers run, along with the promises that hang on them, before the keys are gathered and
    // the app ends.
    await jest.advanceTimersByTimeAsync(2000);
    // Makes a key comparable with the prefixes: "orvanta.wonder.likes.u.ana" goes in as
    // "orvanta.wonder.likes". Keys that belong to no record may get in as well; they do no harm,
    // because the last test only asks whether a known prefix is there.
    for (const key of device.values.keys()) written.add(key.replace('.u.ana', ''));
    const left = await first.read();
    expect(left).not.toEqual(before);
    // From here on the memory of the first run can't answer any more, so an equal value must have
    // come from the device.
    endApp();
    // `toEqual` takes a field that is undefined for one that is absent. This matters here, as JSON
    // drops such fields: a value that had one in memory comes back without it and still counts as
    // the same.
    expect(await (await start()).read()).toEqual(left);
  },
);

// Works in both directions. A new entry in `STORED_RECORDS` fails until it gets a row or a reason,
// and a prefix that has a reason fails as soon as some row writes it, for then it is no longer
// missing. A prefix listed under two reasons fails too, being there twice.
test('each record has its row here, or a reason to have none', () => {
  const missing = Object.keys(STORED_RECORDS).filter((prefix) => !written.has(prefix));
  // One list follows the order of `STORED_RECORDS`, the other that of the reasons, so both are
  // sorted. `filter` and `flat` have made new arrays, and sorting in place leaves the tables as
  // they are.
  expect(missing.sort()).toEqual(Object.values(WITHOUT_ROW).flat().sort());
});

/**
 * Must stay a function declaration: `STORES` calls it further up while the file is still being
 * evaluated, where a constant would not be set yet. Building the table loads no store, because
 * `load` waits until the returned function is called. `Store` is inferred from `load`, which gives
 * `write` and `read` the types of the real module.
 */
function store<Store>(
  load: () => Store,
  write: (store: Store) => unknown,
  read: (store: Store) => Promise<unknown>,
) {
  return async () => {
    // Required at each start, for the same reason as the stores: an import at the top would ask
    // the session of one run on behalf of all.
    const session: typeof import('@/kernel/session/session-settle') = require('@/kernel/session/session-settle');
    // Comes before the store is loaded, so that its first read already finds the account.
    // Otherwise it might look into the workspace of a guest.
    await session.isSignedInSettled();
    // Write and read share this one instance, as the parts of a running app do. Another start
    // loads again and shares nothing with it but the device.
    const loaded = load();
    return { write: () => write(loaded), read: () => read(loaded) };
  };
}
