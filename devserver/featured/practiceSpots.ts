import type { SpotEvent } from '../../app/state/feeds/spotEvent';
import type { Texts } from '../texts';
import { article, banner, entry } from './spotEntries';

const studio = banner('DoctorHandbook');
const report = banner('CareReportSpot');
const topic = (spot: string) => (TagId: string, title: Texts) => entry(spot, TagId, ['tagPageList', { TagId }], title);
const articles = topic('ResourcesClassify');
const videos = topic('PatientCourseCategory');
const forms = topic('SurveyTemplateTab');

/** What editors place where doctors look after their patients. */
export const practiceSpots: Record<string, SpotEvent[]> = {
  DoctorHandbook: [
    studio(
      'calendar-follow-up',
      ['followUpPlan'],
      ['Follow-up made easy', '随访，让计划来提醒'],
      ['Ready plans for twelve conditions', '十二个现成的随访计划'],
    ),
    studio(
      'clinic-first-message',
      article('article-quiet-words'),
      ['Words that calm', '让人安心的话'],
      ['How colleagues answer worried messages', '同行如何回复焦急的留言'],
    ),
    // Leads to a scene that this version of the application does not have.
    studio(
      'phone-hours',
      ['phoneHoursTour'],
      ['Phone hours that fit your week', '安排好电话咨询时间'],
      ['Two slots are a good beginning', '从每周两个时段开始'],
    ),
  ],
  CareReportSpot: [
    report(
      'food-handouts',
      ['patientEduResourceList', { isFromChronicStudio: true }],
      ['A handout for every question', '常见问题，一页说清'],
      ['Send it in two taps', '两步发送给患者'],
    ),
    report(
      'chart-plans',
      ['followUpPlan'],
      ['Who needs a plan?', '谁需要随访计划？'],
      ['Add patients in one go', '批量添加患者'],
    ),
  ],
  ResourcesClassify: [
    articles('back-pain', ['Back and neck', '腰背颈痛']),
    articles('headache', ['Headache', '头痛']),
    articles('neurology', ['Nerve pain', '神经痛']),
    articles('rehabilitation', ['Exercise', '康复运动']),
    articles('polypharmacy', ['Medicines', '用药安全']),
  ],
  SurveyTemplateTab: [
    forms('forms-pain', ['Pain', '疼痛']),
    forms('forms-sleep', ['Sleep', '睡眠']),
    forms('forms-mood', ['Mood', '情绪']),
    forms('forms-daily-life', ['Daily life', '日常活动']),
    forms('forms-medicines', ['Medicines', '用药']),
  ],
  PatientCourseCategory: [
    videos('exercise-videos', ['Exercise', '跟着练']),
    videos('medicine-videos', ['Medicines and visits', '用药与就诊']),
  ],
};
