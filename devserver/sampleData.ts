import { addSampleLessons } from './academy/sampleLessons';
import { addSampleAccounts } from './accounts/sampleAccounts';
import { circles } from './circles/circles';
import { sampleCircles } from './circles/sampleCircles';
import { addSampleSpots } from './featured/sampleSpots';
import { addSampleFeed } from './feeds/sampleFeed';
import { addSampleInstitutions } from './groups/sampleInstitutions';
import { addSampleWords } from './medicalEnglish/sampleWords';
import { addSampleAlerts } from './notifications/sampleAlerts';
import { addSampleOpportunities } from './opportunities/sampleOpportunities';
import { addSampleFollows } from './people/sampleFollows';
import { collection, inOneWrite } from './records';
import { sampleTags } from './tags/sampleTags';
import { tags } from './tags/tags';

const done = collection<{ at: string }>('sample-data');

/** Fills a new database. What members change afterwards stays. */
export function addSampleData() {
  if (done.get('all')) return;
  inOneWrite(() => {
    addSampleInstitutions();
    for (const [id, icon, type, en, zh, aboutEn, aboutZh, related = []] of sampleTags) {
      tags.put(id, { id, icon, type, name: { en, zh }, description: { en: aboutEn, zh: aboutZh }, related });
    }
    for (const [id, icon, en, zh, aboutEn, aboutZh, tagIds] of sampleCircles) {
      circles.put(id, { id, icon, name: { en, zh }, description: { en: aboutEn, zh: aboutZh }, tagIds });
    }
    addSampleAccounts();
    addSampleFollows();
    addSampleLessons();
    addSampleOpportunities();
    addSampleWords();
    addSampleSpots();
    addSampleFeed();
    addSampleAlerts();
    done.put('all', { at: new Date().toISOString() });
  });
}
