import { View } from 'react-native';
import { VideoCard } from '../../../app/components/Academy/VideoCard';
import { OpportunityPlaceholder } from '../../../app/components/CustomPlaceholder/OpportunityPlaceholder';
import { MedWordListItem } from '../../../app/components/MedicalEnglish/MedWordListItem';
import { OpportunityApplicationCard } from '../../../app/components/Opportunity/OpportunityApplicationCard';
import { useLanguage } from '../../../app/context/useLanguage';
import type { CourseSummary } from '../../../app/state/academy/courseSummary';
import { HOUR } from '../../../app/utils/timeSpans';
import { Shown } from '../Shown';

export const state = { users: { permissions: {} }, medicalEnglish: { audioPlayingLink: '' } };

const live = (startsIn: number) => ({
  BroadCastType: 'Live',
  LiveStartDate: Date.now() + startsIn * HOUR,
  LiveEndDate: Date.now() + (startsIn + 1) * HOUR,
});
const course = (kqvId: string, en: string, zh: string, more: Partial<CourseSummary> = {}): CourseSummary => ({
  kqvId,
  Title: { en, zh },
  PreviewFileName: `${kqvId}.jpg`,
  ViewCount: 1234,
  Files: [{}, {}, {}],
  ...more,
});
const courses = [
  course('ward', 'The first ten minutes of a first visit', '初诊的前十分钟', live(27)),
  course('nerve', 'Questions and answers on neuropathic pain', '神经病理性疼痛答疑', live(-0.5)),
  course('walk', 'From bed to stairs: the first week after a joint replacement, day by day', '从病床到楼梯', live(-9)),
  course('probe', 'Seeing nerves', '看见神经', { Protected: true }),
  course('locked', 'Headache diaries', '头痛日记里的秘密', { RequirePermission: 'HeadacheVideoControl' }),
  course('plain', 'Plain words', '把难懂的结果说明白', { ViewCount: 0, PreviewFileName: '' }),
];

const applicant = (UserId: string, en: string, zh: string) => ({
  UserId,
  MemberId: UserId,
  DisplayName: { en, zh },
  UserType: 'Physician',
  Position: { en: 'Associate chief physician', zh: '副主任医师' },
  Affiliation: { Name: { en: 'Haiyun University Hospital', zh: '海云大学附属医院' } },
});
const applications = [
  {
    kqvId: 'a',
    Applicant: { ...applicant('a', 'Lin Yue', '林悦'), Identities: [{ Type: 'Expert' }] },
    Status: { Name: 'OfferDeclined', DisplayText: { en: 'Invitation Declined', zh: '已婉拒' } },
  },
  {
    kqvId: 'b',
    Applicant: applicant('b', 'Professor Maximiliana Featherstonehaugh-Wolfe', '阿卜杜勒拉赫曼·买买提伊明江'),
    Status: { Name: 'OfferMade', DisplayText: { en: 'Invited', zh: '已邀请' } },
  },
  { kqvId: 'c', Applicant: applicant('c', 'Chen Wei', '陈维'), Status: { Name: 'New', DisplayText: { en: 'New' } } },
];

const row = { padding: 16, marginBottom: 8 };

export default function Learning() {
  const language = useLanguage();
  return (
    <>
      <Shown as="courses: upcoming, live, playback, featured, locked, plain">
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 12 }}>
          {courses.map((item, index) => (
            <VideoCard key={item.kqvId} item={item} language={language} label="kit" index={index} />
          ))}
        </View>
      </Shown>
      <Shown as="words">
        <MedWordListItem
          kqvId="handover"
          index={0}
          Word="handover"
          PhoneticAlphabet="/ˈhændoʊvər/"
          Translation="交班"
          NewsFeedViewCount={1413}
          style={row}
        />
        <MedWordListItem
          kqvId="long"
          index={1}
          Word="pneumonoultramicroscopicsilicovolcanoconiosis"
          PhoneticAlphabet="/ˌnjuːmənoʊˌʌltrəˌmaɪkrəˈskɒpɪk/"
          Translation="火山矽肺病，一种由吸入细微硅酸盐引起的肺病"
          style={row}
        />
      </Shown>
      <Shown as="applications: with and without a tag">
        {applications.map((data) => (
          <OpportunityApplicationCard key={data.kqvId} data={data} language={language} />
        ))}
      </Shown>
      <Shown as="opportunities that are still loading">
        <OpportunityPlaceholder itemCount={2} animate="fade" />
      </Shown>
    </>
  );
}
