/*
 * Turkish text for two sample assistant conversations, in which the assistant answers a request
 * with a short plan and a follow-up question.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_PREVIEW_TEXTS } from './en';

/**
 * The typographic apostrophe in "synth’ler" separates the suffix from the foreign word and, unlike
 * a straight one, does not end the string literal.
 */
export const assistantPreview: TextsOf<typeof ASSISTANT_PREVIEW_TEXTS> = {
  pomodoroPrompt: 'Odaklanarak çalışmam için bir Pomodoro zamanlayıcısı yap.',
  pomodoroReply:
    'Şöyle olabilir: 25 dakika odak, 5 dakika mola, dört turdan sonra daha uzun bir mola. Her turun sonunda ses ister misin?',
  pomodoroTitle: 'Pomodoro zamanlayıcısı',
  pomodoroSnippet: '25 dakika odak, sonra kısa mola',
  cyberJazzPrompt: 'Gece yolculuğu için bir siber caz parçası yaz.',
  cyberJazzReply:
    'Yavaş bir swing, sıcak bir bas ve yumuşak synth’ler üzerinde kısık bir trompet. Vokal ekleyeyim mi?',
  cyberJazzTitle: 'Gece için siber caz',
  cyberJazzSnippet: 'Yavaş ritim, sıcak bas ve kısık trompet',
  example: 'Örnek',
};
