import { msSince } from '@/kernel/signals/elapsed';

export const OTP_LENGTH = 6;

const HOLD_MS = 60_000;

/** The wait before another code may be asked for. */
export interface OtpHold {
  /** In milliseconds since the epoch; 0 for no wait. */
  until: number;
  /** Whom the code went to. */
  mailbox: string;
  /** Holds for every address. */
  sticky: boolean;
}

export const NO_OTP_HOLD: OtpHold = { until: 0, mailbox: '', sticky: false };

export function digitsOnly(text: string): string {
  return text.replace(/[^0-9]/g, '').slice(0, OTP_LENGTH);
}

export function otpHoldFor(mailbox: string, sticky = false, now = Date.now()): OtpHold {
  return { until: now + HOLD_MS, mailbox: sameMailbox(mailbox), sticky };
}

/** The end of the wait for the address being typed. */
export function otpHoldUntil({ until, mailbox, sticky }: OtpHold, account: string): number {
  return until > 0 && (sticky || mailbox === sameMailbox(account)) ? until : 0;
}

/** None after the clock was set back: the wait would last for as long as that. The server still refuses who asks too soon. */
export function secondsLeft(until: number): number {
  return Math.max(0, Math.ceil((HOLD_MS - msSince(until - HOLD_MS)) / 1000));
}

function sameMailbox(address: string): string {
  return address.trim().toLowerCase();
}
