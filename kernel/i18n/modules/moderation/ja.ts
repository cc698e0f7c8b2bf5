/*
 * Supplies the Japanese wording for refused words, the community guidelines and the creator block
 * list. Guideline bodies use the polite です・ます style, while their titles are short plain forms.
 * Punctuation is full-width, so no spaces are added around inserted values.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MODERATION_TEXTS } from './en';

/**
 * Annotated with the type derived from the English table, which makes that table the reference for
 * this object's shape.
 */
export const moderation: TextsOf<typeof MODERATION_TEXTS> = {
  blockedToast: '使用できない言葉が含まれています',
  // Corner brackets are the normal Japanese quotation marks and set the word off without spaces.
  blockedWithWord: (word: string) => `「${word}」という言葉は使用できません`,
  guidelineFootnote: '作品はコミュニティガイドラインに沿って作成してください',
  publishComplianceNote: '公開すると、コミュニティガイドラインに同意したことになります',
  communityGuidelinesTitle: 'コミュニティガイドライン',
  communityGuidelinesSub: '誰もが気持ちよく過ごせるように',
  communityGuidelinesRules: [
    { title: '思いやりを持つ', body: '嫌がらせ、ヘイト、脅迫は禁止です。' },
    {
      title: '人の安全を守る',
      body: '性的な内容、暴力の美化、子どもやほかの人を危険にさらす内容は禁止です。',
    },
    {
      title: '自分のものを共有する',
      body: '自分で作ったもの、または使用を許可されたものだけを使ってください。実在の人物を無断でまねないでください。',
    },
    { title: '誠実でいる', body: '詐欺、スパム、人を誤解させるための内容は禁止です。' },
    {
      title: '違反した場合',
      body: '作品は削除されます。違反を繰り返すと、アカウントを使えなくなることがあります。',
    },
  ],
  communityGuidelinesContactLabel: 'お問い合わせ・報告',
  contactEmailCopied: 'メールアドレスをコピーしました',
  copy: 'コピー',
  copied: 'コピーしました',
  communityGuidelinesIUnderstand: 'わかりました',
  creatorBlocked: 'クリエイターをブロックしました',
  blockConfirmTitle: 'このクリエイターをブロックしますか？',
  blockConfirmAction: 'ブロック',
  // "さん" is added here, so pass the bare name; one already carrying an honorific would get two.
  blockConfirmBody: (name: string) =>
    `${name}さんの作品は表示されなくなります。設定からいつでも解除できます。`,
  creatorUnblocked: 'ブロックを解除しました',
  unblockAction: 'ブロック解除',
  blockedListTitle: 'ブロックしたクリエイター',
  blockedListHint: 'ブロックした人の確認と解除',
  blockedListEmpty: 'ブロックした人はいません',
  // "人" counts people, so 3 gives "ブロック中：3人".
  blockedCountSub: (count: number) => `ブロック中：${count}人`,
};
