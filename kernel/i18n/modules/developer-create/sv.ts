/*
 * Swedish texts for starting an app from an idea or a free description, then creating, opening or
 * previewing it. The declared type comes from the English texts, so the keys here follow theirs
 * while word order and punctuation are free to suit Swedish.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_CREATE_TEXTS } from './en';

/**
 * Names are enclosed in ” on both sides, as Swedish does, so the matching marks are intended.
 * hostingCostExtra supplies the comma for {extra}: 20 credits, 50 needed and 10 for hosting
 * produce 'Du har 20 krediter. Det behövs 50, varav 10 för drift.' If {extra} is empty, the text
 * ends cleanly after the needed amount. 'Den' refers to 'app' and would change with a noun of
 * another gender.
 */
export const developerCreate: TextsOf<typeof DEVELOPER_CREATE_TEXTS> = {
  templatesLabel: 'Börja med en idé',
  selectTemplate: 'Använd idén ”{name}”',
  nameLabel: 'Namn',
  namePlaceholder: 'Tetimer',
  promptLabel: 'Vad ska den göra?',
  promptPlaceholder: 'En timer för varje sorts te, med en gonggong i slutet',
  emptyPromptToast: 'Beskriv först din app',
  promptLoadedToast: 'Din beskrivning är redo att skickas',
  customApp: 'Min app',
  launchingToast: 'Öppnar {name}…',
  createAction: 'Skapa app för {cost} krediter',
  studioAction: 'Öppna i ”Skapa”',
  previewAction: 'Förhandsvisa',
  hostingCostExtra: ', varav {cost} för drift',
  insufficientCreditsToast: 'Du har {current} krediter. Det behövs {needed}{extra}.',
  creatingHint: 'Din app byggs. Det kan ta en minut. Du kan gå vidare, den blir klar ändå.',
  deploySuccessToast: 'Din app är klar',
  deployFailedToast: 'Din app kunde inte skapas. En förhandsvisning öppnas i stället.',
  templates: {
    focusTimer: {
      name: 'Fokustimer',
      prompt:
        'En timer för 25 minuters koncentrerat arbete och 5 minuters vila, med gonggong och dagens antal omgångar.',
    },
    habits: {
      name: 'Vanor',
      prompt:
        'En lista med dagliga vanor att bocka av, med sviten för varje vana och en månadskalender.',
    },
    tripMoney: {
      name: 'Resekassa',
      prompt:
        'Vänner på resa skriver in vem som betalat vad. Till slut syns vem som är skyldig vem hur mycket.',
    },
    checklist: {
      name: 'Checklista',
      prompt:
        'En checklista för varje morgon som börjar om varje dag, med stora rutor och en applåd när allt är klart.',
    },
    familyTree: {
      name: 'Släktträd',
      prompt:
        'Ett släktträd med namn, födelsedagar och en kort berättelse om varje person, och en sökning.',
    },
    gifts: {
      name: 'Presentidéer',
      prompt: 'Presentidéer för varje person med pris och länk, och vad som redan har getts.',
    },
  },
};
