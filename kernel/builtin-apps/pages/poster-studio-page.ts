/*
 * Builds the poster page: a picture with a slogan and a date over it, and buttons to take, choose,
 * save and share it. The markup shows a first slogan and date at once; the script then puts in the
 * kept slogan, today's date and the kept or sample picture. Buttons carry no handlers here, as the
 * script binds them by id.
 */
import { escapeXml } from '@/kernel/builtin-apps/page-frame/escape-xml';
import { buildPageDocument, readPageSetting } from '@/kernel/builtin-apps/page-frame/page-document';
import type { PageGenerator } from '@/kernel/builtin-apps/page-frame/page-types';
import { buildCdnAssetUrl } from '@/kernel/env/asset-url';
import { POSTER_STUDIO_SCRIPT } from './poster-studio-script';
import { SLOGAN_SCRIPT } from './slogan-script';

const SAMPLE_PICTURE = '/design/poster-studio/sample.jpg';

/**
 * The script gets all of the poster's texts as data, since it needs the messages, the prompt and
 * the first slogan while running. Both scripts are joined into one text and so share one scope:
 * top-level names must not clash.
 */
export const generateAppPosterStudioHtml: PageGenerator = (appId, user, options) => {
  const setting = readPageSetting(appId, user, options);
  const { common, texts: all } = setting.i18n;
  const texts = all.posterStudio;
  // Only the label is escaped; icon and look go in as they are and have to be fixed text.
  const button = (id: string, icon: string, label: string, look = '') =>
    `<button id="${id}" class="button ${look}">${icon} ${escapeXml(label)}</button>`;

  return buildPageDocument(setting, {
    title: texts.mainTitle,
    style: STYLE,
    body: `
<header class="page-header">
  <div class="grow"><div class="badge">CREATIVE LAB</div><h1>${escapeXml(texts.mainTitle)}</h1></div>
  <button id="close" class="chip">${escapeXml(common.close)}</button>
</header>
<section id="poster">
  <img id="picture" alt="">
  <div class="words"><p id="slogan" dir="auto" role="status">${escapeXml(texts.initialSlogan)}</p><p id="date">2026 · ORVANTA CREATIVE</p></div>
</section>
<div class="actions">${button('camera', '📷', texts.btnCamera)}${button('gallery', '🖼️', texts.btnGallery)}</div>
<button id="compose" class="button wide" data-gt="btn:ai_slogan" data-gt-slot="option">✨ ${escapeXml(texts.btnAiSlogan)}</button>
<div class="actions">${button('save', '💾', texts.btnSavePhotos, 'primary')}${button('share', '📤', texts.btnSharePhoto)}</div>`,
    data: {
      texts,
      sample: buildCdnAssetUrl(SAMPLE_PICTURE),
    },
    script: SLOGAN_SCRIPT + POSTER_STUDIO_SCRIPT,
  });
};

/**
 * The gradient of the poster lies under the picture and shows when the script hides a picture that
 * fails to load. The classes long and busy are set by the script, for slogans over 48 characters
 * and while one is awaited.
 */
const STYLE = `
.page-header { display: flex; align-items: flex-start; gap: 12px; }
.page-header .chip { flex: none; }
#poster { position: relative; overflow: hidden; aspect-ratio: 4 / 5; max-height: 62vh; border-radius: 24px; background: linear-gradient(155deg, #4338CA, #7C3AED 45%, #DB2777); box-shadow: 0 10px 30px rgb(0 0 0 / 0.25); }
#picture { position: absolute; inset: 0; width: 100%; height: 100%; object-fit: cover; }
.words { position: absolute; inset: 0; display: flex; flex-direction: column; justify-content: flex-end; gap: 10px; padding: 24px; background: linear-gradient(rgb(0 0 0 / 0.1), rgb(0 0 0 / 0.25) 45%, rgb(0 0 0 / 0.72)); color: #fff; }
#slogan { font-size: 36px; line-height: 1.12; font-weight: 850; letter-spacing: -0.02em; text-shadow: 0 2px 12px rgb(0 0 0 / 0.4); }
#slogan.long { font-size: 24px; line-height: 1.2; letter-spacing: 0; }
#slogan.busy { animation: wait 0.8s ease-in-out infinite alternate; }
#date { font-size: 12px; font-weight: 650; letter-spacing: 0.08em; opacity: 0.9; }
[dir='rtl'] #date { letter-spacing: 0; }
@keyframes wait { to { opacity: 0.35; } }
#save { flex: 1.3; }
`;
