/*
 * Indonesian text for two sample assistant conversations, stored as flat keys whose prefix,
 * pomodoro or cyberJazz, shows which conversation a string belongs to.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_PREVIEW_TEXTS } from './en';

/**
 * The music snippet repeats the reply's slow rhythm, warm bass and soft trumpet, so rewording one
 * calls for the same change in the other.
 */
export const assistantPreview: TextsOf<typeof ASSISTANT_PREVIEW_TEXTS> = {
  pomodoroPrompt: 'Buatkan timer Pomodoro agar aku bisa fokus bekerja.',
  pomodoroReply:
    'Begini: fokus 25 menit, istirahat 5 menit, dan istirahat lebih lama setelah empat putaran. Mau ada suara di akhir tiap putaran?',
  pomodoroTitle: 'Timer Pomodoro',
  pomodoroSnippet: 'Fokus 25 menit, lalu istirahat sebentar',
  cyberJazzPrompt: 'Buat lagu cyber jazz untuk menyetir larut malam.',
  cyberJazzReply:
    'Irama swing lambat, bass hangat, dan trompet lembut di atas synth halus. Mau kutambah vokal?',
  cyberJazzTitle: 'Cyber jazz untuk malam',
  cyberJazzSnippet: 'Irama lambat, bass hangat, dan trompet lembut',
  example: 'Contoh',
};
