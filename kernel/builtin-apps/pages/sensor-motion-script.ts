/** Of the sensor page; it works on the page's markup. */
export const SENSOR_MOTION_SCRIPT = `
const { texts, directions } = PAGE;
const hasApp = Boolean(window.vokt && window.vokt.system && window.vokt.call);
const ask = async (type, payload) => (hasApp ? await callCapability('system.' + type, payload) : { ok: false });
const show = (id, value) => {
  find('#' + id).textContent = value;
};

let angle = 0;
let streams = [];
let staysAwake = false;

function showField({ x, y }) {
  if (typeof x !== 'number') return;
  const heading = headingOf({ x, y });
  angle = turnTo(angle, heading);
  find('#dial').style.transform = 'rotate(' + angle + 'deg)';
  show('heading', heading + '°');
  show('direction', directions[Math.round(heading / 45) % 8] || directions[0]);
}

function showGravity(reading) {
  if (typeof reading.x !== 'number') return;
  const bubble = bubbleOf(reading);
  const tilt = tiltOf(reading);
  find('#bubble').style.transform = 'translate(' + bubble.x + 'px, ' + bubble.y + 'px)';
  show('tilt', 'X: ' + tilt.x.toFixed(1) + '°  Y: ' + tilt.y.toFixed(1) + '°');
}

function endStreams() {
  for (const stream of streams) stream.unsubscribe();
  streams = [];
}

function startStreams() {
  endStreams();
  const { watch } = (hasApp && window.vokt.system) || {};
  if (typeof watch !== 'function') return;
  streams = [watch('sensors.compass', showField), watch('sensors.accelerometer', showGravity)];
}

async function readDevice() {
  const device = await ask('device.info');
  const name = [device.brand, device.modelName || device.osName].filter(Boolean).join(' ');
  if (device.ok && name) show('device', name);
  const battery = await ask('battery.status');
  const state = texts[battery.state];
  if (battery.ok) show('battery', battery.level + '%' + (state ? ' (' + state + ')' : ''));
  const air = await ask('barometer.read');
  if (air.ok) show('pressure', Math.round(air.pressure) + ' hPa');
  const walk = await ask('pedometer.read', { hoursBack: 24 });
  if (walk.ok) show('steps', walk.steps + ' ' + texts.stepUnit);
}

function start() {
  startStreams();
  readDevice();
}

async function beat() {
  if (!hasApp) return;
  const { ok } = await ask('haptic.pattern', { pattern: [0, 100, 80, 100, 80, 250] });
  toast(ok ? texts.toastHaptic : texts.unavailableToast);
}

async function switchAwake() {
  const enabled = !staysAwake;
  const { ok } = await ask('screen.keepAwake', { enabled });
  if (hasApp && !ok) return toast(texts.unavailableToast);
  staysAwake = enabled;
  const button = find('#awake');
  button.textContent = '🔆 ' + (enabled ? texts.awakeOn : texts.btnKeepAwake);
  button.classList.toggle('primary', enabled);
  button.setAttribute('aria-pressed', String(enabled));
  if (hasApp) toast(enabled ? texts.awakeOn : texts.toastAwakeRestored);
}

async function openMenu() {
  const { ok, selectedIndex } = await ask('ui.actionSheet', {
    title: texts.title,
    options: [texts.sheetRecalibrate, texts.sheetRefresh, texts.sheetExit, KIT.cancel],
    cancelButtonIndex: 3,
  });
  if (!ok) return;
  if (selectedIndex === 0) {
    startStreams();
    ask('haptic.trigger', { style: 'selection' });
    toast(texts.toastSensorsRecalibrated);
  } else if (selectedIndex === 1) start();
  else if (selectedIndex === 2 && window.vokt.close) window.vokt.close();
}

find('#beat').addEventListener('click', beat);
find('#awake').addEventListener('click', switchAwake);
find('#menu').addEventListener('click', openMenu);
window.addEventListener('pagehide', () => {
  endStreams();
  if (staysAwake) ask('screen.keepAwake', { enabled: false });
});
start();
`;
