/*
 * Simplified Chinese wording for rejected words, community guidelines and creator blocking, with
 * functions where a message needs a value.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MODERATION_TEXTS } from './en';

/**
 * The guideline rules are objects with a title and a body, so a rule's two texts stay together
 * when the list is edited or reordered.
 */
export const moderation: TextsOf<typeof MODERATION_TEXTS> = {
  blockedToast: '内容包含不允许的词语',
  // Curly quotes mark off the word, so 'spam' gives 不允许使用“spam”这个词.
  blockedWithWord: (word: string) => `不允许使用“${word}”这个词`,
  guidelineFootnote: '创作内容需遵守社区准则',
  publishComplianceNote: '发布即表示你同意社区准则',
  communityGuidelinesTitle: '社区准则',
  communityGuidelinesSub: '让每个人在这里都自在',
  communityGuidelinesRules: [
    { title: '友善待人', body: '不骚扰、不仇视、不威胁任何人。' },
    { title: '保护他人安全', body: '不发布色情内容，不美化暴力，不危害儿童或他人。' },
    {
      title: '只分享你有权使用的内容',
      body: '只使用自己创作或获得授权的素材。未经同意，不要模仿真实人物。',
    },
    { title: '保持诚实', body: '不欺诈、不刷屏，不制作误导他人的内容。' },
    { title: '违反准则会怎样', body: '我们会下架相关作品。屡次违规的账号可能被停用。' },
  ],
  communityGuidelinesContactLabel: '咨询或举报',
  contactEmailCopied: '邮箱地址已复制',
  copy: '复制',
  copied: '已复制',
  communityGuidelinesIUnderstand: '知道了',
  creatorBlocked: '已屏蔽该创作者',
  blockConfirmTitle: '要屏蔽这位创作者吗？',
  blockConfirmAction: '屏蔽',
  // The name is inserted as passed, with a space on either side.
  blockConfirmBody: (name: string) => `你将不再看到 ${name} 的内容。可以在设置中取消屏蔽。`,
  creatorUnblocked: '已取消屏蔽',
  unblockAction: '取消屏蔽',
  blockedListTitle: '已屏蔽的创作者',
  blockedListHint: '查看并管理你屏蔽的人',
  blockedListEmpty: '你还没有屏蔽任何人',
  // A count of 0 still gives a full phrase, 已屏蔽 0 人.
  blockedCountSub: (count: number) => `已屏蔽 ${count} 人`,
};
