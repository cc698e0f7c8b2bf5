/*
 * Supplies the Russian wording for choosing an app, viewing its versions and requesting an
 * improvement, with keys typed from the English table.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_EVOLVE_TEXTS } from './en';

/**
 * In copiedToast the verb agrees with "Ссылка", not with {ver}, so any version label fits. The
 * interface addresses the user formally, while evolveInstructionPrompt uses the informal "Улучши"
 * because it is an instruction about the app.
 */
export const developerEvolve: TextsOf<typeof DEVELOPER_EVOLVE_TEXTS> = {
  lead: 'Выберите приложение, посмотрите его версии и скажите, что изменить.',
  idLabel: 'ID приложения',
  versionLabel: 'Версия',
  openVersion: 'Открыть версию',
  promptLabel: 'Что нужно изменить?',
  promptPlaceholder: 'Обзор недели и кнопки покрупнее',
  evolveAction: 'Отправить на улучшение',
  invalidIdToast: 'Сначала выберите приложение или введите его ID',
  latestLabel: 'Последняя',
  launchingToast: 'Открывается {ver}: {id}',
  appTitleVer: 'Просмотр, {ver}',
  copiedToast: 'Ссылка на {ver} скопирована',
  copyFailedToast: 'Не удалось скопировать ссылку',
  evolveInstructionPrompt: 'Улучши приложение {id}: {prompt}',
  evolvePromptLoadedToast: 'Ваш запрос готов к отправке',
  emptyPromptToast: 'Сначала скажите, что изменить',
};
