/*
 * Supplies the Simplified Chinese wording for picking an app, opening a version and requesting
 * changes.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_EVOLVE_TEXTS } from './en';

/**
 * The slot {prompt} takes the user's own words, so evolveInstructionPrompt with id "notes" and
 * prompt "按钮大一些" reads "改进应用 notes：按钮大一些".
 */
export const developerEvolve: TextsOf<typeof DEVELOPER_EVOLVE_TEXTS> = {
  lead: '选一个应用，看看各个版本，说说要改什么。',
  idLabel: '应用 ID',
  versionLabel: '版本',
  openVersion: '打开此版本',
  promptLabel: '要改什么？',
  promptPlaceholder: '加上每周概览，按钮再大一些',
  evolveAction: '帮我改进',
  invalidIdToast: '请先选择一个应用，或输入它的 ID',
  latestLabel: '最新版',
  launchingToast: '正在打开 {ver}：{id}',
  appTitleVer: '预览 {ver}',
  copiedToast: '已复制 {ver} 的链接',
  copyFailedToast: '链接复制失败',
  evolveInstructionPrompt: '改进应用 {id}：{prompt}',
  evolvePromptLoadedToast: '你的要求已填好，可以发送',
  emptyPromptToast: '请先说说要改什么',
};
