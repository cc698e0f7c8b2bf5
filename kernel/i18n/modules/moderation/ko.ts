/*
 * Supplies the Korean wording for refused words, the community guidelines and the creator block
 * list. Full sentences use the polite ending "요", while button labels are short noun forms.
 * Inserted values are placed so that no particle depends on their last sound.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MODERATION_TEXTS } from './en';

/**
 * The annotation follows the English table's type, including which entries take an argument.
 */
export const moderation: TextsOf<typeof MODERATION_TEXTS> = {
  blockedToast: '사용할 수 없는 단어가 들어 있어요',
  // The word comes last because a topic particle after it would have to switch between 은 and 는.
  blockedWithWord: (word: string) => `쓸 수 없는 단어예요: ‘${word}’`,
  guidelineFootnote: '작품은 커뮤니티 가이드라인을 지켜야 해요',
  publishComplianceNote: '게시하면 커뮤니티 가이드라인에 동의하는 것으로 봐요',
  communityGuidelinesTitle: '커뮤니티 가이드라인',
  communityGuidelinesSub: '모두가 편안하게 머무는 곳을 위해',
  communityGuidelinesRules: [
    { title: '서로 존중해요', body: '괴롭힘, 혐오, 협박은 안 돼요.' },
    {
      title: '안전을 지켜요',
      body: '성적인 내용, 폭력 미화, 어린이나 다른 사람을 위험하게 하는 내용은 안 돼요.',
    },
    {
      title: '내 것을 공유해요',
      body: '직접 만들었거나 사용할 수 있는 것만 쓰세요. 실제 인물을 동의 없이 따라 하지 마세요.',
    },
    { title: '정직하게 해요', body: '사기, 스팸, 남을 속이려는 내용은 안 돼요.' },
    {
      title: '규칙을 어기면',
      body: '작품이 삭제돼요. 반복해서 어기면 계정을 사용할 수 없게 될 수 있어요.',
    },
  ],
  communityGuidelinesContactLabel: '문의 또는 신고',
  contactEmailCopied: '이메일 주소를 복사했어요',
  copy: '복사',
  copied: '복사됨',
  communityGuidelinesIUnderstand: '확인했어요',
  creatorBlocked: '크리에이터를 차단했어요',
  blockConfirmTitle: '이 크리에이터를 차단할까요?',
  blockConfirmAction: '차단',
  // "님" is attached here, so pass the name without an honorific.
  blockConfirmBody: (name: string) =>
    `${name}님의 콘텐츠가 더 이상 보이지 않아요. 설정에서 차단을 해제할 수 있어요.`,
  creatorUnblocked: '차단을 해제했어요',
  unblockAction: '차단 해제',
  blockedListTitle: '차단한 크리에이터',
  blockedListHint: '차단한 사람을 확인하고 해제해요',
  blockedListEmpty: '차단한 사람이 없어요',
  // The number leads and takes the people counter "명": 3 gives "3명 차단됨".
  blockedCountSub: (count: number) => `${count}명 차단됨`,
};
