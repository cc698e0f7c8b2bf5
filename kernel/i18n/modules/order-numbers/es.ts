/*
 * Spanish texts for everything said about an order number, from the label after a purchase to the
 * saved list, plus notices for payments that belong to another account. Callers pass in values
 * already formatted as they should appear.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ORDER_NUMBERS_TEXTS } from './en';

export const orderNumbers: TextsOf<typeof ORDER_NUMBERS_TEXTS> = {
  withRef: (text, reference) => `${text} · Pedido ${reference}`,
  withRefCopied: (text, reference) => `${text} · Pedido ${reference} (copiado)`,
  lastOrder: 'Último pedido',
  lastOrderAt: (when) => `${when} · toca para copiar el número de pedido`,
  // A missing time selects the shorter form, which goes from the name straight to the hint.
  lastOrderOf: (name, when) =>
    when
      ? `${name} · ${when} · toca para copiar el número de pedido`
      : `${name} · toca para copiar el número de pedido`,
  lastOrderHint: 'Toca para copiar el número de pedido y menciónalo si preguntas por esta compra',
  lastOrderCopied: 'Número de pedido copiado',
  lastOrderCopy: 'Copiar',
  // The singular sentence leaves the number out, while 3 gives 'los últimos 3 números de pedido'.
  historyCount: (count) =>
    count === 1
      ? 'Este dispositivo guarda el último número de pedido'
      : `Este dispositivo guarda los últimos ${count} números de pedido`,
  historyHint: 'Toca una fila para copiar su número de pedido',
  orderRefLine: (reference, when) =>
    when ? `Pedido ${reference} · ${when}` : `Pedido ${reference}`,
  // The second argument is a line that is already composed: 'Plan' and 'Pedido A1 · 10:30' give
  // 'Plan · Pedido A1 · 10:30'.
  orderRefLineOf: (name, line) => `${name} · ${line}`,
  historyTakeAll: 'Copiar todos los números de pedido',
  historyTaken: (count) =>
    count === 1 ? '1 número de pedido copiado' : `${count} números de pedido copiados`,
  historyTakeFailed: 'No se pudo copiar. Toca una fila para copiar su número',
  landedCredits: (amount, unit) => `${amount} ${unit} añadidos`,
  landedTier: (tier) => `${tier} ya está activo`,
  paidNotYours: 'Pago completado. Pertenece a la cuenta con la que habías iniciado sesión antes',
  paidAsGuest: 'Pagaste antes de iniciar sesión: cierra sesión para usarlo',
  paidElsewhere: 'Pago completado. Pertenece a quien hizo el pedido',
};
