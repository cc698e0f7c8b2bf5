const { readFileSync } = require('node:fs');
const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The settings of the app are written into its code, which a build would else take from an older cache.
config.cacheVersion = readFileSync(join(__dirname, 'app.json'), 'utf8');

/** What stands in for a library in a browser. */
const IN_BROWSERS = { 'react-native-svg': 'kernel/ui/icons/browser-svg.tsx' };

config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && Object.hasOwn(IN_BROWSERS, name)
    ? { type: 'sourceFile', filePath: join(__dirname, IN_BROWSERS[name]) }
    : context.resolveRequest(context, name, platform);

// A file runs when the first of its exports is asked for, not with the file that imports it: a start has no time for
// what the first screen doesn't show.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

const { getPolyfills } = config.serializer;
config.serializer.getPolyfills = (build) => [
  ...getPolyfills(build),
  ...(build.platform === 'android' ? [join(__dirname, 'scripts/late-modules.js')] : []),
];

module.exports = config;
