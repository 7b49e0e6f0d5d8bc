const preset = 'module:@react-native/babel-preset';

/**
 * Each element of vector drawings has a file of its own. The package's index would run all of them,
 * and its readers of documents and style sheets, for a single circle.
 */
const elementsAlone = ({ types: t }) => ({
  visitor: {
    ImportDeclaration(path, { filename }) {
      const { source, specifiers } = path.node;
      if (source.value !== 'react-native-svg' || filename.includes('node_modules')) return;
      if (t.isImportNamespaceSpecifier(specifiers[0])) return;
      path.replaceWithMultiple(
        specifiers.map(({ imported = { name: 'Svg' }, local }) =>
          t.importDeclaration(
            [t.importDefaultSpecifier(local)],
            t.stringLiteral(`react-native-svg/src/elements/${imported.name}`),
          ),
        ),
      );
    },
  },
});

module.exports = {
  presets: [preset],
  env: {
    test: { plugins: ['@babel/plugin-transform-dynamic-import'] },
    // The scripts for phones. Their imports are left to metro, which makes shorter code of them.
    production: {
      presets: [[preset, { disableImportExportTransform: true }]],
      plugins: [elementsAlone],
    },
  },
};
