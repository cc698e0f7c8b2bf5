import { enApps } from './apps';
import { enAssistant } from './assistant';
import { enAuth } from './auth';
import { enCheckin } from './checkin';
import { enCommon } from './common';
import { enCreate } from './create';
import { enHome } from './home';
import { enImSurface } from './im-surface';
import { enPay } from './pay';
import { enRefine } from './refine';
import { enSearch } from './search';
import { enSettings } from './settings';
import { enShell } from './shell';
import { enSurface } from './surface';
import { enToday } from './today';
import { enVoice } from './voice';

/** The complete dictionary, over which every other language is laid. */
export const en = {
  common: enCommon,
  shell: enShell,
  assistant: enAssistant,
  imSurface: enImSurface,
  apps: enApps,
  search: enSearch,
  refine: enRefine,
  checkin: enCheckin,
  voice: enVoice,
  settings: enSettings,
  home: enHome,
  auth: enAuth,
  pay: enPay,
  surface: enSurface,
  today: enToday,
  create: enCreate,
};
