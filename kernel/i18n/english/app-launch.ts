/*
 * A plain table of fixed English texts for launching an app, whose keys are also those a
 * translation must hold.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

export const APP_LAUNCH_TEXTS = defineTexts('appLaunch', {
  defaultTitle: 'AI Studio App',
  defaultSubtitle: 'Instantly generated smart micro-app',
  kindLabel: 'AI Spark',
  domainLabel: 'Smart Gen',
  defaultEvolveSummary: 'Feature evolution update',
  fallbackAppLabel: 'App',
  tileRuntime: 'Universal runtime',
  tileOpen: 'Quick open',
});
