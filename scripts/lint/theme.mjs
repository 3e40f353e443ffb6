/**
 * Holds a lint rule against components in `memo` that keep the colours of the old mode. While a
 * file is read, it collects coloured style entries, components and the names that each function
 * uses. They are compared only at the end, since a component may stand above its style sheet.
 */
const isFunction = ({ type }) => type.includes('Function');

const message =
  '`memo` spares this component when the mode changes, so it would keep the old colours. It calls `useTheme()` itself, ' +
  'or stands in `withConsumerComponent`.';

/** A component in `memo` that shows colours of the mode has to ask for the mode. */
const followed = {
  create(context) {
    /** What shows such colours: entries of style sheets, and components that read them without asking. */
    const coloured = new Set();
    /** For each function, the entries, components and the hook that it names. */
    const named = new Map();
    const components = new Map();
    const kept = [];

    // The name goes to all functions around it, so what a callback uses counts for its component
    // as well.
    function note(name, node) {
      for (let around = node.parent; around; around = around.parent)
        if (isFunction(around)) named.set(around, (named.get(around) ?? new Set()).add(name));
    }
    const addSheet = ({ parent, arguments: [entries] }) => {
      // In `styles`, an entry `title: { color: '$text' }` is noted as `styles.title`, the form in
      // which components name it.
      for (const entry of entries.properties ?? [])
        if (/['"]\$[a-z]/i.test(context.sourceCode.getText(entry)))
          coloured.add(`${parent.id?.name}.${entry.key?.name}`);
    };
    const keepsOldColours = (component) => {
      const names = named.get(component);
      return names && !names.has('useTheme') && [...names].some((name) => coloured.has(name));
    };
    return {
      FunctionDeclaration: (node) => void components.set(node.id?.name, node),
      VariableDeclarator: ({ id, init }) => void (init && isFunction(init) && components.set(id.name, init)),
      MemberExpression: (node) => note(`${node.object.name}.${node.property.name}`, node),
      JSXOpeningElement: (node) => note(node.name.name, node),
      CallExpression(node) {
        const { name } = node.callee;
        if (name === 'useTheme') note(name, node);
        else if (name === 'memo') kept.push(node);
        else if (name === 'createStyles') addSheet(node);
      },
      'Program:exit'() {
        // Colour spreads upwards: if `Row` uses `styles.title`, a `List` that shows `Row` is
        // coloured as well. Passes repeat until one adds nothing, so the order of declarations
        // does not matter.
        for (let known; known !== coloured.size;) {
          known = coloured.size;
          for (const [name, component] of components) if (keepsOldColours(component)) coloured.add(name);
        }
        for (const node of kept) {
          const [given] = node.arguments;
          // `memo` may get a component's name or the function itself.
          if (keepsOldColours(components.get(given.name) ?? given)) context.report({ node, message });
        }
      },
    };
  },
};

export default { meta: { name: 'theme' }, rules: { followed } };
