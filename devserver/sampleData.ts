import { addSampleAccounts } from './accounts/sampleAccounts';
import { collection, inOneWrite } from './records';

const done = collection<{ at: string }>('sample-data');

/** Fills a new database. What members change afterwards stays. */
export function addSampleData() {
  if (done.get('all')) return;
  inOneWrite(() => {
    addSampleAccounts();
    done.put('all', { at: new Date().toISOString() });
  });
}
