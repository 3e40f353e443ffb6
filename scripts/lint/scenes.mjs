/** Functions that act on whichever scene is shown, or close whichever sheet is open. */
const MOVES = [
  'openScene',
  'openNamedScene',
  'openEntity',
  'openWebPage',
  'replaceScene',
  'refreshScene',
  'popScene',
  'popToScene',
  'jumpToScene',
  'navigate',
  'goBack',
  'shownScene',
];
/** Functions that call their callback later. */
const CALLERS = new Set([
  'then',
  'catch',
  'finally',
  'setTimeout',
  'setInterval',
  'requestAnimationFrame',
  'later',
  'addEventListener',
  'addListener',
  'useEffect',
  'useLayoutEffect',
  'useBeforePaint',
  'useReconnected',
]);

const nameOf = ({ name, property }) => name ?? property?.name;
const isCalledLater = ({ type, callee }) => type === 'CallExpression' && CALLERS.has(nameOf(callee));
const isFunction = ({ type }) => type.includes('Function');

function functionAround(node) {
  let around = node.parent;
  while (around && !isFunction(around)) around = around.parent;
  return around;
}
const runsLater = (around) => around && (around.async || around.generator || isCalledLater(around.parent));

/** The name by which the rest of the file calls a function, also when a hook wraps it. */
function ownName({ id, parent }) {
  const holder = parent.type === 'CallExpression' ? parent.parent : parent;
  return id?.name ?? (holder.type === 'VariableDeclarator' ? holder.id.name : undefined);
}

const message =
  'By then the member may be elsewhere, with another patient. A screen takes `useScene()`; a worker only reports, and ' +
  'the screen that asked moves on; a sheet is closed by the `hide` that `ActionSheet.show` gives.';

/** Code that runs later must not move the scene that happens to be shown by then. */
const later = {
  create(context) {
    const moves = new Set(MOVES);
    const isMove = (node) =>
      node.type === 'Identifier'
        ? moves.has(node.name)
        : node.type === 'MemberExpression' && node.object.name === 'ActionSheet' && nameOf(node).startsWith('hide');
    const calls = [];
    return {
      CallExpression: (node) => void calls.push({ node, around: functionAround(node) }),
      'Program:exit'() {
        // Functions of this file that move the shown scene count as well, and so do their callers. A function that only
        // notes the shown scene by `shownScene` does not count: it moves no other scene later.
        for (let known = 0; known !== moves.size;) {
          known = moves.size;
          for (const { node, around } of calls)
            if (around && !runsLater(around) && isMove(node.callee) && node.callee.name !== 'shownScene')
              moves.add(ownName(around));
        }
        for (const { node, around } of calls) {
          const handedOn = isCalledLater(node) ? node.arguments.filter(isMove) : [];
          const called = isMove(node.callee) && runsLater(around) ? [node] : [];
          for (const found of [...handedOn, ...called]) context.report({ node: found, message });
        }
      },
    };
  },
};

export default { meta: { name: 'scenes' }, rules: { later } };
