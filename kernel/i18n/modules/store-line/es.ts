/*
 * Spanish status lines shown per kind of unfinished store work, checkout or restore.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { STORE_LINE_TEXTS } from './en';

export const storeLine: TextsOf<typeof STORE_LINE_TEXTS> = {
  holding: {
    checkout: 'Hay una compra en curso en la tienda',
    restore: 'Todavía se están restaurando tus compras',
  },
};
