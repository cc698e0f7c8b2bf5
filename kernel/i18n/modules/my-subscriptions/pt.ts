/*
 * Portuguese labels for the list of bought apps and cloud services, with brace tokens where values
 * belong.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MY_SUBSCRIPTIONS_TEXTS } from './en';

/**
 * The day count follows its label, so 1 gives Dias restantes: 1 with no change of wording. The
 * date comes after "em" and has to read naturally there.
 */
export const mySubscriptions: TextsOf<typeof MY_SUBSCRIPTIONS_TEXTS> = {
  sheetTitle: 'Minhas assinaturas',
  subscriptionsBtn: 'Assinaturas',
  emptyTitle: 'Nenhum app ou serviço comprado',
  emptyHint:
    'Compre apps ou serviços na nuvem com créditos na Central de apps e eles aparecem aqui',
  daysRemaining: 'Dias restantes: {days}',
  expiresAt: 'Expira em {date}',
  paidAmount: 'Pago: {credits} créditos',
  openApp: 'Abrir app',
  serviceLabels: {
    annual: 'Licença anual',
    customDomain: 'Domínio próprio e CDN',
    vectorStorage: 'Mais espaço de conhecimento',
    dedicatedRuntime: 'Ambiente dedicado',
    cloudSnapshot: 'Backups na nuvem',
    spotlightPin: 'Espaço em destaque',
    sourceExport: 'Exportação do código',
    defaultService: 'Serviço na nuvem',
  },
};
