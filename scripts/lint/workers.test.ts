import { resolve } from 'node:path';
import { linesNamed } from './markedLines';

/** What never runs is marked. */
const fixture = `
  import { all, call, put as tell, select } from 'typed-redux-saga';
  import { moveToTop } from '${resolve('app/state/patientMessages/openChat')}';
  import { showRootToast } from '${resolve('app/utils/rootToast')}';

  function* count() {
    tell(counted()); // idle
    yield* tell(counted());
  }
  const isOpen = function* () {
    return (yield* select(getRoom)).isOpen;
  };
  const asked = () => call(api.count);
  every(SEND, function* ({ message }) {
    count(); // idle
    if (isOpen()) return; // idle
    if (!(yield* isOpen())) moveToTop(message); // idle
    unsent.keep(); // idle
    yield* unsent.keep();
    yield* all([call(api.send, message), count()]);
    yield message.isNew ? count() : asked();
    showRootToast('sent');
    return call(api.read); // idle
  });
  every(READ, () => call(api.read));
`;

test('what a worker calls without yielding it never runs', () => {
  const { named, marked } = linesNamed('workers/yielded', fixture, 'idle');
  expect(named).toEqual(marked);
});
