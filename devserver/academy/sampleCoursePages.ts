/*
 * Builds the page content of the sample courses from a compact table. `coursePage` looks up a row
 * by course id, turns its pairs of English and Chinese paragraphs into HTML and a short
 * description, and has `clipsOf` expand the clip tuples into full file entries. Fields that need
 * no conversion, such as the meeting id or the redirect tag, pass through unchanged. Nothing is
 * stored here: `addSampleLessons` asks for each page and puts it into the collection beside the
 * course's summary.
 */
import type { CourseFile } from '../../app/state/academy/courseDetail';
import type { Texts } from '../texts';
import type { CoursePage } from './lessons';

/**
 * One text serves as the caption of each clip marked 'script' or 'both', whatever its title says.
 * The blank lines between the paragraphs belong to the string.
 */
const SCRIPT = `Each narrow beat follows a small rounded wave. This is the normal rhythm of the heart, 72 beats a minute.

The same shape, but slower: 48 beats a minute. Slow and steady is normal in a trained heart.

Now 124 beats a minute. The waves move together. Look for the cause: fever, pain, bleeding, fear.

No rounded waves, and no two gaps are alike. This is atrial fibrillation. Count for a full minute.`;
/**
 * Reported for each course attachment alike; it is not measured from a document.
 */
const DOCUMENT_SIZE = 33_558;

/**
 * Minutes may be fractions, as in 4.5. Without the last element a clip has neither caption nor
 * attachment.
 */
type Clip = [en: string, zh: string, minutes: number, more?: 'script' | 'courseware' | 'both'];

/**
 * File names count from 1 in the order of the clips, so inserting or moving a clip renames those
 * after it. The first clip of 'course-probe', with 4.5 minutes and 'both', becomes
 * course-probe-1.mp4 with a length of 270 seconds, plus a .vtt and a .pdf of the same stem. Where
 * a condition is false the spread adds nothing, so the key is absent and not merely undefined.
 */
const clipsOf = (id: string, clips: Clip[]): CourseFile[] =>
  clips.map(([en, zh, minutes, more], index) => ({
    FileName: `${id}-${index + 1}.mp4`,
    Title: { en, zh },
    Length: Math.round(60 * minutes),
    ...((more === 'script' || more === 'both') && {
      Caption: { Title: 'English', Language: 'en', Type: 'VTT', Uri: `${id}-${index + 1}.vtt`, Content: SCRIPT },
    }),
    ...((more === 'courseware' || more === 'both') && {
      Attachment: { Uri: `${id}-${index + 1}.pdf`, FileSize: DOCUMENT_SIZE },
    }),
  }));

/**
 * The three omitted fields are worked out in `coursePage`, so a row cannot state them and
 * contradict its own paragraphs or clips.
 */
interface Row extends Omit<CoursePage, 'Files' | 'HtmlContent' | 'Description'> {
  /** The first paragraph also stands on the card by which the course is shared. */
  about: Texts[];
  /**
   * Left out where there is nothing to play, as for a live course without a recording. The page's
   * `Files` is then undefined, not an empty list.
   */
  clips?: Clip[];
}

/**
 * The keys must match the course ids in `courseRows`: a course without a row here makes
 * `coursePage` throw while the samples are being added. The type accepts any string as a key, so a
 * misspelt one is not reported. Where a row has a password, its paragraphs quote it in both
 * languages, and a change has to reach all three places.
 */
const rows: Record<string, Row> = {
  'course-older-patients': {
    about: [
      [
        'An operation at eighty begins weeks before the theatre: with walking, protein, a list of all medicines and a talk with the family.',
        '八十岁的手术，早在进手术室前几周就开始了：走路、蛋白质、完整的用药清单，还有和家属的一次谈话。',
      ],
      [
        'Surgeons, anaesthetists, nurses and physiotherapists answer questions on frailty, delirium and early mobilisation.',
        '外科、麻醉、护理和康复团队一起回答关于衰弱、谵妄和早期活动的问题。',
      ],
    ],
    LiveMeetingId: '85012345671',
  },
  'course-neuropathic': {
    about: [
      [
        'Bring your cases of burning, tingling and electric pain. We go from the history to the first medicine, its dose and the day on which to judge it.',
        '带上您遇到的烧灼痛、麻木和电击样疼痛病例。从病史讲到第一种药、剂量，以及哪一天评估疗效。',
      ],
    ],
    LiveMeetingId: '85012345672',
  },
  'course-ward-round': {
    about: [
      [
        'Three questions at every bed, one sentence for the notes, and time left for the patient who needs it.',
        '每张床三个问题，病程记录一句话，把时间留给最需要的患者。',
      ],
    ],
    LiveMeetingId: '85012345673',
  },
  'course-first-visit': {
    about: [
      [
        'What is said in the first ten minutes decides what we learn in the next twenty. With two recorded consultations.',
        '前十分钟说的话，决定后二十分钟能问到什么。附两段真实门诊录像。',
      ],
    ],
    LiveMeetingId: '85012345674',
  },
  'course-night-team': {
    about: [
      [
        'Most things that go wrong at night were known in the evening. A handover in five steps, with the mistakes of our own wards.',
        '夜里出的问题，多半傍晚就有迹象。用五个步骤交班，并讲讲我们自己病房犯过的错。',
      ],
    ],
    LiveMeetingId: '85012345675',
    clips: [['The whole broadcast', '直播回放', 58]],
  },
  'course-walk-again': {
    about: [
      [
        'Day by day from the edge of the bed to the first flight of stairs, after a new hip or knee.',
        '髋、膝关节置换后，从坐到床边到走上第一段楼梯，一天一步。',
      ],
    ],
    LiveMeetingId: '85012345676',
  },
  'course-probe': {
    about: [
      [
        'Nerves look different in every patient, and so do their neighbours. Six short clips lead from holding the probe to a safe interscalene block.',
        '每位患者的神经和邻近结构都不一样。六段短片，从握探头讲到安全的肌间沟阻滞。',
      ],
      [
        'Practise each view on a colleague before you go on to the next clip.',
        '每学完一个切面，先在同事身上练习，再看下一段。',
      ],
    ],
    clips: [
      ['Holding the probe', '怎样握探头', 4.5, 'both'],
      ['Depth, gain, focus', '深度、增益与焦点', 6, 'script'],
      ['Muscle, tendon or nerve?', '肌肉、肌腱还是神经？', 7.2],
      ['Vessels are landmarks', '血管就是路标', 5.4, 'courseware'],
      ['Needle in plane', '平面内进针', 8.1],
      ['An interscalene block, step by step', '肌间沟阻滞分步演示', 11.3, 'courseware'],
    ],
  },
  'course-plain-words': {
    about: [
      [
        '“Degenerative”, “wear and tear”, “bone on bone”: words stay with people longer than tablets. Four talks show how to say the same without frightening anybody.',
        '“退变”“磨损”“骨头磨骨头”：这些词比药效留得更久。四段对话，教您把同样的意思说得不吓人。',
      ],
    ],
    clips: [
      ['A slipped disc', '椎间盘突出', 6.4, 'both'],
      ['Arthritis on the X-ray', '片子上的关节炎', 5.8, 'script'],
      ['Nothing found, and it still hurts', '查不出原因，却还是痛', 7.9],
      ['When it will not get better', '当病情不会好转', 9.6, 'courseware'],
    ],
  },
  'course-paper': {
    about: [
      [
        'Question, population, outcome, doubt: read in this order and most papers take twenty minutes. For the members of the journal club, whose password is PAPER20.',
        '问题、人群、结局、疑点：按这个顺序读，多数论文二十分钟就够。面向读书会成员，密码为 PAPER20。',
      ],
    ],
    password: 'PAPER20',
    clips: [
      ['The abstract lies politely', '摘要会客气地撒谎', 5.1],
      ['Table one', '表一', 6.7],
      ['What would change my practice?', '什么会改变我的做法？', 7.5],
    ],
  },
  'course-headache-diary': {
    about: [
      [
        'Four weeks of a headache diary tell more than most scans: days with tablets, the weekend, the cycle, the missed meal.',
        '四周的头痛日记，往往比影像检查更说明问题：吃药的天数、周末、月经周期、漏掉的一餐。',
      ],
    ],
    RedirectTag: 'Headache',
    RequireToast: 'This course belongs to the headache programme.',
    clips: [
      ['Reading the first page', '读懂第一页', 6.2],
      ['Too many tablets', '药吃得太多', 8.4],
    ],
  },
  'course-consent': {
    about: [
      [
        'Consent is a conversation, not a signature. A surgeon and her patient let us listen.',
        '知情同意是一次谈话，而不是一个签名。一位外科医生和她的患者让我们旁听。',
      ],
    ],
    clips: [['The conversation', '谈话实录', 18.5]],
  },
  'course-cold-hands': {
    about: [],
    clips: [['Three causes not to miss', '三个不能漏的原因', 3.2]],
  },
};

/**
 * Runs the callback once per language. The index is the position in a `Texts` pair: 0 is English,
 * 1 is Chinese.
 */
const inBoth = (textOf: (at: 0 | 1) => string) => ({ en: textOf(0), zh: textOf(1) });

/**
 * With an empty `about`, as for 'course-cold-hands', the joined HTML is an empty string and the
 * description falls back to one, so both languages are still present.
 */
export function coursePage(id: string): CoursePage {
  // `about` and `clips` are taken out because they exist only in the table. Whatever else a row
  // holds reaches the page through the rest, so a new field of `CoursePage` needs no change here.
  const { about, clips, ...page } = rows[id];
  return {
    ...page,
    HtmlContent: inBoth((at) => about.map((texts) => `<p>${texts[at]}</p>`).join('')),
    Description: inBoth((at) => about[0]?.[at] ?? ''),
    Files: clips && clipsOf(id, clips),
  };
}
