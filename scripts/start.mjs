// The app in a browser, with hot reload, and the stand-in backend beside it.
import { spawn } from 'node:child_process';
import { ENV, installMissing, ROOT } from './install.mjs';
import { freePort } from './ports.mjs';
import { settingsFor } from './settings.mjs';

installMissing();

const children = [];
let ending = false;

function end(code) {
  if (ending) return;
  ending = true;
  for (const child of children) child.kill('SIGTERM');
  process.exitCode = code;
}

function start(command, words, env) {
  const child = spawn(command, words, {
    cwd: ROOT,
    env: { ...ENV, ...(process.stdout.isTTY && { FORCE_COLOR: '1' }), ...env },
    // Given the terminal itself, Expo fills it with a QR code and with keys that nothing here listens to.
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  child.stdout.pipe(process.stdout);
  child.on('exit', (code) => end(code ?? 0));
  children.push(child);
}

for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => end(0));
// npm hands a signal to the shell between it and this script, and the shell dies without a word.
const shell = process.ppid;
setInterval(() => {
  if (process.ppid !== shell) end(0);
}, 500).unref();

try {
  const backendPort = await freePort(4100);
  const appPort = await freePort(8081);
  const backend = `http://127.0.0.1:${backendPort}`;
  start('node', ['backend/server.ts'], { PORT: String(backendPort) });
  start('expo', ['start', '--web', '--port', String(appPort)], {
    ...settingsFor(backend),
    EXPO_PUBLIC_GALLERY: '1',
    BROWSER: 'none',
    CI: '',
  });
  console.log(`
  App        http://localhost:${appPort}
  Components http://localhost:${appPort}/gallery
  Backend    ${backend}
  Accounts   ana / ana-demo, ben / ben-demo; the code of every sign-up is 246810

  The first page takes up to a minute, the next ones a moment. Ctrl-C ends both servers.
`);
} catch (error) {
  console.error(error.message);
  end(1);
}
