import { bindUnsentAppValues } from '@/kernel/apps/app-values/send-unsent';
import { getImHost } from '@/kernel/assistant/host/im-host';
import { bindAssistantExtrasCloudSync } from '@/kernel/assistant/threads/threads-sync';
import { getSectionRecommendations } from '@/kernel/bff/recommendations/recommendations';
import { receiveLateWorks } from '@/kernel/creation/create-tab/receive-late-works';
import { keepPublishPromises } from '@/kernel/creation/publish/keep-promises';
import { followPurchases } from '@/kernel/market/follow-purchases';
import { followOpenPayments } from '@/kernel/payments/landing/land-open-payments';
import { openStore } from '@/kernel/payments/store/open-store';
import { initLedger, initNotificationHandlers } from '@/kernel/system';
import { bindTodayNoteCloudSync } from '@/kernel/today/notebook/notes/note-store';
import { bindTodayTaskCloudSync } from '@/kernel/today/notebook/tasks/task-store';

/** What the tabs show first. Asked for at one moment, they are one request. */
const LIKELY_SECTIONS = ['home_apps', 'wonder_board', 'assistant_agents', 'wonder_featured'];

type LateSteps = readonly (() => unknown)[];

// All steps stand in one file, so that a browser fetches them in one request. They are functions, so that the code of
// each one first runs with its own step.

/** Records that follow the account across devices. */
export const CLOUD_SYNCS: LateSteps = [
  () => bindAssistantExtrasCloudSync(),
  () => bindTodayNoteCloudSync(),
  () => bindTodayTaskCloudSync(),
  () => bindUnsentAppValues(),
];

/** What must run soon after the start though no first screen needs it, in this order. */
export const LATE_STEPS: LateSteps = [
  () => getImHost(),
  () => keepPublishPromises(),
  () => receiveLateWorks(),
  () => followPurchases(),
  () => openStore(),
  () => followOpenPayments(),
  async () => {
    await initLedger();
    initNotificationHandlers();
  },
  // Gives `runLate` nothing to wait for: the app can go on before the recommendations are there.
  () => {
    for (const section of LIKELY_SECTIONS) void getSectionRecommendations(section);
  },
];
