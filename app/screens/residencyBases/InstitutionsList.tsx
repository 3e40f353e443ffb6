/*
 * Lists the training bases of one province, as standings by total time. The province comes in as
 * the State record that its card passed on: its name in the member's language is the title, while
 * its Chinese name selects the bases in the request. Rows are keyed by kqvId, so that id has to be
 * unique within the list.
 */
import { View } from 'react-native';
import { ProfilePlaceholder } from '../../components/CustomPlaceholder/ProfilePlaceholder';
import { CommonList } from '../../components/List/CommonList';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { api } from '../../services/api';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { GroupStanding, ProvinceSummary } from '../../state/uptodate/learningRecords';
import { createStyles } from '../../theme/styleSheet';
import { StandingsCard } from './StandingsCard';

/** The training bases of a province. */
export default function InstitutionsList({ State }: Pick<ProvinceSummary, 'State'>) {
  useTheme();
  const language = useLanguage();
  return (
    <View style={styles.page}>
      <CommonNavBar title={inEitherLanguage(State, language)} />
      <CommonList<GroupStanding>
        skeleton={<ProfilePlaceholder animate="fade" itemCount={8} />}
        requestFunc={api.getGroupStandingsByTotalTime}
        // The server knows provinces by their Chinese names.
        requestParams={{ pageSize: 20, pn: State?.zh }}
        keyExtractor={({ kqvId }) => kqvId}
        renderItem={({ item, index }) => (
          <StandingsCard data={item} index={index} language={language} style={[styles.row, !index && styles.first]} />
        )}
      />
    </View>
  );
}

/**
 * The first row gets its distance as padding, not as margin, so the space above it has the colour
 * of the rows. Only index 0 gets it.
 */
const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  row: { paddingHorizontal: 16, backgroundColor: '$backgroundThirdColor' },
  first: { paddingTop: 20 },
});
