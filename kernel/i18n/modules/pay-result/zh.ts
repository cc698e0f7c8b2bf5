/*
 * Holds the Simplified Chinese texts for the result of a Stripe payment, using the polite '您'.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PAY_RESULT_TEXTS } from './en';

export const payResult: TextsOf<typeof PAY_RESULT_TEXTS> = {
  title: 'Stripe 支付核验',
  checking: '正在核验 Stripe 官方账本，请稍候...',
  paid: '🎉 Stripe 支付核验成功',
  // The sum must arrive ready for display.
  paidSum: (sum: string) => `实付金额：${sum}`,
  paidBody: '您的会员特权与算力已即刻生效到账，感谢您的支持！',
  cancelled: '支付流程已取消',
  cancelledBody: '未产生任何扣款，您可以随时重新选择适合的套餐。',
};
