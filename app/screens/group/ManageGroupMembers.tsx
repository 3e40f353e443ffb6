/*
 * Lists the applications to join an association and lets them be answered. The list lies in the
 * store under `gId`, so an acceptance dispatched from a row shows up here without being passed
 * along. Accepting happens in place, whereas declining goes through another page, after which the
 * list is loaded again. Answered applications show their outcome and can be swiped away.
 */
import { Text, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { SingleButton } from '../../components/button/SingleButton';
import { ContactListCard } from '../../components/Connection/ContactListCard';
import { ProfilePlaceholder } from '../../components/CustomPlaceholder/ProfilePlaceholder';
import { useForModerators, useOfGroup } from '../../components/Group/groupState';
import { CustomFlatList } from '../../components/List/CustomFlatList';
import { useStoreRequest } from '../../components/LoadedPage/useStoreRequest';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { openScene } from '../../navigations/navigation';
import { useReturn } from '../../navigations/useReturn';
import { BUTTON_THEME } from '../../services/constants/controls';
import { strings } from '../../services/translations';
import type { MemberSummary } from '../../state/connection/memberSummary';
import {
  approveAssociationMemberApplication,
  archiveAssociationMemberApplication,
  getAssociationMemberApplications,
} from '../../state/group/actions';
import { ApplicationMemberStatus } from '../../state/group/groupConstants';
import type { GroupMember, JoinApplication } from '../../state/group/groupDetail';
import { createStyles } from '../../theme/styleSheet';

/** How an application was answered, or the buttons that answer it. */
function Decision({ gId, item }: { gId: string; item: JoinApplication }) {
  useTheme();
  const dispatch = useDispatch();
  // Whatever is not pending counts as answered, and of those just `Approved` reads as accepted.
  // Any other status is shown as declined.
  if (item.Status !== ApplicationMemberStatus.Pending) {
    const isApproved = item.Status === ApplicationMemberStatus.Approved;
    return <Text style={styles.decided}>{isApproved ? strings('group.accepted') : strings('group.declined')}</Text>;
  }
  // The two buttons differ in kind: accepting dispatches right away, while declining changes
  // nothing yet and merely hands the application to `denyAssociation`.
  return (
    <View style={styles.buttons}>
      <SingleButton
        testID="application_accept"
        btnText={strings('group.accept')}
        btnStyle={styles.label}
        onPressBtn={() => dispatch(approveAssociationMemberApplication(item.kqvId, gId))}
      />
      <SingleButton
        testID="application_decline"
        buttonTheme={BUTTON_THEME.default}
        btnText={strings('group.decline')}
        btnStyle={styles.label}
        onPressBtn={() => openScene('denyAssociation', { item, gId })}
      />
    </View>
  );
}

/** Who has asked to join an association. */
export default function ManageGroupMembers({ gId }: { gId: string }) {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  useForModerators(gId);
  const applications = useOfGroup(gId, 'applyMemberList');
  // The same `load` serves refreshing and returning, so both replace the list in the same way and
  // share one `status`.
  const { status, load } = useStoreRequest(() => getAssociationMemberApplications(gId));
  // An application may have been declined on the page above, so the list is fetched again on
  // return.
  useReturn(load);

  // The applications are asked for without `skip` or `take`, so there is no `onEndReached`, and
  // the footer is hidden.
  return (
    <View style={styles.page}>
      <CommonNavBar title={strings('group.membership_applications')} />
      <CustomFlatList
        skeleton={<ProfilePlaceholder animate="fade" itemCount={8} />}
        data={applications}
        status={status}
        hideFooter
        keyExtractor={({ kqvId }) => kqvId}
        onRefresh={load}
        renderItem={({ item, index }) => {
          // The card shows the first petitioner. If the list is missing or empty, an empty object
          // stands in, so that reading its fields does not throw and the application can still be
          // answered.
          const petitioner: Partial<GroupMember> = item.Petitioners?.[0] ?? {};
          // Pending applications cannot be swiped: they have to be answered before they can be
          // archived. The key and the archiving go by the application, while a press on the card
          // goes by the petitioner's `MemberId`.
          return (
            <ContactListCard<Partial<MemberSummary>>
              data={petitioner}
              index={index}
              language={language}
              hasFriendIcon={petitioner.AlreadyFriend}
              action={<Decision gId={gId} item={item} />}
              disableLeftSwipe={item.Status === ApplicationMemberStatus.Pending}
              swipeBtnText={strings('common.del')}
              onSwipeBtnPress={(row) => {
                // Closed first, while the row is still there; archiving may take it out of the
                // list.
                row.closeRow();
                dispatch(archiveAssociationMemberApplication(item, gId));
              }}
              onCardPress={({ MemberId = '' }) => openScene('friendDetail', { id: MemberId })}
            />
          );
        }}
      />
    </View>
  );
}

/**
 * `decided` takes the place of `buttons` in the card, and both keep 16 from the right edge, so the
 * edge does not move when an application is answered.
 */
const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  // One below the other they leave room for what is said of the member.
  buttons: { gap: 16, marginVertical: 12, marginRight: 16 },
  label: { paddingHorizontal: 10 },
  decided: { marginRight: 16, fontSize: 13, color: '$grayDarkFont3' },
});
