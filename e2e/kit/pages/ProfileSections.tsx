import { View } from 'react-native';
import { CardTitle } from '../../../app/components/CardTitle';
import { Activity } from '../../../app/components/Connection/Activity';
import { ExperiencePlaceholder } from '../../../app/components/CustomPlaceholder/ExperiencePlaceholder';
import { Experience } from '../../../app/components/Profile/Experience';
import { ExperienceCard } from '../../../app/components/Profile/ExperienceCard';
import { ProfessionalArea } from '../../../app/components/Profile/ProfessionalArea';
import { useLanguage } from '../../../app/context/useLanguage';
import { Accomplishment } from '../../../app/screens/profile/Accomplishment';
import { Shown } from '../Shown';

const name = (en: string, zh: string) => ({ en, zh });

export const state = {
  profile: {
    accomplishmentsOf: {
      u1: {
        publicationTotal: 12,
        latestPub: { Info: 'Lin Y, Moreau C. Two questions in place of one: asking about pain at the bedside.' },
        awardTotal: 1,
        latestAward: { AwardName: '优秀带教老师' },
      },
    },
  },
};

const pain = { Name: name('Pain Medicine', '疼痛科') };
const hospital = { Id: 'g1', Name: name('Harbour Hospital', '海港医院') };
const jobs = [
  {
    kqvId: '1',
    Group: hospital,
    Title: name('Attending physician', '主治医师'),
    Department: pain,
    StartDate: Date.UTC(2021, 6),
  },
  {
    kqvId: '2',
    Group: { Name: 'Travelling clinic of the islands' },
    Title: name('Resident', '住院医师'),
    StartDate: Date.UTC(2018, 6),
    EndDate: Date.UTC(2021, 5),
    Url: 'harbour.example/clinic',
  },
  { kqvId: '3', Group: hospital, Department: pain },
  { kqvId: '4', Group: hospital, Department: pain },
];
const schools = [
  {
    kqvId: '5',
    Group: { Name: name('Northern Medical School', '北方医学院') },
    EducationType: { Name: 'School', DisplayText: name('School', '学校教育') },
    Degree: { Name: name('Doctor of Medicine', '医学博士') },
    StartDate: Date.UTC(2008, 8),
    EndDate: Date.UTC(2016, 5),
  },
];
const post = {
  FeedItemId: 'a',
  ActivityType: 'Create',
  CreatedDate: '2021-01-05T08:00:00Z',
  ContentSummary:
    'Small thing that works: I sit down when I ask about anxiety before surgery. Same questions, same two minutes.',
};
const activities = [
  post,
  { ...post, FeedItemId: 'b', EntityType: 'Article', ActivityType: 'Comment', ActivityNote: 'Third drawer.' },
  { ...post, FeedItemId: 'c' },
];
const expertise = name(
  'Chronic back pain, pain after shingles, and pain that keeps people awake.',
  '慢性腰背痛、带状疱疹后神经痛，以及影响睡眠的疼痛。',
);
const press = (record: object) => console.log('pressed', JSON.stringify(record));

export default function ProfileSections() {
  const language = useLanguage();
  return (
    <>
      <Shown as="four positions of one's own; a school of another member; none">
        <View style={{ gap: 12 }}>
          <Experience data={jobs} isProfessions language={language} onPress={press} seeMore={() => press({})} />
          <Experience data={schools} isProfessions={false} language={language} canAdd={false} />
          <Experience data={[]} isProfessions={false} language={language} />
        </View>
      </Shown>
      <Shown as="in a list of one's own">
        <ExperienceCard exp={jobs[1]} isProfessions canAdd showEdit language={language} onPress={() => press({})} />
      </Shown>
      <Shown as="expertise, publications and awards, activity">
        <View style={{ gap: 12 }}>
          <ProfessionalArea data={expertise} isProfessions language={language} onPress={press} />
          <Accomplishment uId="u1" language={language} />
          <Activity data={activities} seeMore={() => press({})} />
        </View>
      </Shown>
      <Shown as="titles with their own look; loading">
        {(['experience', 'education', 'expertise', 'research', 'accomplishment', 'institution'] as const).map(
          (type) => (
            <CardTitle key={type} type={type} title={type} />
          ),
        )}
        <ExperiencePlaceholder />
      </Shown>
    </>
  );
}
