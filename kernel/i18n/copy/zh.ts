/*
 * Puts the Chinese dictionary together from one constant per section. The words themselves are
 * kept in the section files; this object only decides under which key each of them is found.
 */
import type { CopyTree } from '@/kernel/i18n/copy-types';
import { zhApps } from './zh/apps';
import { zhAssistant } from './zh/assistant';
import { zhAuth } from './zh/auth';
import { zhCheckin } from './zh/checkin';
import { zhCommon } from './zh/common';
import { zhCreate } from './zh/create';
import { zhHome } from './zh/home';
import { zhImSurface } from './zh/im-surface';
import { zhPay } from './zh/pay';
import { zhRefine } from './zh/refine';
import { zhSearch } from './zh/search';
import { zhSettings } from './zh/settings';
import { zhShell } from './zh/shell';
import { zhSurface } from './zh/surface';
import { zhToday } from './zh/today';
import { zhVoice } from './zh/voice';

/**
 * Readers look a section up by its key, so the keys must be spelt as in English; their order means
 * nothing.
 */
export const zh: CopyTree = {
  common: zhCommon,
  shell: zhShell,
  assistant: zhAssistant,
  imSurface: zhImSurface,
  apps: zhApps,
  search: zhSearch,
  refine: zhRefine,
  checkin: zhCheckin,
  voice: zhVoice,
  settings: zhSettings,
  home: zhHome,
  auth: zhAuth,
  pay: zhPay,
  surface: zhSurface,
  today: zhToday,
  create: zhCreate,
};
