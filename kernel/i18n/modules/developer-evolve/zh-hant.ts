/*
 * Supplies the Traditional Chinese wording for picking an app, opening a version and requesting
 * changes.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_EVOLVE_TEXTS } from './en';

/**
 * Colons between slots are full-width, so ver "v3" and id "notes" give "正在開啟 v3：notes". Keep the
 * slot names in Latin letters.
 */
export const developerEvolve: TextsOf<typeof DEVELOPER_EVOLVE_TEXTS> = {
  lead: '選一個應用程式，看看各個版本，說說要改什麼。',
  idLabel: '應用程式 ID',
  versionLabel: '版本',
  openVersion: '開啟此版本',
  promptLabel: '要改什麼？',
  promptPlaceholder: '加上每週概覽，按鈕再大一些',
  evolveAction: '幫我改進',
  invalidIdToast: '請先選擇一個應用程式，或輸入它的 ID',
  latestLabel: '最新版',
  launchingToast: '正在開啟 {ver}：{id}',
  appTitleVer: '預覽 {ver}',
  copiedToast: '已複製 {ver} 的連結',
  copyFailedToast: '連結複製失敗',
  evolveInstructionPrompt: '改進應用程式 {id}：{prompt}',
  evolvePromptLoadedToast: '你的要求已填好，可以傳送',
  emptyPromptToast: '請先說說要改什麼',
};
