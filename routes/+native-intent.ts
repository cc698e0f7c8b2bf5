/*
 * Passes the redirect on under the name that Expo Router looks for.
 */
import { redirectSystemPath as redirect } from '@/kernel/shell/links/browser-return';

export const redirectSystemPath = redirect;
