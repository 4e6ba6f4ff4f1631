/** Takes each function of the date library from its own file: its index brings all 250 into the app. */
module.exports = ({ types: t }) => ({
  name: 'single-date-functions',
  visitor: {
    ImportDeclaration(path) {
      const { source, specifiers } = path.node;
      if (source.value !== 'date-fns' || !specifiers.every(t.isImportSpecifier)) return;
      path.replaceWithMultiple(
        specifiers.map((specifier) =>
          t.importDeclaration([specifier], t.stringLiteral(`date-fns/${specifier.imported.name}`)),
        ),
      );
    },
  },
});
