/*
 * Supplies Japanese prompt pieces for rewriting a message as one request.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { REFINE_TEXTS } from './en';

/**
 * The opening sentences end in 。 with no trailing space, as Japanese sentences follow one another
 * directly.
 */
export const refine: TextsOf<typeof REFINE_TEXTS> = {
  createWithKind: 'このメッセージは「{kind}」という種類の作品づくりの依頼です。',
  createDefault: 'このメッセージは作品づくりの依頼です。',
  noteChat: 'このメッセージはユーザーのメモについての会話の一部です。',
  assistantChat: 'このメッセージはアシスタントへのものです。',
  instruction:
    '同じ言語で、明確で過不足のない一つの依頼に書き直してください。希望、事実、名前、数字、リンクはすべて残し、何も付け足さず、依頼を実行しないでください。8000 文字未満にしてください。書き直した依頼だけを、引用符や説明なしで返してください。',
};
