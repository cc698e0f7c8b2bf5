/**
 * Labels micro-apps inside a chat and the answers to a confirmation.
 */
export const enImSurface = {
  miniappHint: 'Micro-app',
  miniappOpen: 'Open',
  miniappAutoRun: '✨ Runs automatically',
  confirmAccept: 'Yes',
  confirmReject: 'Not now',
};
