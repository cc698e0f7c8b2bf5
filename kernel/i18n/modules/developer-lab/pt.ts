/*
 * Supplies the Brazilian Portuguese wording for the area where users create, improve and test
 * apps.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_LAB_TEXTS } from './en';

/**
 * "App" is masculine here, hence "seu próprio app" and "ele" in windowLead. The user is "você", so
 * commands take forms such as "Escolha" and "Digite".
 */
export const developerLab: TextsOf<typeof DEVELOPER_LAB_TEXTS> = {
  bannerTitle: 'Crie seu próprio app',
  bannerBody: 'Você descreve, nós fazemos',
  draftBadge: 'Rascunho',
  tabCreate: 'Novo app',
  tabEvolve: 'Melhorar',
  tabTest: 'Testar',
  testHint: 'Veja a página de um app como os outros vão ver. Escolha um app ou digite um endereço.',
  inputA11y: 'Endereço da página',
  launchApp: 'Abrir página',
  enterUrlToast: 'Digite primeiro um endereço',
  defaultAppTitle: 'Página de teste',
  economicConsoleBtn: 'Console econômico',
  windowLead:
    'Diga o que ele deve fazer e nós criamos. Você ganha créditos quando outras pessoas compram.',
};
