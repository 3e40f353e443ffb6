import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { openScene } from '../../navigations/navigation';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import type { LearningCounts } from '../../state/uptodate/learningRecords';
import { SUMMARY_FIELDS, type SummaryField } from '../../state/uptodate/summaryFields';
import { FontStyles } from '../../theme/fonts';
import { createStyles, styleVariable } from '../../theme/styleSheet';
import { ProgressRing } from '../Charts/ProgressRing';
import { PlaceholderBlock } from '../CustomPlaceholder/Placeholder';
import { LoadedPart } from '../LoadedPage/LoadedPart';
import { useApiRequest } from '../LoadedPage/useApiRequest';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { LearnModuleTitle } from './LearnModuleTitle';
import { unitOf } from './learningUnits';

const STEP_TIME = 30;
const LARGEST_STEP = 0.2;

/** Grows to the goal from where it stands. */
function useGrowing(goal: number) {
  const [grown, setGrown] = useState(0);
  useEffect(() => {
    const timer = setInterval(
      () =>
        setGrown((held) => {
          const next = held + Math.random() * LARGEST_STEP;
          if (next < goal) return next;
          clearInterval(timer);
          return goal;
        }),
      STEP_TIME,
    );
    return () => clearInterval(timer);
  }, [goal]);
  return grown;
}

interface CardProps {
  type: SummaryField;
  number?: number;
  target?: number;
  onPress: () => void;
}

function LearningCard({ type, number = 0, target, onPress }: CardProps) {
  useTheme();
  const { name, color } = SUMMARY_FIELDS[type];
  const label = name[useLanguage()];
  const grown = useGrowing(target ? Math.min(1, number / target) : 0);
  return (
    <PressableOpacity testID={`learning_${type}`} style={styles.card} onPress={onPress}>
      <ProgressRing done={grown} size={30} thickness={6} colour={color} track={styleVariable('$progressBack')} />
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.number}>
        {number.toFixed(1)}
      </Text>
      <Text numberOfLines={1} style={styles.label}>
        {label}
      </Text>
      <Text style={styles.label}>{unitOf(type)}</Text>
    </PressableOpacity>
  );
}

const types = Object.values(SUMMARY_FIELDS).map(({ key }) => key);

const LearningSituationPlaceholder = () => (
  <View style={styles.row}>
    {types.map((type) => (
      <PlaceholderBlock key={type} style={styles.placeholder} />
    ))}
  </View>
);

interface Average {
  groupDaily: LearningCounts;
  target: LearningCounts;
}

/** An average day of this month, of an institution or one of its departments, against the targets. */
export const useAverageDay = (load: () => Promise<LearningCounts[]>) =>
  useApiRequest(async (): Promise<Average> => {
    const [days, target] = await Promise.all([load(), api.getLearningTargets({})]);
    return { groupDaily: days[0] ?? {}, target: target ?? {} };
  });

interface Props {
  request: ReturnType<typeof useAverageDay>;
  gId?: string;
  dId?: string;
}

export function LearnDailyDetail({ request, gId, dId }: Props) {
  useTheme();
  return (
    <>
      <LearnModuleTitle title={strings('study.learning_situation')} desc={strings('study.learning_desc')} />
      <LoadedPart
        request={request}
        placeholder={<LearningSituationPlaceholder />}
        renderPart={({ groupDaily, target }) => (
          <View style={styles.row}>
            {types.map((type) => (
              <LearningCard
                key={type}
                type={type}
                number={groupDaily[type]}
                target={target[type]}
                onPress={() => openScene('learningDetailChart', { dId, gId })}
              />
            ))}
          </View>
        )}
      />
    </>
  );
}

const HEIGHT = 142;
const styles = createStyles({
  row: { flexDirection: 'row', gap: 10 },
  placeholder: { flex: 1, height: HEIGHT, borderRadius: 8, backgroundColor: '$backgroundThirdColor' },
  card: {
    flex: 1,
    alignItems: 'center',
    minHeight: HEIGHT,
    paddingVertical: 14,
    paddingHorizontal: 6,
    borderRadius: 8,
    backgroundColor: '$backgroundThirdColor',
  },
  number: { marginTop: 8, fontSize: 24, lineHeight: 30, ...FontStyles.style.bold, color: '$fontColor2' },
  label: { fontSize: 12, lineHeight: 18, color: '$grayDarkFont2' },
});
