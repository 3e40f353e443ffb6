import { Text, View } from 'react-native';
import { CustomModuleHeader } from '../../components/ModuleHeader/CustomModuleHeader';
import { Picture } from '../../components/Picture/Picture';
import { useTheme } from '../../context/ThemeManager';
import { strings } from '../../services/translations';
import { FontStyles } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { renderCount } from '../../utils/counts';
import { renderHours } from './hours';

interface Props {
  groupNumber: number;
  totalResidentNumber: number;
  allGroupAllTimeTotalTime: number;
}

/** The figures of all training bases in the country. */
export function ResidencyHeader({ groupNumber, totalResidentNumber, allGroupAllTimeTotalTime }: Props) {
  useTheme();
  // A country without a single base is one of which nothing has been told yet.
  const known = (text: string) => (groupNumber ? text : '--');
  const cards = [
    {
      icon: Images.residencyBase.residency_institutions,
      number: known(renderCount(groupNumber)),
      unit: strings('residencyBases.numbers'),
      caption: strings('residencyBases.institutions'),
    },
    {
      icon: Images.residencyBase.residency_members,
      number: known(renderCount(totalResidentNumber)),
      unit: strings('residencyBases.peopleUnit'),
      caption: strings('residencyBases.members'),
    },
    {
      icon: Images.residencyBase.residency_total_learning,
      number: known(renderHours(allGroupAllTimeTotalTime)),
      unit: strings('residencyBases.hours'),
      caption: strings('residencyBases.totalHours'),
    },
  ];
  return (
    <View>
      <CustomModuleHeader title={strings('residencyBases.overview')} titleStyle={styles.title} />
      <View style={styles.row}>
        {cards.map(({ icon, number, unit, caption }) => (
          <View key={caption} style={styles.card}>
            <Picture source={icon} style={styles.icon} />
            <Text numberOfLines={1} style={styles.number}>
              {number}
              <Text style={styles.unit}> {unit}</Text>
            </Text>
            <Text numberOfLines={1} style={styles.caption}>
              {caption}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = createStyles({
  title: { fontSize: 16 },
  row: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 12 },
  card: {
    alignItems: 'center',
    width: '31%',
    paddingVertical: 16,
    paddingHorizontal: 6,
    borderRadius: 8,
    backgroundColor: '$backgroundThirdColor',
  },
  icon: { width: 24, height: 24 },
  number: { marginTop: 8, fontSize: 22, lineHeight: 28, ...FontStyles.style.bold, color: '$fontColor2' },
  unit: { fontSize: 12, fontWeight: '400' },
  caption: { marginTop: 2, fontSize: 12, lineHeight: 18, color: '$grayDarkFont2' },
});
