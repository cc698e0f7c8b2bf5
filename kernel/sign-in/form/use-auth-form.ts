/*
 * Keeps the whole state of the sign-in sheet in one record and hands it out as a flat object of
 * values, refs and actions. An action that edits, reports or resets builds a partial patch, which
 * is merged over the latest record, so several calls in one event add up. Flags such as busy and
 * mailboxReady are worked out at every render from that record. Focus runs beside it in refs: a
 * field reports its focus, beginWork remembers that field, and regainFocus returns to it once the
 * work has ended.
 */
import { type RefObject, useRef, useState } from 'react';
import type { TextInputInstance } from 'react-native';
import { hapticLight } from '@/kernel/platform/haptics';
import {
  type AuthCopy,
  isSubmittableEmail,
  MIN_PASSWORD_LENGTH,
} from '@/kernel/sign-in/api/auth-rules';
import { readDevLoginPrefill } from '@/kernel/sign-in/dev-settings';
import { foldAccountText } from './account-text';
import type { AuthNotice } from './auth-notice';
import { asGuide } from './auth-notice';
import { digitsOnly, OTP_LENGTH } from './otp-code';

type AuthMode = 'sign-in' | 'sign-up';

/** What the sheet is busy with. */
export type AuthWork = { kind: 'idle' } | { kind: 'form' } | { kind: 'channel'; channel: string };

interface AuthFields {
  mode: AuthMode;
  account: string;
  password: string;
  otp: string;
  otpNotice: AuthNotice | null;
  /**
   * Taken away by an edit of the account or the password; an edit of the code leaves it.
   */
  submitNotice: AuthNotice | null;
  accountError: string | null;
  otpError: string | null;
  passwordError: string | null;
  otpRejected: boolean;
}

export interface AuthForm extends AuthFields {
  isSignUp: boolean;
  busy: boolean;
  formPending: boolean;
  channelPending: string | null;
  mailboxReady: boolean;
  passwordLongEnough: boolean;

  accountRef: RefObject<TextInputInstance | null>;
  otpRef: RefObject<TextInputInstance | null>;
  passwordRef: RefObject<TextInputInstance | null>;
  focusAccount(): void;
  focusOtp(): void;
  focusPassword(): void;
  /** Called by a field when it gets the focus. */
  noteFocus(field: RefObject<TextInputInstance | null>): void;

  editAccount(text: string): void;
  editPassword(text: string): void;
  editOtp(text: string): void;
  switchMode(): void;

  showOtpNotice(notice: AuthNotice | null): void;
  showSubmitNotice(notice: AuthNotice | null): void;
  setAccountError(text: string | null): void;
  setOtpError(text: string | null): void;
  setPasswordError(text: string | null): void;
  clearErrors(): void;
  rejectOtp(): void;
  clearPassword(): void;
  beginWork(work: AuthWork): void;
  endWork(): void;
  /** Back to the field from which the form was sent: one that is switched off can't keep it. */
  regainFocus(): void;
  landOnSignIn(notice: AuthNotice, keepPassword: boolean): void;
}

type Held = AuthFields & { work: AuthWork };

/**
 * One shared object, so a second endWork compares equal and draws nothing.
 */
const IDLE: AuthWork = { kind: 'idle' };
/**
 * Leaves out otpNotice: clearErrors keeps a line about the code standing, and switchMode has to
 * clear that line itself.
 */
const NO_ERRORS = { accountError: null, otpError: null, passwordError: null, submitNotice: null };
const NO_OTP = { otp: '', otpRejected: false };

/** The whole state of the sign-in sheet. It lives as long as the sheet and is stored nowhere. */
export function useAuthForm(text: AuthCopy): AuthForm {
  // The function is passed, not called, so a later render can't put the prefill back over what was
  // typed.
  const [{ work, ...fields }, setHeld] = useState(freshFields);
  const accountRef = useRef<TextInputInstance>(null);
  const otpRef = useRef<TextInputInstance>(null);
  const passwordRef = useRef<TextInputInstance>(null);

  // A patch that depends on present values must be a function: it gets the record as it stands
  // when the update is applied, while fields may be a render behind.
  const change = (patch: Partial<Held> | ((held: Held) => Partial<Held>)) =>
    setHeld((held) => patched(held, typeof patch === 'function' ? patch(held) : patch));
  const focusPassword = () => passwordRef.current?.focus();
  const entered = useRef<TextInputInstance | null>(null);
  const left = useRef<TextInputInstance | null>(null);

  return {
    ...fields,
    isSignUp: fields.mode === 'sign-up',
    busy: work.kind !== 'idle',
    formPending: work.kind === 'form',
    channelPending: work.kind === 'channel' ? work.channel : null,
    mailboxReady: isSubmittableEmail(fields.account),
    passwordLongEnough: fields.password.length >= MIN_PASSWORD_LENGTH,

    accountRef,
    otpRef,
    passwordRef,
    focusAccount: () => accountRef.current?.focus(),
    focusOtp: () => otpRef.current?.focus(),
    focusPassword,
    noteFocus(field) {
      entered.current = field.current;
    },

    // A code typed for the old address is dropped with it. The guide that says so appears only
    // when there was a code to lose.
    editAccount: (typed) =>
      // Uses the present code, not the drawn one: it may have been typed a moment ago.
      change(({ otp }) => ({
        ...NO_OTP,
        account: foldAccountText(typed),
        accountError: null,
        otpError: null,
        submitNotice: null,
        otpNotice: otp ? asGuide(text.otpDropped) : null,
      })),
    editPassword: (password) => change({ password, passwordError: null, submitNotice: null }),
    editOtp(typed) {
      const otp = digitsOnly(typed);
      change({ otp, otpRejected: false, otpError: null, otpNotice: null });
      // Measures the local otp, because fields still holds the text from before this edit.
      if (otp.length === OTP_LENGTH) focusPassword();
    },
    // Account and password stay. The changed mode is also what makes useFaultFocus move the focus
    // on.
    switchMode() {
      hapticLight();
      change(({ mode }) => ({
        ...NO_ERRORS,
        ...NO_OTP,
        otpNotice: null,
        mode: mode === 'sign-up' ? 'sign-in' : 'sign-up',
      }));
    },

    showOtpNotice: (otpNotice) => change({ otpNotice }),
    showSubmitNotice: (submitNotice) => change({ submitNotice }),
    setAccountError: (accountError) => change({ accountError }),
    setOtpError: (otpError) => change({ otpError }),
    setPasswordError: (passwordError) => change({ passwordError }),
    clearErrors: () => change(NO_ERRORS),
    // The mark stays on the emptied field until the code or the account is edited, the mode is
    // switched or landOnSignIn runs.
    rejectOtp: () => change({ otp: '', otpRejected: true }),
    clearPassword: () => change({ password: '' }),
    // Work through a channel remembers no field, so regainFocus then does nothing.
    beginWork(next) {
      // The field that had the focus last. By now none has it: the return key and a press on the button take it away.
      left.current = next.kind === 'form' ? entered.current : null;
      change({ work: next });
    },
    // Has to wait until the fields are switched on again; useFaultFocus calls it from an effect
    // that runs once busy is false.
    regainFocus: () => left.current?.focus(),
    endWork: () => change({ work: IDLE }),
    // The notice must come after NO_ERRORS, which would otherwise set it back to null. With
    // keepPassword true the spread of false adds nothing, and the password stays.
    landOnSignIn: (notice, keepPassword) =>
      change({
        ...NO_ERRORS,
        ...NO_OTP,
        ...(!keepPassword && { password: '' }),
        mode: 'sign-in',
        submitNotice: notice,
      }),
  };
}

function freshFields(): Held {
  const prefill = readDevLoginPrefill();
  return {
    ...NO_ERRORS,
    ...NO_OTP,
    mode: 'sign-in',
    account: prefill?.username ?? '',
    password: prefill?.password ?? '',
    otpNotice: null,
    work: IDLE,
  };
}

/** The same record when nothing changes, so that nothing is drawn again. */
function patched(held: Held, patch: Partial<Held>): Held {
  // Compares by identity and only the names in the patch: clearing errors that are all null
  // returns held itself, while a newly made notice with the same words counts as a change.
  const names = Object.keys(patch) as (keyof Held)[];
  return names.every((name) => held[name] === patch[name]) ? held : { ...held, ...patch };
}
