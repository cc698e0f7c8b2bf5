/** Of the poster page; it works on the page's markup. */
export const POSTER_STUDIO_SCRIPT = `
const { texts } = PAGE;
const SLOGAN = 'poster_slogan_';
const PICTURE = 'poster_picture_';
const LONGEST_SIDE = 1080;
const hasApp = Boolean(window.vokt && window.vokt.system && window.vokt.call);
const ask = async (type, payload) => (hasApp ? await callCapability('system.' + type, payload) : { ok: false });
const tap = (style) => ask('haptic.trigger', { style });

/** "address" is what the app can save and share, "data" what the page can show: it may not load the phone's files. */
let picture = { address: PAGE.sample };
let requests = 0;

function showPicture() {
  const image = find('#picture');
  image.hidden = false;
  image.src = picture.data || picture.address;
}

function showSlogan(slogan) {
  find('#slogan').textContent = slogan;
  find('#slogan').classList.toggle('long', Array.from(slogan).length > 48);
}

/** Small enough for the page's storage, and sharp enough for a phone. */
async function keepPicture() {
  const { address, data } = picture;
  if (!data) return;
  try {
    const image = new Image();
    image.src = data;
    await image.decode();
    const scale = Math.min(1, LONGEST_SIDE / Math.max(image.naturalWidth, image.naturalHeight));
    const canvas = document.createElement('canvas');
    canvas.width = Math.round(image.naturalWidth * scale);
    canvas.height = Math.round(image.naturalHeight * scale);
    canvas.getContext('2d').drawImage(image, 0, 0, canvas.width, canvas.height);
    if (picture.address === address) writeStored(PICTURE, { address, data: canvas.toDataURL('image/jpeg', 0.82) });
  } catch {}
}

async function pick(from, options) {
  const { ok, assets } = await ask(from + '.pick', { quality: 0.85, base64: true, ...options });
  const asset = ok && assets && assets[0];
  if (!asset || !asset.uri) return false;
  const type = asset.mimeType || asset.mime || 'image/jpeg';
  picture = { address: asset.uri, data: asset.base64 && 'data:' + type + ';base64,' + asset.base64 };
  showPicture();
  keepPicture();
  return true;
}

async function compose() {
  if (!window.vokt || !window.vokt.ai || !window.vokt.ai.chat) return;
  toast(texts.toastAiComposing);
  requests += 1;
  find('#slogan').classList.add('busy');
  let answer = null;
  try {
    answer = await window.vokt.ai.chat(texts.aiPrompt);
  } catch {}
  requests -= 1;
  if (requests === 0) find('#slogan').classList.remove('busy');
  const slogan = cleanSlogan((answer && answer.text) || '');
  if (!slogan) return;
  showSlogan(slogan);
  writeStored(SLOGAN, slogan);
  tap('light');
}

async function save() {
  if (!hasApp) return;
  toast(texts.toastSaving);
  const { address, data } = picture;
  const store = (payload) => ask('media.saveImageToPhotos', payload);
  let result = await store({ url: address });
  const isDenied = () => !result.reason || result.reason === 'permission_denied';
  // The phone clears away the files of its pickers after a while.
  if (!result.ok && !isDenied() && data) result = await store({ base64: data });
  if (!result.ok) return toast(texts.toastSaveFailedPrefix + (isDenied() ? ' — ' + texts.toastNoPermission : ''));
  // Then the user has chosen a place in the phone's own dialog.
  if (result.savedVia === 'sharing_dialog') return;
  await ask('ui.alert', { title: texts.alertSavedTitle, message: texts.alertSavedMsg });
}

const onClick = (selector, act) => find(selector).addEventListener('click', act);
onClick('#camera', async () => {
  if (!(await pick('camera', { allowsEditing: true }))) return;
  tap('success');
  toast(texts.toastPhotoCaptured);
});
onClick('#gallery', async () => {
  if (await pick('gallery')) tap('selection');
});
onClick('#compose', compose);
onClick('#save', save);
onClick('#share', () => ask('share.open', { title: texts.mainTitle, url: picture.address }));
onClick('#close', () => {
  if (window.vokt && window.vokt.close) window.vokt.close();
});

const today = new Date().toLocaleDateString(LANGUAGE, { year: 'numeric', month: 'long', day: 'numeric' });
find('#date').textContent = today.toLocaleUpperCase(LANGUAGE) + ' · ORVANTA';
// Without a network the poster's own colours show.
find('#picture').addEventListener('error', ({ target }) => {
  target.hidden = true;
});
const kept = readStored(PICTURE);
if (kept && kept.address && String(kept.data).startsWith('data:image/')) picture = kept;
showPicture();
showSlogan(readStored(SLOGAN) || texts.initialSlogan);
`;
