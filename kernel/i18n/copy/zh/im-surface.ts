/*
 * Chinese words for micro-app cards and for answering a confirmation.
 */
import type { CopyTree } from '@/kernel/i18n/copy-types';

export const zhImSurface: CopyTree['imSurface'] = {
  miniappHint: '微应用',
  miniappOpen: '打开',
  miniappAutoRun: '✨ 自动运行',
  confirmAccept: '好的',
  confirmReject: '暂不',
};
