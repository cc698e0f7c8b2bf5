/*
 * Holds the English words around the assistant, from the instructions written for a model and
 * sample prompts to labels, notices and errors. Most entries are fixed strings; those that need a
 * number or a name are functions, or carry a slot in braces. defineTexts pairs the table with its
 * name and leaves it unchanged, and TextsOf takes from it the shape of a translation. A new key, a
 * renamed one or a changed parameter here therefore asks for the same change in each language.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * Slots such as {word}, {app} and {area} stand in ordinary quotes, so nothing here fills them: the
 * reader has to replace them by exactly these names, and a translation has to keep them.
 * `prompt.blocks` ends in a colon because the form of the JSON must follow it. `aboutBody` is a
 * list of sentences, not one text. Each string is typed as plain `string`, since only the name of
 * a table is kept as a literal type, and so a translation may differ in wording but not in shape.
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
  consent: {
    title: 'Send to the AI?',
    body: 'Sharing with the AI service is off. To answer, the AI has to read your message.',
    agree: 'Agree and send',
  },
  picks: {
    /** Why an app stands in the list of the assistant’s screen. */
    labels: {
      featured: 'Featured',
      searchMatch: 'Search Match',
      frequentlyUsed: 'Frequently Used',
      myCreation: 'My Creation',
      defaultSubtitle: 'Featured App',
    },
    featuredDefault: 'Featured, and ready to use',
    hotFeatured: 'Also worth a look',
    promptSummary: 'Picked for your request:',
    searchSummary: 'Based on what you searched for lately:',
    recentsSummary: 'Based on the apps you use most:',
    featuredSummary: 'Apps worth trying, ready to open:',
    empty: 'I found no app for that. Tell me what you’d like to do, and I’ll look again.',
    header: 'Apps for you',
    basisLabel: 'Why',
    featureLabel: 'What it does',
    tagActive: 'open app',
    tagSearch: 'your searches',
    tagRecents: 'recent apps',
    instantTip: 'Tap a card to open the app right away.',
    intentReason: 'Fits “{word}” in your request',
    activeSynergyReason: 'Works well with {app}',
    activeDomainReason: 'More on “{area}”, like the app you have open',
    searchRecallReason: 'You searched for “{word}”',
    domainHabitReason: 'You often use apps for “{area}”',
    domainSceneReason: 'Goes with your other apps for “{area}”',
    activeSynergySummary: 'These go well with {app}:',
  },
  archive: {
    defaultTitle: 'AI Conversation',
    archivedSnippet: 'Conversation archived',
  },
  billing: {
    // The cost comes first, then what is left: (5, 2) gives "Not enough credits: a reply costs 5,
    // you have 2". Both are numbers, so swapping them passes the type check and tells the person
    // the reverse. They are written as they come, without rounding or grouping of digits.
    insufficientBalanceMessage: (cost: number, balance: number) =>
      `Not enough credits: a reply costs ${cost}, you have ${balance}`,
    // The note is joined straight to the cost, so the caller brings its own separator, or an empty
    // string for no note: (3, ' · 1200 tokens') gives "Chat reply · ⚡3 · 1200 tokens", and (3, '')
    // gives "Chat reply · ⚡3".
    chatNote: (cost: number, tokenNote: string) => `Chat reply · ⚡${cost}${tokenNote}`,
    // Takes the same arguments in the same order as chatNote, so a caller can choose between them
    // by the kind of reply alone. The separator before the note is again the caller's: (8, '')
    // gives "Deep thinking · ⚡8".
    deepThinkingNote: (cost: number, tokenNote: string) => `Deep thinking · ⚡${cost}${tokenNote}`,
  },
  plugins: {
    prompts: {
      music: 'Compose a calm song for this evening.',
      visual: 'Paint a quiet landscape at sunrise.',
      video: 'Make a short video of waves on a beach.',
      coding: 'Build me a small app that splits a bill.',
      writing: 'Write a short thank-you note to a friend.',
      analysis: 'Compare working from home with working in an office.',
      options: 'Give me three options for tonight.',
      card: 'Show me an idea for today as a card.',
      miniapp: 'Suggest a small app for me.',
    },
  },
  preview: {
    pomodoroPrompt: 'Make me a Pomodoro timer for focused work.',
    pomodoroReply:
      'Here’s the idea: 25 minutes of focus, a 5-minute break, and a longer one after four rounds. Want a sound at the end of each?',
    pomodoroTitle: 'A Pomodoro focus timer',
    pomodoroSnippet: '25 minutes of focus, then a short break',
    cyberJazzPrompt: 'Write a cyber jazz track for a late-night drive.',
    cyberJazzReply:
      'A slow swing beat, a warm bass and a muted trumpet over soft synths. Shall I add vocals?',
    cyberJazzTitle: 'Cyber jazz for the night',
    cyberJazzSnippet: 'A slow beat, warm bass and a muted trumpet',
    example: 'Example',
  },
  status: {
    connected: 'Connected',
    showcase: 'Curated Showcase',
  },
  appBlock: {
    // Gives the whole line and not just what stands before the item: 'Buy milk' becomes "To-do:
    // Buy milk". As a function it lets a language put the item elsewhere in the line. An empty
    // item leaves "To-do: " with its last space.
    todoPrefix: (item: string) => `To-do: ${item}`,
    checkinPrefix: (option: string) => `Check in: ${option}`,
    mirefoldBadge: 'Automatic',
    autoExecute: 'Run',
    autoExecuteA11y: 'Open and run',
  },
  showcase: {
    apps: {
      holiday: 'Holiday Planner',
      ledger: 'Smart Ledger',
      todo: 'Task Manager',
      current: 'Current App',
    },
    domains: {
      finance: 'Personal Finance & Budgeting',
      focus: 'Time Management & Focus',
      tasks: 'Tasks & Smart Notes',
      music: 'Music & Soundscape',
      art: 'Inspiration & Visual Art',
      calc: 'Scientific Tools & Computing',
    },
    evolution: {
      defaultRequirement: 'Optimize app functionality and UX',
      defaultMemoItem: 'Buy fresh groceries and fruits',
      toastChart: 'Analytics dashboard updated',
      toastExport: 'Exporting structured CSV data report...',
      daysUnit: 'days',
    },
  },
  marks: {
    deviceMark: 'On this device only',
    deviceMarkA11y: 'This message is kept on this device only',
    oversizeMark: 'Too long to sync',
    oversizeMarkA11y: 'This message is too long to sync and stays on this device',
    turnMark: 'On this device only',
    turnMarkA11y: 'This chat is kept on this device only',
    turnMarkPartial: 'Partly on this device only',
    turnMarkPartialA11y: 'Part of this chat is kept on this device only',
    offlineAnswer: 'Offline answer',
    cutAnswer: 'Incomplete answer',
    deviceAnswer: 'Answered on this device',
    unreached: 'The assistant can’t be reached right now',
    signInFirst: 'Sign in to ask the assistant',
    tooManyQuestions: 'Too many questions at once — try again in a moment',
    topUp: 'Top up',
  },
});
