import { existsSync, readFileSync } from 'node:fs';
import { dirname, resolve } from 'node:path';

const isFunction = ({ type }) => type.includes('Function');
const EFFECTS = ['typed-redux-saga', 'redux-saga/effects'];

/** The generators that a file exports. Anything but a file of this project has none. */
const generatorsIn = (file) =>
  existsSync(file)
    ? [...readFileSync(file, 'utf8').matchAll(/^export function\* (\w+)/gm)].map(([, name]) => name)
    : [];

/** A generator that is called runs only once it is yielded. The type check notices a slip only where the result is used. */
const yielded = {
  create(context) {
    const generators = new Set();
    const calls = [];
    const nameOf = ({ callee }) => callee && context.sourceCode.getText(callee);
    return {
      ImportDeclaration({ source: { value }, specifiers }) {
        const known = generatorsIn(`${resolve(dirname(context.filename), value)}.ts`);
        for (const { imported, local } of specifiers)
          if (EFFECTS.includes(value) || known.includes(imported?.name)) generators.add(local.name);
      },
      FunctionDeclaration: ({ id, generator }) => void (generator && generators.add(id?.name)),
      VariableDeclarator: ({ id, init }) => void (init?.generator && generators.add(id.name)),
      // What is yielded once, such as a method, has to be yielded everywhere.
      YieldExpression: ({ delegate, argument }) => void (delegate && generators.add(nameOf(argument))),
      CallExpression: (node) => void calls.push(node),
      'Program:exit'() {
        for (const node of calls) {
          let around = node.parent;
          while (around && !isFunction(around) && around.type !== 'YieldExpression') around = around.parent;
          if (around?.generator && generators.has(nameOf(node)))
            context.report({ node, message: 'Without `yield*` nothing of this runs.' });
        }
      },
    };
  },
};

export default { meta: { name: 'workers' }, rules: { yielded } };
