/*
 * Traditional Chinese wording for rejected words, community guidelines and creator blocking, with
 * functions where a message needs a value.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MODERATION_TEXTS } from './en';

/**
 * Messages with a value are functions here, so callers pass the value as an argument and no token
 * has to be replaced afterwards.
 */
export const moderation: TextsOf<typeof MODERATION_TEXTS> = {
  blockedToast: '內容包含不允許的詞語',
  // Corner brackets mark off the word, so 'spam' gives 不允許使用「spam」這個詞.
  blockedWithWord: (word: string) => `不允許使用「${word}」這個詞`,
  guidelineFootnote: '創作內容需遵守社群守則',
  publishComplianceNote: '發布即表示你同意社群守則',
  communityGuidelinesTitle: '社群守則',
  communityGuidelinesSub: '讓每個人在這裡都自在',
  communityGuidelinesRules: [
    { title: '友善待人', body: '不騷擾、不仇視、不威脅任何人。' },
    { title: '保護他人安全', body: '不發布色情內容，不美化暴力，不危害兒童或他人。' },
    {
      title: '只分享你有權使用的內容',
      body: '只使用自己創作或取得授權的素材。未經同意，不要模仿真實人物。',
    },
    { title: '保持誠實', body: '不詐騙、不洗版，不製作誤導他人的內容。' },
    { title: '違反守則會怎樣', body: '我們會下架相關作品。屢次違規的帳號可能會被停用。' },
  ],
  communityGuidelinesContactLabel: '詢問或檢舉',
  contactEmailCopied: '電子郵件地址已複製',
  copy: '複製',
  copied: '已複製',
  communityGuidelinesIUnderstand: '知道了',
  creatorBlocked: '已封鎖這位創作者',
  blockConfirmTitle: '要封鎖這位創作者嗎？',
  blockConfirmAction: '封鎖',
  // Spaces around the name set it off from the Chinese text.
  blockConfirmBody: (name: string) => `你將不再看到 ${name} 的內容。可以在設定中解除封鎖。`,
  creatorUnblocked: '已解除封鎖',
  unblockAction: '解除封鎖',
  blockedListTitle: '已封鎖的創作者',
  blockedListHint: '查看並管理你封鎖的人',
  blockedListEmpty: '你還沒有封鎖任何人',
  // A count of 3 gives 已封鎖 3 人.
  blockedCountSub: (count: number) => `已封鎖 ${count} 人`,
};
