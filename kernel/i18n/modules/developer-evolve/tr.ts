/*
 * Supplies the Turkish wording for choosing an app, looking at its versions and asking for an
 * improvement.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_EVOLVE_TEXTS } from './en';

/**
 * Turkish endings change with the word they attach to, so slots carry no suffix:
 * evolveInstructionPrompt puts the case ending on "uygulamasını" after {id}. Slots may also move,
 * which is why {ver} opens launchingToast.
 */
export const developerEvolve: TextsOf<typeof DEVELOPER_EVOLVE_TEXTS> = {
  lead: 'Bir uygulama seç, sürümlerine bak ve neyin değişeceğini söyle.',
  idLabel: 'Uygulama kimliği',
  versionLabel: 'Sürüm',
  openVersion: 'Sürümü aç',
  promptLabel: 'Ne değişsin?',
  promptPlaceholder: 'Haftalık özet ve daha büyük düğmeler',
  evolveAction: 'İyileştirilsin',
  invalidIdToast: 'Önce bir uygulama seç ya da kimliğini gir',
  latestLabel: 'En yeni',
  launchingToast: '{ver} açılıyor: {id}',
  appTitleVer: 'Önizleme, {ver}',
  copiedToast: '{ver} bağlantısı kopyalandı',
  copyFailedToast: 'Bağlantı kopyalanamadı',
  evolveInstructionPrompt: '{id} uygulamasını iyileştir: {prompt}',
  evolvePromptLoadedToast: 'İsteğin gönderilmeye hazır',
  emptyPromptToast: 'Önce neyin değişeceğini söyle',
};
