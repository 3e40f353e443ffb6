import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { ColleaguesSearchItem } from '../../components/Colleagues/ColleaguesSearchItem';
import { ShowConfirmDialog } from '../../components/ConfirmDialog/ShowConfirmDialog';
import { ContactSearchItem, type MemberSearchProps } from '../../components/Connection/ContactSearchItem';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { SearchSelect } from '../../components/Search/SearchSelect';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { useScene } from '../../navigations/useScene';
import { session } from '../../services/session';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { addModerator } from '../../state/group/actions';
import type { GroupMember } from '../../state/group/groupDetail';
import { ask } from '../../state/requests';
import { createStyles } from '../../theme/styleSheet';
import { useSending } from '../../utils/useSending';

const Search = SearchSelect((member: GroupMember, { language, onClick }: MemberSearchProps<GroupMember>) => {
  const click = () => onClick(member);
  return session.auth.groupClassification === 'Customer'
    ? ColleaguesSearchItem(member, { language, onClick: click })
    : ContactSearchItem({ ...member, Id: member.MemberId }, { language, onClick: click });
});

/** Finds somebody who can look after the page of an institution, too. */
export default function AddModerator({ gId }: { gId: string }) {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  const { close } = useScene();

  const [add] = useSending(async (user: GroupMember) => {
    const request = addModerator({ userId: user.UserId, user, repGroupId: gId });
    if ((await ask(dispatch, request)) === 'done') close();
  });
  const askToAdd = (user: GroupMember) =>
    void ShowConfirmDialog.show({
      message: strings('group.addModerator_confirm', { name: inEitherLanguage(user.DisplayName, language) }),
      onRightPress: () => void add(user),
    });
  return (
    <View style={styles.page}>
      <CommonNavBar title={strings('group.addModerator')} showShadowStyle={false} />
      <Search searchType="ModeratorCandidates" defaultFetch rgId={gId} language={language} onClick={askToAdd} />
    </View>
  );
}

const styles = createStyles({ page: { flex: 1, backgroundColor: '$backgroundColor' } });
