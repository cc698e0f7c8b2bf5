/*
 * Holds the Portuguese texts for the cloud services sheet: what is on offer, what it costs per
 * period, and what the user reads before and after ordering. Keys mirror the English table through
 * the declared type, and the values are fixed strings with slots left open.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CLOUD_SERVICES_TEXTS } from './en';

/**
 * The 100 MB and the 7 days are literal text. Changing the size touches the vector_storage title,
 * while changing the duration touches period.days and both spotlight_pin strings; these copies are
 * independent, so the compiler will not notice when one is left behind.
 */
export const cloudServices: TextsOf<typeof CLOUD_SERVICES_TEXTS> = {
  sheetTitle: 'Serviços na nuvem',
  availableBalance: 'Saldo disponível',
  discountTag: 'preço de assinante',
  btnOrder: 'Contratar',
  btnOrdering: 'Contratando…',
  confirmTitle: 'Contratar este serviço?',
  confirmBody: '{service} para “{app}” custa {cost} créditos.',
  ordered: 'Contratado: {service}',
  orderFailed: 'Não foi possível contratar. Tente daqui a pouco',
  period: {
    yearly: 'por ano',
    monthly: 'por mês',
    days: 'por 7 dias',
    per_use: 'por vez',
  },
  services: {
    custom_domain: {
      title: 'Domínio próprio e CDN',
      desc: 'Seu próprio domínio, com certificado e entrega rápida',
    },
    vector_storage: {
      title: 'Mais 100 MB de conhecimento',
      desc: 'Mais espaço para PDFs e documentos de consulta',
    },
    dedicated_runtime: {
      title: 'Ambiente dedicado prioritário',
      desc: 'Seu app abre na hora, sem fila',
    },
    cloud_snapshot: {
      title: 'Backups na nuvem e sincronização',
      desc: 'Backups criptografados em todos os aparelhos, com restauração',
    },
    spotlight_pin: {
      title: 'Espaço em destaque (7 dias)',
      desc: 'Seu app no topo da Central de apps por 7 dias',
    },
    source_export: {
      title: 'Exportar código e contêiner',
      desc: 'Todo o código web e o contêiner Docker',
    },
  },
};
