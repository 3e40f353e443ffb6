/*
 * Adds a prepared conversation to a sample application. The threads name only the roles, and the
 * caller says which member stands for each, so a text does not depend on who applied. The times
 * are counted back from now, which keeps the talk recent whenever the samples are loaded.
 */
import { HOUR } from '../../app/utils/timeSpans';
import { addComment } from './applicationComments';

type Thread = [who: 'applicant' | 'poster', text: string][];

/** An application for the spring meeting, from the first question to the last train. */
const springMeeting: Thread = [
  ['applicant', '老师好，我是骨科护士长，日常负责术后镇痛随访，请问可以报名吗？'],
  ['poster', '可以的，会议欢迎护理同道，今年还专门设了随访专场。'],
  ['applicant', '太好了。需要提前提交病例吗？'],
  ['poster', '自愿提交。三页以内，隐去患者姓名和住院号即可。'],
  ['applicant', '我们有一例高龄髋部骨折患者的夜间疼痛管理，合适吗？'],
  ['poster', '很合适，夜间疼痛正好是上午的主题。'],
  ['applicant', '病例用幻灯片还是文字稿？'],
  ['poster', '文字稿就好，会务组统一排版。'],
  ['applicant', '截止时间是哪天？'],
  ['poster', '会前两周的周五下午五点。'],
  ['applicant', '明白。会场附近有推荐的住宿吗？'],
  ['poster', '河边有两家协议酒店，步行十分钟，报会议名称即可。'],
  ['applicant', '可以带一位年轻同事旁听吗？'],
  ['poster', '请她也单独提交一份申请，名额还够。'],
  ['applicant', '好的，我让她今晚填。'],
  ['poster', '随访专场想请您做五分钟分享，您愿意吗？'],
  ['applicant', '愿意！讲讲我们的疼痛日记怎么样？'],
  ['poster', '正是我们想听的，能带一本空白的日记来更好。'],
  ['applicant', '没问题，我带二十本，给大家随便翻。'],
  ['poster', '非常感谢，已经把您排在上午十点半。'],
  ['applicant', '请问会议有继续教育学分吗？'],
  ['poster', '有，全程签到可获得四个学分。'],
  ['applicant', '病例稿已经发到会务邮箱了，请查收。'],
  ['applicant', '另外，我们科主任也想来听，还有位置吗？'],
  ['applicant', '末班高铁是晚上九点，会议会在七点前结束吗？'],
];

/**
 * The run of messages at the end of each thread matches the unread count in the rows of
 * sampleApplications: application-7 ends with two from the applicant and has two unread for the
 * poster. Change both together.
 */
const threads: Record<string, Thread> = {
  'application-2': [
    ['applicant', 'I would like to bring a small data set on sleep after shingles. Would that fit the summer?'],
    ['poster', 'Very much. How many diaries do you have?'],
    ['poster', 'And could you join a call next Tuesday at eight in the evening, your time?'],
  ],
  'application-7': [
    ['poster', 'Thank you for applying. Which of the two blocks in spring would suit you?'],
    ['applicant', 'The second one, after our night rota has changed.'],
    ['applicant', 'I have also asked my head of department for a letter.'],
  ],
  'application-11': springMeeting,
};

export function addSampleComments(applicationId: string, people: Record<'applicant' | 'poster', string>) {
  // Most applications have no thread, and the empty list makes the loop do nothing for them.
  const thread = threads[applicationId] ?? [];
  thread.forEach(([who, text], index) => {
    // Messages lie three hours apart and the last is three hours old. A thread of three is dated
    // 9, 6 and 3 hours ago, so the order of the array is the order in time.
    const at = Date.now() - (thread.length - index) * 3 * HOUR;
    addComment(applicationId, people[who], text, { at });
  });
}
