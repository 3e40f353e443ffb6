import type { SampleArticle } from './sampleArticle';

type Row = [id: string, lang: 'en' | 'zh', title: string, cover: string, by: string | undefined, text: string];

const rows: Row[] = [
  [
    'letter',
    'en',
    'The letter of motivation that fits on one page',
    'english-letter.jpg',
    'sofia-alvarez',
    'Say what you want to see, what you bring, and when you can come. The people who read it do so between two patients.\n\n- One sentence about your hospital.\n- One case that you could not solve.\n- One thing you will do differently at home.',
  ],
  [
    'visa',
    'zh',
    '签证材料清单：提前三个月就该动手',
    'fellowship-papers.jpg',
    undefined,
    '医院邀请函、在职证明、资金证明、疫苗接种记录，缺一不可。\n\n- 邀请函上的日期要与行程一致。\n- 资金证明不要只开最低额度。\n- 原件与复印件分开放。',
  ],
  [
    'vaccines',
    'en',
    'Vaccinations that hospitals ask visitors for',
    'clinic-needle.jpg',
    undefined,
    'Most ask for measles, mumps, rubella, varicella and hepatitis B, with dates or titres, and for a tuberculosis test that is not older than three months. Some add influenza in winter. Ask early: a missing dose can take weeks.',
  ],
  [
    'rooms',
    'zh',
    '在医院附近找房子：住过的人这样说',
    'walk-evening.jpg',
    'song-yiran',
    '步行二十分钟以内，比便宜二百块更重要。先订两周短租，到了再看房。问一问科室秘书，他们往往知道谁刚好要出差。',
  ],
  [
    'rounds',
    'en',
    'How to ask a question on somebody else’s ward round',
    'ward-round.jpg',
    'chen-wei',
    'Wait for the corridor. Begin with what you saw, then ask. “I noticed that you stopped the infusion first. What made you decide?” Nobody has ever been annoyed by that.',
  ],
  [
    'money',
    'zh',
    '进修经费从哪里来',
    'fellowship-budget.jpg',
    undefined,
    '医院资助、公派项目、学会基金，申请时间各不相同。先列一张表：截止日期、所需材料、是否要求回国服务。别忘了保险。',
  ],
  [
    'family',
    'zh',
    '带着孩子去进修的三个月',
    'children-suitcase.jpg',
    'lin-yue',
    '第一周最难。找一家下午四点以后还开门的托儿所，比找一间大房子更重要。孩子后来比我先听懂了当地人的玩笑。',
  ],
  [
    'notes',
    'en',
    'What to write down every evening',
    'night-notes.jpg',
    undefined,
    'Three lines are enough: something that surprised you, something you will copy, and a name. After four weeks you have a plan for your own department.',
  ],
  [
    'back-home',
    'zh',
    '回来以后：别让进修只留在照片里',
    'team-return.jpg',
    'gu-mingzhe',
    '第一个月只改一件小事，并且量一量改变前后的差别。把带教老师请到线上病例讨论，合作往往就是这样开始的。',
  ],
];

/** About weeks in other hospitals, with no news among them. */
export const fellowshipArticles: SampleArticle[] = rows.map(([id, lang, title, cover, by, text], index) => ({
  id: `article-fellowship-${id}`,
  lang,
  title,
  cover,
  by,
  text,
  author: by ? undefined : 'Halvora',
  hoursAgo: 900 + index * 40,
  tags: ['fellowships'],
  likes: 6 + index,
  views: index === 2 ? 0 : 180 + index * 260,
}));
