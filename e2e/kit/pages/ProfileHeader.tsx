import { FriendDetailHeader } from '../../../app/components/Connection/FriendDetailHeader';
import { ProfilePlaceholder } from '../../../app/components/CustomPlaceholder/ProfilePlaceholder';
import { ProfileKolCard } from '../../../app/components/Kol/ProfileKolCard';
import { ProfileSummary } from '../../../app/components/Profile/ProfileSummary';
import { Verified } from '../../../app/components/Profile/Verified';
import { useLanguage } from '../../../app/context/useLanguage';
import { ThemeColors } from '../../../app/theme/palette';
import { View } from 'react-native';
import { Shown } from '../Shown';

export const state = {
  users: {},
  profile: { filterSuggestMemberIds: [] },
  messages: { participants: [] },
};

const name = (en: string, zh: string) => ({ en, zh });
const physician = {
  UserId: 'u1',
  MemberId: 'm1',
  DisplayName: name('Margaret Lin', '林美娟'),
  UserType: 'Physician',
  Status: 'Verified',
  Identities: [{ Type: 'Expert' }],
  MainDegree: { DisplayText: name('MD', '医学博士') },
  OtherDegrees: name('MPH', '公共卫生硕士'),
  Position: name('Chief physician', '主任医师'),
  Affiliation: { Name: name('Harbour Hospital', '海港医院') },
  Specialty: { Name: name('Pain Medicine', '疼痛科') },
  SubSpecialties: [{ Name: name('Headache', '头痛') }, { Name: name('Cancer Pain', '癌痛') }],
  IntroFeedItemId: name('f1', 'f1'),
  Country: name('China', '中国'),
  City: name('Shanghai', '上海'),
};
const longNamed = {
  ...physician,
  DisplayName: name(
    'Maximiliana Theodora Wolfeschlegelstein-Featherstonehaugh',
    '阿卜杜勒拉赫曼·买买提伊明江·吐尔逊尼亚孜·阿不都热合曼',
  ),
  Affiliation: {
    Name: name(
      'The Combined Teaching Hospitals of the Upper and the Lower River Valley and Their Islands',
      '上游与下游河谷及其周边诸岛联合教学医院暨康复医学与疼痛研究中心',
    ),
  },
  RequesteedPending: true,
};

export default function ProfileHeader() {
  const language = useLanguage();
  const summary = { FeedItemNum: 1234, FollowerNum: 12345, FolloweeNum: 8, FriendNum: 0 };
  return (
    <>
      <Shown as="another member, with numbers">
        <FriendDetailHeader data={physician} language={language} />
        <ProfileSummary data={summary} memberId="m1" language={language} />
      </Shown>
      <Shown as="a very long name that asks to be friends; a friend; nothing known">
        <FriendDetailHeader data={longNamed} language={language} />
        <FriendDetailHeader data={{ ...physician, AreFriends: true }} language={language} />
        <FriendDetailHeader data={{ RequesterPending: true }} language={language} />
      </Shown>
      <Shown as="featured content; proof of the identity; loading">
        <ProfileKolCard language={language} onKolFeaturedContentAction={() => console.log('featured')} />
        <View style={{ marginVertical: 12, padding: 12, backgroundColor: ThemeColors.theme }}>
          <Verified data={{ Status: 'PendingVerify' }} />
          <Verified data={{ Status: 'Verified' }} />
        </View>
        <ProfilePlaceholder itemCount={2} />
      </Shown>
    </>
  );
}
