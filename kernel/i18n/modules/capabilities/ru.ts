/*
 * Russian texts for quick actions and device features, using the formal address in prompts and
 * error messages.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CAPABILITIES_TEXTS } from './en';

/**
 * habitAlreadyDone covers a repeated check-in on the same day and habitCheckinSuccess a newly
 * saved one. describeImage asks for a detailed analysis of key information, objects and scene, so
 * it must stay a full instruction even though its neighbours are brief labels.
 */
export const capabilities: TextsOf<typeof CAPABILITIES_TEXTS> = {
  habitAlreadyDone: 'Сегодня вы уже отметились',
  habitCheckinSuccess: 'Отметка сохранена',
  focusSuccess: 'Время концентрации сохранено',
  taskSuccess: 'Задача выполнена',
  noteFailed: 'Не удалось сохранить заметку в облаке',
  noteSynced: 'Заметка сохранена в облаке',
  confirm: 'ОК',
  cancel: 'Отмена',
  pleaseSelect: 'Выберите вариант',
  biometricPrompt: 'Подтвердите, что это вы',
  biometricFallback: 'Использовать блокировку экрана',
  signInRequired: 'Войдите, чтобы продолжить',
  actionSubmitFailed: 'Не удалось отправить. Попробуйте ещё раз',
  serverFormatError: 'Произошла ошибка на нашей стороне. Попробуйте позже',
  networkNotConnected: 'Нет подключения. Проверьте сеть',
  noteTitle: 'Быстрая заметка',
  describeImage:
    'Подробно проанализируйте и опишите ключевую информацию, объекты и сцену на этом изображении.',
  alarms: 'Напоминания',
  silentAlarms: 'Беззвучные напоминания',
  saveImage: 'Сохранить изображение',
};
