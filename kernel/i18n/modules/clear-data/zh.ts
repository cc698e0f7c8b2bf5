/*
 * Simplified Chinese wording for clearing local data and resetting settings. Functions insert
 * counts or lists, constants hold the rest, and the English definition supplies the types.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CLEAR_DATA_TEXTS } from './en';

export const clearData: TextsOf<typeof CLEAR_DATA_TEXTS> = {
  title: '此设备上的数据',
  cacheDesc: '最近打开的应用和你隐藏的作品',
  // One template serves 1 and 9, as nouns don't change with number. The measure word does depend
  // on the noun: 个 here, 项 for settings, 条 for searches.
  recents: (count) => `${count} 个最近打开的应用`,
  hides: (count) => `${count} 个隐藏的作品`,
  nothing: '没有可清除的内容',
  working: '正在清除…',
  cacheConfirm: '最近打开的应用会被清空，隐藏的作品会重新出现在“发现”里。',
  cleared: (list) => `已清除：${list}`,
  returning: (list) => `下次启动时会恢复：${list}`,
  terms: '清除最近搜索',
  termsDesc: '你在各个列表里搜过的词',
  termsConfirm: '各个列表里的搜索记录会被清空，全局搜索的历史会保留。',
  again: '再次清除',
  traces: '清除点赞和已读标记',
  tracesDesc: '“奇妙”里的点赞和关注，以及已读的通知',
  tracesConfirm: '“奇妙”里的点赞和关注会被清除，通知可能重新显示为未读。',
  receipts: '清除订单号和反馈编号',
  receiptsDesc: '咨询订单或反馈时要用到的编号',
  receiptsConfirm: '清除后，咨询订单或反馈时就无法再提供这些编号。',
  resetScope: (count) => `${count} 项已更改的设置`,
  resetNothing: '所有设置均为默认',
  resetWorking: '正在重置…',
  resetConfirm: '你的账号和作品不受影响。',
  resetList: (list) => `恢复默认：${list}`,
  termsSomeReturn: (cleared, returning) =>
    cleared > 0
      ? `已清除 ${cleared} 条最近搜索，另有 ${returning} 条下次启动时会恢复`
      : `最近搜索暂时已清除，但 ${returning} 条会在下次启动时恢复`,
  // (5, 1) states 5 cleared and 1 left; (0, 1) mentions only the 1 left.
  termsNotAll: (cleared, left) =>
    cleared > 0
      ? `已清除 ${cleared} 条最近搜索，还剩 ${left} 条，请再次清除`
      : `还有 ${left} 条最近搜索未清除，请再次清除`,
};
