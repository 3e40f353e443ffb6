import { accounts } from '../accounts/accounts';
import { institutions } from '../groups/institutions';
import { chances } from '../pictures/brush';
import { tags } from '../tags/tags';
import { addFollows } from './follows';

/** Whom the two members to try the application with follow; everybody else follows a handful. */
const chosen: Record<string, [members: string[], institutions: string[], tags: string[]]> = {
  'lin-yue': [
    ['gu-mingzhe', 'chen-wei', 'claire-moreau', 'song-yiran', 'priya-raman', 'luo-cheng', 'peng-sisi'],
    ['haiyun', 'pain-network'],
    ['headache', 'palliative-care'],
  ],
  'chen-wei': [
    ['lin-yue', 'tang-xiaoyu', 'daniel-okafor', 'zhao-lei', 'luo-cheng'],
    ['haiyun'],
    ['regional-blocks', 'ultrasound', 'night-shift'],
  ],
};

export function addSampleFollows() {
  const ids = accounts.all().map(({ id }) => id);
  for (const id of ids) {
    const chance = chances(`${id} follows`);
    // One of them follows everything, so that there is a long list of each kind.
    const share = id === 'gu-mingzhe' ? 1 : 0.16;
    const some = (all: readonly string[]) => all.filter((other) => other !== id && chance() < share);
    const [members, followed, topics] = chosen[id] ?? [
      some(ids),
      some(institutions.all().map(({ summary }) => summary.Id)),
      some(tags.all().map((tag) => tag.id)),
    ];
    addFollows(id, 'members', members);
    addFollows(id, 'institutions', followed);
    addFollows(id, 'tags', topics);
  }
}
