/*
 * Japanese wording for the storage, sync and answer notes, typed from the English texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { THREAD_MARKS_TEXTS } from './en';

/**
 * `cutAnswer` describes an answer that goes only part of the way, while `oversizeMarkA11y` gives
 * length as the reason for keeping the message here.
 */
export const threadMarks: TextsOf<typeof THREAD_MARKS_TEXTS> = {
  deviceMark: 'この端末のみ',
  deviceMarkA11y: 'このメッセージはこの端末にのみ保存されています',
  oversizeMark: '長すぎて同期できません',
  oversizeMarkA11y: 'このメッセージは長すぎて同期できないため、この端末に保存されています',
  turnMark: 'この端末のみ',
  turnMarkA11y: 'このチャットはこの端末にのみ保存されています',
  turnMarkPartial: '一部はこの端末のみ',
  turnMarkPartialA11y: 'このチャットの一部はこの端末にのみ保存されています',
  offlineAnswer: 'オフラインの回答',
  cutAnswer: '途中までの回答',
  deviceAnswer: 'この端末での回答',
  unreached: '今はアシスタントにつながりません',
  signInFirst: 'ログインするとアシスタントに質問できます',
  tooManyQuestions: '質問が続いています。少し待ってからもう一度お試しください',
  topUp: 'チャージ',
};
