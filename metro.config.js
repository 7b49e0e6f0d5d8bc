const { readFileSync } = require('node:fs');
const path = require('node:path');
const { getDefaultConfig, mergeConfig } = require('@react-native/metro-config');

/** What packages bring for work that we never ask of them. An empty module stands in for it. */
const UNUSED = [
  // Drawings have their style sheets read, but never checked or mapped, and aren't written as text.
  'css-tree/data/',
  'source-map/',
  'dom-serializer/',
  // Downloads go to files. None is read as JSON while it comes in.
  'react-native-blob-util/lib/oboe-browser',
].map((place) => path.join('node_modules', place));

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
    resolveRequest(context, name, platform) {
      const found = context.resolveRequest(context, name, platform);
      return UNUSED.some((place) => found.filePath?.includes(place)) ? { type: 'empty' } : found;
    },
  },
});
