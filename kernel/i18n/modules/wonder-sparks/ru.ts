/*
 * Russian labels and toasts for the daily ideas, covering the routes, the input field and the
 * place where ideas are saved.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_SPARKS_TEXTS } from './en';

/**
 * The quoted name in almanacSub is inflected after "в" («Чудесах»), so a plain search for its
 * nominative form will not find it.
 */
export const wonderSparks: TextsOf<typeof WONDER_SPARKS_TEXTS> = {
  routeCreate: 'Создать',
  routeDiscover: 'Посмотреть другое',
  routeInsights: 'Читать сводки',
  routeMarket: 'Открыть приложение',
  brief: 'Идея',
  toastSeeded: 'Идея уже в поле ввода: поправьте и начинайте',
  keep: 'Сохранить',
  kept: 'В копилке',
  toastKept: 'Сохранено в копилке',
  toastReleased: 'Убрано из копилки',
  undo: 'Отменить',
  almanacTitle: 'Идеи дня',
  almanacSub: 'Три идеи на сегодня, первая — в «Чудесах»',
  almanacMore: 'Другие идеи',
  almanacSheetSub: 'Выберите свой путь',
  capsuleToastLaunched: 'План уже в поле ввода',
  tooLong: 'Этот запрос слишком длинный для копилки',
};
