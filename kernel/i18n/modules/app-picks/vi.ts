/*
 * Supplies the Vietnamese wording for app recommendations: labels, summaries, tags and reasons for
 * a pick. Keys and nesting follow the English table, which is needed for typing and is not loaded
 * at run time.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_PICKS_TEXTS } from './en';

/**
 * Vietnamese words do not inflect, so values drop into the slots unchanged. With area set to âm
 * nhạc, domainHabitReason reads: Bạn hay dùng ứng dụng về “âm nhạc”. {app} takes no quotes, unlike
 * {word} and {area}.
 */
export const appPicks: TextsOf<typeof APP_PICKS_TEXTS> = {
  labels: {
    featured: 'Được đề xuất',
    searchMatch: 'Khớp tìm kiếm',
    frequentlyUsed: 'Hay dùng',
    myCreation: 'Tác phẩm của tôi',
    defaultSubtitle: 'MicroApp đặc sắc',
  },
  featuredDefault: 'Nổi bật và dùng được ngay',
  hotFeatured: 'Cũng đáng xem thử',
  promptSummary: 'Chọn theo yêu cầu của bạn:',
  searchSummary: 'Dựa trên những gì bạn tìm gần đây:',
  recentsSummary: 'Dựa trên các ứng dụng bạn hay dùng:',
  featuredSummary: 'Ứng dụng đáng thử, mở là dùng được:',
  empty: 'Tôi chưa tìm thấy ứng dụng phù hợp. Hãy cho tôi biết bạn muốn làm gì, tôi sẽ tìm lại.',
  header: 'Ứng dụng cho bạn',
  basisLabel: 'Lý do',
  featureLabel: 'Công dụng',
  tagActive: 'ứng dụng đang mở',
  tagSearch: 'tìm kiếm của bạn',
  tagRecents: 'ứng dụng gần đây',
  instantTip: 'Chạm vào thẻ để mở ứng dụng ngay.',
  intentReason: 'Hợp với “{word}” trong yêu cầu của bạn',
  activeSynergyReason: 'Dùng tốt cùng {app}',
  activeDomainReason: 'Cùng chủ đề “{area}” như ứng dụng đang mở',
  searchRecallReason: 'Bạn đã tìm “{word}”',
  domainHabitReason: 'Bạn hay dùng ứng dụng về “{area}”',
  domainSceneReason: 'Hợp với các ứng dụng “{area}” của bạn',
  activeSynergySummary: 'Những ứng dụng này dùng tốt cùng {app}:',
};
