// The app in a browser, with hot reload, and the stand-in backend beside it.
import { installMissing } from './install.mjs';
import { freePort } from './ports.mjs';
import { settingsFor } from './settings.mjs';
import { endAll, startBackend, startBeside } from './side-by-side.mjs';

installMissing();

try {
  const backendPort = await freePort(4100);
  const appPort = await freePort(8081);
  const backend = `http://127.0.0.1:${backendPort}`;
  startBackend(backendPort, backend);
  // Given the terminal itself, Expo fills it with a QR code and with keys that nothing here listens to.
  startBeside('expo', ['start', '--web', '--port', String(appPort)], {
    env: { ...settingsFor(backend), EXPO_PUBLIC_GALLERY: '1', BROWSER: 'none', CI: '' },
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
  endAll(1);
}
