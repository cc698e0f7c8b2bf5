/*
 * Supplies the Vietnamese wording for selecting an app, viewing its versions and saying what needs
 * to change.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_EVOLVE_TEXTS } from './en';

/**
 * The two refusals cover different inputs: invalidIdToast asks for an app or its ID,
 * emptyPromptToast for a description of the change. Slot names such as {ver}, {id} and {prompt}
 * stay exactly as written.
 */
export const developerEvolve: TextsOf<typeof DEVELOPER_EVOLVE_TEXTS> = {
  lead: 'Chọn ứng dụng, xem các phiên bản và nói điều cần thay đổi.',
  idLabel: 'ID ứng dụng',
  versionLabel: 'Phiên bản',
  openVersion: 'Mở phiên bản',
  promptLabel: 'Cần thay đổi điều gì?',
  promptPlaceholder: 'Thêm tổng quan tuần và nút to hơn',
  evolveAction: 'Yêu cầu cải thiện',
  invalidIdToast: 'Hãy chọn ứng dụng hoặc nhập ID trước',
  latestLabel: 'Mới nhất',
  launchingToast: 'Đang mở {ver}: {id}',
  appTitleVer: 'Xem trước, {ver}',
  copiedToast: 'Đã sao chép liên kết tới {ver}',
  copyFailedToast: 'Không sao chép được liên kết',
  evolveInstructionPrompt: 'Cải thiện ứng dụng {id}: {prompt}',
  evolvePromptLoadedToast: 'Yêu cầu của bạn đã sẵn sàng để gửi',
  emptyPromptToast: 'Hãy nói điều cần thay đổi trước',
};
