/*
 * Supplies the Spanish wording for buying a plan or credits: sign-in prompts, the labels of a
 * running payment, messages about restored purchases, and perks per tier. Fixed texts are plain
 * strings, while texts that depend on a count, a name or a payment channel are arrow functions
 * that return the finished wording. Nothing here keeps state or chooses between messages; the
 * calling code picks a key and, for a function, passes the value.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PAY_MODULE_TEXTS } from './en';

/**
 * The annotation ties this object to a shape derived from PAY_MODULE_TEXTS and gives the arrow
 * parameters their types, so none are written out. Perk amounts are literal text, so a changed
 * price or bonus must be edited here by hand.
 */
export const payModule: TextsOf<typeof PAY_MODULE_TEXTS> = {
  guest: {
    guestTitle: 'Inicia sesión para ver tus créditos',
    guestBody:
      'Tus créditos y tu membresía van con tu cuenta. Los precios los ve todo el mundo; al iniciar sesión, aquí verás tu propio saldo.',
    guestAction: 'Iniciar sesión',
    elsewhereTitle: 'Termina la compra en la app de la tienda',
    elsewhereBody:
      'Paga en la versión de App Store o Google Play. Todo llega a esta misma cuenta: tu nivel y tus créditos van contigo.',
  },
  hold: {
    current: 'Plan actual',
    holding: 'Ya tienes este plan',
    signIn: 'Inicia sesión para continuar',
    webPayPrefix: 'Abrir el pago seguro',
    webOpening: 'Preparando el pago seguro…',
    webOpened: 'Página de pago abierta. Vuelve aquí cuando hayas pagado para verificarlo',
    webVerify: 'Ya he pagado · Verificar',
    webVerifying: 'Verificando…',
    webPending: 'Aún no ha llegado. Termina de pagar y vuelve a verificar',
    storePending: 'La tienda aún lo está confirmando. Recibirás un recibo en cuanto llegue',
    webOpenFailed: 'La página de pago no se abrió. Toca otra vez',
    paidVia: (channel) => `Pagado con ${channel}`,
    close: 'Cerrar',
    closeSettling: 'Cerrar, el pago continúa',
    settlingOnClose: 'El pago sigue en curso. Recibirás un recibo en cuanto llegue',
    settlingHold: 'Pago en curso. Disponible en cuanto termine',
  },
  restore: {
    // Noun and participle both change with number: 1 gives '1 compra restaurada', 3 gives '3
    // compras restauradas', and 0 also takes the plural branch.
    done: (count) => (count === 1 ? '1 compra restaurada' : `${count} compras restauradas`),
    doneNamed: (names) => `Restaurado: ${names}`,
    // Adds that the purchases went to the account used before, which done does not say; the caller
    // has to know which of the two applies.
    doneNotYours: (count) =>
      count === 1
        ? '1 compra restaurada en la cuenta que usabas antes'
        : `${count} compras restauradas en la cuenta que usabas antes`,
    doneNamedNotYours: (names) => `Restaurado en la cuenta que usabas antes: ${names}`,
    // Lowercase and without a verb, so it fits after a colon, as in 'Restaurado: membresía Pro'.
    membership: (tier) => `membresía ${tier}`,
    packs: (count) => (count === 1 ? '1 paquete de créditos' : `${count} paquetes de créditos`),
    // The closing 'más' makes this read as a remainder after named items: 2 gives '2 compras más'.
    others: (count) => (count === 1 ? '1 compra más' : `${count} compras más`),
    and: '{first} y {last}',
  },
  powerUsagePerks: [
    'Zodoru Diduru: razonamiento profundo e imágenes al instante',
    'Agentes que colaboran y flujos automáticos',
    'Exportación en 4K/8K y contexto muy largo',
    'Créditos que no caducan y llegan al instante',
  ],
  tiers: {
    free: {
      name: 'GRATIS',
      features: ['Zodoru Diduru básico', 'Notas con IA al instante', 'Sincronización en la nube'],
    },
    plus: {
      badge: 'Inicial',
      features: [
        'Miniapps de hasta $2.00 gratis (200 ZELK)',
        'Bono doble al año: +4,800 ZELK',
        'Zodoru Diduru en todos tus dispositivos',
        'Sincronización en la nube',
      ],
    },
    pro: {
      badge: '🔥 Popular',
      features: [
        'Miniapps de hasta $5.00 gratis (500 ZELK)',
        'Bono doble al año: +14,400 ZELK',
        'Exportaciones ilimitadas de Zodoru Diduru',
        'Cola prioritaria y más de 1200 escenarios',
      ],
    },
    max: {
      badge: '👑 Premium',
      features: [
        'Miniapps de hasta $50.00 gratis (5,000 ZELK)',
        'Bono doble al año: +48,000 ZELK',
        'Tablero de equipo y chat con IA',
        'Servidor propio de alta prioridad',
      ],
    },
    ultra: {
      badge: '⚡ Máximo',
      features: [
        'Miniapps de hasta $100.00 gratis (10,000 ZELK)',
        '⚡ Bono doble al año: +96,000 ZELK',
        'Ayuda para tu servidor privado',
        'Asesor personal',
      ],
    },
  },
};
