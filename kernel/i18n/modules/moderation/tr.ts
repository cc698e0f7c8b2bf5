/*
 * Supplies the Turkish wording for refused words, the community guidelines and the creator block
 * list. The reader is addressed informally in the second person singular. Turkish suffixes change
 * with the vowels of the word they join, so the functions attach none to their arguments and let a
 * fixed neighbouring word carry the ending.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MODERATION_TEXTS } from './en';

/**
 * The type argument is the English table's type, taken through a type-only import, so no English
 * text is loaded from here.
 */
export const moderation: TextsOf<typeof MODERATION_TEXTS> = {
  blockedToast: 'Mesajında burada izin verilmeyen bir sözcük var',
  // The case ending sits on "sözcüğüne" and not on the quoted word, so any word fits.
  blockedWithWord: (word: string) => `“${word}” sözcüğüne burada izin verilmiyor`,
  guidelineFootnote: 'Oluşturdukların topluluk kurallarına uymalı',
  publishComplianceNote: 'Yayınlayarak topluluk kurallarını kabul edersin',
  communityGuidelinesTitle: 'Topluluk kuralları',
  communityGuidelinesSub: 'Herkes burada kendini iyi hissetsin diye',
  communityGuidelinesRules: [
    { title: 'Nazik ol', body: 'Taciz, nefret ve tehdit yok.' },
    {
      title: 'Başkalarını koru',
      body: 'Cinsel içerik, şiddeti yücelten içerik ya da çocukları ve başkalarını tehlikeye atan hiçbir şey yok.',
    },
    {
      title: 'Sana ait olanı paylaş',
      body: 'Yalnızca kendi yaptığını ya da kullanma iznin olanı kullan. Gerçek kişileri izinsiz taklit etme.',
    },
    { title: 'Dürüst ol', body: 'Dolandırıcılık, spam ya da yanıltmak için yapılmış içerik yok.' },
    {
      title: 'Kurallar çiğnenirse',
      body: 'Eseri kaldırırız. Kuralları çiğnemeyi sürdürenler hesabını kaybedebilir.',
    },
  ],
  communityGuidelinesContactLabel: 'Soru ve şikâyetler',
  contactEmailCopied: 'E-posta adresi kopyalandı',
  copy: 'Kopyala',
  copied: 'Kopyalandı',
  communityGuidelinesIUnderstand: 'Anladım',
  creatorBlocked: 'İçerik üreticisi engellendi',
  blockConfirmTitle: 'Bu içerik üreticisi engellensin mi?',
  blockConfirmAction: 'Engelle',
  // "tarafından" stands after the name as a separate word, which avoids a suffix such as -dan or
  // -den that would depend on the name.
  blockConfirmBody: (name: string) =>
    `Artık ${name} tarafından paylaşılan hiçbir şeyi görmezsin. Engeli ayarlardan kaldırabilirsin.`,
  creatorUnblocked: 'Engel kaldırıldı',
  unblockAction: 'Engeli kaldır',
  blockedListTitle: 'Engellenen içerik üreticileri',
  blockedListHint: 'Engellediğin kişileri gör ve engeli kaldır',
  blockedListEmpty: 'Kimseyi engellemedin',
  // "Engellenen" stays singular for every count, so 4 gives "Engellenen: 4".
  blockedCountSub: (count: number) => `Engellenen: ${count}`,
};
