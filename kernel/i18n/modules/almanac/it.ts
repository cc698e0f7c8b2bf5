/*
 * Defines the Italian strings for fourteen suggestions and exports them as a single object without
 * any logic. The first three fields of an entry are brief copy, and the fourth, prompt, is a
 * self-contained request that makes sense without the other three. Its type comes from the English
 * ALMANAC_TEXTS by way of TextsOf, so adding, renaming or removing a key is a change to make in
 * English and then carry over here. The imports are erased during compilation, leaving only the
 * Italian data.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ALMANAC_TEXTS } from './en';

/**
 * Apostrophes in these strings are the curly ’, as in L’altro treno and sull’autobus; an unescaped
 * straight one would close the single-quoted literal early. Prompts use the informal imperative
 * (Crea, Disegna, Scrivi). Because a prompt has to stand alone, it repeats what the teaser says
 * and adds the rest: overture's body gives the soft start and bright end, and the prompt adds the
 * one-minute length and the instruments. In echo, the five lines of the title become five
 * sentences in the prompt, so both change together if the number does.
 */
export const almanac: TextsOf<typeof ALMANAC_TEXTS> = {
  timer: {
    kicker: 'Concentrazione',
    title: 'Un timer che respira',
    body: '25 minuti di lavoro, poi un bel respiro',
    prompt:
      'Crea un timer per concentrarsi: 25 minuti di lavoro, 5 di pausa e un cerchio che cresce e si riduce come un respiro lento.',
  },
  prototype: {
    kicker: 'Poster',
    title: 'Una città tranquilla di notte',
    body: 'Una finestra accesa, blu tenue, tanto cielo',
    prompt:
      'Disegna il poster di una città tranquilla di notte: una finestra accesa, toni di blu tenui, tanto cielo vuoto e nessuna scritta.',
  },
  split: {
    kicker: 'Amici',
    title: 'Chi deve quanto a chi?',
    body: 'Inserisci le spese e il conto è fatto',
    prompt:
      'Crea una piccola app per dividere le spese tra amici: inserisci nomi e importi e ti mostra chi paga chi con meno pagamenti possibili.',
  },
  overture: {
    kicker: 'Mattina',
    title: 'Musica per svegliarsi',
    body: 'Inizia piano, finisce luminosa',
    prompt:
      'Componi un brano di un minuto per svegliarsi: pianoforte e archi morbidi, quieto all’inizio e luminoso alla fine.',
  },
  street: {
    kicker: 'Fumetto',
    title: 'Il gatto della bottega',
    body: 'Quattro vignette e una sorpresa',
    prompt:
      'Disegna un fumetto di quattro vignette su un gatto che gestisce la bottega all’angolo. L’ultima riserva una sorpresa.',
  },
  frequency: {
    kicker: 'Corsa',
    title: 'Un ritmo per l’ultimo chilometro',
    body: 'Veloce, costante, senza voce',
    prompt:
      'Componi un ritmo per correre: 160 battiti al minuto, batteria costante, basso caldo e niente voce.',
  },
  manual: {
    kicker: 'Istruzioni',
    title: 'Istruzioni per una domenica di pioggia',
    body: 'Sette passi per una bella giornata',
    prompt:
      'Scrivi delle istruzioni divertenti per una domenica di pioggia in casa, in sette brevi passi.',
  },
  silent: {
    kicker: 'Cortometraggio',
    title: 'Un film senza parole',
    body: 'Due sconosciuti, un ombrello',
    prompt:
      'Crea un breve film muto: due sconosciuti condividono un ombrello sotto la pioggia. Luce calda, camera lenta.',
  },
  parallel: {
    kicker: 'E se…',
    title: 'L’altro treno',
    body: 'Una piccola scelta, un’altra vita',
    prompt:
      'Scrivi un racconto breve sulla vita che avrei avuto se quel giorno avessi preso l’altro treno.',
  },
  echo: {
    kicker: 'Notizie',
    title: 'La settimana in cinque righe',
    body: 'Le novità, in parole semplici',
    prompt:
      'Riassumi in cinque frasi semplici le novità tecnologiche della settimana e perché contano.',
  },
  stranger: {
    kicker: 'Una lettera',
    title: 'Lettera a una persona sconosciuta',
    body: 'Parole gentili per qualcuno sull’autobus',
    prompt:
      'Scrivi una lettera breve e gentile alla persona sconosciuta seduta di fronte a me sull’autobus.',
  },
  fold: {
    kicker: 'Stagioni',
    title: 'Un anno in dieci secondi',
    body: 'Un albero, quattro stagioni',
    prompt:
      'Crea un video di dieci secondi di un albero nelle quattro stagioni, visto sempre dallo stesso punto.',
  },
  roam: {
    kicker: 'All’aperto',
    title: 'Una passeggiata con missione',
    body: 'Dieci piccole cose da cercare',
    prompt: 'Scrivi un elenco di dieci piccole cose da cercare passeggiando in qualsiasi città.',
  },
  galaxy: {
    kicker: 'Cielo notturno',
    title: 'Nomi per nuove stelle',
    body: 'Dodici nomi, dodici storie',
    prompt: 'Inventa nomi per dodici nuove stelle e racconta in una riga da dove viene ciascuno.',
  },
};
