import type { SampleArticle } from './sampleArticle';

export const englishArticles: SampleArticle[] = [
  {
    id: 'article-first-evening',
    lang: 'en',
    title: 'The first evening: what happens between the operating room and the first step',
    cover: 'ward-first-evening.jpg',
    hoursAgo: 4,
    by: 'chen-wei',
    tags: ['perioperative-care', 'anesthesiology', 'orthopedics'],
    likes: 34,
    views: 2380,
    isFeatured: true,
    text: `
At five in the afternoon the ward is at its loudest. Trolleys, telephones, families. Somewhere in between lies a man of seventy-one with a new knee and one question: when will it start to hurt?

We spent a month writing down what happens in the first six hours after a joint replacement. Not what the protocol says, but what people really do. The result fits on one page, and it has changed our evenings.

## Nobody likes surprises

Patients do not fear pain alone. They fear not knowing whether it is the right kind. A leg that feels heavy, a dressing that feels warm, a pulse that can be felt in the foot: all of this is expected, and all of it led to the call button. Since the expected things are printed on a card beside the bed, most calls come for good reasons.

- Say what will be felt, and roughly when.
- Say what would be a reason to call, in the patient’s own words.
- Say who will come.

## The first step belongs to the evening

Our physiotherapists now visit on the day of surgery whenever the patient is well enough. Often it is only sitting on the edge of the bed. It sounds like little. On the next morning those patients ask when they may go to the window, and that is a different conversation from “do I have to?”.

> I thought you would all be waiting for me to be brave. In fact you were only waiting for me to be awake.

That was our man of seventy-one. He stood up at half past seven, looked at the rain, and said that it would do for today.

## What we would do again

Write down one ordinary week before changing anything. Let the night nurses design the card. And put the chair where people want to sit: next to the window, not next to the machine.`,
    comments: [
      ['sofia-alvarez', 'The chair by the window! We moved ours this morning.', '窗边那把椅子！我们今早就挪了。'],
      [
        'song-yiran',
        'Thank you for naming the night nurses. They have cut it out and put it on the door.',
        '谢谢你提到夜班护士，她们剪下来贴在门上了。',
      ],
      ['bai-lu', 'May we use this for new staff?', '可以用在新员工培训里吗？'],
    ],
  },
  {
    id: 'article-quiet-words',
    lang: 'en',
    title: 'Twelve quiet words for a ward round in English',
    cover: 'english-ward-round.jpg',
    hoursAgo: 16,
    author: 'Emma Thorne',
    source: 'The Corridor, a newsletter for visiting physicians',
    tags: ['medical-english', 'fellowships'],
    likes: 30,
    views: 1964,
    isFeatured: true,
    text: `
Most visiting physicians know the word for every muscle. What they miss in the first week are the small words: the ones that open a question, slow a conversation down or admit that something was not understood.

Here are twelve that carry a whole morning. None of them is difficult. Say them aloud once, preferably to somebody who is making coffee.

## To enter a conversation

- “May I add something?” works at every bedside and with every professor.
- “Just to check” turns a correction into a question.
- “I wonder whether” is how people in this country disagree.

## To win time

- “Let me think aloud.” You may then be as slow as you like.
- “Could you walk me through it?” Everybody enjoys being asked.
- “Which one do you mean?” is better than nodding.

## With patients

- “What worries you most about it?”
- “Shall we go through it once more together?”
- “I will come back at four.” Then do.

## When something was too fast

- “I lost you at the second step.”
- “Would you spell that for me?”
- “Sorry, my English is still before its first coffee.” It is a joke, and it has never failed.

Keep the list in your pocket for a week. By Friday you will have added your own, and those are the ones that stay.`,
    comments: [
      [
        'hu-yuting',
        '“My English is still before its first coffee” is going on my badge.',
        '“我的英语还没喝第一杯咖啡”，我要印在胸牌上。',
      ],
      [
        'daniel-okafor',
        'We really do say “I wonder whether” when we mean “no”.',
        '我们说“我在想是不是”的时候，意思确实是“不行”。',
      ],
    ],
  },
  {
    id: 'article-good-question',
    lang: 'en',
    title: 'A good research question fits on a sticky note',
    cover: 'research-notes.jpg',
    hoursAgo: 49,
    by: 'grace-lin',
    tags: ['research'],
    likes: 28,
    views: 1310,
    text: `
Every January our institute offers an afternoon on which clinicians may bring an idea. They arrive with folders. We ask them to leave the folder at the door and to take one sticky note.

If the question does not fit, it is usually two questions. That is no shame; it is the most useful discovery of the afternoon.

## Who, what, compared with what, and how would we notice?

You have heard this before, and it is still right. The part that people skip is the last one. “Patients will feel better” is a hope. “Patients will climb the stairs to our clinic without stopping” is something that a student with a clipboard can count.

## Ask somebody who will be asked

Before we write a protocol we read the note to three patients. One of them always says something that saves us a year. Last time it was: “You want me to fill this in every evening? I am a baker. I sleep in the evening.”

## Small is a method

A small, careful study that is finished beats a large one that is still waiting for its budget. Start with the fifteen people whom you see anyway. Describe them well. Be honest about what fifteen people cannot tell you. Then show it to somebody who disagrees with you.

The best notes of the last years hang in our kitchen. One reads: “Do people sleep better if we stop asking them at night whether they are asleep?” They did.`,
    comments: [
      [
        'samuel-brooks',
        'The last question made me laugh, and then it made me think of our ward.',
        '最后那个问题先让我笑，然后让我想起了我们病房。',
      ],
    ],
  },
  {
    id: 'article-creaking-door',
    lang: 'en',
    title: 'Comparisons that patients remember',
    cover: 'clinic-comparisons.jpg',
    hoursAgo: 76,
    by: 'claire-moreau',
    tags: ['communication', 'pain-medicine', 'patient-education'],
    likes: 35,
    views: 2874,
    isFeatured: true,
    text: `
I collect comparisons the way other people collect stamps. A good one is worth more than a brochure, because patients take it home and pass it on.

## The smoke detector

After a long illness the nervous system can behave like a smoke detector that goes off when somebody makes toast. The noise is real. The fire is not. Nobody would tear the detector from the wall; we would open a window, wait, and adjust it.

This comparison says three things at once: I believe you, you are not in danger, and there is something to be done.

## The footpath

Whatever we do often becomes easier, pain included. A path through a meadow stays because people walk on it. New paths need many small walks before the old one grows over. It explains why exercises take weeks and why a bad day does not undo them.

## When comparisons fail

- They frighten. “Bone on bone” is a comparison too, and one that keeps people on the sofa.
- They blame. Nobody has “used up” a back by living in it.
- They are ours and not theirs. A fisherman needs a boat, not a laptop.

So I now ask patients for theirs first. “What does it feel like, if it were a thing?” A retired conductor told me that his neuralgia was an orchestra tuning up and never beginning. We have been working on the beginning ever since.`,
    comments: [
      [
        'gu-mingzhe',
        'The footpath works beautifully in Chinese as well. We have a whole essay about roads that begin with walking.',
        '“小路”用中文讲同样很美。本来就有人写过：走的人多了，也便成了路。',
      ],
      ['ren-shuyi', 'The door that creaks sends its regards.', '那扇吱呀作响的门向您问好。'],
      [
        'lin-yue',
        'I asked the question this morning. The answer was “a letter that I do not want to open”.',
        '今早我就问了。患者说：“像一封不想拆的信。”',
      ],
    ],
  },
  {
    id: 'article-floor',
    lang: 'en',
    title: 'Learning to get up again',
    cover: 'exercise-floor.jpg',
    hoursAgo: 122,
    by: 'sofia-alvarez',
    tags: ['rehabilitation', 'geriatrics', 'patient-education', 'case-reports'],
    likes: 25,
    views: 988,
    text: `
Most programmes for older people teach how not to fall. Ours begins on the floor.

The idea came from Mrs Okonjo, who had stopped gardening. She was not afraid of falling, she said. She was afraid of lying between the beans until evening.

## A class with mats and a sturdy chair

We practise in groups of six, with a therapist on each side of the room and shoes on, because life happens in shoes. First rolling to the side. Then to the hands and knees. Then the chair, which does most of the work. Everybody goes at the speed of their own knees, and those who should not kneel learn how to call for help and keep warm instead.

## What changed

After eight weeks most participants could get up alone or with one hand of help. The more interesting result was in the margins of our forms: “went to the market”, “picked the beans”, “played with the dog on the carpet”.

If you would like to start such a class, talk to your physiotherapists, choose a room with a warm floor, and begin by getting down there yourself.`,
  },
  {
    id: 'article-case-orchestra',
    lang: 'en',
    title: 'Case report: a headache that kept office hours',
    cover: 'headache-office.jpg',
    hoursAgo: 171,
    by: 'priya-raman',
    tags: ['case-reports', 'neurology', 'headache'],
    likes: 27,
    views: 1422,
    text: `
A librarian of forty-four came with headaches that began every weekday at about three in the afternoon. They never came at weekends, never on holidays and, as she noted with some pride, never during the annual stocktaking.

The examination was normal, and so was everything else. We asked for a diary, and for once it was kept by a professional: columns, cross-references and a short bibliography.

## The diary

Three weeks in, a pattern appeared that neither of us had looked for. On the days of the headache she had covered the desk by the west window. From three o’clock the sun stood exactly above the screen. She had been squinting for an hour before the pain began.

## What we did

The library moved a plant. She had her eyes checked, took a break at half past two and kept the diary for another month. The headaches became rare and short.

## What we learned

Not every headache has such a kind explanation, and warning signs have to be excluded first. But the best instrument in this case was a pencil. The plant is doing well.`,
    comments: [
      [
        'he-zhiyuan',
        'A short bibliography! I have never been so envious of a colleague.',
        '还附了参考文献！我从没这么羡慕过同行。',
      ],
    ],
  },
  {
    id: 'article-gu-mingzhe',
    lang: 'en',
    title: 'Gu Mingzhe, who asks everybody the same first question',
    cover: 'clinic-portrait.jpg',
    hoursAgo: 196,
    about: 'gu-mingzhe',
    author: 'Halvora',
    tags: ['pain-medicine', 'patient-education'],
    likes: 31,
    views: 1204,
    text: `
The first question in Gu Mingzhe’s clinic is never “Where does it hurt?”. It is “What did you do last Sunday?”.

He has asked it for nineteen years. “Whoever tells me about Sunday tells me what the pain has taken,” he says, “and that is what we are going to fetch back.”

## Two columns on a sheet of paper

On the left he writes what the patient misses, on the right what could be tried first. The sheet goes home with the patient, and a copy stays in the record. At the next visit nobody begins with a number from zero to ten; they begin with the left column.

## What he would tell his younger self

“Prescribe more slowly, and telephone more often. Most plans fail on the third day, when nobody is looking.”`,
  },
];
