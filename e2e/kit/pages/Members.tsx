import { useRef } from 'react';
import { Text, View } from 'react-native';
import { Address } from '../../../app/components/Address';
import { AvatarGroup } from '../../../app/components/AvatarGroup';
import { UserDesc } from '../../../app/components/Connection/UserDesc';
import { UserNameWithGroup } from '../../../app/components/Connection/UserNameWithGroup';
import { HeightLightWords } from '../../../app/components/HeightLightWords';
import { InstitutionLogo, type InstitutionLogoHandle } from '../../../app/components/InstitutionLogo';
import { UserAvatar, type UserAvatarHandle } from '../../../app/components/UserAvatar';
import { ViewCount } from '../../../app/components/ViewCount';
import { useLanguage } from '../../../app/context/useLanguage';
import { createStyles } from '../../../app/theme/styleSheet';
import { Shown } from '../Shown';

const physician = {
  UserId: 'u1',
  DisplayName: { en: 'Margaret Lin', zh: '林美娟' },
  UserType: 'Physician',
  Identities: [{ Type: 'Expert' }],
  Position: { en: 'Chief physician', zh: '主任医师' },
  Affiliation: { Name: { en: 'Harbour Hospital, Department of Pain Medicine', zh: '海港医院疼痛科' } },
};
const student = {
  DisplayName: { en: 'Tom Okafor', zh: '欧阳明' },
  UserType: 'Student',
  Education: { Name: { en: 'Northern Medical School', zh: '北方医学院' } },
};
const longNamed = {
  ...physician,
  DisplayName: {
    en: 'Professor Maximiliana Wolfeschlegelsteinhausenbergerdorff-Featherstonehaugh',
    zh: '阿卜杜勒拉赫曼·买买提伊明江·吐尔逊尼亚孜·阿不都热合曼·努尔买买提',
  },
};
const members = ['a', 'b', 'c', 'd', 'e'].map((UserId) => ({ UserId, displayName: physician.DisplayName }));
const place = {
  Country: { en: 'China', zh: '中国' },
  State: { en: 'Zhejiang', zh: '浙江' },
  City: { en: 'Hangzhou', zh: '杭州' },
};

export default function Members() {
  const language = useLanguage();
  const avatar = useRef<UserAvatarHandle>(null);
  const logo = useRef<InstitutionLogoHandle>(null);
  const stored = () => console.log('stored');
  return (
    <>
      <Shown as="avatars by kind; verified; large and verified; not verified; picture that cannot be loaded">
        <View style={styles.row}>
          {['Physician', 'HospitalManagement', 'Pharmacist', 'Recruiter', 'Student', 'Other', 'Visitor'].map((type) => (
            <UserAvatar key={type} avatar={type} type={type} />
          ))}
        </View>
        <View style={styles.row}>
          <UserAvatar avatar="abc" userStatus="Verified" onAvatarPress={() => console.log('pressed')} />
          <UserAvatar avatar="abc" userStatus="Verified" avatarStyle={styles.large} />
          <UserAvatar avatar="abc" showUnVerifiedIcon avatarStyle={styles.large} />
          <UserAvatar avatar="abc" avatarVersion={3} avatarStyle={styles.large} />
          <InstitutionLogo id="i1" />
          <InstitutionLogo id="i1" logoFilename="missing.png" logoVersion={2} />
        </View>
      </Shown>
      <Shown as="pictures to replace; storing them needs the local server">
        <View style={styles.row}>
          <UserAvatar ref={avatar} avatar="u1" updateAvatarData={stored} />
          <Text testID="pick_avatar" style={styles.text} onPress={() => avatar.current?.pickUpImage('openPicker')}>
            Pick
          </Text>
          <Text testID="take_avatar" style={styles.text} onPress={() => avatar.current?.pickUpImage('openCamera')}>
            Take
          </Text>
          <InstitutionLogo ref={logo} id="i1" updateLogoData={stored} />
          <Text testID="pick_logo" style={styles.text} onPress={() => logo.current?.pickUpImage('openPicker')}>
            Pick
          </Text>
        </View>
      </Shown>
      <Shown as="groups">
        <AvatarGroup data={members} moreNumber={12} />
        <AvatarGroup data={members} language={language} />
      </Shown>
      <Shown as="names: expert, student, friend, very long, nothing known">
        <UserDesc data={physician} language={language} />
        <UserDesc data={student} language={language} hasFriendIcon />
        <UserDesc data={longNamed} language={language} />
        <UserDesc data={{ DisplayName: 'No description' }} language={language} />
        <UserNameWithGroup data={physician} language={language} />
      </Shown>
      <Shown as="address, no address, views, marked words">
        <Address data={place} language={language} />
        <Address language={language} showNoAddressText />
        <ViewCount count={12345} />
        <HeightLightWords
          searchWords={['pain', '疼痛']}
          textToHighlight={physician.Affiliation.Name[language]}
          style={styles.text}
        />
      </Shown>
    </>
  );
}

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 12, marginBottom: 12 },
  large: { width: 60, height: 60, borderRadius: 30 },
  text: { color: '$fontColor2' },
});
