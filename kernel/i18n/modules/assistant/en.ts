/*
 * Defines the English assistant texts and, through typeof, the type that the translations in this
 * folder are annotated with. The values fall into two kinds: prompt pieces that steer the
 * assistant's replies, and wording shown to the user around the chat. A key added, renamed or
 * removed here therefore has to be carried into each language.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * The prompt is kept in pieces: persona sets the tone, thread holds one instruction for each of
 * chat, improve, notifs and swarm, and blocks introduces a JSON format that must follow its
 * closing colon. An app may be named only when its id was given, which keeps invented ids out of
 * the replies. Apostrophes are the curly ’ because a straight one would end the single-quoted
 * string.
 */
export const ASSISTANT_TEXTS = defineTexts('assistant', {
  chat: {
    prompt: {
      persona:
        'You are the assistant of Orvanta, an app in which people chat, make images, music, videos and small apps, and keep notes and to-dos. Be warm, clear and brief, and answer in the user’s language.',
      thread: {
        chat: 'Answer questions and help to plan and to create. When a request is unclear, ask one short question.',
        improve:
          'This thread is about making Orvanta better. Turn each wish into a clear suggestion with its next steps, and never claim that something has already been changed.',
        notifs:
          'This thread is about notifications and reminders. Explain what they mean and what to do next.',
        swarm:
          'Look at the question from several sides, each under the name of its expert, and end with one shared recommendation.',
      },
      blocks:
        'Write in Markdown. When buttons or cards help more than words, reply with nothing but this JSON, without a code fence and with only the blocks you need. Name an app only when its id was given to you:',
    },
    resendNotice:
      'This message is still waiting for a reply. Tap “Try again” to send it once more.',
  },
  conversation: {
    title: 'Chat',
    pickTitle: 'Chat not found',
    pickBody: 'This link doesn’t lead to a chat of yours. You’ll find them all in the assistant.',
    pickAction: 'Open the assistant',
    pickActionReading: 'Open the assistant with all your chats',
  },
  send: {
    stillReplying: 'One moment — a reply is still being written',
    warmingUp: 'The assistant is getting ready — try again in a moment',
  },
  sections: {
    railLabel: 'Chats and tools',
    label: { history: 'History', feedback: 'Feedback', more: 'More' },
  },
  historySection: {
    listA11y: 'Your past chats',
    blankTitle: 'No chats yet',
    blankBody: 'Send a message and you’ll find it here.',
    backLabel: 'All chats',
    detailA11y: 'This chat in full',
  },
  moreSection: {
    prefsTitle: 'Preferences',
    fabLabel: 'Assistant button',
    fabHint: 'Keeps the assistant one tap away on every screen',
    hapticLabel: 'Haptics',
    hapticHint: 'A light tap when you press something',
    aboutTitle: 'About the assistant',
    aboutBody: [
      'The assistant can make mistakes. Check what matters.',
      'Your chats are kept for your account only.',
    ],
  },
});
