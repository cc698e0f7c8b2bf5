/*
 * Defines the English wording for the REZA console and gives the translations their shape,
 * including the nested category labels.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * The keys inside categories are identifiers and stay unchanged when labels are reworded. The
 * count 26 is literal text in subtitle and categories.all.
 */
export const ECONOMIC_CONSOLE_TEXTS = defineTexts('economicConsole', {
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
});
