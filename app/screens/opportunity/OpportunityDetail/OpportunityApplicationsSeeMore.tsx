/*
 * Puts the total number of applications in a heading and draws a card for each of the first ones,
 * up to SHOWN_APPLICATIONS. The rows and the total are passed separately, so the total can be
 * larger than the list that came with it. Pressing a card opens the detail scene for that
 * application.
 */
import { Text, View } from 'react-native';
import { OpportunityApplicationCard } from '../../../components/Opportunity/OpportunityApplicationCard';
import { SeeMoreContainer } from '../../../components/Translate/SeeMoreContainer';
import { useTheme } from '../../../context/ThemeManager';
import { openScene } from '../../../navigations/navigation';
import type { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import type { Application } from '../../../state/opportunity/application';
import { SHOWN_APPLICATIONS } from '../../../state/opportunity/opportunityTypes';
import { FontStyles } from '../../../theme/fonts';
import { createStyles } from '../../../theme/styleSheet';

interface Props {
  data: readonly Application[];
  /**
   * Counts all applications, not just those in `data`. Only a total above SHOWN_APPLICATIONS hands
   * `seeMore` on; an equal total passes undefined.
   */
  total: number;
  language: Language;
  seeMore: () => void;
}

/**
 * Needs nothing from the component, so it stands outside and stays the same function on every
 * render.
 */
const open = ({ kqvId }: Application) => openScene('applyDetail', { applicantId: kqvId });

/** The first who have applied. */
export function OpportunityApplicationsSeeMore({ data, total, language, seeMore }: Props) {
  useTheme();
  return (
    <SeeMoreContainer seeMore={total > SHOWN_APPLICATIONS ? seeMore : undefined}>
      <Text accessibilityRole="header" style={styles.title}>
        {strings('control.applications', { num: total })}
      </Text>
      <View>
        {data.slice(0, SHOWN_APPLICATIONS).map((application) => (
          <OpportunityApplicationCard key={application.kqvId} data={application} language={language} pressCard={open} />
        ))}
      </View>
    </SeeMoreContainer>
  );
}

const styles = createStyles({
  title: {
    ...FontStyles.style.medium,
    paddingTop: 16,
    paddingHorizontal: 16,
    fontSize: 16,
    lineHeight: 22,
    color: '$commonDarkFont2',
  },
});
