/*
 * Shows the first opportunities of an institution, read from the store. The outer component mounts
 * the inner one if the group reports a number or the store already holds some; the inner one
 * dispatches the request and draws what the store then gives it.
 */
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { OpportunityPlaceholder } from '../../../components/CustomPlaceholder/OpportunityPlaceholder';
import { OpportunityItem } from '../../../components/FeedCard/OpportunityItem';
import { useOfGroup } from '../../../components/Group/groupState';
import { CustomModuleHeader } from '../../../components/ModuleHeader/CustomModuleHeader';
import { useTheme } from '../../../context/ThemeManager';
import { openScene } from '../../../navigations/navigation';
import type { Language } from '../../../services/constants/locale';
import { LIST_PAGE_STATUS } from '../../../services/constants/lists';
import { strings } from '../../../services/translations';
import { getGroupOpportunity } from '../../../state/group/actions';
import type { GroupDetail } from '../../../state/group/groupDetail';
import { createStyles } from '../../../theme/styleSheet';
import { useBeforePaint } from '../../../utils/useBeforePaint';
import { cardStyles } from './cardStyles';

interface Props {
  gId: string;
  group: Partial<GroupDetail>;
  language: Language;
}

/**
 * One number for the size of the request, the cut of the list, the placeholders and the "more"
 * link. The link appears at three items; with two, the card already shows what was found.
 */
const SHOWN = 3;

/** The first one may have been published since the institution was read. */
export function OpportunityCard({ group, ...props }: Props) {
  const isAny = useOfGroup(props.gId, 'groupOpportunity').length > 0;
  return group.OpportunityNumber || isAny ? <Opportunities {...props} /> : null;
}

/** What the institution offers. */
function Opportunities({ gId, language }: Omit<Props, 'group'>) {
  useTheme();
  const dispatch = useDispatch();
  const offered = useOfGroup(gId, 'groupOpportunity').slice(0, SHOWN);
  const status = useOfGroup(gId, 'groupOpportunityStatus');
  // The answer is not used here: it comes back through the two store reads above.
  useBeforePaint(() => void dispatch(getGroupOpportunity({ gId, skip: 0, take: SHOWN })), gId);

  // Placeholders stand in just while there is nothing to show, so a reload leaves items already in
  // the store on screen.
  const isLoading = !offered.length && status === LIST_PAGE_STATUS.LOADING;
  // Nothing found and nothing under way: the card goes, header included.
  if (!offered.length && !isLoading) return null;
  return (
    <View style={cardStyles.card}>
      <CustomModuleHeader
        testID="group_opportunities_more"
        title={strings('opportunity.opportunities')}
        containerStyle={cardStyles.header}
        onPressMore={offered.length >= SHOWN ? () => openScene('groupOpportunityList', { gId }) : undefined}
      />
      <View style={styles.list}>
        {isLoading && <OpportunityPlaceholder animate="fade" itemCount={SHOWN} />}
        {offered.map((opportunity) => (
          <OpportunityItem key={opportunity.kqvId} item={opportunity} language={language} />
        ))}
      </View>
    </View>
  );
}

const styles = createStyles({ list: { gap: 16, paddingHorizontal: 16, paddingBottom: 8 } });
