/*
 * Chinese texts for search, and for favorites with their failures.
 */
import type { CopyTree } from '@/kernel/i18n/copy-types';

export const zhSearch: CopyTree['search'] = {
  open: '打开',
  title: '搜索',
  favorites: '收藏',
  starNeedSignIn: '登录后即可收藏',
  starMissed: '收藏更新失败，请重试',
  listMessages: '消息列表',
};
