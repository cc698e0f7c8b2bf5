import { ANTOM_CHANNEL_MAP, type AntomMethodType } from '@/kernel/payments/antom/channels';

const OTHER_NAMES = new Map<string, AntomMethodType>([
  ['CREDIT_CARD', 'CARD'],
  ['CREDIT', 'CARD'],
  ['USD_CARD', 'CARD'],
  ['ALIPAY', 'ALIPAY_CN'],
  ['WECHAT', 'WECHAT_PAY'],
]);

/** The method that a link or a caller means; null for none that is known. */
export function readAntomMethod(name: string | undefined): AntomMethodType | null {
  const key = name?.trim().toUpperCase().replaceAll('-', '_') ?? '';
  return Object.hasOwn(ANTOM_CHANNEL_MAP, key)
    ? (key as AntomMethodType)
    : (OTHER_NAMES.get(key) ?? null);
}
