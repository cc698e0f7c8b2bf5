/*
 * Lays the feed's loading and end-of-list texts over the Chinese home table; a key in both takes
 * the value here.
 */
import type { CopyTree } from '@/kernel/i18n/copy-types';
import { ZH_HOME } from '@/kernel/i18n/modules/home/zh';

export const zhHome: CopyTree['home'] = {
  ...ZH_HOME,
  feedLoadingMoreApps: '正在加载更多应用…',
  feedLoadingMoreCreations: '正在加载更多作品…',
  feedLoadMoreA11y: '加载更多作品',
  feedScrollOrTapMore: '滑动或点按加载更多',
  feedExploreMoreA11y: '去发现频道看更多',
  feedAllAppsLoaded: '精选应用已全部加载 · 去应用中心看看 →',
  feedAllWorksLoaded: '频道作品已全部加载 · 去发现看看 →',
};
