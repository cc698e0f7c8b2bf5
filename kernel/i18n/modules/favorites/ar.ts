/*
 * Arabic wording for a searchable favourites view, covering searches without matches, lists that
 * are still empty and the links that lead on from them.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FAVORITES_TEXTS } from './en';

/**
 * {q} is literal text here and stands for the search words in emptyBody and emptySearchAll; its
 * name must survive any rewording.
 */
export const favorites: TextsOf<typeof FAVORITES_TEXTS> = {
  placeholder: 'البحث في المفضلة',
  emptyTitle: 'لا شيء يطابق هذه الكلمة',
  emptyBody: 'لا شيء هنا يطابق «{q}». جرّب كلمات أخرى أو امسح البحث لعرض الكل.',
  emptyAction: 'مسح البحث',
  emptySearchAll: 'البحث عن «{q}» في كل مكان',
  recentTitle: 'عمليات البحث الأخيرة',
  recentClear: 'مسح',
  goDiscover: 'الانتقال إلى «استكشاف»',
  starsEmptyTitle: 'لم تحفظ شيئًا بعد',
  starsEmptyBody: 'ستظهر هنا التطبيقات والأعمال التي تحفظها.',
  recentEmptyTitle: 'لم تفتح أي تطبيق بعد',
  recentEmptyBody: 'ستظهر هنا التطبيقات التي تفتحها.',
  backToStars: 'عرض المفضلة',
  worksEmptyTitle: 'لا أعمال مفضلة بعد',
  worksEmptyBody: 'أضف عملًا إلى المفضلة وسيظهر هنا.',
  goWorks: 'عرض أعمالك',
  onlyOwnWorks: 'لم تحفظ حتى الآن سوى أعمالك',
};
