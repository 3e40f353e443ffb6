/*
 * Decides which links the member's own page shows, and in what order. Each candidate is either an
 * entry or false, depending on the session, the permissions and the member's counts, and the false
 * ones are filtered out at the end. The theme mode only picks the icons.
 */
import type { EachNavCardProps } from '../../components/Control/EachNavCard';
import type { ThemeMode } from '../../services/constants/theme';
import { isAuthUser, session } from '../../services/session';
import { Images } from '../../theme/images';

type Permissions = Partial<Record<string, boolean>>;
type Entry = Pick<EachNavCardProps, 'name' | 'route' | 'source' | 'alertNum' | 'testID'>;

/**
 * One of the three permissions is enough. Permissions that are absent count as not given.
 */
export const canPostOpportunity = (permissions: Permissions) =>
  Boolean(
    permissions.ManageOpportunity || permissions.ManageOpportunityGlobal || permissions.ManageAffiliationOpportunity,
  );

interface Member {
  permissions: Permissions;
  learningEnabled: boolean;
  /**
   * The link to the institutions needs at least one.
   */
  institutions: number;
  /** How often the member has applied for an opportunity. */
  applications: number;
  /**
   * Numbers for the badges. They don't decide whether an entry is shown, and a zero is passed on
   * as it is.
   */
  unread: { received: number; applied: number; institutions: number };
}

/** What the member's own page leads to. */
export function meEntries(mode: ThemeMode, { permissions, unread, ...member }: Member): Entry[] {
  // This and the next value come from the session, not from the arguments, so the entries have to
  // be computed again after the session changes.
  const isFull = !session.isDemoEnv;
  const isMember = isAuthUser();
  const isOwn = isMember && isFull;
  const canPost = isMember && canPostOpportunity(permissions);
  const { my } = Images;
  // The order here is the order on the page. Without a signed-in member, the demo leaves just
  // feedback and settings; outside the demo, bookmarks, the gift store and the medals come before
  // them, which makes five.
  const entries: (Entry | false)[] = [
    canPost && { name: 'control.post', route: 'post', source: my[`my_published_${mode}`] },
    canPost && {
      name: 'control.received',
      route: 'received',
      source: my[`my_received_${mode}`],
      alertNum: unread.received,
    },
    isMember &&
      member.applications !== 0 && {
        name: 'control.applied',
        route: 'applied',
        source: my[`my_applications_${mode}`],
        alertNum: unread.applied,
      },
    isMember &&
      member.institutions > 0 && {
        name: 'control.myInstitution',
        route: 'groupListPage',
        source: my[`my_institutions_${mode}`],
        alertNum: unread.institutions,
      },
    isOwn &&
      member.learningEnabled && { name: 'control.me_study', route: 'myStudy', source: my[`my_learning_${mode}`] },
    isOwn &&
      Boolean(permissions.NationWideLearnCenter) && {
        name: 'control.residencyBases',
        route: 'residencyBases',
        source: my[`my_residency_bases_${mode}`],
      },
    isOwn &&
      Boolean(permissions.LearnCenter) && {
        name: 'control.manageLearning',
        route: 'learnCenter',
        source: my[`my_learning_center_${mode}`],
        testID: 'manage_learning',
      },
    isFull && { name: 'control.me_bookmark', route: 'bookmark', source: my[`my_bookmarks_${mode}`] },
    isFull && { name: 'point.giftStore', route: 'giftStore', source: my[`point_center_${mode}`] },
    isFull && { name: 'control.my_medal', route: 'myMedal', source: my[`my_medal_${mode}`] },
    { name: 'control.feedback', route: 'appFeedback', source: my[`my_feedback_${mode}`] },
    { name: 'control.setting', route: 'setting', source: my[`my_settings_${mode}`] },
  ];
  // Comparing with false, rather than filtering by Boolean, lets TypeScript see that only entries
  // are left.
  return entries.filter((entry) => entry !== false);
}
