/*
 * Supplies the Thai wording for refused words, the community guidelines and the creator block
 * list. Thai marks sentence breaks with spaces and not full stops, so the missing end punctuation
 * is normal, and the spaces inside the longer texts are meaningful. The confirmation title
 * likewise asks its question with "ไหม" and no question mark.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MODERATION_TEXTS } from './en';

/**
 * Constrained by the type derived from the English table, so the functions here take the arguments
 * declared there.
 */
export const moderation: TextsOf<typeof MODERATION_TEXTS> = {
  blockedToast: 'ข้อความมีคำที่ไม่อนุญาตให้ใช้ที่นี่',
  // Thai does not put spaces between words, so the quotes are what show where the inserted word
  // starts and ends.
  blockedWithWord: (word: string) => `ไม่อนุญาตให้ใช้คำว่า “${word}” ที่นี่`,
  guidelineFootnote: 'ผลงานของคุณต้องเป็นไปตามหลักเกณฑ์ของชุมชน',
  publishComplianceNote: 'การเผยแพร่ถือว่าคุณยอมรับหลักเกณฑ์ของชุมชน',
  communityGuidelinesTitle: 'หลักเกณฑ์ของชุมชน',
  communityGuidelinesSub: 'เพื่อให้ทุกคนรู้สึกดีเมื่ออยู่ที่นี่',
  communityGuidelinesRules: [
    { title: 'มีน้ำใจต่อกัน', body: 'ห้ามคุกคาม สร้างความเกลียดชัง หรือข่มขู่' },
    {
      title: 'ดูแลความปลอดภัยของผู้อื่น',
      body: 'ห้ามเนื้อหาทางเพศ เนื้อหาที่เชิดชูความรุนแรง หรือสิ่งที่ทำให้เด็กและผู้อื่นตกอยู่ในอันตราย',
    },
    {
      title: 'แชร์สิ่งที่เป็นของคุณ',
      body: 'ใช้เฉพาะสิ่งที่คุณสร้างเองหรือมีสิทธิ์ใช้ อย่าเลียนแบบบุคคลจริงโดยไม่ได้รับความยินยอม',
    },
    { title: 'ซื่อสัตย์', body: 'ห้ามหลอกลวง สแปม หรือทำเนื้อหาให้ผู้อื่นเข้าใจผิด' },
    { title: 'หากทำผิดกฎ', body: 'เราจะนำผลงานออก ผู้ที่ทำผิดซ้ำอาจถูกปิดบัญชี' },
  ],
  communityGuidelinesContactLabel: 'คำถามหรือการรายงาน',
  contactEmailCopied: 'คัดลอกอีเมลแล้ว',
  copy: 'คัดลอก',
  copied: 'คัดลอกแล้ว',
  communityGuidelinesIUnderstand: 'เข้าใจแล้ว',
  creatorBlocked: 'บล็อกครีเอเตอร์แล้ว',
  blockConfirmTitle: 'บล็อกครีเอเตอร์คนนี้ไหม',
  blockConfirmAction: 'บล็อก',
  // Spaces on both sides keep the name apart from the surrounding Thai text; without them it would
  // run into the sentence.
  blockConfirmBody: (name: string) => `คุณจะไม่เห็นเนื้อหาจาก ${name} อีก เลิกบล็อกได้ในการตั้งค่า`,
  creatorUnblocked: 'เลิกบล็อกแล้ว',
  unblockAction: 'เลิกบล็อก',
  blockedListTitle: 'ครีเอเตอร์ที่บล็อก',
  blockedListHint: 'ดูและเลิกบล็อกคนที่คุณบล็อกไว้',
  blockedListEmpty: 'คุณยังไม่ได้บล็อกใคร',
  // The classifier "คน" must follow the number when counting people: 3 gives "บล็อกไว้ 3 คน".
  blockedCountSub: (count: number) => `บล็อกไว้ ${count} คน`,
};
