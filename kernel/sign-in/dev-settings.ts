import { isSubmittablePassword, isSubmittableUsername } from '@/kernel/sign-in/api/auth-rules';

export interface DevAccount {
  username: string;
  password: string;
}

/** "1", "true", "on" or "yes". */
export function envFlag(text: string | undefined): boolean {
  return ['1', 'true', 'on', 'yes'].includes(text?.trim().toLowerCase() ?? '');
}

/** The account that a development build signs in with. */
export function readDevLoginPrefill(): DevAccount | null {
  if (!__DEV__) return null;
  return toDevAccount(
    process.env.EXPO_PUBLIC_DEV_LOGIN_USERNAME,
    process.env.EXPO_PUBLIC_DEV_LOGIN_PASSWORD,
  );
}

export function devAutoSignIn(): boolean {
  return __DEV__ && envFlag(process.env.EXPO_PUBLIC_DEV_AUTO_SIGN_IN);
}

/** Accounts that fill the form at a tap: "name:password", several separated by commas. */
export function devTestAccounts(): DevAccount[] {
  if (!__DEV__) return [];
  const entries: string = process.env.EXPO_PUBLIC_DEV_TEST_ACCOUNTS ?? '';
  return entries.split(',').flatMap((entry) => {
    const [username, ...password] = entry.split(':');
    return toDevAccount(username?.trim(), password.join(':')) ?? [];
  });
}

function toDevAccount(username = '', password = ''): DevAccount | null {
  return isSubmittableUsername(username) && isSubmittablePassword(password)
    ? { username, password }
    : null;
}
