import { View } from 'react-native';
import { GuideList } from '../../components/Guide/GuideList';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useTheme } from '../../context/ThemeManager';
import { withNoInternet } from '../../hoc/withNoInternet';
import type { Language } from '../../services/constants/locale';
import { defaultTake } from '../../state/academy/contentTypes';
import { createStyles } from '../../theme/styleSheet';

interface Params {
  /** The department's tag. */
  kqvId: string;
  title?: string;
  /** In which the title is written; the rows follow the language that the member has chosen. */
  language?: Language;
}

/** The guidelines of a department. */
function GuideItemList({ kqvId, title }: Params) {
  useTheme();
  return (
    <View style={styles.screen}>
      <CommonNavBar title={title} />
      <GuideList TagId={kqvId} pageSize={defaultTake} />
    </View>
  );
}

export default withNoInternet(GuideItemList);

const styles = createStyles({ screen: { flex: 1, backgroundColor: '$backgroundThirdColor' } });
