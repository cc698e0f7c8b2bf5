/*
 * Defines the English text of two sample assistant conversations under the name assistantPreview,
 * and exports the constant whose type the translations are written against.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * Adding or renaming a key here changes the type that the other languages use, so their tables
 * need the same edit.
 */
export const ASSISTANT_PREVIEW_TEXTS = defineTexts('assistantPreview', {
  pomodoroPrompt: 'Make me a Pomodoro timer for focused work.',
  pomodoroReply:
    'Here’s the idea: 25 minutes of focus, a 5-minute break, and a longer one after four rounds. Want a sound at the end of each?',
  pomodoroTitle: 'A Pomodoro focus timer',
  pomodoroSnippet: '25 minutes of focus, then a short break',
  cyberJazzPrompt: 'Write a cyber jazz track for a late-night drive.',
  cyberJazzReply:
    'A slow swing beat, a warm bass and a muted trumpet over soft synths. Shall I add vocals?',
  cyberJazzTitle: 'Cyber jazz for the night',
  cyberJazzSnippet: 'A slow beat, warm bass and a muted trumpet',
  example: 'Example',
});
