// The names by which the lives enter the app: what a start runs, and what a screen has in hand. Whoever moves one of
// them changes its line here, and nothing else.

// works
export { useCreateStudio } from '@/kernel/creation/create-tab/use-studio';
export { toggleWorkFavorite, workFavorites } from '@/kernel/creation/favorites/work-favorites';
export { cancelCreateJobDetail, removeCreateJobDetail } from '@/kernel/creation/jobs/job-actions';
export { createJobs } from '@/kernel/creation/jobs/job-list';
// choices
export {
  autoPublishChoice,
  hasPublishIntent,
  retirePublishIntent,
  writeAutoPublish,
} from '@/kernel/creation/publish/publish-intents';
// plans
export { useHomeEngine } from '@/kernel/engine/use-home-engine';
export {
  blockCreator,
  blockedCreators,
  unblockCreator,
} from '@/kernel/explore/kept/blocked-creators';
export {
  hiddenItems,
  hideDiscoverItem,
  restoreDiscoverItem,
} from '@/kernel/explore/kept/hidden-items';
export { useSessionIdentityKey } from '@/kernel/hooks';
export { handlePurchaseWithCredits } from '@/kernel/market/app-sheet/buy-app';
export { CLOUD_SERVICES_CATALOG } from '@/kernel/market/cloud-services/services';
export { useServiceOrder } from '@/kernel/market/cloud-services/use-service-order';
// orders
export { useDevCreate } from '@/kernel/market/developer/create/use-create-app';
export { resumeDevLabDraft } from '@/kernel/market/developer/lab-draft';
export { useDevLabDraft } from '@/kernel/market/developer/use-lab-draft';
export { VIP_EXCHANGE_TIERS } from '@/kernel/market/earnings/exchange-tiers';
export { handleExchangeVip } from '@/kernel/market/earnings/handle-exchange';
// payments: the checkout, by card and in the phone's store
export { useCheckoutPayRun } from '@/kernel/payments/pay-run/use-pay-run';
export { accountMark } from '@/kernel/payments/store/account-mark';
export { awaitedProducts } from '@/kernel/payments/store/awaited-products';
export { usePayCatalog } from '@/kernel/payments/use-pay-catalog';
export { expireSession } from '@/kernel/session/session-renewal';
export {
  sessionUserId,
  subscribeAccountChange,
  writeSession,
} from '@/kernel/session/session-store';
export { useFeedbackForm } from '@/kernel/settings/feedback/use-feedback-form';
export { grantToSession } from '@/kernel/sign-in/api/grant-session';
export { endSession } from '@/kernel/sign-in/sign-out';
export { useValue } from '@/kernel/signals/use-value';
export { openCreateStudio } from '@/kernel/surfaces/links/create-links';
export { noteAutoSave, saveNoteAutoSavePref } from '@/kernel/today/note-chat/auto-save-pref';
export { appendTodayNote } from '@/kernel/today/notebook/notes/note-store';
export {
  appendTodayTask,
  deleteTodayTask,
  markTodayTaskDone,
  updateTodayTask,
} from '@/kernel/today/notebook/tasks/task-store';
// drafts
export { useNoteWriter } from '@/kernel/today/notes/use-note-writer';
// lists: notes and to-dos
export { useTodayNotesLane } from '@/kernel/today/notes/use-notes-lane';
export { useTaskRows } from '@/kernel/today/tasks/use-task-rows';
export { fetchTodayTasks } from '@/kernel/today/today-probes';
export { toastQueue } from '@/kernel/ui/toast/toast-queue';
export { useWalletBalance } from '@/kernel/wallet/use-wallet-balance';

export { openScreen, showRoot, useIsOpen } from '@/lives/world/screens';
