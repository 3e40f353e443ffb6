/*
 * Fills the medical English zone with sample data: the word categories and columns on its page, a
 * tag with its dialogue courses, and the progress of one sample member. Categories and columns are
 * stored as featured spots, which the handlers read back by code. The progress is built from the
 * words already in the collection, so the sample words must be stored before this runs. Otherwise
 * the member has learned nothing and the quizzes hold no words.
 */
import { FEATURED } from '../../app/services/constants/featured';
import { BROAD_CAST_TYPE } from '../../app/state/academy/courseTypes';
import type { FeaturedColumn } from '../../app/state/medicalEnglish/medWordEvents';
import { courses } from '../academy/lessons';
import { article, entry, type Route, tag } from '../featured/spotEntries';
import { spots } from '../featured/spots';
import { tags } from '../tags/tags';
import type { Texts } from '../texts';
import { dayBefore, learners } from './learners';
import { quizzes } from './quizzes';
import { words } from './words';

/**
 * The id goes into the route as tId too, and the handlers count a category's words by that value.
 * It must equal the categoryId of the words, or the card shows a count of 0. Without an icon the
 * entry gets no pictures.
 */
const category = (tId: string, icon: string | undefined, en: string, zh: string) =>
  entry(
    FEATURED.MedWordCategory,
    tId,
    ['medWordList', { tId }],
    [en, zh],
    undefined,
    icon ? [`card-${icon}.png`, `card-${icon}.png`] : undefined,
  );

/** The last one has no words yet. */
const categories = [
  category('words-ward', 'bed', 'On the ward', '病房日常'),
  category('words-pain', 'activity', 'Describing pain', '描述疼痛'),
  category('words-examination', 'stethoscope', 'Examination', '体格检查'),
  category('words-medicines', 'pill', 'Medicines', '用药'),
  category('words-surgery', undefined, 'Around an operation', '手术前后'),
  category(
    'words-licence',
    'graduation-cap',
    'Words for the licensing examinations of doctors who trained abroad',
    '海外医学毕业生执业资格考试高频词汇与常见缩略语汇总',
  ),
];

/** The first is shown large, the others have room for an icon only. */
const column = (file: string, TagName: Texts, title: Texts, route: Route, more: Partial<FeaturedColumn>) => ({
  ...entry(FEATURED.FeaturedColumns, file, route, title, undefined, [`${file}.png`, `${file}.png`]),
  TagName: { en: TagName[0], zh: TagName[1] },
  ...more,
});

/**
 * A function, not a constant, so that the days are worked out when the samples are added and not
 * while the module loads, before the server has set its time zone.
 */
const columns = (): FeaturedColumn[] => [
  column(
    'card-hospital',
    ['Fellowship diary', '进修日记'],
    ['Your first week on an English-speaking ward', '在英语病房的第一周'],
    article('article-fellowship-first-week'),
    { Lessons: 8, LastUpdateDate: dayBefore(2) },
  ),
  column(
    'icon-message-circle',
    ['Plain words', '说人话'],
    ['What to say instead of “negative finding”', '“阴性结果”可以怎么说'],
    tag('communication'),
    { Lessons: 12 },
  ),
  column(
    'icon-book-open',
    ['Reading papers', '读论文'],
    ['Five phrases with which every discussion begins', '每篇讨论都会用到的五个句式'],
    tag('medical-english'),
    { LastUpdateDate: dayBefore(40) },
  ),
  // A scene that this version of the application does not know.
  column(
    'icon-headphones',
    ['Ward podcast', '病房播客'],
    ['Ten minutes of English between two operations', '两台手术之间的十分钟英语'],
    ['podcastList'],
    { Lessons: 3, LastUpdateDate: dayBefore(9) },
  ),
];

/** The application finds it by its Chinese name. */
const DIALOGUES_TAG = 'clinical-dialogues';
/**
 * The name makes both the course id and the picture's file name: "ward-round" gives
 * "dialogue-ward-round" and "ward-round.jpg".
 */
const dialogues: [name: string, en: string, zh: string, views: number][] = [
  ['clinic-greeting', 'Greeting a patient for the first time', '第一次见面怎么打招呼', 3120],
  ['headache-history', 'Taking a headache history', '头痛病史怎么问', 2840],
  ['phone-handover', 'Calling a colleague at night', '夜里给同事打电话', 2510],
  ['ward-round', 'Presenting a patient on the ward round', '查房时汇报病例', 4275],
  ['knee-examination', 'Examining a knee: what to say', '膝关节检查时说什么', 1930],
  ['medicine-advice', 'Explaining a new medicine', '向患者解释新的用药', 2266],
  ['surgery-consent', 'Talking through a consent form', '逐条说明知情同意书', 1744],
  ['night-worry', 'When a family is worried', '家属担心的时候', 2098],
  ['heart-result', 'Giving good and bad results', '告知好结果和坏结果', 2657],
  ['conference-question', 'Asking a question at a conference', '在会议上提问', 1389],
];

/** How many days ago the sample member has learned. Today is missing, and so is one whole month. */
const DAYS_OF_LEARNING = [1, 2, 3, 5, 6, 9, 12, 13, 33, 34, 36, 40, 41, 95, 96, 99];

export function addSampleZone() {
  spots.put(FEATURED.MedWordCategory, { events: categories });
  // The update days are stored as fixed dates, so "two days ago" holds on the day of filling and
  // ages from then on.
  spots.put(FEATURED.FeaturedColumns, { events: columns() });
  tags.put(DIALOGUES_TAG, {
    id: DIALOGUES_TAG,
    icon: 'message-circle',
    type: 'Topic',
    name: { en: 'Clinical Dialogues', zh: '课堂-医学英语' },
    description: { en: 'What is said at the bedside, in English.', zh: '床旁英语，一句一句学。' },
    related: ['medical-english', 'communication'],
  });
  for (const [name, en, zh, ViewCount] of dialogues) {
    const kqvId = `dialogue-${name}`;
    // The tag id here ties each course to the tag stored above. All the dialogues name the same
    // clip.
    courses.put(kqvId, {
      tagIds: [DIALOGUES_TAG, 'medical-english'],
      summary: {
        kqvId,
        Title: { en, zh },
        PreviewFileName: `${name}.jpg`,
        ViewCount,
        BroadCastType: BROAD_CAST_TYPE.Record,
        Files: [{ kqvId: 'clip-1' }],
      },
    });
  }

  const known = words.all().map(({ kqvId }) => kqvId);
  // The offsets run from the latest day to the earliest, so they are reversed into the ascending
  // order that checkIn keeps by appending today at the end. map also passes an index, which
  // dayBefore ignores. At most 23 words count as learned.
  learners.put('lin-yue', { days: DAYS_OF_LEARNING.map(dayBefore).reverse(), learnedIds: known.slice(0, 23) });
  // Each pair holds the index of a quiz's first word and the number of right answers: words 0 to 9
  // with 8 right, and words 10 to 19 with 9 right.
  for (const [first, right] of [
    [0, 8],
    [10, 9],
  ]) {
    const wordIds = known.slice(first, first + 10);
    // Places below the limit get the stored translation and so count as right. In the first quiz
    // these are places 0 to 7, which makes 80 percent when all ten words exist.
    const answers = wordIds.map((MedWordId, place) => ({
      MedWordId,
      Answer: (place < right && words.get(MedWordId)?.Translation) || '',
    }));
    // Ids are fixed, not random as in createQuiz, so another run writes to "quiz-0" and "quiz-10"
    // again instead of adding quizzes.
    const QuizId = `quiz-${first}`;
    quizzes.put(QuizId, { QuizId, memberId: 'lin-yue', wordIds, answers });
  }
}
