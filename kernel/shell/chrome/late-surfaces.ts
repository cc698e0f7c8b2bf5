import { lateSurface } from './late-surface';

/** What opens over the screens in a window of its own, each fetched when it is first opened. */
export const LATE_SURFACES = {
  checkout: lateSurface(
    async () => (await import('@/kernel/payments/antom-checkout-modal')).AntomCheckoutModal,
  ),
  search: lateSurface(async () => (await import('@/kernel/search/search-overlay')).SearchOverlay),
  assistant: lateSurface(
    async () => (await import('@/kernel/shell/overlay/assistant-overlay')).AssistantOverlay,
  ),
  content: lateSurface(
    async () => (await import('@/kernel/shell/overlay/content-host')).OverlayContentHost,
  ),
  job: lateSurface(
    async () => (await import('@/kernel/creation/job-sheet/job-sheet-host')).JobSheetHost,
  ),
  voice: lateSurface(
    async () => (await import('@/kernel/voice/global-voice-overlay')).GlobalVoiceOverlay,
  ),
};
