/*
 * Vietnamese tag labels and card titles for explore, stored under the same kind of nested keys as
 * its sibling languages.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EXPLORE_CARDS_TEXTS } from './en';

/**
 * Theater is shown as "drama series" and insight as "news digest"; 'trip-planner' is phrased as an
 * action, planning a trip.
 */
export const exploreCards: TextsOf<typeof EXPLORE_CARDS_TEXTS> = {
  tags: {
    featured: 'Nổi bật',
    app: 'Ứng dụng',
    music: 'Nhạc',
    theater: 'Phim bộ',
    art: 'Nghệ thuật số',
    agent: 'Trợ lý',
    insight: 'Điểm tin',
  },
  titles: {
    'morning-piano': 'Piano buổi sáng',
    'market-drums': 'Trống chợ',
    'paper-boat': 'Thuyền giấy',
    'glass-garden': 'Khu vườn thủy tinh',
    'night-market': 'Áp phích chợ đêm',
    'trip-planner': 'Lên kế hoạch chuyến đi',
    'patient-tutor': 'Thầy giáo kiên nhẫn',
    'kitchen-coach': 'Huấn luyện viên bếp',
    'morning-light': 'Bắt đầu ngày mới bằng ánh sáng',
    'better-notes': 'Ghi chú giúp nhớ lâu',
    'short-breaks': 'Nghỉ ngắn, đầu óc sáng',
  },
};
