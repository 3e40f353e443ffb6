import { type Frame, type Handout, handoutText, list } from './handouts';
import { patientHandouts } from './patientHandouts';
import type { SampleArticle } from './sampleArticle';

/** One-page handouts for patients, all built alike. */
const handouts: Handout[] = [
  {
    id: 'article-handout-back',
    lang: 'zh',
    title: '一页纸：腰痛的时候，先动起来',
    cover: 'spine-handout.jpg',
    hoursAgo: 29,
    tags: ['back-pain', 'patient-education', 'rehabilitation', 'pain-medicine'],
    likes: 31,
    views: 2144,
    by: 'fang-qing',
    opening: '腰痛很常见，大多数在几周内会慢慢好转。背是结实的，它喜欢活动，也喜欢变化。下面这一页，可以贴在冰箱上。',
    more: [
      '短时间、多次数地走动，比躺着更有帮助；',
      '换姿势：坐一会儿，站一会儿，走一会儿；',
      '做平时喜欢的事，量减一半也算数；',
      '睡觉时在膝盖下或两腿间垫个枕头。',
    ],
    less: ['整天卧床；', '反复上网查片子里的每一个词；', '等到“完全不疼”才开始活动。'],
    call: [
      '腿越来越没力气，或会阴部发麻；',
      '大小便突然出现问题；',
      '发烧、不明原因消瘦，或刚受过外伤；',
      '夜里痛得无法入睡，并且一天比一天重。',
    ],
    closing: '把今天做到的一件小事写下来。下次复诊，我们从这件小事聊起。',
  },
  {
    id: 'article-handout-sleep',
    lang: 'en',
    title: 'One page: sleeping better without trying harder',
    cover: 'night-handout.jpg',
    hoursAgo: 54,
    tags: ['sleep', 'patient-education'],
    likes: 27,
    views: 1730,
    by: 'peng-sisi',
    opening:
      'Sleep is a shy animal. It comes when nobody is chasing it. This page is for people who lie awake and would like to stop counting things.',
    more: [
      'get up at the same time, also after a bad night;',
      'morning light, if possible outside;',
      'a quiet half hour before bed that you look forward to;',
      'leaving the bed for a while when you are wide awake.',
    ],
    less: ['watching the clock;', 'long naps in the afternoon;', 'carrying tomorrow’s list into the bedroom.'],
    call: [
      'you fall asleep while driving or talking;',
      'somebody hears you stop breathing at night;',
      'low mood or worry fills most of your days.',
    ],
    closing:
      'One bad night is a bad night and not a verdict. Begin with the getting-up time and leave the rest for next week.',
  },
  {
    id: 'article-handout-knee',
    lang: 'zh',
    title: '一页纸：膝关节手术后的第一周',
    cover: 'knee-first-week.jpg',
    hoursAgo: 82,
    tags: ['orthopedics', 'rehabilitation', 'perioperative-care', 'patient-education'],
    likes: 26,
    views: 1512,
    by: 'zhao-lei',
    opening: '第一周的任务不是走得远，而是走得勤。肿一点、紧一点、累一点，都在意料之中。',
    more: ['按康复师教的动作，少量多次地练；', '休息时把腿垫高；', '每天和家人说一件比昨天容易的事。'],
    less: ['和同病房的人比进度；', '久坐不动；', '独自第一次上下楼梯。'],
    call: ['小腿突然肿胀、发红、疼痛；', '胸闷、气短；', '伤口渗液增多、发热或发烧。'],
    closing: '请记住自己第一次走到窗边的日子。很多人后来说，那天的风景最好。',
  },
  {
    id: 'article-handout-anesthesia',
    lang: 'en',
    title: 'One page: questions to bring to the anesthesia talk',
    cover: 'notes-anesthesia.jpg',
    hoursAgo: 100,
    tags: ['anesthesiology', 'patient-education', 'communication'],
    likes: 29,
    views: 1864,
    by: 'daniel-okafor',
    opening:
      'The talk before an operation is yours. We ask many questions, and we like being asked some, too. Take this page along and write on it.',
    more: [
      'tell us about earlier anesthesia, also in the family;',
      'bring a list of everything that you take, herbs included;',
      'say what worries you most, even if it seems small;',
      'ask who will be there when you wake up.',
    ],
    less: [
      'guessing about eating and drinking: ask for the rules of your own hospital;',
      'keeping a cold or a fever to yourself;',
    ],
    call: [
      'you become ill before the date;',
      'a medicine has been changed since we met;',
      'you are not sure what to do on the morning itself.',
    ],
    closing:
      'There is no silly question on this page. The most frequent one, by the way, is whether people talk in their sleep. Hardly ever.',
  },
  {
    id: 'article-handout-medicines',
    lang: 'zh',
    title: '一页纸：给自己写一张用药清单',
    cover: 'medicine-list.jpg',
    hoursAgo: 133,
    tags: ['polypharmacy', 'geriatrics', 'patient-education'],
    likes: 30,
    views: 1977,
    by: 'pan-wenjing',
    opening: '一张放在钱包里的清单，比十个药盒更能帮到接诊您的人。只要一张纸、一支笔，再加一位家人。',
    more: [
      '写上药名、为什么吃、谁开的；',
      '把保健品和外用药也写进去；',
      '每次改动后，写上日期；',
      '就诊时主动把清单递给医生和药师。',
    ],
    less: ['只记颜色和形状；', '把别人的药借来试一试；', '自己突然停药：先问一声。'],
    call: ['新药开始后出现皮疹、头晕或其他不适；', '发现两张处方里的药像是同一种；', '漏服后不知道该怎么办。'],
    closing: '写完请拍张照片，发给最常陪您看病的那个人。',
  },
];

interface PhraseLesson extends Frame {
  opening: string;
  phrases: [phrase: string, use: string][];
  closing: string;
}

/** Short lessons: phrases with what they are good for. */
const phraseLessons: PhraseLesson[] = [
  {
    id: 'article-words-pain',
    lang: 'en',
    title: 'Nine words for pain, and what patients may mean by them',
    cover: 'english-pain-words.jpg',
    hoursAgo: 22,
    tags: ['medical-english', 'pain-medicine', 'communication'],
    likes: 32,
    views: 2260,
    by: 'grace-lin',
    opening:
      'Patients choose their words with care, and often from a small drawer. These nine are the ones that visiting physicians ask me about most. None of them makes a diagnosis; each of them opens a better second question.',
    phrases: [
      ['aching', 'dull and wide; often “all over here”, shown with the whole hand.'],
      ['throbbing', 'comes in beats. Ask whether it keeps time with the pulse.'],
      ['stabbing', 'sudden, short and with an exact place, shown with one finger.'],
      ['burning', 'hot or raw, sometimes with skin that dislikes clothes.'],
      ['cramping', 'tightens, lets go and returns.'],
      ['tender', 'hurts when touched; “sore” when it is used.'],
      ['shooting', 'travels. Let them draw the way on their own leg.'],
      ['nagging', 'not strong, never gone. The tiring one.'],
      ['fine', 'the word to be careful with. Wait a moment; the rest usually follows.'],
    ],
    closing:
      'And when no word fits, offer the sentence “It is as if …”. What comes next is worth writing down exactly as it was said.',
  },
  {
    id: 'article-words-journal-club',
    lang: 'en',
    title: 'How to disagree in a journal club and be invited again',
    cover: 'english-journal-club.jpg',
    hoursAgo: 59,
    tags: ['medical-english', 'research'],
    likes: 28,
    views: 1395,
    by: 'claire-moreau',
    opening:
      'A paper can take criticism. People prefer it with a handle. These openings keep the question sharp and the room warm.',
    phrases: [
      ['“What would change your mind?”', 'asks for evidence, not for surrender.'],
      ['“I read the figure differently.”', 'moves the argument from the person to the page.'],
      ['“Who is missing from this table?”', 'finds most of the trouble in one go.'],
      ['“Suppose it is true. What would we do on Monday?”', 'shows whether the difference matters.'],
      ['“I may have missed it, but …”', 'is polite and, in my case, frequently correct.'],
    ],
    closing: 'End with what you liked. There is always something, and the presenter has lost an evening over it.',
  },
  {
    id: 'article-words-block-room',
    lang: 'en',
    title: 'Twelve seconds of English for the block room',
    cover: 'ultrasound-english.jpg',
    hoursAgo: 88,
    tags: ['medical-english', 'regional-blocks', 'anesthesiology'],
    likes: 25,
    views: 1288,
    by: 'daniel-okafor',
    opening:
      'Hands are busy, eyes are on the screen, and there is time for half a sentence. These halves do the work of whole ones.',
    phrases: [
      ['“Hold there.”', 'nobody moves.'],
      ['“Slide”, “tilt”, “turn”', 'three different things for a probe. Agree on them before you begin.'],
      ['“Tip in view?”', 'the most important question of the morning.'],
      ['“Any tingling?”', 'for the patient, in a voice that expects an honest answer.'],
      ['“Stop. All fine. Again.”', 'said calmly, it teaches more than a lecture.'],
    ],
    closing: 'Practise with the lights on and the machine off. Laugh then, so that you are calm later.',
  },
  {
    id: 'article-words-mail',
    lang: 'zh',
    title: '给国外导师写信：六个不失礼的开头',
    cover: 'letter-mentor.jpg',
    hoursAgo: 111,
    tags: ['medical-english', 'fellowships', 'research'],
    likes: 30,
    views: 2075,
    by: 'tang-xiaoyu',
    opening: '第一封邮件的目标不是被录取，而是被读完。下面六个开头，是我向三位导师请教后整理的。',
    phrases: [
      ['“I read your paper on … with my residents.”', '说明你真的读过，还带着别人一起读。'],
      ['“One question has stayed with me: …”', '一个具体的问题，胜过三段自我介绍。'],
      ['“I work in a hospital where …”', '让对方看见你的日常。'],
      ['“Would a short video call suit you?”', '给出容易回答的下一步。'],
      ['“I attach one page about myself.”', '一页，真的只有一页。'],
      ['“Thank you for reading this far.”', '放在结尾，常常能换来一个微笑。'],
    ],
    closing: '写完放一夜，第二天删掉一半，再发。祝你收到回信。',
  },
  {
    id: 'article-words-statistics',
    lang: 'zh',
    title: '第一次去见统计老师：带上这五句话',
    cover: 'chart-statistics.jpg',
    hoursAgo: 156,
    tags: ['research'],
    likes: 24,
    views: 1166,
    by: 'he-zhiyuan',
    opening: '很多课题不是败在分析，而是败在太晚才去敲统计老师的门。最好的时间，是还没有数据的时候。',
    phrases: [
      ['“我真正想知道的是……”', '用大白话说一遍，不许出现软件名。'],
      ['“一位患者，从头到尾会经历什么？”', '把流程画出来，漏洞会自己站出来。'],
      ['“哪些数据可能会缺？”', '提前说，叫计划；事后说，叫遗憾。'],
      ['“多大的差别，才会让我改变做法？”', '这是临床的问题，老师替不了你。'],
      ['“如果结果是阴性的，我也会发表。”', '说完这句，老师通常会给你倒茶。'],
    ],
    closing: '会后当天写一封邮件，把听懂的和没听懂的都列出来。两边都会轻松很多。',
  },
];

const lessonText = ({ lang, opening, phrases, closing }: PhraseLesson) =>
  [opening, list(phrases.map(([phrase, use]) => `${phrase}${lang === 'en' ? ': ' : '：'}${use}`)), closing].join(
    '\n\n',
  );

export const seriesArticles: SampleArticle[] = [
  ...[...handouts, ...patientHandouts].map((handout) => ({
    text: handoutText(handout),
    isForPatients: true,
    ...handout,
  })),
  ...phraseLessons.map((lesson) => Object.assign({ text: lessonText(lesson) }, lesson)),
];
