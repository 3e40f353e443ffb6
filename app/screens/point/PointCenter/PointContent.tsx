import { View } from 'react-native';
import type { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import type { PointTask } from '../../../state/point/pointTypes';
import { createStyles } from '../../../theme/styleSheet';
import { DailyCheckIn } from './DailyCheckIn';
import { TasksList } from './TasksList';

interface Props {
  language: Language;
  /** The server has told how many days there are. */
  streakDaysIsSuccess: boolean;
  cycleDay: number;
  checkInPending: boolean;
  onPressCheckIn: () => void;
  beginnerTasks: PointTask[] | null;
  dailyTasks: PointTask[] | null;
}

/** What earns points: the check-in, and tasks. */
export const PointContent = ({ streakDaysIsSuccess, beginnerTasks, dailyTasks, ...days }: Props) => (
  <View style={styles.content}>
    {streakDaysIsSuccess && <DailyCheckIn {...days} />}
    <TasksList title={strings('point.beginnerTasks')} list={beginnerTasks} language={days.language} />
    <TasksList title={strings('point.dailyTasks')} list={dailyTasks} language={days.language} />
  </View>
);

const styles = createStyles({ content: { paddingBottom: 40, backgroundColor: '$backgroundColor' } });
