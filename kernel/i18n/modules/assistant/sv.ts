/*
 * Supplies the Swedish assistant texts: first the prompt pieces, then the strings for missing
 * chats, sending, sections, history and preferences. It is data without behaviour, and its link to
 * the English texts exists in the type system alone. The spelling chatt, with chattar in the
 * plural, is used throughout and should be kept in new strings.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_TEXTS } from './en';

/**
 * The chat instruction limits the assistant to a single short question when a request is unclear,
 * so the user isn't met with a list of them. Swedish uses the same mark ” on both sides of a
 * quotation, so ”Försök igen” is correctly closed; the words inside name a button and must follow
 * its label. The JSON that blocks announces has to be added after its final colon.
 */
export const assistant: TextsOf<typeof ASSISTANT_TEXTS> = {
  chat: {
    prompt: {
      persona:
        'Du är assistenten i Orvanta, en app där människor chattar, skapar bilder, musik, videor och små appar och sparar anteckningar och uppgifter. Var varm, tydlig och kortfattad och svara på användarens språk.',
      thread: {
        chat: 'Svara på frågor och hjälp till att planera och skapa. Om en önskan är oklar, ställ en enda kort fråga.',
        improve:
          'Den här chatten handlar om att göra Orvanta bättre. Gör varje önskemål till ett tydligt förslag med nästa steg och påstå aldrig att något redan har ändrats.',
        notifs:
          'Den här chatten handlar om aviseringar och påminnelser. Förklara vad de betyder och vad som bör göras härnäst.',
        swarm:
          'Se frågan från flera håll, vart och ett under sin experts namn, och avsluta med en gemensam rekommendation.',
      },
      blocks:
        'Skriv i Markdown. När knappar eller kort hjälper mer än ord, svara bara med denna JSON, utan kodblock och med bara de block som behövs. Nämn en app bara om du har fått dess id:',
    },
    resendNotice:
      'Det här meddelandet väntar fortfarande på svar. Tryck på ”Försök igen” för att skicka det på nytt.',
  },
  conversation: {
    title: 'Chatt',
    pickTitle: 'Chatten hittades inte',
    pickBody: 'Länken leder inte till någon känd chatt. Alla dina chattar finns i assistenten.',
    pickAction: 'Öppna assistenten',
    pickActionReading: 'Öppna assistenten med alla dina chattar',
  },
  send: {
    stillReplying: 'Ett ögonblick, ett svar skrivs fortfarande',
    warmingUp: 'Assistenten gör sig redo, försök igen om en stund',
  },
  sections: {
    railLabel: 'Chattar och verktyg',
    label: { history: 'Historik', feedback: 'Feedback', more: 'Mer' },
  },
  historySection: {
    listA11y: 'Dina tidigare chattar',
    blankTitle: 'Inga chattar än',
    blankBody: 'Skicka ett meddelande så hittar du det här.',
    backLabel: 'Alla chattar',
    detailA11y: 'Hela chatten',
  },
  moreSection: {
    prefsTitle: 'Inställningar',
    fabLabel: 'Assistentknapp',
    fabHint: 'Assistenten ett tryck bort på varje skärm',
    hapticLabel: 'Vibration',
    hapticHint: 'En lätt vibration när du trycker',
    aboutTitle: 'Om assistenten',
    aboutBody: [
      'Assistenten kan göra fel. Kontrollera det som är viktigt.',
      'Dina chattar sparas bara för ditt konto.',
    ],
  },
};
