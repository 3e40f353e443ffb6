import type { SpotEvent } from '../../app/state/feeds/spotEvent';
import type { Texts } from '../texts';
import { opportunitySpots } from './opportunitySpots';
import { practiceSpots } from './practiceSpots';
import { article, banner, course, entry, type Route, tag } from './spotEntries';
import { spots } from './spots';

const home = banner('HomeBanner172');
const circle = banner('CircleSpot');

const cell = (icon: string, route: Route, en: string, zh: string) =>
  entry('HomeGrid', icon, route, [en, zh], undefined, [`icon-${icon}.png`, `icon-${icon}.png`]);
const strip = (name: string, route: Route, title: Texts, description: Texts) =>
  entry('HomeAcademy', name, route, title, description);
const topic = (icon: string, route: Route, title: Texts, description: Texts) =>
  entry('AcademyTopic', icon, route, title, description, [`icon-${icon}.png`, `icon-${icon}.png`]);
const department = (icon: string, TagId: string, en: string, zh: string) =>
  entry('GuideGrid', TagId, ['guideItemList', { TagId }], [en, zh], undefined, [
    `icon-${icon}.png`,
    `icon-${icon}.png`,
  ]);
const courseTag = (TagId: string, en: string, zh: string) =>
  entry('CourseShortcuts', TagId, ['courseListWithTag', { TagId }], [en, zh]);
const hot = (name: string, route: Route, en: string, zh: string) => entry('HotTopics', name, route, [en, zh]);

const sampleSpots: Record<string, SpotEvent[]> = {
  HomeBanner172: [
    home(
      'pain-week',
      tag('pain-medicine'),
      ['Pain Medicine Week', '疼痛医学周'],
      ['Seven evenings, seven short talks', '七个晚上，七场短讲座'],
    ),
    home(
      'conference-live',
      course('course-older-patients'),
      ['Live: surgery at eighty', '直播：八十岁的手术'],
      ['Questions welcome from minute one', '从第一分钟起就能提问'],
    ),
    home(
      'english-words',
      ['medicalEnglish'],
      ['Ten words before coffee', '早餐前的十个词'],
      ['Medical English, two minutes a day', '医学英语，每天两分钟'],
    ),
    home(
      'fellowship-campus',
      article('article-fellowship-first-week'),
      ['Your first week abroad', '进修第一周'],
      ['What to bring, ask and forget', '带什么，问什么，忘掉什么'],
    ),
    home(
      'walk-handout',
      tag('patient-education'),
      ['Handouts people keep', '患者舍不得扔的宣教单'],
      ['One page, large print, free to copy', '只有一页，大字号，可复印'],
    ),
  ],
  HomeGrid: [
    cell('clipboard-list', ['medicalCase', { TagId: 'case-reports' }], 'Medical Cases', '病例库'),
    cell('graduation-cap', ['broadCastList'], 'Webinars', '直播课堂'),
    cell('book-open', ['articleList', { TagId: 'patient-education' }], 'Patient Education', '患者教育'),
    cell('briefcase-medical', ['opportunityList'], 'Opportunities', '机会'),
    cell('languages', ['medicalEnglish'], 'Medical English', '医学英语'),
    cell('calendar-heart', ['medicalToday'], 'Today in Medicine', '医学的今日'),
    cell('pill', ['selectMedicine'], 'Medicines', '药品库'),
    cell('scroll-text', ['guideAllList'], 'Guidelines', '临床指南'),
    cell('users-round', ['meetup'], 'Meetups', '学术会议'),
    cell('hash', ['moreHotTopicsList'], 'Topics', '话题广场'),
    cell('sparkles', ['recommendFeedList'], 'For You', '为你推荐'),
    cell('gift', ['invite'], 'Invite Friends', '邀请有礼'),
  ],
  // Shown before the other cells to people in a hospital that is a customer.
  HospitalGrid: [
    cell('network', ['departmentsList'], 'Departments', '科室'),
    cell('stethoscope', ['myDepartment'], 'My Department', '我的科室'),
    cell('contact-round', ['colleagueSearchList'], 'Colleagues', '同事'),
  ],
  // Shown before the other cells to members who may ask the assistant.
  AssistantGrid: [cell('bot', ['zirezo'], 'ZirEzo', 'ZirEzo')],
  HomeAcademy: [
    strip(
      'pain',
      ['customAcademy', { aId: 'academy-pain' }],
      ['Pain Academy', '疼痛学院'],
      ['From first visit to follow-up', '从初诊到随访'],
    ),
    strip(
      'blocks',
      tag('regional-blocks'),
      ['Block Academy', '阻滞学院'],
      ['Anatomy, probe, needle', '解剖、探头与针尖'],
    ),
    strip(
      'old-age',
      tag('geriatrics'),
      ['Geriatrics', '老年医学院'],
      ['Many diagnoses, one person', '许多诊断，同一个人'],
    ),
    strip('words', tag('communication'), ['Plain Words', '沟通学院'], ['Sentences that worked', '那些说对了的话']),
    strip('research', tag('research'), ['Research Corner', '科研角'], ['Begin with a sticky note', '从一张便利贴开始']),
  ],
  CourseShortcuts: [
    courseTag('communication', 'Talking with patients', '医患沟通'),
    courseTag('neurology', 'Neurology', '神经科'),
    courseTag('rehabilitation', 'Rehabilitation', '康复'),
    courseTag('ultrasound', 'Ultrasound', '超声'),
    courseTag('geriatrics', 'Older patients', '老年医学'),
    courseTag('research', 'Research', '科研'),
  ],
  GuideGrid: [
    department('zap', 'pain-medicine', 'Pain Medicine', '疼痛科'),
    department('brain', 'neurology', 'Neurology', '神经内科'),
    department('bone', 'orthopedics', 'Orthopedics', '骨科'),
    department('syringe', 'anesthesiology', 'Anesthesiology', '麻醉科'),
    department('heart-handshake', 'geriatrics', 'Geriatrics', '老年医学科'),
    department('baby', 'pediatrics', 'Pediatrics', '儿科'),
    department('siren', 'emergency', 'Emergency Medicine', '急诊科'),
    department('footprints', 'rehabilitation', 'Rehabilitation Medicine', '康复医学科'),
  ],
  AcademyTopic: [
    topic(
      'moon',
      tag('sleep'),
      ['Better sleep', '睡个好觉'],
      ['Light, noise and habits, on the ward and at home', '病房与家里的光线、声音和习惯'],
    ),
    topic(
      'footprints',
      tag('rehabilitation'),
      ['Walking again', '重新行走'],
      ['Small steps after joint replacement', '关节置换后的每一小步'],
    ),
    topic(
      'cloud-lightning',
      tag('headache'),
      ['Headache diary', '头痛日记'],
      ['What a pencil can find out', '一支铅笔能发现什么'],
    ),
    topic(
      'hand-heart',
      tag('palliative-care'),
      ['What matters now', '此刻什么最重要'],
      ['Conversations that help', '有帮助的谈话'],
    ),
    topic(
      'coffee',
      tag('night-shift'),
      ['Night shift kit', '夜班锦囊'],
      ['Naps, handovers and soup', '小睡、交班与热汤'],
    ),
  ],
  HotTopics: [
    hot('plain-words', article('article-creaking-door'), 'Comparisons that patients remember', '患者记得住的比喻'),
    hot('night', tag('night-shift'), 'Night shift', '夜班'),
    hot('feather', article('article-children-needle'), 'Five sentences before the needle', '打针前的五句话'),
    hot('fellowships', tag('fellowships'), 'Visiting fellowships', '出国进修'),
    hot('tin', article('article-tin-box'), 'The biscuit tin', '饼干盒里的药'),
    hot('blocks', tag('regional-blocks'), 'Regional blocks', '神经阻滞'),
  ],
  CircleSpot: [
    circle(
      'night-soup',
      ['circleDetail', { cId: 'night-owls' }],
      ['Who is awake?', '今晚谁没睡？'],
      ['The night shift circle', '夜班人的圈子'],
    ),
    circle(
      'team-blocks',
      ['circleDetail', { cId: 'block-room' }],
      ['Show us your drawing', '晒晒你的手绘解剖'],
      ['This week in the Block Room', '阻滞小屋本周话题'],
    ),
    circle(
      'walk-steps',
      ['circleDetail', { cId: 'moving-again' }],
      ['Ten minutes outside', '出门走十分钟'],
      ['A challenge for staff and patients', '医患同走挑战'],
    ),
    circle(
      'gift-points',
      ['pointCenter'],
      ['A gift for every day', '天天签到有好礼'],
      ['Check in, collect, choose', '签到攒积分，换好礼'],
    ),
  ],
};

export const addSampleSpots = () => {
  for (const [code, events] of Object.entries({ ...sampleSpots, ...practiceSpots, ...opportunitySpots }))
    spots.put(code, { events });
};
