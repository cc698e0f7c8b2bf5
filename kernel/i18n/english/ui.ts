import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * No share sheet of Android tells whether the user went through with it. The texts after a share hold either way:
 * what was offered lies on the clipboard too.
 */

export const UI_TEXTS = defineTexts('ui', {
  clipboard: {
    failed: 'Couldn’t copy',
  },
  dataTypes: {
    monogram_tool: 'Smart Tool',
    alumni_network: 'Alumni Network',
    health_pulse: 'Health & Care',
    genealogy: 'Family Tree',
    voice: 'Voice Reminders',
    tasks: 'Tasks & Habits',
    finance: 'Money',
    baby_care: 'Baby Care',
    emergency: 'Safety',
    schedule: 'Shifts & Schedules',
    focus: 'Focus',
    insights: 'Insights',
    music: 'Music & Audio',
    theater: 'Film & Drama',
    agent: 'AI Assistant',
    writing: 'Deep Writing',
    design: 'Visual Design',
    code: 'Interactive Tool',
    procurement: 'Procurement',
    business: 'Global Business',
    timesheet: 'Timesheet & Ops',
    agile_dev: 'Agile Dev',
    social: 'Social Network',
    lifestyle: 'Lifestyle',
    education: 'Education & Learning',
    monogram_auto: 'App',
    microapp: 'App',
    creative: 'Creative Canvas',
  },
  recentSearch: {
    cleared: 'Recent searches cleared',
    // The device did not keep the clearing.
    clearedThisRun: 'Cleared for now — they may come back after a restart',
    clearMissed: 'Couldn’t clear your recent searches',
    undo: 'Undo',
    undoMissed: 'Couldn’t bring them back',
  },
  share: {
    successToast: 'Also copied to the clipboard',
    fallbackToast: 'Copied to the clipboard',
    failedToast: 'Couldn’t share or copy. Please try again.',
    defaultReportTitle: 'Analysis report',
    exportReportDialog: 'Share report',
    reportShareSuccess: 'Report also copied, ready to paste',
    reportShareFallback: 'Report copied, ready to paste',
    shareAppDialog: 'Share {name}',
    shareAppSuccess: 'App details also copied, ready to paste',
    shareAppFallback: 'App details copied, ready to paste',
    shareWorkDialog: 'Share {name}',
    shareWorkSuccess: 'Text and link also copied, ready to paste',
    shareWorkFallback: 'Text and link copied, ready to paste',
  },
  workTypes: {
    app: 'App',
    video: 'Video',
    music: 'Music',
    image: 'Image',
    article: 'Article',
  },
});
