/**
 * English words for opening a micro-app and answering a confirmation.
 */
export const enImSurface = {
  miniappHint: 'Micro-app',
  miniappOpen: 'Open',
  confirmAccept: 'Yes',
  confirmReject: 'Not now',
};
