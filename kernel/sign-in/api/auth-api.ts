/*
 * Holds the calls for signing in, registering, requesting a code and signing out. Those that take
 * input check and trim it first and return INVALID_INPUT without a request when it breaks a rule.
 * What passes goes through one shared post, which pairs the path with a reader for the answer and
 * turns the result into an AuthResult. Callers therefore get a refusal before sending and one from
 * the server in the same form.
 */
import { ask } from '@/kernel/net/ask';
import { createPlainBffHttp } from '@/kernel/net/bff';
import { refusalIn, unwrapEnvelope } from '@/kernel/net/envelope';
import { fieldOf, flagOf, numberOf } from '@/kernel/net/fields';
import { type AuthResult, INVALID_INPUT, toAuthResult } from './auth-failure';
import { type AuthGrant, type AuthUser, parseGrantFromUnknown, parseUser } from './auth-grant';
import {
  type CredentialBody,
  isSubmittableEmail,
  isSubmittableOtp,
  isSubmittablePassword,
  toCredentialBody,
} from './auth-rules';

export const AUTH_LOGIN_PATH = '/api/v1/auth/login';
export const AUTH_REGISTER_PATH = '/api/v1/auth/register';
export const AUTH_REGISTER_EMAIL_PATH = '/api/v1/auth/register/email';
export const AUTH_EMAIL_OTP_SEND_PATH = '/api/v1/auth/email/otp/send';
export const AUTH_REGISTER_EMAIL_OTP_PATH = '/api/v1/auth/register/email/otp';
/** One for each call of the service. @public */
export const AUTH_REFRESH_PATH = '/api/v1/auth/refresh';
export const AUTH_LOGOUT_PATH = '/api/v1/auth/logout';

const SIGN_IN_TIMEOUT_MS = 15_000;
/** The server waits for its mail service. */
const MAIL_TIMEOUT_MS = 25_000;
/**
 * Stands in when the answer gives no usable life for the code: missing, not a number, zero or
 * negative.
 */
const DEFAULT_TTL_SECONDS = 600;

/**
 * What is left of a reply once it has been read. A reply that was not issued has no such object,
 * hence the literal true.
 */
export interface OtpSendReply {
  issued: true;
  delivered: boolean;
  ttlSeconds: number;
  /** Development servers name the code here. */
  devCode: string | null;
}

interface EmailCredentials {
  email: string;
  password: string;
}

export async function signIn(
  credentials: CredentialBody,
  timeoutMs = SIGN_IN_TIMEOUT_MS,
): Promise<AuthResult<AuthGrant>> {
  // No minimum length is asked for here, so people with an older, shorter password can still sign
  // in.
  const body = toCredentialBody(credentials);
  if (!body) return INVALID_INPUT;
  return post(AUTH_LOGIN_PATH, body, parseGrantFromUnknown, timeoutMs);
}

/** For hosts that sign people up by a name. @public */
export async function register(credentials: CredentialBody): Promise<AuthResult<AuthUser>> {
  // The true asks for the minimum length, because this password is a new one.
  const body = toCredentialBody(credentials, true);
  return body ? post(AUTH_REGISTER_PATH, body, parseUser) : INVALID_INPUT;
}

/** For hosts that sign people up by a password. @public */
export async function registerWithEmail(
  credentials: EmailCredentials,
): Promise<AuthResult<AuthUser>> {
  const body = toEmailBody(credentials);
  return body ? post(AUTH_REGISTER_EMAIL_PATH, body, parseUser) : INVALID_INPUT;
}

export async function sendEmailOtp({
  email,
  locale,
}: {
  email: string;
  locale?: string;
}): Promise<AuthResult<OtpSendReply>> {
  if (!isSubmittableEmail(email)) return INVALID_INPUT;
  // An empty or missing locale adds no key at all, since spreading '' or undefined yields nothing.
  const body = { email: email.trim(), ...(locale && { locale }) };
  return post(AUTH_EMAIL_OTP_SEND_PATH, body, parseOtpSend, MAIL_TIMEOUT_MS);
}

/** Null for an account that was made, though its record can't be read. */
export async function registerWithEmailOtp({
  otp,
  locale,
  ...credentials
}: EmailCredentials & { otp: string; locale?: string }): Promise<AuthResult<AuthUser | null>> {
  const account = toEmailBody(credentials);
  // The code is checked before anything is sent, so a mistyped one costs no request.
  if (!account || !isSubmittableOtp(otp)) return INVALID_INPUT;
  const body = { ...account, otp: otp.trim(), ...(locale && { locale }) };
  // The user is wrapped in an object to keep two cases apart: a bare null means the server
  // refused, while { user: null } means the account was made but its record can't be read.
  // Returning parseUser directly would report the second as a failure, and people would try to
  // register an address that is already theirs.
  const read = (answer: unknown) =>
    refusalIn(answer) === null ? { user: parseUser(answer) } : null;
  const made = await post(AUTH_REGISTER_EMAIL_OTP_PATH, body, read, MAIL_TIMEOUT_MS);
  // Takes the wrapper off again; a failure passes through unchanged.
  return made.ok ? { ok: true, value: made.value.user } : made;
}

/** Resolves to whether the server ended the session. */
export async function signOut(): Promise<boolean> {
  // The reader accepts whatever body comes, so an empty answer does not count as a failure.
  return (await post(AUTH_LOGOUT_PATH, {}, () => true)).ok;
}

export function parseOtpSend(body: unknown): OtpSendReply | null {
  const reply = unwrapEnvelope(body);
  // Without a true issued flag there is no reply, and the call ends as a failure even with a
  // status of success.
  if (!flagOf(reply, 'issued')) return null;
  const seconds = numberOf(reply, 'ttlSeconds');
  return {
    issued: true,
    delivered: flagOf(reply, 'delivered'),
    ttlSeconds: seconds !== null && seconds > 0 ? Math.floor(seconds) : DEFAULT_TTL_SECONDS,
    devCode: fieldOf(reply, 'devCode', readCode),
  };
}

/**
 * Passes on only what the form itself would accept as a code; anything else becomes null and
 * leaves the rest of the reply intact.
 */
function readCode(value: unknown): string | null {
  return typeof value === 'string' && isSubmittableOtp(value) ? value : null;
}

/**
 * Every call in this module ends here. When read returns null the answer counts as a failure, so a
 * reader must keep null for what it can't accept. Without timeoutMs the choice is left to ask.
 */
async function post<T>(
  path: string,
  body: object,
  read: (body: unknown) => T | null,
  timeoutMs?: number,
): Promise<AuthResult<T>> {
  const call = { http: createPlainBffHttp(), path, body, timeoutMs, refusesRedirect: true };
  return toAuthResult(await ask(call, read));
}

/**
 * Used only for registration, hence the minimum length. The address goes out trimmed and the
 * password exactly as typed.
 */
function toEmailBody({ email, password }: EmailCredentials): EmailCredentials | null {
  return isSubmittableEmail(email) && isSubmittablePassword(password, true)
    ? { email: email.trim(), password }
    : null;
}
