/*
 * Lets the member pick a kind from a list and saves it on the press itself, with no separate save
 * button. choose decides whether to close, to save or to ask first; save sends two requests one
 * after the other, asks for the member's institutions again and closes the page. If either request
 * fails, the page stays open.
 */
import { useDispatch, useSelector } from 'react-redux';
import { ChoicePage } from '../../components/Control/ChoicePage';
import { ShowConfirmDialog } from '../../components/ConfirmDialog/ShowConfirmDialog';
import { useLanguage } from '../../context/useLanguage';
import { useScene } from '../../navigations/useScene';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { USER_TYPE, type UserType, UserTypeEnums } from '../../state/accounts/userEnums';
import { getUserInstitutions } from '../../state/group/actions';
import { updateMyAffiliation, updateProfile } from '../../state/profile/actions';
import { getCurrentProfile } from '../../state/profile/selectors';
import { ask } from '../../state/requests';
import type { RootState } from '../../state/rootReducer';
import { useSending } from '../../utils/useSending';
import { PageSelectItem } from './PageSelectItem';

const types = Object.values(USER_TYPE);

/** What the member is. Another kind of member works elsewhere, so hospital, department and position begin anew. */
export default function CurrentUserType() {
  const language = useLanguage();
  const dispatch = useDispatch();
  const { close } = useScene();
  const { UserType: current } = useSelector(getCurrentProfile);
  const { IsModerator, GroupName } = useSelector(({ group }: RootState) => group.userInstitutions.Institution);

  // The && below keeps the second request from going out after a failed first one. The order
  // matters for a retry because choose merely closes for the current type: had the kind been
  // stored first, choosing it again would no longer send the rest.
  const [save] = useSending(async (UserType: UserType) => {
    const changes = { UserType, SubDepartment: {}, Department: {}, Position: {} };
    // The kind is saved last. If only the first request succeeds, the member can choose the kind again.
    const isDone =
      (await ask(dispatch, updateMyAffiliation({ Affiliation: {}, Education: {} }))) === 'done' &&
      (await ask(dispatch, updateProfile(changes))) === 'done';
    if (!isDone) return;
    dispatch(getUserInstitutions());
    close();
  });
  const choose = (type: UserType) => {
    if (type === current) return close();
    // Only a Physician who is a moderator is asked first. A moderator of another kind, or a
    // Physician who is no moderator, has the choice saved straight away.
    if (!IsModerator || current !== UserTypeEnums.Physician) return void save(type);
    // The left button closes the page with the kind unchanged; the right one goes on to the same
    // save as the direct path.
    ShowConfirmDialog.show({
      title: strings('common.alert'),
      message: strings('profile.change_identity_msg', { group: inEitherLanguage(GroupName, language) }),
      onLeftPress: close,
      onRightPress: () => void save(type),
    });
  };

  return (
    <ChoicePage
      bar={{ title: strings('common.identity') }}
      data={types}
      extraData={current}
      renderItem={({ item, index }) => (
        <PageSelectItem
          item={{ item: { DisplayText: item.DisplayText }, index }}
          testID={`user_type_${item.Name}`}
          selectData={current}
          selectDataFilter={(chosen) => chosen === item.Name}
          pressItem={() => choose(item.Name)}
        />
      )}
    />
  );
}
