/*
 * Tells what a deletion could not clear, with a singular verb only when `items` starts with "1 "
 * and `others` is 0.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

export const ACCOUNT_SHELVES_TEXTS = defineTexts('accountShelves', {
  deleteDoneHeld: (items: string, others: number) =>
    `Account deleted — ${items}${others > 0 ? ` and ${others} other ${others === 1 ? 'kind' : 'kinds'} of data` : ''} cannot be cleared by this device and ${others === 0 && /^1 /.test(items) ? 'comes' : 'come'} back next launch`,
});
