import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { strings } from '../../services/translations';
import type { LearningOverview } from '../../state/uptodate/learningRecords';
import { FontStyles } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { BaseColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { PlaceholderBlock } from '../CustomPlaceholder/Placeholder';
import { LoadedPart } from '../LoadedPage/LoadedPart';
import type { ApiRequest } from '../LoadedPage/useApiRequest';
import { Picture } from '../Picture/Picture';
import { LearnModuleTitle } from './LearnModuleTitle';

function UsageCard({ title, number, children }: { title: string; number?: number; children: ReactNode }) {
  useTheme();
  return (
    <View style={styles.card}>
      <Text style={styles.title}>{title}</Text>
      <Text numberOfLines={1} style={styles.number}>
        {number ?? 0}
        <Text style={styles.unit}> {strings('common.member')}</Text>
      </Text>
      {children}
    </View>
  );
}

/** How many members learned yesterday, against the day before. */
function Change({ percentage = 0 }: { percentage?: number }) {
  useTheme();
  const isUp = percentage > 0;
  const colour = { color: isUp ? BaseColors.rise : BaseColors.down };
  return (
    <>
      <View style={styles.line}>
        <Text style={[styles.strong, percentage !== 0 && colour]}>{Math.abs(percentage)}%</Text>
        {percentage !== 0 && (
          <Picture source={isUp ? Images.learn.rising : Images.learn.falling} style={styles.arrow} />
        )}
      </View>
      <Text style={styles.text}>{strings('study.comparedPrevious')}</Text>
    </>
  );
}

const LearningUsagePlaceholder = () => (
  <View style={styles.row}>
    <PlaceholderBlock style={styles.placeholder} />
    <PlaceholderBlock style={styles.placeholder} />
  </View>
);

interface Props {
  request: ApiRequest<LearningOverview>;
}

/** How many belong to an institution or a department, and how many of them learn. */
export function UsageDetail({ request }: Props) {
  useTheme();
  return (
    <>
      <LearnModuleTitle title={strings('study.usage')} />
      <LoadedPart
        request={request}
        placeholder={<LearningUsagePlaceholder />}
        renderPart={(data) => (
          <View style={styles.row}>
            <UsageCard title={strings('study.total')} number={data.TraineeNumber}>
              <Text style={styles.text}>
                <Text style={styles.strong}>{data.UtdTraineeNumber ?? 0}</Text> {strings('study.useUpToDate')}
              </Text>
            </UsageCard>
            <UsageCard title={strings('study.yesterday')} number={data.LearnedNumberYesterday}>
              <Change percentage={data.ChangePercentage} />
            </UsageCard>
          </View>
        )}
      />
    </>
  );
}

const HEIGHT = 132;
const styles = createStyles({
  row: { flexDirection: 'row', gap: 12 },
  placeholder: { flex: 1, height: HEIGHT, borderRadius: 8, backgroundColor: '$backgroundThirdColor' },
  card: { flex: 1, minHeight: HEIGHT, padding: 14, borderRadius: 8, backgroundColor: '$backgroundThirdColor' },
  title: { fontSize: 14, lineHeight: 20, color: '$grayDarkFont2' },
  number: {
    marginTop: 4,
    marginBottom: 6,
    fontSize: 26,
    lineHeight: 34,
    ...FontStyles.style.bold,
    color: '$fontColor2',
  },
  unit: { fontSize: 12, fontWeight: '400', color: '$grayDarkFont2' },
  line: { flexDirection: 'row', alignItems: 'center' },
  strong: { fontSize: 14, lineHeight: 18, ...FontStyles.style.bold, color: '$grayDarkFont2' },
  text: { fontSize: 12, lineHeight: 18, color: '$grayDarkFont2' },
  arrow: { width: 12, height: 12, marginLeft: 4 },
});
