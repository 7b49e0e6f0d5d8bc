const { readFileSync } = require('node:fs');
const { getDefaultConfig, mergeConfig } = require('@react-native/metro-config');

module.exports = mergeConfig(getDefaultConfig(__dirname), {
  // Metro keeps what it has transformed, and wouldn't notice that this file has changed.
  cacheVersion: readFileSync(require.resolve('./babel.config'), 'utf8'),
  transformer: {
    // A module runs when it is first used, so opening one screen doesn't pay for the others.
    getTransformOptions: async () => ({
      transform: { inlineRequires: true, experimentalImportSupport: true },
    }),
  },
  resolver: {
    // The tables by which style sheets can be checked. Drawings only have theirs read.
    resolveRequest: (context, name, platform) =>
      name.startsWith('mdn-data/')
        ? { type: 'empty' }
        : context.resolveRequest(context, name, platform),
  },
});
