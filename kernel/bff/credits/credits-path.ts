/**
 * Holds the base path that this folder's requests for credits are built on.
 */
export const CREDITS_PATH = '/api/v1/lumekit/credits';
