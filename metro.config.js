const { getDefaultConfig } = require('expo/metro-config');
const { unstableBeforeAssetSerializationDebugIdPlugin: addId } = require('@sentry/react-native/metro');

const config = getDefaultConfig(__dirname, {
  // A phone's bundle tells its id with each crash report, which finds the source map. Browsers send none.
  unstable_beforeAssetSerializationPlugins: [
    (bundle) => (bundle.graph.transformOptions.platform === 'web' ? bundle.premodules : addId(bundle)),
  ],
});
config.resolver.assetExts.push('wasm');
config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && name === 'react-native-screens'
    ? { type: 'sourceFile', filePath: `${__dirname}/src/platform/screens.web.ts` }
    : context.resolveRequest(context, name, platform);

// A module runs when it is first needed, so that the start runs only its own.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// What was built with other settings, or in another folder, doesn't serve this build.
const settings = Object.entries(process.env).filter(
  ([name, value]) => name.startsWith('EXPO_PUBLIC_') && value,
);
config.cacheVersion = JSON.stringify([__dirname, ...settings.sort()]);

// In development the bundler answers the sample server's addresses too: one process, one origin.
if (process.env.SAMPLE) {
  const { app } = require('tsx/cjs/api').require('./sample-server/app.ts', __filename);
  const api = require('@hono/node-server').getRequestListener(app.fetch);
  config.server.enhanceMiddleware = (next) => (req, res, done) =>
    /^\/(api\/|t\/leases)/.test(req.url) ? api(req, res) : next(req, res, done);
  // The browser has a console of its own.
  config.server.forwardClientLogs = false;
}

module.exports = config;
