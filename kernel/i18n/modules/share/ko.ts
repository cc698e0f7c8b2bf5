/*
 * Korean wording for the share feature: toasts after sharing or copying, dialog titles and a
 * default report title.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SHARE_TEXTS } from './en';

/**
 * The particle 도 ("also") separates each Success text from its Fallback twin, which reports the
 * copy alone. Keep {name} verbatim, since it is a placeholder.
 */
export const share: TextsOf<typeof SHARE_TEXTS> = {
  successToast: '클립보드에도 복사했어요',
  fallbackToast: '클립보드에 복사했어요',
  failedToast: '공유와 복사 모두 실패했어요. 다시 시도해 주세요',
  defaultReportTitle: '분석 보고서',
  exportReportDialog: '보고서 공유',
  reportShareSuccess: '보고서도 복사했어요. 바로 붙여넣을 수 있어요',
  reportShareFallback: '보고서를 복사했어요. 바로 붙여넣을 수 있어요',
  shareAppDialog: '{name} 공유',
  shareAppSuccess: '앱 정보도 복사했어요. 바로 붙여넣을 수 있어요',
  shareAppFallback: '앱 정보를 복사했어요. 바로 붙여넣을 수 있어요',
  shareWorkDialog: '{name} 공유',
  shareWorkSuccess: '텍스트와 링크도 복사했어요. 바로 붙여넣을 수 있어요',
  shareWorkFallback: '텍스트와 링크를 복사했어요. 바로 붙여넣을 수 있어요',
};
