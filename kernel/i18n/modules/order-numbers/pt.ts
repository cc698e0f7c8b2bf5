/*
 * Portuguese texts for order numbers, the list kept on the device and notices about where a
 * payment landed. Whether a copy succeeded is decided by the caller, who then picks the matching
 * message.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ORDER_NUMBERS_TEXTS } from './en';

export const orderNumbers: TextsOf<typeof ORDER_NUMBERS_TEXTS> = {
  withRef: (text, reference) => `${text} · Pedido ${reference}`,
  withRefCopied: (text, reference) => `${text} · Pedido ${reference} (copiado)`,
  lastOrder: 'Último pedido',
  lastOrderAt: (when) => `${when} · toque para copiar o número do pedido`,
  // Any falsy time, whether undefined or an empty string, leads to the version without it.
  lastOrderOf: (name, when) =>
    when
      ? `${name} · ${when} · toque para copiar o número do pedido`
      : `${name} · toque para copiar o número do pedido`,
  lastOrderHint:
    'Toque para copiar o número do pedido e informe-o em caso de dúvidas sobre esta compra',
  lastOrderCopied: 'Número do pedido copiado',
  lastOrderCopy: 'Copiar',
  // Exactly 1 selects the fixed singular sentence; with 3 the article and adjective turn plural
  // too, as in 'os últimos 3 números de pedido'.
  historyCount: (count) =>
    count === 1
      ? 'Este aparelho guarda o último número de pedido'
      : `Este aparelho guarda os últimos ${count} números de pedido`,
  historyHint: 'Toque em uma linha para copiar o número do pedido',
  // The time goes last, so the order number stays at the start of the line.
  orderRefLine: (reference, when) =>
    when ? `Pedido ${reference} · ${when}` : `Pedido ${reference}`,
  orderRefLineOf: (name, line) => `${name} · ${line}`,
  historyTakeAll: 'Copiar todos os números de pedido',
  historyTaken: (count) =>
    count === 1 ? '1 número de pedido copiado' : `${count} números de pedido copiados`,
  historyTakeFailed: 'Não foi possível copiar. Toque em uma linha para copiar o número',
  landedCredits: (amount, unit) => `${amount} ${unit} adicionados`,
  landedTier: (tier) => `${tier} já está ativo`,
  paidNotYours: 'Pagamento concluído. Ele pertence à conta em que você estava antes',
  paidAsGuest: 'Você pagou antes de entrar. Saia da conta para usar',
  paidElsewhere: 'Pagamento concluído. Ele pertence a quem fez o pedido',
};
