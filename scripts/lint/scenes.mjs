/** What means whichever scene is shown, or closes whichever sheet is open. */
const MOVES = new Set([
  'openScene',
  'openNamedScene',
  'openEntity',
  'replaceScene',
  'refreshScene',
  'popScene',
  'popToScene',
  'jumpToScene',
  'navigate',
  'goBack',
  'shownScene',
]);
/** Whoever is handed a function by these calls it later. */
const CALLERS = new Set([
  'then',
  'catch',
  'finally',
  'setTimeout',
  'useEffect',
  'useLayoutEffect',
  'useBeforePaint',
  'useReconnected',
]);

const nameOf = ({ name, property }) => name ?? property?.name;
const isMove = (node) =>
  node.type === 'Identifier'
    ? MOVES.has(node.name)
    : node.type === 'MemberExpression' && node.object.name === 'ActionSheet' && nameOf(node).startsWith('hide');
const isCalledLater = ({ type, callee }) => type === 'CallExpression' && CALLERS.has(nameOf(callee));
const isFunction = ({ type }) => type.includes('Function');

function runsLater(node) {
  let around = node.parent;
  while (around && !isFunction(around)) around = around.parent;
  return Boolean(around) && (around.async || around.generator || isCalledLater(around.parent));
}

const message =
  'By then the member may be elsewhere, with another patient. A screen takes `useScene()`; a worker only reports, and ' +
  'the screen that asked moves on; a sheet is closed by the `hide` that `ActionSheet.show` gives.';

/** Code that runs later must not move the scene that happens to be shown by then. */
const later = {
  create: (context) => ({
    CallExpression(node) {
      const handedOn = isCalledLater(node) ? node.arguments.filter(isMove) : [];
      const called = isMove(node.callee) && runsLater(node) ? [node] : [];
      for (const found of [...handedOn, ...called]) context.report({ node: found, message });
    },
  }),
};

export default { meta: { name: 'scenes' }, rules: { later } };
