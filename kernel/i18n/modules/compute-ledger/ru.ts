/*
 * Russian labels for the recent credit activity list.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_LEDGER_TEXTS } from './en';

/**
 * pointsUnit is the abbreviation 'кр.', because the full noun would need different endings after
 * 1, 2 and 5. The credit history table shortens it likewise.
 */
export const computeLedger: TextsOf<typeof COMPUTE_LEDGER_TEXTS> = {
  headerTitle: 'Последние операции с кредитами',
  loading: 'Загрузка…',
  empty: 'Операций пока нет',
  sceneImage: 'Создание изображения',
  sceneMusic: 'Создание музыки',
  sceneComic: 'Создание комикса',
  sceneChat: 'Чат с ассистентом',
  sceneRecharge: 'Пополнение',
  sceneVipBonus: 'Бонус за подписку',
  kindDebit: 'Кредиты списаны',
  kindCredit: 'Кредиты начислены',
  defaultTitle: 'Операция с кредитами',
  pointsUnit: 'кр.',
};
