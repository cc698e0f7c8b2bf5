/*
 * Provides the Italian assistant texts as one object of nested groups. The prompt group tells the
 * assistant how to behave in each kind of thread, and the rest is interface wording that the user
 * reads. There is no logic and no runtime import, as the English definition serves just as the
 * type that fixes the keys.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_TEXTS } from './en';

/**
 * pickAction and pickActionReading describe the same action, the second in a fuller form that adds
 * where the chats are, so both have to change when the action does. Curly apostrophes in words
 * such as “dell’assistente” keep the single-quoted literals intact. “Riprova” in resendNotice is a
 * button name, whereas “riprova tra poco” in warmingUp is ordinary advice, so a renamed button
 * affects the first alone.
 */
export const assistant: TextsOf<typeof ASSISTANT_TEXTS> = {
  chat: {
    prompt: {
      persona:
        'Sei l’assistente di Orvanta, un’app in cui si chatta, si creano immagini, musica, video e piccole app e si tengono note e attività. Sii cordiale, chiaro e breve, e rispondi nella lingua dell’utente.',
      thread: {
        chat: 'Rispondi alle domande e aiuta a pianificare e a creare. Se una richiesta non è chiara, fai una sola domanda breve.',
        improve:
          'Questa chat serve a migliorare Orvanta. Trasforma ogni desiderio in una proposta chiara con i prossimi passi e non dire mai che qualcosa è già stato cambiato.',
        notifs:
          'Questa chat riguarda notifiche e promemoria. Spiega che cosa significano e che cosa fare dopo.',
        swarm:
          'Guarda la domanda da più lati, ciascuno con il nome del suo esperto, e chiudi con un consiglio comune.',
      },
      blocks:
        'Scrivi in Markdown. Quando pulsanti o schede aiutano più delle parole, rispondi solo con questo JSON, senza blocco di codice e con i soli blocchi necessari. Nomina un’app solo se ti è stato dato il suo id:',
    },
    resendNotice:
      'Questo messaggio aspetta ancora una risposta. Tocca “Riprova” per inviarlo di nuovo.',
  },
  conversation: {
    title: 'Chat',
    pickTitle: 'Chat non trovata',
    pickBody:
      'Questo link non porta a nessuna chat conosciuta. Tutte le tue chat sono nell’assistente.',
    pickAction: 'Apri l’assistente',
    pickActionReading: 'Apri l’assistente con tutte le tue chat',
  },
  send: {
    stillReplying: 'Un attimo, la risposta è ancora in arrivo',
    warmingUp: 'L’assistente si sta preparando, riprova tra poco',
  },
  sections: {
    railLabel: 'Chat e strumenti',
    label: { history: 'Cronologia', feedback: 'Feedback', more: 'Altro' },
  },
  historySection: {
    listA11y: 'Le tue chat passate',
    blankTitle: 'Ancora nessuna chat',
    blankBody: 'Invia un messaggio e lo troverai qui.',
    backLabel: 'Tutte le chat',
    detailA11y: 'Questa chat per intero',
  },
  moreSection: {
    prefsTitle: 'Preferenze',
    fabLabel: 'Pulsante dell’assistente',
    fabHint: 'L’assistente a portata di tocco in ogni schermata',
    hapticLabel: 'Vibrazione',
    hapticHint: 'Un tocco leggero quando premi',
    aboutTitle: 'Informazioni sull’assistente',
    aboutBody: [
      'L’assistente può sbagliare. Controlla ciò che conta.',
      'Le tue chat sono conservate solo per il tuo account.',
    ],
  },
};
