/*
 * Holds the English wording for making, improving, testing, pricing and hosting user-built apps,
 * grouped by the part of the flow that shows it. Besides labels and toasts it carries whole
 * requests: the template prompts and evolve.evolveInstructionPrompt are worded as orders for
 * building or changing an app. Values such as {name}, {cost} or {ver} are plain characters in the
 * strings, so they have to be replaced before a text is shown. The same key can sit in two groups
 * with different values to fill in, as launchingToast does under create and evolve, so a text is
 * identified by its full path.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * create.hostingCostExtra is a fragment, not a sentence: it starts with a comma and a space
 * because it fits the {extra} slot of insufficientCreditsToast. With 40 credits at hand, 120
 * needed and 20 of them for hosting, the two give “Not enough credits: you have 40, this takes
 * 120, 20 of them for hosting”. Without a hosting share, {extra} must become an empty string, or
 * the braces stay visible. The \n in pricing.activeShareRules separates its three bullet lines.
 * Some figures, such as 1,000 pts/yr in hosting.planYearly, are written into the text, while
 * planMonthly takes {credits}; a changed yearly price therefore needs an edit here.
 */
export const DEVELOPER_TEXTS = defineTexts('developer', {
  create: {
    templatesLabel: 'Start from an idea',
    selectTemplate: 'Use the idea “{name}”',
    nameLabel: 'Name',
    namePlaceholder: 'Tea Timer',
    promptLabel: 'What should it do?',
    promptPlaceholder: 'A timer for every kind of tea, with a gong at the end',
    emptyPromptToast: 'Describe your app first',
    promptLoadedToast: 'Your description is ready to send',
    customApp: 'My app',
    launchingToast: 'Opening {name}…',
    createAction: 'Create app for {cost} credits',
    studioAction: 'Open in Create',
    previewAction: 'Preview',
    hostingCostExtra: ', {cost} of them for hosting',
    insufficientCreditsToast: 'Not enough credits: you have {current}, this takes {needed}{extra}',
    creatingHint:
      'Your app is being built. This can take a minute. You can leave: your app will still be made.',
    deploySuccessToast: 'Your app is ready',
    earlierReady: 'Your earlier app “{name}” is ready',
    deployFailedToast: 'Your app couldn’t be made. A preview opens instead.',
    templates: {
      focusTimer: {
        name: 'Focus timer',
        prompt:
          'A timer for 25 minutes of focused work and 5 minutes of rest, with a gong and a count of today’s rounds.',
      },
      habits: {
        name: 'Habit tracker',
        prompt:
          'A list of daily habits to check off, with the streak of each one and a calendar of the month.',
      },
      tripMoney: {
        name: 'Trip expenses',
        prompt:
          'Friends on a trip enter who paid for what. In the end it shows who owes whom how much.',
      },
      checklist: {
        name: 'Checklist',
        prompt:
          'A checklist for every morning that starts fresh each day, with large boxes and a cheer when all is done.',
      },
      familyTree: {
        name: 'Family tree',
        prompt:
          'A family tree with names, birthdays and a short story for each person, and a search.',
      },
      gifts: {
        name: 'Gift ideas',
        prompt: 'Gift ideas for each person with price and link, and what has been given before.',
      },
    },
  },
  evolve: {
    lead: 'Pick an app, look at its versions, and say what should change.',
    idLabel: 'App ID',
    versionLabel: 'Version',
    openVersion: 'Open version',
    promptLabel: 'What should change?',
    promptPlaceholder: 'Add a weekly overview and larger buttons',
    evolveAction: 'Improve app',
    invalidIdToast: 'Pick an app or enter its ID first',
    latestLabel: 'Latest',
    launchingToast: 'Opening {ver}: {id}',
    appTitleVer: 'Preview, {ver}',
    copiedToast: 'Link to {ver} copied',
    copyFailedToast: 'Couldn’t copy the link',
    evolveInstructionPrompt: 'Improve the app {id}: {prompt}',
    evolvePromptLoadedToast: 'Your request is ready to send',
    emptyPromptToast: 'Say what should change first',
  },
  lab: {
    bannerTitle: 'Make your own app',
    bannerBody: 'You describe it, we build it',
    draftBadge: 'Draft',
    tabCreate: 'New app',
    tabEvolve: 'Improve',
    tabTest: 'Test',
    testHint: 'See any app page as your users will. Pick an app or enter an address.',
    inputA11y: 'Address of the page',
    launchApp: 'Open page',
    enterUrlToast: 'Enter an address first',
    defaultAppTitle: 'Test page',
    economicConsoleBtn: 'Economic console',
    windowLead: 'Say what it should do, and we build it. You earn credits when others buy it.',
  },
  economics: {
    title: 'REZA Economic Console',
    subtitle: 'Real-time REZA Parameter Tuning (26 Controls)',
    categories: {
      all: 'All Parameters (26)',
      dev_fee: 'Dev & Pricing',
      creator_share: 'Revenue Share',
      cloud_service: 'Cloud Services',
      lifecycle: 'Lifecycle & Expiry',
      vip_privilege: 'VIP Privileges',
    },
    enterNewValue: 'Enter new value...',
    cancel: 'Cancel',
    save: 'Save',
    tune: 'Tune',
    toastInvalidNumber: 'Please enter a valid number',
    toastInvalidJson: 'Invalid JSON format',
    toastSuccess: 'Config updated & persisted',
    toastFailed: 'Failed to update',
  },
  pricing: {
    estimateShare: 'You get {pts} credits per sale',
    activeShareRules:
      '• You get {pts} credits each time someone buys a year of your app\n• You get 10% of what people spend on AI inside it\n• Spend your credits on creations or VIP time',
  },
  hosting: {
    devCost: 'Dev Cost: {credits} Credits (~{usd})',
    balance: 'Balance: {balance}',
    title: 'Publish & Hosting Mode',
    planFree: 'Lifetime Free',
    planYearly: '1,000 pts/yr',
    planMonthly: '{credits} pts/mo',
    recFreeBadge: 'Recommended',
    recYearlyBadge: 'Save 90% · ~$10/yr',
    plans: {
      shared_free: {
        name: 'Public Shared (Lifetime Free)',
        description:
          'Shared to community, lifetime free for you, and 50% of paid subscriptions rewarded to you in credits',
      },
      private_monthly_light: {
        name: 'Private Light · Monthly',
        description: 'Dedicated private sandbox, only visible to you, light computing power',
      },
      private_monthly_standard: {
        name: 'Private Standard · Monthly',
        description: 'Standard private sandbox, high-concurrency runtime, exclusive use',
      },
      private_monthly_pro: {
        name: 'Private Pro · Monthly',
        description: 'Enterprise private sandbox, dedicated GPU/NPU and gateway',
      },
      private_yearly: {
        name: 'Private Dedicated · Yearly Deal',
        description: 'Yearly pass saves 90% (~$10/year), dedicated private hosting with high SLA',
      },
    },
  },
});
