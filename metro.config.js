const { readdirSync } = require('node:fs');

const { withSentryResolver } = require('@sentry/react-native/metro');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A module runs when it is first used, not when it is imported: the start pays only for what its screen shows.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

const SPLIT_ROUTES = require.resolve('./src/features/shell/split-routes.web.tsx');
// That file has to name the routes that it loads later.
process.env.EXPO_PUBLIC_ROUTE_FILES = readdirSync(`${__dirname}/src/app`, { recursive: true })
  .filter((file) => file.endsWith('.tsx'))
  .map((file) => `./${file.replaceAll('\\', '/')}`)
  .join();

config.resolver.resolveRequest = (context, name, platform) => {
  const isBrowserExport = platform === 'web' && !context.dev && !process.env.ROUTES;
  if (name === 'expo-router/_ctx' && isBrowserExport) return { type: 'sourceFile', filePath: SPLIT_ROUTES };
  // A megabyte of icon font for the router's native tabs, which the app does not use.
  if (name === 'expo-symbols') return { type: 'empty' };
  return context.resolveRequest(context, name, platform);
};

// Without the crash reporter's session replay, which works only in a browser.
module.exports = withSentryResolver(config, false);
