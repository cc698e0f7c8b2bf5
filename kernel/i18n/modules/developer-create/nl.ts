/*
 * Holds the Dutch texts for creating an app from a description: form labels, toasts for each
 * outcome, and starter ideas that pair a short name with a full description. The import of the
 * English texts is type-only, so it ties this object to their type without loading them at run
 * time.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_CREATE_TEXTS } from './en';

/**
 * {extra} stands after 'nodig' because Dutch puts that word behind the number, and
 * hostingCostExtra opens with its own comma to attach there. For 20 credits, 50 needed and 10 for
 * hosting: 'Je hebt 20 credits. Er zijn er 50 nodig, waarvan 10 voor hosting.' An empty {extra}
 * still leaves a complete sentence. Pronouns such as 'hij' refer to 'app', so they depend on that
 * noun.
 */
export const developerCreate: TextsOf<typeof DEVELOPER_CREATE_TEXTS> = {
  templatesLabel: 'Begin met een idee',
  selectTemplate: 'Het idee ‘{name}’ gebruiken',
  nameLabel: 'Naam',
  namePlaceholder: 'Theetimer',
  promptLabel: 'Wat moet hij kunnen?',
  promptPlaceholder: 'Een timer voor elke soort thee, met een gong aan het eind',
  emptyPromptToast: 'Beschrijf eerst je app',
  promptLoadedToast: 'Je beschrijving staat klaar om te versturen',
  customApp: 'Mijn app',
  launchingToast: '{name} wordt geopend…',
  createAction: 'App maken voor {cost} credits',
  studioAction: 'Openen in ‘Maken’',
  previewAction: 'Voorbeeld',
  hostingCostExtra: ', waarvan {cost} voor hosting',
  insufficientCreditsToast: 'Je hebt {current} credits. Er zijn er {needed} nodig{extra}.',
  creatingHint:
    'Je app wordt gebouwd. Dat kan een minuut duren. Je kunt weggaan, hij wordt toch gemaakt.',
  deploySuccessToast: 'Je app is klaar',
  deployFailedToast: 'Je app kon niet worden gemaakt. Er opent een voorbeeld.',
  templates: {
    focusTimer: {
      name: 'Focustimer',
      prompt:
        'Een timer voor 25 minuten geconcentreerd werken en 5 minuten pauze, met een gong en het aantal rondes van vandaag.',
    },
    habits: {
      name: 'Gewoontes',
      prompt:
        'Een lijst met dagelijkse gewoontes om af te vinken, met de reeks van elke gewoonte en een maandkalender.',
    },
    tripMoney: {
      name: 'Reiskosten',
      prompt:
        'Vrienden op reis vullen in wie wat heeft betaald. Aan het eind zie je wie wie hoeveel moet betalen.',
    },
    checklist: {
      name: 'Checklist',
      prompt:
        'Een checklist voor elke ochtend die elke dag opnieuw begint, met grote vakjes en applaus als alles klaar is.',
    },
    familyTree: {
      name: 'Stamboom',
      prompt:
        'Een stamboom met namen, verjaardagen en een kort verhaal over iedereen, en een zoekfunctie.',
    },
    gifts: {
      name: 'Cadeau-ideeën',
      prompt: 'Cadeau-ideeën voor iedereen met prijs en link, en wat er al eens is gegeven.',
    },
  },
};
