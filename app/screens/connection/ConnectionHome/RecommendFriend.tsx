/*
 * Lists the suggested members below whatever the caller passes as `above`, with a skeleton, a
 * heading and an empty state. Data, status and both callbacks come from the caller and are handed
 * straight on to `CustomFlatList`; nothing is fetched here. `above` sits in the list header, so it
 * stays visible while the list is loading or empty.
 */
import type { ReactNode } from 'react';
import { Empty } from '../../../components/Empty/Empty';
import { CustomFlatList } from '../../../components/List/CustomFlatList';
import { ModuleTitle } from '../../../components/ModuleHeader/ModuleTitle';
import { useLanguage } from '../../../context/useLanguage';
import { openScene } from '../../../navigations/navigation';
import { EMPTY_TYPE, LIST_PAGE_STATUS, type ListPageStatus } from '../../../services/constants/lists';
import { Country } from '../../../services/constants/locale';
import { session } from '../../../services/session';
import { strings } from '../../../services/translations';
import type { MemberSummary } from '../../../state/connection/memberSummary';
import { createStyles } from '../../../theme/styleSheet';
import { useImportContact } from '../useImportContact';
import { ConnectionPlaceholder } from './ConnectionPlaceholder';
import { SuggestedMember } from './SuggestedMember';

interface Props {
  /**
   * The heading appears once there are rows, or when the status is FINISH. During a first load it
   * is left out, because the skeleton draws a title line of its own.
   */
  data: MemberSummary[];
  status: ListPageStatus;
  onRefresh: () => void;
  onEndReached: () => void;
  /** Scrolls away with the list. */
  above: ReactNode;
}

/**
 * Has to be unique within `data`, since React tells the rows apart by it.
 */
const idOf = ({ UserId }: MemberSummary) => UserId;

/** People whom the member may know. */
export function RecommendFriend({ above, ...list }: Props) {
  const language = useLanguage();
  // Offered by the empty state where the member's locale is `Country.CN`; for other locales that
  // button opens the contacts list instead.
  const openImport = useImportContact();
  return (
    <CustomFlatList
      {...list}
      keyExtractor={idOf}
      skeleton={<ConnectionPlaceholder />}
      ListHeaderComponent={
        <>
          {above}
          {(list.data.length > 0 || list.status === LIST_PAGE_STATUS.FINISH) && (
            <ModuleTitle titleText={strings('contact.recommend_title')} containerStyle={styles.title} />
          )}
        </>
      }
      ListEmptyComponent={
        <Empty
          type={EMPTY_TYPE.NoFriendSuggests}
          onPress={session.user.locale === Country.CN ? openImport : () => openScene('contactsList', {})}
        />
      }
      renderItem={({ item, index }) => <SuggestedMember member={item} index={index} language={language} />}
    />
  );
}

const styles = createStyles({ title: { marginHorizontal: 16, paddingTop: 16, paddingBottom: 12 } });
