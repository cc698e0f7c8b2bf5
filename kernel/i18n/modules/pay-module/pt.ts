/*
 * Supplies the Portuguese wording for a payment panel: the sign-in prompt, the states of a web or
 * store payment, the outcome of a restore and the tier cards. Fixed phrases are plain strings,
 * while phrases that depend on a value are small functions returning the finished text. The
 * restore group has two layers: membership, packs and others phrase single items, and doneNamed or
 * doneNamedNotYours wraps a text of names. Amounts in the tier features are literal text, so a
 * change of price or bonus has to be typed in here.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PAY_MODULE_TEXTS } from './en';

/**
 * The type is derived from the English texts and also gives channel, count, names and tier their
 * parameter types, which is why the callbacks below carry no annotations.
 */
export const payModule: TextsOf<typeof PAY_MODULE_TEXTS> = {
  guest: {
    guestTitle: 'Entre para ver seus créditos',
    guestBody:
      'Seus créditos e sua assinatura acompanham a sua conta. Os preços são abertos a todos; ao entrar, aqui aparece o seu próprio saldo.',
    guestAction: 'Entrar',
    elsewhereTitle: 'Conclua no app da loja',
    elsewhereBody:
      'Pague na versão da App Store ou do Google Play. Tudo chega nesta mesma conta: seu plano e seus créditos vão com você.',
  },
  hold: {
    current: 'Plano atual',
    holding: 'Você já tem este plano',
    signIn: 'Entre para continuar',
    webPayPrefix: 'Abrir pagamento seguro',
    webOpening: 'Preparando o pagamento…',
    webOpened: 'Página de pagamento aberta. Volte aqui depois de pagar para verificar',
    webVerify: 'Já paguei · Verificar',
    webVerifying: 'Verificando…',
    webPending: 'Ainda não chegou. Termine de pagar e verifique de novo',
    storePending: 'A loja ainda está confirmando. Você recebe um recibo assim que chegar',
    webOpenFailed: 'A página de pagamento não abriu. Toque de novo',
    // The channel is inserted unchanged, so it has to arrive as a name fit for display.
    paidVia: (channel) => `Pago com ${channel}`,
    close: 'Fechar',
    closeSettling: 'Fechar, o pagamento continua',
    settlingOnClose: 'O pagamento ainda está em andamento. Você recebe um recibo assim que chegar',
    settlingHold: 'Pagamento em andamento. Disponível assim que terminar',
  },
  restore: {
    // Noun and participle both agree with the number: 1 gives '1 compra restaurada', 3 gives '3
    // compras restauradas', and 0 takes the plural branch.
    done: (count) => (count === 1 ? '1 compra restaurada' : `${count} compras restauradas`),
    doneNamed: (names) => `Restaurado: ${names}`,
    // Tells the user that the purchases went to the account used earlier, so they are not looked
    // for in the current one.
    doneNotYours: (count) =>
      count === 1
        ? '1 compra restaurada na conta que você usava antes'
        : `${count} compras restauradas na conta que você usava antes`,
    doneNamedNotYours: (names) => `Restaurado na conta que você usava antes: ${names}`,
    membership: (tier) => `assinatura ${tier}`,
    packs: (count) => (count === 1 ? '1 pacote de créditos' : `${count} pacotes de créditos`),
    // The leading 'mais' lets this follow items already named: 2 gives 'mais 2 compras'.
    others: (count) => (count === 1 ? 'mais 1 compra' : `mais ${count} compras`),
    and: '{first} e {last}',
  },
  powerUsagePerks: [
    'Zodoru Diduru: raciocínio profundo e imagens na hora',
    'Agentes que colaboram e fluxos automáticos',
    'Exportação em 4K/8K e contexto muito longo',
    'Créditos que não expiram e chegam na hora',
  ],
  tiers: {
    free: {
      name: 'GRÁTIS',
      features: ['Zodoru Diduru básico', 'Notas com IA na hora', 'Sincronização na nuvem'],
    },
    plus: {
      badge: 'Inicial',
      features: [
        'Miniapps de até $2.00 grátis (200 ZELK)',
        'Bônus em dobro no ano: +4,800 ZELK',
        'Zodoru Diduru em todos os aparelhos',
        'Sincronização na nuvem',
      ],
    },
    pro: {
      badge: '🔥 Popular',
      features: [
        'Miniapps de até $5.00 grátis (500 ZELK)',
        'Bônus em dobro no ano: +14,400 ZELK',
        'Exportações ilimitadas do Zodoru Diduru',
        'Fila prioritária e mais de 1200 cenários',
      ],
    },
    max: {
      badge: '👑 Premium',
      features: [
        'Miniapps de até $50.00 grátis (5,000 ZELK)',
        'Bônus em dobro no ano: +48,000 ZELK',
        'Quadro da equipe e chat com IA',
        'Servidor dedicado de alta prioridade',
      ],
    },
    ultra: {
      badge: '⚡ Máximo',
      features: [
        'Miniapps de até $100.00 grátis (10,000 ZELK)',
        '⚡ Bônus em dobro no ano: +96,000 ZELK',
        'Ajuda com seu servidor privado',
        'Consultor pessoal',
      ],
    },
  },
};
