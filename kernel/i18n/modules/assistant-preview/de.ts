/*
 * German text for two sample conversations with the assistant; each pairs a user's request with a
 * reply, plus a title and a one-line snippet.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_PREVIEW_TEXTS } from './en';

/**
 * The replies are fixed strings that end in a question, so the numbers in them, 25 and 5 minutes,
 * are prose and set no timer.
 */
export const assistantPreview: TextsOf<typeof ASSISTANT_PREVIEW_TEXTS> = {
  pomodoroPrompt: 'Mach mir einen Pomodoro-Timer für konzentriertes Arbeiten.',
  pomodoroReply:
    'So könnte es gehen: 25 Minuten Fokus, 5 Minuten Pause und nach vier Runden eine längere. Soll am Ende jeweils ein Ton kommen?',
  pomodoroTitle: 'Ein Pomodoro-Timer',
  pomodoroSnippet: '25 Minuten Fokus, dann eine kurze Pause',
  cyberJazzPrompt: 'Schreib einen Cyber-Jazz-Track für eine Fahrt in der Nacht.',
  cyberJazzReply:
    'Ein langsamer Swing, ein warmer Bass und eine gedämpfte Trompete über weichen Synths. Soll Gesang dazu?',
  cyberJazzTitle: 'Cyber-Jazz für die Nacht',
  cyberJazzSnippet: 'Langsamer Beat, warmer Bass, gedämpfte Trompete',
  example: 'Beispiel',
};
