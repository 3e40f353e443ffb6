import { accounts } from '../accounts/accounts';
import { chances } from '../pictures/brush';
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
    ['regional-blocks', 'ultrasound'],
  ],
};

export function addSampleFollows() {
  const ids = accounts.all().map(({ id }) => id);
  for (const id of ids) {
    const chance = chances(`${id} follows`);
    const [members, institutions, tags] = chosen[id] ?? [
      ids.filter((other) => other !== id && chance() < 0.16),
      [],
      [],
    ];
    addFollows(id, 'members', members);
    addFollows(id, 'institutions', institutions);
    addFollows(id, 'tags', tags);
  }
}
