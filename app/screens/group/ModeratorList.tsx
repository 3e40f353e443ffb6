/*
 * Shows the moderators of one group, with their number against the limit, and lets the member add,
 * open or remove them. The rows come from the store under the group's id, while a store request
 * fills them and reports the status that the list shows. A removal starts with a swipe, passes
 * through a confirmation and only then dispatches an action. The list keeps no copy of its own, so
 * what changes in the store is what changes on the page.
 */
import { Text, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { ShowConfirmDialog } from '../../components/ConfirmDialog/ShowConfirmDialog';
import { ContactListCard } from '../../components/Connection/ContactListCard';
import { ProfilePlaceholder } from '../../components/CustomPlaceholder/ProfilePlaceholder';
import { Empty } from '../../components/Empty/Empty';
import { useForModerators, useOfGroup } from '../../components/Group/groupState';
import { CustomFlatList } from '../../components/List/CustomFlatList';
import { useStoreRequest } from '../../components/LoadedPage/useStoreRequest';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import type { SwipeRowHandle } from '../../components/SwipeComponent/SwipeableRow';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { openScene } from '../../navigations/navigation';
import { EMPTY_TYPE } from '../../services/constants/lists';
import { session } from '../../services/session';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { getModerators, quitModerator, removeModerator } from '../../state/group/actions';
import { ModeratorLength } from '../../state/group/groupConstants';
import type { GroupMember } from '../../state/group/groupDetail';
import { ask } from '../../state/requests';
import { FontStyles } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { useSending } from '../../utils/useSending';

/**
 * MemberId is used only where PubMemberId is null or undefined, so an empty PubMemberId would
 * still be taken as the id.
 */
const open = ({ PubMemberId, MemberId }: GroupMember) => openScene('friendDetail', { id: PubMemberId ?? MemberId });

/** Who looks after the page of an institution. */
export default function ModeratorList({ gId = session.auth.currentGroupId ?? '' }: { gId?: string }) {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  useForModerators(gId);
  // The title's number, the add button and the rows all read this one array, so they agree in
  // every render.
  const moderators = useOfGroup(gId, 'moderatorList');
  // The people of a customer are appointed elsewhere.
  const isCustomer = useOfGroup(gId, 'groupDetail').Classification === 'Customer';
  // This action takes the group's id as rgId, while the two removing actions below take it as
  // RepGroupId. The load that comes back also serves pull to refresh.
  const { status, load } = useStoreRequest(() => getModerators({ rgId: gId }));

  const add = () => openScene('addModerator', { gId });
  // The promise of ask is returned, not dropped, so useSending can follow the request to its end.
  // While it is pending the loading modal covers the page, as the test expects.
  const [remove] = useSending(({ UserId }: GroupMember) => {
    // Members who remove themselves go through quitModerator, which needs just the group; for
    // anybody else removeModerator also has to name the UserId.
    const isOwn = UserId === session.auth.currentUserId;
    return ask(dispatch, isOwn ? quitModerator({ RepGroupId: gId }) : removeModerator({ UserId, RepGroupId: gId }));
  });
  // Nothing is removed here: the row closes and the dialog opens, and the request starts only from
  // the right button. The left button has no handler, so answering no changes nothing.
  const askToRemove = (row: SwipeRowHandle, moderator: GroupMember) => {
    row.closeRow();
    ShowConfirmDialog.show({
      message: strings('group.remove_confirm', { name: inEitherLanguage(moderator.DisplayName, language) }),
      buttonLeftName: strings('common.no'),
      buttonRightName: strings('common.yes'),
      onRightPress: () => void remove(moderator),
    });
  };
  // Spreading false adds no props, so the right button exists only below the limit: with one place
  // left it is shown, and once length equals ModeratorLength it is gone. A customer's page also
  // hides the tip and disables the swipe, which leaves askToRemove without a way in.
  return (
    <View style={styles.page}>
      <CommonNavBar
        renderMiddleNavBar={
          <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
            {strings('group.moderatorTitle')}
            <Text style={styles.count}>
              {` ${strings('group.moderatorTitleNum', { num: moderators.length, maxLength: ModeratorLength })}`}
            </Text>
          </Text>
        }
        {...(moderators.length < ModeratorLength && {
          imageSourceRight: Images.contact.addFriend,
          rightLabel: strings('group.add_moderator'),
          onPressRight: add,
        })}
      />
      {!isCustomer && <Text style={styles.tip}>{strings('group.add_tips')}</Text>}
      <CustomFlatList
        skeleton={<ProfilePlaceholder animate="fade" itemCount={8} />}
        data={moderators}
        status={status}
        hideFooter
        keyExtractor={({ UserId }) => UserId}
        onRefresh={load}
        ListEmptyComponent={<Empty type={EMPTY_TYPE.NoModerator} onPress={add} />}
        renderItem={({ item, index }) => (
          <ContactListCard
            data={item}
            index={index}
            language={language}
            disableLeftSwipe={isCustomer}
            swipeBtnText={strings('common.del')}
            asksItself
            onSwipeBtnPress={askToRemove}
            onCardPress={open}
          />
        )}
      />
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  title: { flex: 1, ...FontStyles.style.bold, fontSize: 18, textAlign: 'center', color: '$fontColor' },
  count: { color: '$themeColor' },
  tip: { paddingVertical: 10, paddingHorizontal: 16, fontSize: 13, lineHeight: 18, color: '$grayDarkFont3' },
});
