/*
 * Indonesian texts for picking an app, opening a version and describing the wanted change.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_EVOLVE_TEXTS } from './en';

/**
 * The user is addressed informally through the ending '-mu' in 'Permintaanmu'.
 * evolveInstructionPrompt needs {id} to name the app and {prompt} to state the change; losing
 * either would leave the request incomplete.
 */
export const developerEvolve: TextsOf<typeof DEVELOPER_EVOLVE_TEXTS> = {
  lead: 'Pilih aplikasi, lihat versinya, dan sebutkan apa yang perlu diubah.',
  idLabel: 'ID aplikasi',
  versionLabel: 'Versi',
  openVersion: 'Buka versi',
  promptLabel: 'Apa yang perlu diubah?',
  promptPlaceholder: 'Ringkasan mingguan dan tombol yang lebih besar',
  evolveAction: 'Minta disempurnakan',
  invalidIdToast: 'Pilih aplikasi atau masukkan ID-nya dulu',
  latestLabel: 'Terbaru',
  launchingToast: 'Membuka {ver}: {id}',
  appTitleVer: 'Pratinjau, {ver}',
  copiedToast: 'Tautan ke {ver} disalin',
  copyFailedToast: 'Tautan tidak bisa disalin',
  evolveInstructionPrompt: 'Sempurnakan aplikasi {id}: {prompt}',
  evolvePromptLoadedToast: 'Permintaanmu siap dikirim',
  emptyPromptToast: 'Sebutkan dulu apa yang perlu diubah',
};
