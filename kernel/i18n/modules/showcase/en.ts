/*
 * Defines the English showcase texts, whose inferred type is the model for the other languages'
 * showcase objects.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * Add, rename or remove keys here first, then in the sibling locales, which are annotated through
 * typeof SHOWCASE_TEXTS. Their values may differ freely.
 */
export const SHOWCASE_TEXTS = defineTexts('showcase', {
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
});
