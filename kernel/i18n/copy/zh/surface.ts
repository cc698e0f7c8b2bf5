/*
 * Chinese texts for empty screens: a title says what is missing, its body what to do or expect.
 */
import type { CopyTree } from '@/kernel/i18n/copy-types';

export const zhSurface: CopyTree['surface'] = {
  emptyTitle: '这里还很安静',
  emptyBody: '你的作品和笔记会出现在这里。',
  goCreate: '去创作',
  goWrite: '写笔记',
  emptyInbox: '没有新消息',
  emptyInboxBody: '重要通知会显示在这里。',
  emptyDiscover: '这一频道暂无更新',
  emptyDiscoverBody: '换个频道，或稍后再看。',
  moreSub: '这一栏的全部内容，点按即可打开。',
  emptyProfile: '正在同步个人资料',
  samplePreview: '示例预览',
  likeNoted: '已点赞',
};
