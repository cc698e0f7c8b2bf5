// An app with nothing in it but one tab, as the router's own defaults build it: what every app of this kind must load.
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { ROOT } from './install.mjs';

const MANIFEST = {
  name: 'Empty',
  slug: 'empty',
  web: { bundler: 'metro', output: 'single' },
  plugins: [['expo-router', { root: 'routes' }]],
};

const FILES = {
  'app.json': JSON.stringify({ expo: MANIFEST }),
  'package.json': JSON.stringify({ name: 'empty', main: 'index' }),
  // It uses this project's packages.
  'metro.config.js': `
    const { join } = require('node:path');
    const config = require('expo/metro-config').getDefaultConfig(__dirname);
    config.watchFolders = [join(__dirname, '../../node_modules')];
    // The router's files know their app's folder of routes, and the cache has them as the big app needs them.
    config.cacheVersion = 'an empty app';
    module.exports = config;`,
  'index.js': `import 'expo-router/entry';`,
  'routes/_layout.js': `
    import { Stack } from 'expo-router';
    export default () => <Stack screenOptions={{ headerShown: false }} />;`,
  'routes/(tabs)/_layout.js': `
    import { Tabs } from 'expo-router/js-tabs';
    export default () => <Tabs><Tabs.Screen name="index" options={{ title: 'Home' }} /></Tabs>;`,
  'routes/(tabs)/index.js': `
    import { Text } from 'react-native';
    export default () => <Text>Home</Text>;`,
};

/** Returns the folder of the project. */
export function writeEmptyApp() {
  const folder = join(ROOT, 'dist/empty');
  rmSync(folder, { recursive: true, force: true });
  for (const [name, text] of Object.entries(FILES)) {
    mkdirSync(dirname(join(folder, name)), { recursive: true });
    writeFileSync(join(folder, name), text);
  }
  return folder;
}
