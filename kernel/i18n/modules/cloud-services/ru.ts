/*
 * Provides the Russian texts for the cloud services sheet, keyed like the English table that its
 * type is derived from. Sentences are free to be built differently from the English ones, as the
 * order confirmation shows, because the type describes the keys and not the phrasing.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CLOUD_SERVICES_TEXTS } from './en';

/**
 * The price follows a colon, "Цена в кредитах: 50.", since a Russian noun after a number changes
 * its form: 1 кредит, 2 кредита, 5 кредитов. Putting {cost} last lets one string serve all
 * amounts, so keep the number away from the noun.
 */
export const cloudServices: TextsOf<typeof CLOUD_SERVICES_TEXTS> = {
  sheetTitle: 'Облачные услуги',
  availableBalance: 'Доступно',
  discountTag: 'цена по подписке',
  btnOrder: 'Заказать',
  btnOrdering: 'Заказываем…',
  confirmTitle: 'Заказать эту услугу?',
  confirmBody: '{service} для «{app}». Цена в кредитах: {cost}.',
  ordered: 'Заказано: {service}',
  orderFailed: 'Заказать не удалось. Попробуйте чуть позже',
  period: {
    yearly: 'в год',
    monthly: 'в месяц',
    days: 'за 7 дней',
    per_use: 'за раз',
  },
  services: {
    custom_domain: {
      title: 'Свой домен и CDN',
      desc: 'Ваш адрес с сертификатом и быстрой доставкой',
    },
    vector_storage: {
      title: 'Ещё 100 МБ для базы знаний',
      desc: 'Больше места для PDF и документов, в которых ищет приложение',
    },
    dedicated_runtime: {
      title: 'Выделенная быстрая среда',
      desc: 'Приложение запускается сразу, без очереди',
    },
    cloud_snapshot: {
      title: 'Облачные копии и синхронизация',
      desc: 'Зашифрованные копии на всех устройствах с восстановлением',
    },
    spotlight_pin: {
      title: 'Место в рекомендациях (7 дней)',
      desc: 'Приложение наверху Центра приложений 7 дней',
    },
    source_export: {
      title: 'Экспорт кода и контейнера',
      desc: 'Весь веб-код и пакет Docker',
    },
  },
};
