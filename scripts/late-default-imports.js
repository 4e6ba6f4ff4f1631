/**
 * The bundler runs a module when a named import of it is first used, but runs default imports at once. This writes
 * those as the bundler's own call for a default, which it also moves to where the value is used.
 */
module.exports = ({ types: t }) => {
  const nameOf = (name) => name.name ?? name.value;
  const isDefault = (specifier) =>
    specifier.type === 'ImportDefaultSpecifier' ||
    (specifier.type === 'ImportSpecifier' && nameOf(specifier.imported) === 'default') ||
    (specifier.type === 'ExportSpecifier' && nameOf(specifier.local) === 'default');

  function importDefault(local, source) {
    const value = t.callExpression(t.identifier('_$$_IMPORT_DEFAULT'), [t.cloneNode(source)]);
    return t.variableDeclaration('var', [t.variableDeclarator(t.cloneNode(local), value)]);
  }

  return {
    name: 'late-default-imports',
    visitor: {
      Program: {
        exit(program) {
          for (const path of program.get('body')) {
            const { source, specifiers } = path.node;
            // Every start runs React anyway.
            if (!source || !specifiers || source.value === 'react') continue;
            const defaults = specifiers.filter(isDefault);
            if (defaults.length === 0) continue;

            for (const { local, exported } of defaults) {
              if (!exported) {
                path.insertBefore(importDefault(local, source));
                continue;
              }
              const name = program.scope.generateUidIdentifier(nameOf(exported));
              path.insertBefore(importDefault(name, source));
              path.insertAfter(t.exportNamedDeclaration(null, [t.exportSpecifier(name, exported)]));
            }
            path.node.specifiers = specifiers.filter((one) => !isDefault(one));
            if (path.node.specifiers.length === 0) path.remove();
          }
          program.scope.crawl();
        },
      },
    },
  };
};
