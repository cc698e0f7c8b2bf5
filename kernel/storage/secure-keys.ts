/** The one key whose value holds tokens: it lives in the platform's secure store, never in the plain one. */
export const SESSION_KEY = 'orvanta.session';
