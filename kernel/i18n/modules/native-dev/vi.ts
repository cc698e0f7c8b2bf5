/*
 * Vietnamese texts for the screen that reports on an app in the making, with wording for the
 * waiting, ready and unfinished cases.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { NATIVE_DEV_TEXTS } from './en';

/**
 * The total spells the unit out, so 42 gives 'Tổng cộng 42 giây', while secondsUnit is the short
 * 's'. The two keys are independent, and editing one leaves the other as it is.
 */
export const nativeDev: TextsOf<typeof NATIVE_DEV_TEXTS> = {
  fallbackTitle: 'Ứng dụng mới của bạn',
  statusDeveloping: 'Đang tạo',
  statusReady: 'Sẵn sàng',
  statusFailed: 'Chưa hoàn thành',
  cloudDeploying: 'Ứng dụng của bạn đang được tạo',
  readyPulling: 'Ứng dụng của bạn đã sẵn sàng để mở',
  failedHint: 'Không thể hoàn thành ứng dụng này. Hãy thử tạo lại.',
  step1: 'Thiết kế',
  step2: 'Viết mã',
  step3: 'Kiểm thử',
  step4: 'Xuất bản',
  deployDoneTitle: 'Đã xong tất cả',
  stopwatchLiveTitle: 'Thời gian đến lúc này',
  stopwatchDoneTitle: 'Thời gian đã dùng',
  stopwatchDoneTotal: 'Tổng cộng {sec} giây',
  secondsUnit: 's',
  deployPendingDesc: 'Hầu hết diễn ra tự động',
  deployDoneDesc: 'Đã tạo, kiểm thử và sẵn sàng',
  launchBtnReady: 'Mở ứng dụng',
  launchTipReadyPrompt: 'Ứng dụng cũng sẽ tự mở sau giây lát',
  launchWaitingHint: 'Bạn có thể rời màn hình này. Ứng dụng vẫn được tạo tiếp.',
  btnBackHistory: 'Quay lại',
  btnExplore: 'Khám phá',
};
