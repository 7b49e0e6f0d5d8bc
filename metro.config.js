const { getDefaultConfig, mergeConfig } = require('@react-native/metro-config');

module.exports = mergeConfig(getDefaultConfig(__dirname), {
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
