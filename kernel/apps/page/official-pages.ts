import { platformHosts } from '@/kernel/env/platform-hosts';

/** The folder of each page on its host. */
const FOLDERS: readonly (readonly [id: string, folder: string])[] = [
  ['app_a64b00b9de', '/apps/9a/app_a64b00b9de/v1'],
  ['app_4e84c16dcd', '/apps/77/app_4e84c16dcd/v1'],
  ['app_f387b176bb', '/apps/40/app_f387b176bb/v1'],
  ['app_689a15bf90', '/apps/0f/app_689a15bf90/v2'],
  ['app_9e44e2c775', '/apps/4f/app_9e44e2c775/v1'],
  ['app_83f9ea88a8', '/apps/70/app_83f9ea88a8/v1'],
  ['app_7b0a8fbf2c', '/apps/7c/app_7b0a8fbf2c/v1'],
  ['app_015a801de4', '/apps/75/app_015a801de4/v1'],
  ['app_1ddcc586c5', '/apps/44/app_1ddcc586c5/v1'],
  ['app_145553b657', '/apps/d2/app_145553b657/v1'],
  ['app_e1bc8c0f65', '/apps/a2/app_e1bc8c0f65/v1'],
  ['app_51b10829de', '/apps/fd/app_51b10829de/v1'],
  ['app_dw_u_796b4f6077', '/apps/c5/app_dw_u_796b4f6077/v1'],
  ['app_dw_u_f599842531', '/apps/15/app_dw_u_f599842531/v1'],
  ['app_dw_u_249296b181', '/apps/30/app_dw_u_249296b181/v1'],
  ['app_dw_u_1b781681b6', '/apps/05/app_dw_u_1b781681b6/v1'],
  ['app_dw_u_b428ac0f72', '/apps/89/app_dw_u_b428ac0f72/v1'],
  ['app_dw_u_288494bb8d', '/apps/b2/app_dw_u_288494bb8d/v1'],
  ['app_dw_u_4600aa0264', '/apps/87/app_dw_u_4600aa0264/v1'],
  ['app_dw_u_f0f20fd9e7', '/apps/f0/app_dw_u_f0f20fd9e7/v1'],
  ['app_dw_u_1654526bf9', '/apps/ae/app_dw_u_1654526bf9/v1'],
  ['app_dw_u_fe559e987a', '/apps/d0/app_dw_u_fe559e987a/v1'],
  ['app_dw_u_3b2584df6d', '/apps/1a/app_dw_u_3b2584df6d/v1'],
  ['app_dw_u_b845e75a71', '/apps/4f/app_9e44e2c775/v1'],
  ['app_dw_u_ad26481138', '/apps/70/app_83f9ea88a8/v1'],
  ['app_piano', '/official/games/app_piano/v2'],
  ['app_sketch', '/official/tools/app_sketch/v2'],
  ['app_starmap', '/official/lifestyle/app_starmap/v2'],
  ['app_sudoku', '/official/games/app_sudoku/v2'],
  ['app_metronome', '/official/tools/app_metronome/v2'],
  ['app_unit_desk', '/apps/01/app_unit_desk/v1'],
  ['app_word_ladder', '/apps/5e/app_word_ladder/v1'],
  ['app_color_lab', '/apps/7f/app_color_lab/v1'],
  ['app_packing', '/apps/74/app_packing/v1'],
  ['app_tea_steps', '/apps/fe/app_tea_steps/v1'],
  ['daraz_tidemark', '/apps/2a/daraz_tidemark/latest'],
  ['daraz_paper_lantern', '/apps/e9/daraz_paper_lantern/latest'],
  ['daraz_rain_radio', '/apps/42/daraz_rain_radio/latest'],
  ['daraz_tide_marker', '/apps/2a/daraz_tidemark/v1'],
  ['daraz_word_garden', '/apps/e1/daraz_word_garden/v1'],
  ['piano', '/official/games/app_piano/v2'],
  ['sketch', '/official/tools/app_sketch/v2'],
  ['unit-desk', '/apps/01/app_unit_desk/v1'],
  ['word-ladder', '/apps/5e/app_word_ladder/v1'],
  ['word-garden', '/apps/e1/daraz_word_garden/v1'],
];

/** The platform's own micro-apps with their hosted pages. None of them has a page built into the app: this would hide it. */
export const OFFICIAL_CDN_URL_MAP: ReadonlyMap<string, string> = new Map(
  FOLDERS.map(([id, folder]) => {
    const { officialFormats, officialApps } = platformHosts;
    const origin = folder.startsWith('/official/') ? officialFormats : officialApps;
    return [id, `${origin}${folder}/index.html`];
  }),
);
