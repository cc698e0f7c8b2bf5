/*
 * Hindi wording for buying an app with credits. The shortage text names the {required} amount
 * first and the user's {balance} second.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_SHEET_TEXTS } from './en';

export const appSheet: TextsOf<typeof APP_SHEET_TEXTS> = {
  buy: '{credits} क्रेडिट में खरीदें',
  buyNote: 'एक साल तक इस्तेमाल करें',
  insufficientCredits: '{required} क्रेडिट चाहिए, आपके पास {balance} हैं',
  unlockedSuccess: '{credits} क्रेडिट में खरीदा गया',
  buyFailed: 'खरीदा नहीं जा सका। थोड़ी देर में फिर कोशिश करें',
  bought: 'खरीदा हुआ',
  ownApp: 'आपका ऐप',
};
