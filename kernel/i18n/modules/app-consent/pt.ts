/*
 * Portuguese consent wording for app requests, link-driven steps and reminders, with the user
 * addressed as você and Brazilian spellings such as câmera.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_CONSENT_TEXTS } from './en';

/**
 * The onlyOnce text ties not being asked again to allowing, and says nothing of a refusal. Its
 * promise covers this one app, so a change in how answers are remembered must be reflected here.
 */
export const appConsent: TextsOf<typeof APP_CONSENT_TEXTS> = {
  microphone: '“{app}” quer usar o microfone',
  camera: '“{app}” quer usar a câmera',
  location: '“{app}” quer saber onde você está',
  clipboard: '“{app}” quer ler o que você copiou',
  credits: '“{app}” quer usar seus créditos',
  onlyOnce: 'Se você permitir, não perguntaremos de novo para este app.',
  allow: 'Permitir',
  deny: 'Não permitir',
  linkTask: 'Deixar um link usar “{app}” por você?',
  typeStep: 'Digitar “{text}”',
  tapStep: 'Tocar em “{name}”',
  useStep: 'Usar “{name}”',
  placeStep: 'Tocar em um ponto da página',
  notifications: '“{app}” quer enviar lembretes para você',
  onTime: 'Receber os lembretes na hora certa?',
  onTimeWhy:
    'Sem isso, eles podem atrasar até uma hora. Permita nas configurações que serão abertas a seguir.',
};
