/*
 * Works out which tasks a member has finished and pays for them when the list is read. No event
 * reports a finished task: each isDone looks at the present profile, posts or bookmarks. The
 * rewards collection remembers what was settled, so reading the list again does not pay twice.
 * Sample members are settled without points at the start.
 */
import type { PointTask } from '../../app/state/point/pointTypes';
import { VerifyStatusEnums } from '../../app/state/accounts/userEnums';
import type { NameByLanguage } from '../../app/services/translations/byLanguage';
import { type Account, accounts } from '../accounts/accounts';
import { bookmarks } from '../bookmarks/bookmarks';
import { feedItems } from '../feeds/feedItems';
import { dayBefore } from '../medicalEnglish/learners';
import { completenessOf } from '../people/profiles';
import { collection } from '../records';
import { addPoints } from './points';

interface Task extends Pick<PointTask, 'TaskName' | 'Point'> {
  Title: Required<NameByLanguage>;
  Description: Required<NameByLanguage>;
  /**
   * Runs at each reading of the list, so it must only look and not change anything.
   */
  isDone: (account: Account) => boolean;
}

const task = (
  TaskName: string,
  Point: number,
  [titleEn, titleZh]: [string, string],
  [en, zh]: [string, string],
  isDone: Task['isDone'],
): Task => ({ TaskName, Point, Title: { en: titleEn, zh: titleZh }, Description: { en, zh }, isDone });

/**
 * Turns a test on one feed item into a test on an account: it holds as soon as one item matches
 * for that member's id.
 */
const hasItem = (matches: (item: ReturnType<typeof feedItems.all>[number], id: string) => boolean) =>
  function ({ id }: Account) {
    return Boolean(feedItems.find((item) => matches(item, id)));
  };

const beginnerTasks: Task[] = [
  task(
    'SetName',
    5,
    ['Tell your name', '设置名字'],
    ['Colleagues find you by it.', '方便同行找到您'],
    ({ profile }) => !profile.IncompleteInfo,
  ),
  task(
    'UploadAvatar',
    5,
    ['Upload a picture of you', '上传头像'],
    ['A face is easier to remember than a name.', '让同行更容易记住您'],
    ({ profile }) => Boolean(profile.AvatarVersion),
  ),
  task(
    'BasicProfile',
    20,
    ['Complete your basic information', '完善身份信息'],
    ['Hospital, department, position, specialty and region.', '填写医院、科室、职称、专业和地区'],
    (account) => completenessOf(account).BaseInfo >= 54,
  ),
  task(
    'UserVerification',
    50,
    ['Verify your identity', '通过身份认证'],
    ['Verified doctors can open a practice and read everything.', '认证后可开通工作室并阅读全部内容'],
    ({ profile }) => profile.Status === VerifyStatusEnums.Verified,
  ),
  task(
    'FirstFeedItem',
    20,
    ['Write your first post', '发布第一条动态'],
    ['A question, a case, or something that you have learned.', '一个问题、一个病例或一点心得'],
    hasItem((item, id) => item.memberId === id && !item.repostOf),
  ),
  task(
    'FirstComment',
    10,
    ['Write your first comment', '发表第一条评论'],
    ['Below any post of the home page.', '在首页任意一条动态下'],
    hasItem(({ comments }, id) => comments.some(({ memberId }) => memberId === id)),
  ),
  task(
    'FirstLike',
    5,
    ['Like something', '第一次点赞'],
    ['Authors are glad to see it.', '给作者一点鼓励'],
    hasItem(({ likes }, id) => likes.some(({ memberId }) => memberId === id)),
  ),
  task(
    'FirstShare',
    10,
    ['Share something', '第一次分享'],
    ['Pass a post on to those who follow you.', '把好内容转发给关注您的人'],
    hasItem((item, id) => item.memberId === id && Boolean(item.repostOf)),
  ),
  task(
    'FirstBookmark',
    5,
    ['Bookmark something', '第一次收藏'],
    ['You find it again on your own page.', '可在“我的收藏”中找到'],
    ({ id }) => Boolean(bookmarks.find(({ memberId }) => memberId === id)),
  ),
];

/**
 * The Swedish locale writes dates as "2026-09-01", the same form that dayBefore gives, so the
 * texts can be compared. The day is that of the server's local time.
 */
const isToday = (at: number) => new Date(at).toLocaleDateString('sv') === dayBefore();

const dailyTasks: Task[] = [
  task(
    'DailyComment',
    2,
    ['Answer a colleague', '回复一位同行'],
    ['One comment a day counts.', '每天一条评论即可获得积分'],
    hasItem(({ comments }, id) => comments.some(({ memberId, at }) => memberId === id && isToday(at))),
  ),
];

/** The tasks for which a member has had the points. A daily task is noted once for each day. */
const rewards = collection<{ at: number }>('task-reward');

/**
 * Settles a task once. With isFree it is noted as settled, but no points are added.
 */
function reward({ id }: Account, { TaskName, Point, Title }: Task, isDaily: boolean, isFree = false) {
  // For a beginner task the false is filtered out, which gives a key such as "lin-yue SetName". A
  // daily task adds the date, as in "lin-yue DailyComment 2026-09-01", so the next day has a new
  // key and can be paid again.
  const key = [id, TaskName, isDaily && dayBefore()].filter(Boolean).join(' ');
  if (rewards.get(key)) return;
  // The note is what stops a second payment, as the points themselves carry no task name.
  rewards.put(key, { at: Date.now() });
  if (!isFree) addPoints(id, Point, Title);
}

const tasksFor = (account: Account, tasks: Task[], isDaily: boolean): PointTask[] =>
  tasks.map((entry) => {
    // Pending follows the present state and not the reward. Someone who removes an only bookmark
    // sees the task as pending again, but the old key still prevents another payment.
    const isDone = entry.isDone(account);
    if (isDone) reward(account, entry, isDaily);
    const { TaskName, Title, Description, Point } = entry;
    return { TaskName, Title, Description, Point, Pending: !isDone };
  });

/**
 * The tasks that earn points. A finished task is paid as soon as this list is read. Daily tasks need a verified member.
 */
export const tasksOf = (account: Account) => ({
  BeginnerTasks: tasksFor(account, beginnerTasks, false),
  DailyTasks: account.profile.Status === VerifyStatusEnums.Verified ? tasksFor(account, dailyTasks, true) : [],
});

/** The sample members have had the points of what they did long ago. */
export function settleSampleTasks() {
  // Accounts, posts and bookmarks have to be in place before this runs. A beginner task that is
  // finished later is paid in the normal way. Daily tasks are left out, so one done today still
  // earns its points.
  for (const account of accounts.all()) {
    for (const entry of beginnerTasks) if (entry.isDone(account)) reward(account, entry, false, true);
  }
}
