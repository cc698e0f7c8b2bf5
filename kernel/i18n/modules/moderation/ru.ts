/*
 * Supplies the Russian wording for refused words, the community guidelines and the creator block
 * list. The reader is addressed with the polite lowercase "вы", and creators are called "автор"
 * throughout. Entries with a changing part are functions returning the full text, so word order
 * stays under the control of this table.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MODERATION_TEXTS } from './en';

/**
 * The object's shape is dictated by the type derived from the English table; the Russian text is
 * free only in its wording.
 */
export const moderation: TextsOf<typeof MODERATION_TEXTS> = {
  blockedToast: 'В сообщении есть недопустимое слово',
  // "недопустимо" agrees with the neuter "Слово", so the gender of the quoted word has no effect.
  blockedWithWord: (word: string) => `Слово «${word}» здесь недопустимо`,
  guidelineFootnote: 'Ваши работы должны соответствовать правилам сообщества',
  publishComplianceNote: 'Публикуя работу, вы соглашаетесь с правилами сообщества',
  communityGuidelinesTitle: 'Правила сообщества',
  communityGuidelinesSub: 'Чтобы всем здесь было комфортно',
  communityGuidelinesRules: [
    { title: 'Будьте доброжелательны', body: 'Никакой травли, ненависти и угроз.' },
    {
      title: 'Берегите других',
      body: 'Никакого сексуального контента, восхваления насилия и всего, что подвергает опасности детей и других людей.',
    },
    {
      title: 'Делитесь своим',
      body: 'Используйте только то, что создали сами или имеете право использовать. Не подражайте реальным людям без их согласия.',
    },
    {
      title: 'Будьте честны',
      body: 'Никакого мошенничества, спама и контента, который вводит в заблуждение.',
    },
    {
      title: 'Если правила нарушены',
      body: 'Мы удалим работу. При повторных нарушениях аккаунт может быть закрыт.',
    },
  ],
  communityGuidelinesContactLabel: 'Вопросы и жалобы',
  contactEmailCopied: 'Адрес почты скопирован',
  copy: 'Копировать',
  copied: 'Скопировано',
  communityGuidelinesIUnderstand: 'Понятно',
  creatorBlocked: 'Автор заблокирован',
  blockConfirmTitle: 'Заблокировать этого автора?',
  blockConfirmAction: 'Заблокировать',
  // The name is inserted exactly as passed; the template does not decline it.
  blockConfirmBody: (name: string) =>
    `Вы больше не увидите ничего от ${name}. Разблокировать можно в настройках.`,
  creatorUnblocked: 'Автор разблокирован',
  unblockAction: 'Разблокировать',
  blockedListTitle: 'Заблокированные авторы',
  blockedListHint: 'Кого вы заблокировали и как это отменить',
  blockedListEmpty: 'Вы никого не заблокировали',
  // The impersonal form avoids Russian's three noun forms after numbers, so 1, 2 and 5 share one
  // label: "Заблокировано: 5".
  blockedCountSub: (count: number) => `Заблокировано: ${count}`,
};
