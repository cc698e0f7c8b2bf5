/*
 * Carries the Dutch wording for fourteen suggestions in one exported constant, with no code that
 * runs beyond creating it. Each suggestion is split into three short display-style lines and a
 * prompt that phrases the same idea as an order to a generator. TextsOf turns the type of the
 * English ALMANAC_TEXTS into the type required here, which links the two tables at compile time.
 * That link does not exist at run time, because both imports are types and are dropped.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ALMANAC_TEXTS } from './en';

/**
 * The accents in één are meaningful: they mark the number one, as opposed to the article een, so
 * één verlicht raam asks for exactly one lit window. Keep them when editing, above all in prompts,
 * where the count is part of the request. Other counts are repeated within an entry: street has
 * four pictures in body and prompt, with the surprise in the fourth and not in an extra one. The
 * demand for as few payments as possible in split appears in the prompt alone, so shortening that
 * sentence would lose it.
 */
export const almanac: TextsOf<typeof ALMANAC_TEXTS> = {
  timer: {
    kicker: 'Focus',
    title: 'Een timer die ademt',
    body: '25 minuten werk, dan even ademhalen',
    prompt:
      'Maak een focustimer: 25 minuten werk, 5 minuten pauze en een cirkel die groter en kleiner wordt als een rustige ademhaling.',
  },
  prototype: {
    kicker: 'Poster',
    title: 'Een stille stad bij nacht',
    body: 'Eén verlicht raam, zacht blauw, veel lucht',
    prompt:
      'Teken een poster van een stille stad bij nacht: één verlicht raam, zachte blauwtinten, veel lege lucht en geen tekst.',
  },
  split: {
    kicker: 'Vrienden',
    title: 'Wie betaalt wie?',
    body: 'Vul de bedragen in en klaar',
    prompt:
      'Maak een kleine app die rekeningen tussen vrienden verdeelt: vul namen en bedragen in en zie met zo min mogelijk betalingen wie wie betaalt.',
  },
  overture: {
    kicker: 'Ochtend',
    title: 'Muziek om wakker te worden',
    body: 'Begint zacht, eindigt helder',
    prompt:
      'Componeer een stuk van één minuut om wakker te worden: piano en zachte strijkers, eerst stil en aan het eind helder.',
  },
  street: {
    kicker: 'Strip',
    title: 'De kat van de buurtwinkel',
    body: 'Vier plaatjes en een verrassing',
    prompt:
      'Teken een strip van vier plaatjes over een kat met een buurtwinkel. Het laatste plaatje brengt een verrassing.',
  },
  frequency: {
    kicker: 'Hardlopen',
    title: 'Een beat voor de laatste kilometer',
    body: 'Snel, strak, zonder zang',
    prompt:
      'Componeer een beat om op te lopen: 160 slagen per minuut, strakke drums, een warme bas en geen zang.',
  },
  manual: {
    kicker: 'Handleiding',
    title: 'Handleiding voor een regenzondag',
    body: 'Zeven stappen naar een fijne dag',
    prompt:
      'Schrijf een speelse handleiding voor een regenachtige zondag thuis, in zeven korte stappen.',
  },
  silent: {
    kicker: 'Korte film',
    title: 'Een film zonder woorden',
    body: 'Twee vreemden, één paraplu',
    prompt:
      'Maak een korte stomme film: twee vreemden delen een paraplu in de regen. Warm licht, trage camera.',
  },
  parallel: {
    kicker: 'Wat als',
    title: 'De andere trein',
    body: 'Eén kleine keuze, een ander leven',
    prompt:
      'Schrijf een kort verhaal over het leven dat ik had gehad als ik die dag de andere trein had genomen.',
  },
  echo: {
    kicker: 'Nieuws',
    title: 'De week in vijf regels',
    body: 'Wat er nieuw is, in gewone taal',
    prompt:
      'Vat in vijf gewone zinnen samen wat er deze week nieuw is in de techniek, en waarom het ertoe doet.',
  },
  stranger: {
    kicker: 'Een brief',
    title: 'Brief aan een onbekende',
    body: 'Lieve woorden voor iemand in de bus',
    prompt: 'Schrijf een korte, lieve brief aan de onbekende die in de bus tegenover me zit.',
  },
  fold: {
    kicker: 'Seizoenen',
    title: 'Een jaar in tien seconden',
    body: 'Eén boom, vier seizoenen',
    prompt:
      'Maak een video van tien seconden van één boom in alle vier de seizoenen, steeds vanaf dezelfde plek gezien.',
  },
  roam: {
    kicker: 'Buiten',
    title: 'Een wandeling met een opdracht',
    body: 'Tien kleine dingen om te zoeken',
    prompt:
      'Schrijf een lijst van tien kleine dingen om op te letten tijdens een wandeling door welke stad dan ook.',
  },
  galaxy: {
    kicker: 'Nachthemel',
    title: 'Namen voor nieuwe sterren',
    body: 'Twaalf namen, twaalf verhalen',
    prompt:
      'Verzin namen voor twaalf nieuwe sterren en vertel in één regel hoe elke ster aan zijn naam kwam.',
  },
};
