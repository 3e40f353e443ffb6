/*
 * Stores the sample survey templates that doctors can choose from. The local `add` turns cards of
 * questions into a stored template, and the question builders supply the cards. A few templates
 * are written out in detail, one combines many question kinds with dependent questions, some have
 * unusual shapes, and the rest come from a short table. Sample surveys refer to these templates by
 * id and to their questions by code, so renaming either breaks those links.
 */
import type { SurveyQuestion, SurveyTemplate } from '../../app/state/chronicPain/surveyRecords';
import { both, type Texts } from '../texts';
import * as ask from './questions';
import { options } from './questions';
import { surveyTemplates } from './surveys';

/**
 * `generalScale` uses the position as the label: 'Never' is 0 and 'Always' is 4. Sample answers
 * hold these numbers, so the order matters.
 */
const OFTEN: Texts[] = [
  ['Never', '从不'],
  ['Rarely', '很少'],
  ['Sometimes', '有时'],
  ['Often', '经常'],
  ['Always', '总是'],
];
/**
 * Four steps, labelled 0 to 3; an answer of 2 means 'Quite a bit'.
 */
const MUCH: Texts[] = [
  ['Not at all', '完全没有'],
  ['A little', '有一点'],
  ['Quite a bit', '比较明显'],
  ['Very much', '非常明显'],
];

/**
 * Stored with the prefix `forms-`, so 'pain' becomes 'forms-pain' in `tagIds`.
 */
type Tag = 'pain' | 'sleep' | 'mood' | 'daily-life' | 'medicines';

/**
 * Each inner array of `cards` becomes one card. The same question objects also go into the flat
 * `Questions` list, so a question normally appears in both places. `more` comes last and can
 * replace either list or the TemplateCode.
 */
function add(id: string, tags: Tag[], title: Texts, cards: SurveyQuestion[][], more?: Partial<SurveyTemplate>) {
  // The prefix is added here, so callers pass the bare id: 'sleep' is stored as 'survey-sleep',
  // which is the id that sent surveys look up.
  surveyTemplates.put(`survey-${id}`, {
    kqvId: `survey-${id}`,
    tagIds: tags.map((tag) => `forms-${tag}`),
    Title: both(title),
    Description: both(['Takes a few minutes', '只需几分钟']),
    TemplateCode: 1,
    Cards: cards.map((Questions) => ({ Questions })),
    Questions: cards.flat(),
    ...more,
  });
}

function addDetailed() {
  // Three cards of one question each. `Exclusive` names option D, 'Nowhere', the fourth one
  // lettered by `options`; adding an option before it would shift that letter.
  add(
    'pain-today',
    ['pain'],
    ['How is your pain today?', '今日疼痛评估'],
    [
      [ask.painScale('now', ['How much does it hurt right now?', '您现在的疼痛程度是多少？'])],
      [
        ask.several(
          'where',
          ['Where does it hurt?', '哪些部位疼痛？'],
          options(['Knee', '膝部'], ['Lower back', '腰部'], ['Neck', '颈部'], ['Nowhere', '没有疼痛']),
          { Exclusive: 'D' },
        ),
      ],
      [ask.text('change', ['What has changed since last time?', '和上次相比有什么变化？'], { Required: false })],
    ],
  );
  // The section heading has Level 1 and the questions under it Level 2. The scale on the second
  // card has no Level, as it stands outside the section.
  add(
    'sleep',
    ['sleep', 'pain'],
    ['Sleep over the last month', '近一个月睡眠评估'],
    [
      [
        ask.section('habits', ['Your nights', '夜间睡眠']),
        ask.clock('bed', ['When do you usually go to bed?', '您通常几点上床？'], { Level: 2 }),
        ask.hours('slept', ['How long do you sleep?', '每晚实际睡眠多长时间？'], { Level: 2 }),
        ask.one(
          'wakes',
          ['Does pain wake you up?', '您会因疼痛醒来吗？'],
          options(['No', '不会'], ['Once or twice', '一两次'], ['More often', '更多']),
          { Level: 2 },
        ),
      ],
      [ask.generalScale('rested', ['How rested are you in the morning?', '早晨醒来精神如何？'], MUCH)],
    ],
  );
  // The first card mixes a number with a pain scale from 0 to 10, the second uses the five steps
  // of OFTEN. Only the number has a unit.
  add(
    'headache-impact',
    ['pain', 'daily-life'],
    ['What headache keeps you from', '头痛影响评估'],
    [
      [
        ask.number('days', ['On how many days did you have a headache this month?', '本月有几天头痛？'], {
          AnswerUnit: '天',
        }),
        ask.painScale('worst', ['How bad was the worst one?', '最严重的一次有多痛？']),
      ],
      [ask.generalScale('work', ['How often did you have to stop working?', '因头痛中断工作的频率？'], OFTEN)],
    ],
  );
  const moods: [code: string, text: Texts][] = [
    ['joy', ['How often did you enjoy things?', '您对事物感到有兴趣的频率？']],
    ['worry', ['How often could you not stop worrying?', '您无法停止担忧的频率？']],
    ['tired', ['How often were you too tired to do anything?', '您感到疲倦无力的频率？']],
  ];
  // The outer array holds a single list, so the three scales share one card.
  add(
    'mood',
    ['mood'],
    ['Mood over the last two weeks', '近两周情绪评估'],
    [moods.map(([code, text]) => ask.generalScale(code, text, OFTEN))],
  );
  // `options` letters the first four choices A to D, so the fill-in choice is labelled E by hand.
  // It has to be written out because `options` sets only Label and Text. 'why' is tied to B of
  // 'missed', which is 'Yes', and remains required when it is asked.
  add(
    'side-effects',
    ['medicines'],
    ['How do you tolerate your medicines?', '用药反应评估'],
    [
      [
        ask.severalWithText(
          'effects',
          ['What have you noticed?', '用药后有哪些不适？'],
          [
            ...options(['Nothing', '没有不适'], ['Nausea', '恶心'], ['Constipation', '便秘'], ['Drowsiness', '嗜睡']),
            {
              Label: 'E',
              Text: both(['Something else', '其他']),
              WhetherToFillInTheBlank: true,
              FillInTheBlanksIsRequired: true,
            },
          ],
          { Exclusive: 'A' },
        ),
      ],
      [
        ask.one('missed', ['Did you leave out any dose?', '有没有漏服？'], options(['No', '没有'], ['Yes', '有'])),
        ask.longText('why', ['Why?', '原因是什么？'], ask.when('missed', 'B')),
      ],
    ],
  );
}

/** Every kind of question, with all that can depend on each other. */
function addFirstVisit() {
  // Sub-choices have labels of their own, such as A1 and B1, that don't repeat between the
  // parents. An answer can therefore name a sub-choice alone, without its parent.
  const knee = { Label: 'A1', Text: both(['Right knee', '右膝']) };
  // Both 'sites' and 'firstSite' use this one array, so a change here alters both questions.
  const sites = [
    {
      Label: 'A',
      Text: both(['Legs', '下肢']),
      SubChoices: [knee, { Label: 'A2', Text: both(['Left knee', '左膝']) }],
    },
    { Label: 'B', Text: both(['Back', '背部']), SubChoices: [{ Label: 'B1', Text: both(['Lower back', '腰部']) }] },
  ];
  // Labelled C because it follows two options lettered A and B. Unlike the fill-in choice for side
  // effects, it doesn't mark the text as required.
  const other = { Label: 'C', Text: both(['Something else', '其他']), WhetherToFillInTheBlank: true };
  // Dependent questions sit in the same card as the question they refer to, and name it by code
  // and option label. 'reaction' uses `below`, which places it under option A and makes it
  // optional. 'worse' uses `when`, which places it as a question of its own and leaves it
  // required. Reordering the options means changing these labels too.
  add(
    'first-visit',
    ['pain', 'sleep', 'mood', 'daily-life', 'medicines'],
    ['Before your first visit', '首次就诊前问卷'],
    [
      [ask.section('pain', ['Your pain', '疼痛情况'])],
      [
        ask.painScale('level', ['How much does it hurt on most days?', '平时疼痛程度如何？'], {
          Level: 2,
          Image: 'survey/nerve-pain.jpg',
        }),
        ask.severalBelow('sites', ['Where does it hurt?', '哪些部位疼痛？'], sites, { Level: 2 }),
        ask.oneBelow('firstSite', ['Where did it begin?', '最初从哪里开始痛？'], sites, { Level: 2 }),
        ask.day('since', ['Since when?', '从什么时候开始？'], { Level: 2 }),
      ],
      [
        ask.several(
          'allergies',
          ['Are you allergic to any of these?', '您对下列药物过敏吗？'],
          options(['Penicillin', '青霉素'], ['Ibuprofen', '布洛芬'], ['Sulfonamides', '磺胺类'], ['None', '都不过敏']),
          { Exclusive: 'D' },
        ),
        ask.text('reaction', ['What happened when you took it?', '服用后有什么反应？'], ask.below('allergies', 'A')),
        ask.one(
          'relief',
          ['What helps best?', '什么方法最有效？'],
          [...options(['Warmth', '热敷'], ['Rest', '休息']), other],
          { AllowEnterTextLabel: 'more' },
        ),
        ask.longText('worse', ['What makes it worse at rest?', '休息时什么会加重疼痛？'], ask.when('relief', 'B')),
      ],
      [
        ask.hours('sleep', ['How long do you sleep?', '每晚睡多久？']),
        ask.clock('bed', ['When do you go to bed?', '几点上床？'], { Required: false }),
        ask.generalScale('mood', ['How often are you worried?', '您感到担忧的频率？'], OFTEN),
      ],
      [
        ask.number('weight', ['How much do you weigh?', '您的体重是多少？'], { AnswerUnit: 'kg' }),
        ask.number('age', ['Your age', '年龄'], { AnswerUnit: '岁', AutoAnswer: true }),
        ask.pictures('files', ['Pictures of your medicines and reports', '药盒与检查报告照片'], { Required: false }),
      ],
    ],
  );
}

function addOddOnes() {
  // Returns a whole card with one scale, not a bare question, so it can stand directly in the list
  // of cards.
  const pain = (code: string, asked: Texts) => [ask.painScale(code, asked)];
  // Four cards with one question each. The last argument replaces the TemplateCode of 1 that `add`
  // sets by default.
  add(
    'pain-range',
    ['pain'],
    ['Your pain in the last 24 hours', '近24小时疼痛评估'],
    [
      [ask.one('any', ['Was there any pain?', '有疼痛吗？'], options(['Yes', '有'], ['No', '没有']))],
      [ask.text('where', ['Where?', '在哪里？'])],
      pain('worst', ['How bad was it at its worst?', '最重时有多痛？']),
      pain('lightest', ['How bad was it at its lightest?', '最轻时有多痛？']),
    ],
    { TemplateCode: 61 },
  );
  const inCard = ask.one(
    'stairs',
    ['Can you climb stairs?', '您能上下楼梯吗？'],
    options(['Easily', '轻松'], ['With effort', '费力'], ['No', '不能']),
  );
  // This question goes into `Questions` but into no card, so code that reads only the cards
  // doesn't meet it.
  const outside = ask.number('metres', ['How far can you walk?', '您能步行多远？'], { AnswerUnit: '米' });
  // The given `Questions` replaces the list that `add` flattens from the cards. 'stairs' is then
  // in both lists and 'metres' in one.
  add('walking', ['daily-life'], ['Stairs and walks', '行走能力评估'], [[inCard]], { Questions: [inCard, outside] });
  // No cards at all, which leaves both `Cards` and `Questions` as empty arrays.
  add('empty', ['daily-life'], ['Housework (being written)', '家务能力评估（编写中）'], []);
}

/** A title, and what is asked on a scale from never to always. */
const short: [id: string, tag: Tag, title: Texts, questions: Texts[]][] = [
  ['back', 'pain', ['Your back this week', '本周腰背情况'], [['How often did bending hurt?', '弯腰时疼痛的频率？']]],
  [
    'neck',
    'pain',
    ['Neck and shoulders at the desk', '伏案颈肩评估'],
    [['How often was your neck stiff?', '颈部僵硬的频率？']],
  ],
  ['nerve', 'pain', ['Burning, tingling, numbness', '神经痛症状评估'], [['How often did it burn?', '烧灼感的频率？']]],
  [
    'joints',
    'pain',
    ['Stiff joints in the morning', '晨僵评估'],
    [['How often were your joints stiff?', '晨起关节僵硬的频率？']],
  ],
  [
    'after-surgery',
    'pain',
    ['Your first week after surgery', '术后首周随访'],
    [['How often did the wound hurt?', '伤口疼痛的频率？']],
  ],
  [
    'naps',
    'sleep',
    ['Tired during the day', '日间困倦评估'],
    [['How often did you doze off?', '不自觉打瞌睡的频率？']],
  ],
  [
    'snoring',
    'sleep',
    ['Snoring and breathing at night', '夜间呼吸评估'],
    [['How often do you snore?', '打鼾的频率？']],
  ],
  ['calm', 'mood', ['Calm and tension', '紧张程度评估'], [['How often were you tense?', '感到紧张的频率？']]],
  [
    'company',
    'mood',
    ['Friends and family', '家庭与社会支持'],
    [['How often did you see friends?', '与朋友见面的频率？']],
  ],
  ['work', 'daily-life', ['Back to work', '重返工作评估'], [['How often did you need a break?', '需要休息的频率？']]],
  [
    'exercise',
    'daily-life',
    ['Your exercises at home', '居家锻炼记录'],
    [['How often did you exercise?', '锻炼的频率？']],
  ],
  [
    'meals',
    'daily-life',
    ['Appetite and weight', '食欲与体重评估'],
    [['How often did you skip a meal?', '少吃一餐的频率？']],
  ],
  [
    'opioids',
    'medicines',
    ['Strong painkillers, safely', '强效镇痛药安全随访'],
    [['How often were you dizzy?', '头晕的频率？']],
  ],
  [
    'stock',
    'medicines',
    ['Do your medicines last?', '药量是否充足'],
    [['How often did you run out?', '药不够用的频率？']],
  ],
  [
    'long',
    'daily-life',
    [
      'Walking, dressing, washing, cooking, shopping and everything else that chronic pain makes harder than it used to be, asked once a month',
      '慢性疼痛患者步行、穿衣、洗漱、做饭、购物及其他日常活动受限程度的每月综合随访评估问卷（含家属填写部分）',
    ],
    [['How often did you need help?', '需要他人帮助的频率？']],
  ],
  [
    'weather',
    'pain',
    ['Pain and the weather', '疼痛与天气'],
    [['How often did rain bring pain?', '阴雨天疼痛的频率？']],
  ],
];

/**
 * Has to run before surveys are created from these templates, since `theTemplate` refuses an
 * unknown id.
 */
export function addSampleTemplates() {
  addDetailed();
  addFirstVisit();
  addOddOnes();
  for (const [id, tag, title, questions] of short) {
    // Codes come from the position, starting at 1: the first question is 'q1', a second would be
    // 'q2'.
    const scales = questions.map((question, index) => ask.generalScale(`q${index + 1}`, question, OFTEN));
    // Two cards: the scales together on the first, then an optional free text that is the same for
    // every entry of the table.
    add(id, [tag], title, [
      scales,
      [ask.text('more', ['What else should your doctor know?', '还有什么想告诉医生的？'], { Required: false })],
    ]);
  }
}
