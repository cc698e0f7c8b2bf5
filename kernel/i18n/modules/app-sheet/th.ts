/*
 * Thai wording for buying an app with credits; spaces rather than commas divide the clauses in the
 * shortage and failure texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_SHEET_TEXTS } from './en';

export const appSheet: TextsOf<typeof APP_SHEET_TEXTS> = {
  buy: 'ซื้อด้วย {credits} เครดิต',
  buyNote: 'ใช้ได้หนึ่งปี',
  insufficientCredits: 'ต้องใช้ {required} เครดิต คุณมี {balance}',
  unlockedSuccess: 'ซื้อแล้วด้วย {credits} เครดิต',
  buyFailed: 'ซื้อไม่สำเร็จ ลองใหม่ในอีกสักครู่',
  bought: 'ซื้อแล้ว',
  ownApp: 'แอปของคุณ',
};
