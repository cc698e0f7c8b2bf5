/*
 * Supplies the Hindi wording for the console that edits REZA values by category.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ECONOMIC_CONSOLE_TEXTS } from './en';

/**
 * REZA, VIP and JSON stay in Latin letters within the Devanagari text. The number 26 is written
 * into subtitle and categories.all, so update both together.
 */
export const economicConsole: TextsOf<typeof ECONOMIC_CONSOLE_TEXTS> = {
  title: 'REZA अर्थव्यवस्था कंसोल',
  subtitle: 'REZA मान तुरंत बदलें (26 सेटिंग)',
  categories: {
    all: 'सभी मान (26)',
    dev_fee: 'डेवलपमेंट और कीमतें',
    creator_share: 'आय में हिस्सा',
    cloud_service: 'क्लाउड सेवाएँ',
    lifecycle: 'अवधि और समाप्ति',
    vip_privilege: 'VIP सुविधाएँ',
  },
  enterNewValue: 'नया मान लिखें…',
  cancel: 'रद्द करें',
  save: 'सेव करें',
  tune: 'बदलें',
  toastInvalidNumber: 'सही संख्या लिखें',
  toastInvalidJson: 'JSON सही नहीं है',
  toastSuccess: 'मान बदला और सेव हो गया',
  toastFailed: 'बदला नहीं जा सका',
};
