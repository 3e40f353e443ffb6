/*
 * Shows the menu of things a member can do for an institution, each row leading to a scene and
 * some carrying a number. The rows come from a fixed table, menus. For a customer account the
 * member's role picks the entry; for others the classification or business type of the institution
 * does. The numbers are read from the store, and the count of waiting applications is asked for
 * again through useReturn.
 */
import { ScrollView, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { EachNav } from '../../components/Control/EachNav';
import { useForModerators, useOfGroup } from '../../components/Group/groupState';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import type { SceneKey } from '../../navigations/sceneTable';
import { useReturn } from '../../navigations/useReturn';
import { strings } from '../../services/translations';
import { ColleaguesType } from '../../state/colleagues/colleague';
import { countJoinAssociationApplications } from '../../state/group/actions';
import { GROUP_DETAIL_TYPE } from '../../state/group/groupConstants';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';

interface Entry {
  /**
   * A function, as the table is built once at import while the text has to follow the language at
   * render.
   */
  title: () => string;
  scene: SceneKey;
  /**
   * Names a key of counts in the component; a new badge needs an entry there as well.
   */
  badge?: 'membersWaiting' | 'applicationsUnread';
  /** Stands right below the row above it. */
  isJoined?: boolean;
}

const editPage: Entry = { title: () => strings('group.edit_page'), scene: 'editGroup' };
const moderators: Entry = { title: () => strings('group.add_moderator'), scene: 'moderatorList' };
/**
 * Joined to the row above by a thin border instead of a gap, so it relies on following another
 * entry in its menu.
 */
const members: Entry = { title: () => strings('group.manageMember'), scene: 'groupMemberList', isJoined: true };
const posted: Entry = { title: () => strings('control.post'), scene: 'post' };
const received: Entry = { title: () => strings('control.received'), scene: 'received', badge: 'applicationsUnread' };

/**
 * Partial, because the lookup is by free text: a kind without an entry gives undefined, and the
 * page then shows its title and no rows.
 */
const menus: Partial<Record<string, Entry[]>> = {
  OpenCustomer: [editPage, moderators, members],
  Association: [
    editPage,
    {
      title: () => strings('group.membership_applications'),
      scene: 'manageGroupMembers',
      badge: 'membersWaiting',
    },
    moderators,
    members,
  ],
  Hospital: [editPage, moderators],
  Education: [editPage, moderators],
  Admin: [{ title: () => strings('group.moderators'), scene: 'moderatorList' }, posted, received],
  ExternalPhysician: [posted, received],
};

interface Props {
  gId: string;
  businessType?: string;
  classification?: string;
}

/** What the member can do for an institution whose page the member looks after. */
export default function EditGroupIndex({ gId, businessType = '', classification }: Props) {
  useTheme();
  useLanguage();
  const dispatch = useDispatch();
  // Called with the group's id ahead of the selectors; as a hook it has to run in each render,
  // whatever menu is chosen.
  useForModerators(gId);
  const isCustomer = useSelector(({ auth }: RootState) => auth.groupClassification === 'Customer');
  const role = useSelector(({ users }: RootState) => users.memberRoleInGroup);
  const applicationsUnread = useSelector(({ opportunity }: RootState) => opportunity.receivedUnreadNum.Total);
  useReturn(() => void dispatch(countJoinAssociationApplications(gId)));
  // The keys match the badge names of Entry, which lets a row find its number by counts[badge].
  const counts = { applicationsUnread, membersWaiting: useOfGroup(gId, 'joinAssociationNum') };

  // The classification counts just when it is OpenCustomer, and then beats the business type. With
  // any other, an institution of type 'Hospital' gets the Hospital menu.
  const kind = classification === GROUP_DETAIL_TYPE.OpenCustomer ? classification : businessType;
  // Any role other than Admin, a missing one included, leads to the ExternalPhysician menu, which
  // has no moderator row.
  const ownKind = role === ColleaguesType.Admin ? 'Admin' : 'ExternalPhysician';
  // The scene serves as the React key, so one menu must not list the same scene twice.
  // groupMemberList takes the id as gid, the other scenes as gId; mixing them up would leave the
  // opened page without its id.
  return (
    <View style={styles.page}>
      <CommonNavBar title={isCustomer ? strings('control.admin_protal') : strings('common.edit')} />
      <ScrollView>
        {menus[isCustomer ? ownKind : kind]?.map(({ title, scene, badge, isJoined }) => (
          <EachNav
            key={scene}
            route={scene}
            param={scene === 'groupMemberList' ? { gid: gId } : { gId }}
            alterNum={badge && counts[badge]}
            containerStyle={isJoined ? styles.joined : styles.row}
            contentStyle={styles.content}
          >
            {title()}
          </EachNav>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * joined has a top border in place of the margin of row, while content drops its bottom border, so
 * the line between two joined rows is drawn once.
 */
const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  row: { marginTop: 12 },
  joined: { borderTopWidth: 0.5, borderTopColor: '$borderColor2' },
  content: { minHeight: 50, borderBottomWidth: 0 },
});
