import { ScrollView, Text, View } from 'react-native';
import { useStore } from 'react-redux';
import { SingleButton } from '../../../components/button/SingleButton';
import { ProfilePlaceholder } from '../../../components/CustomPlaceholder/ProfilePlaceholder';
import { LoadedPage } from '../../../components/LoadedPage/LoadedPage';
import { useApiRequest } from '../../../components/LoadedPage/useApiRequest';
import { AdditionalUserDesc } from '../../../components/Profile/AdditionalUserDesc';
import { ProfileSummary } from '../../../components/Profile/ProfileSummary';
import { InviteAction } from '../../../components/ShareAction/InviteAction';
import { UserAvatar } from '../../../components/UserAvatar';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { api } from '../../../services/api';
import { strings } from '../../../services/translations';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import { getOwnSummary } from '../../../state/accounts/ownSummary';
import type { StagedUserProfile } from '../../../state/connection/serverRequests';
import type { RootState } from '../../../state/rootReducer';
import { FontStyles } from '../../../theme/fonts';
import { createStyles } from '../../../theme/styleSheet';
import { showError, showRootToast } from '../../../utils/rootToast';
import { askForEmail } from './askForEmail';

const NOTHING_YET = { FollowerNum: 0, FolloweeNum: 0, FriendNum: 0 };

const sendEmail = (StagedUserId: string) => (Email: string) =>
  void api.inviteUserByEmail({ Email, StagedUserId }).then(() => showRootToast(strings('common.sended')), showError);

function Person({ person }: { person: StagedUserProfile }) {
  useTheme();
  const language = useLanguage();
  const { getState } = useStore<RootState>();
  const { kqvId, Taxonomy1, Affiliation, Country } = person;
  const invite = () => {
    const CurrentUserName = getOwnSummary(getState()).DisplayName;
    InviteAction.onShare({ ...person, CurrentUserName }, () => askForEmail(sendEmail(kqvId)));
  };
  const place = { ...person, Country: typeof Country === 'string' ? { en: Country, zh: Country } : Country };
  return (
    <ScrollView>
      <View style={styles.card}>
        <UserAvatar
          avatar={kqvId}
          avatarVersion={person.AvatarVersion}
          userStatus={person.Status}
          type={person.UserType}
          avatarStyle={styles.avatar}
        />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.name}>
            {inEitherLanguage(person.DisplayName, language)}
          </Text>
          <Text numberOfLines={2} style={styles.description}>
            {Taxonomy1 ? Taxonomy1.Classification : Affiliation}
          </Text>
          <AdditionalUserDesc data={place} language={language} customStyles={{ icon: styles.hidden }} />
          <SingleButton
            testID="invite"
            btnText={strings('contact.invite_join')}
            btnContainerStyle={styles.invite}
            onPressBtn={invite}
          />
          <Text style={styles.note}>{strings('contact.invite_notes')}</Text>
        </View>
      </View>
      <ProfileSummary
        data={NOTHING_YET}
        memberId={person.MemberId}
        userId={kqvId}
        language={language}
        cardContainerStyle={styles.counters}
      />
      <Text style={styles.empty}>{strings('contact.noInfoTip')}</Text>
    </ScrollView>
  );
}

/** Somebody who is known but has not joined, and can be invited. */
export default function StagedUserDetail({ id }: { id: string }) {
  useTheme();
  useLanguage();
  const request = useApiRequest(() => api.getStagedUserProfile({ Id: id }), id);
  return (
    <LoadedPage
      title={strings('contact.detail')}
      request={request}
      placeholder={<ProfilePlaceholder animate="fade" itemCount={5} />}
      renderPage={(person) => <Person person={person} />}
    />
  );
}

const styles = createStyles({
  card: { flexDirection: 'row', padding: 20, backgroundColor: '$backgroundThirdColor' },
  avatar: { width: 60, height: 60, borderRadius: 30 },
  texts: { flex: 1, marginLeft: 16 },
  name: { ...FontStyles.style.bold, fontSize: 18, lineHeight: 25, color: '$fontColor2' },
  description: { marginTop: 4, marginBottom: 4, fontSize: 13, lineHeight: 18, color: '$grayDarkFont3' },
  hidden: { display: 'none' },
  invite: { alignSelf: 'flex-start', width: 120, height: 34, marginTop: 16 },
  note: { marginTop: 10, fontSize: 12, lineHeight: 17, color: '$grayDarkFont3' },
  counters: { backgroundColor: '$backgroundThirdColor' },
  empty: {
    marginTop: 80,
    paddingHorizontal: 40,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: '$grayDarkFont3',
  },
});
