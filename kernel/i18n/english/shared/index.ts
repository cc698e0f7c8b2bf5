import { enApps } from './apps';
import { enCommon } from './common';
import { enImSurface } from './im-surface';
import { enRefine } from './refine';
import { enSearch } from './search';
import { enSettings } from './settings';
import { enShell } from './shell';
import { enSurface } from './surface';

/** The complete dictionary, over which every other language is laid. */
export const en = {
  common: enCommon,
  shell: enShell,
  imSurface: enImSurface,
  apps: enApps,
  search: enSearch,
  refine: enRefine,
  settings: enSettings,
  surface: enSurface,
};
