/*
 * Indonesian texts for an app's assistant: option labels and matching prompts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FAB_TEXTS } from './en';

/**
 * The user speaks in the prompts, with the casual "aku" and "kamu"; keep that voice, because the
 * words are directed at the assistant.
 */
export const fab: TextsOf<typeof FAB_TEXTS> = {
  currentApp: 'aplikasi ini',
  copilotTitle: 'Asisten',
  optGuide: 'Bagaimana cara memakainya?',
  optAnalyze: 'Untuk apa aplikasi ini?',
  optRefine: 'Buat lebih baik',
  promptGuide: 'Tunjukkan cara memakai {title} (ID aplikasi: {id}).',
  promptAnalyze: 'Cermati {title}: apa kegunaannya, dan apa yang masih kurang?',
  promptRefine: 'Bantu aku membuat {title} lebih baik. Apa yang akan kamu ubah dulu?',
  refineApp: 'Sempurnakan aplikasi',
  openAssistant: 'Bantuan untuk aplikasi ini',
};
