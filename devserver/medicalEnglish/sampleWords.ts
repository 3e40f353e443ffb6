import { randomUUID } from 'node:crypto';
import { words } from './words';

const rows: [word: string, phonetics: string, translation: string, learned: number][] = [
  ['ward round', '/ˈwɔːrd raʊnd/', '查房', 1284],
  ['numbness', '/ˈnʌmnəs/', '麻木', 1120],
  ['throbbing', '/ˈθrɑːbɪŋ/', '搏动性的（痛）', 986],
  ['handover', '/ˈhændoʊvər/', '交班', 1413],
  ['flare-up', '/ˈfler ʌp/', '（病情）发作，加重', 872],
  ['stiffness', '/ˈstɪfnəs/', '僵硬', 954],
  ['tingling', '/ˈtɪŋɡlɪŋ/', '刺麻感', 1033],
  ['follow-up', '/ˈfɑːloʊ ʌp/', '随访', 1502],
  ['bedside manner', '/ˈbedsaɪd ˈmænər/', '对待患者的态度', 1175],
  ['tender', '/ˈtendər/', '触痛的', 901],
  ['relief', '/rɪˈliːf/', '缓解', 1240],
  ['drowsy', '/ˈdraʊzi/', '昏昏欲睡的', 1088],
];

export const addSampleWords = () => {
  for (const [Word, PhoneticAlphabet, Translation, NewsFeedViewCount] of rows) {
    const kqvId = randomUUID();
    words.put(kqvId, {
      kqvId,
      Word,
      PhoneticAlphabet,
      Translation,
      Pronunciation: `${Word.replace(' ', '-')}.mp3`,
      NewsFeedViewCount,
    });
  }
};
