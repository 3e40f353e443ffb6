import { Text, View } from 'react-native';
import { Medal } from '../../../components/Learn/Medal';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { useTheme } from '../../../context/ThemeManager';
import { openScene } from '../../../navigations/navigation';
import type { Language } from '../../../services/constants/locale';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { EarnedMedal, OpenMedal } from '../../../state/point/pointTypes';
import { createStyles } from '../../../theme/styleSheet';

export type WallMedal = EarnedMedal | OpenMedal;

const idOf = (medal: WallMedal) => ('BadgeId' in medal ? medal.BadgeId : medal.kqvId);

interface Props {
  data: WallMedal[];
  language: Language;
  memberId?: string;
}

/** Medals, three to a row; those yet to be earned are pale, and show their first level. */
export function MedalList({ data, language, memberId }: Props) {
  useTheme();
  return (
    <View style={styles.wall}>
      {data.map((medal) => {
        const level = 'Level' in medal ? medal.Level : undefined;
        const first = 'Levels' in medal ? medal.Levels?.[0] : undefined;
        const bId = idOf(medal);
        return (
          <PressableOpacity
            key={bId}
            testID={`medal_${bId}`}
            style={styles.medal}
            onPress={() => openScene('medalDetail', { bId, mId: memberId })}
          >
            <Medal fileName={(first ?? level)?.IconFileName} disable={!level} />
            <Text numberOfLines={2} style={[styles.name, !level && styles.open]}>
              {inEitherLanguage(medal.Name, language)}
            </Text>
          </PressableOpacity>
        );
      })}
    </View>
  );
}

const styles = createStyles({
  wall: { flexDirection: 'row', flexWrap: 'wrap' },
  medal: { width: '33.33%', alignItems: 'center', paddingHorizontal: 4, paddingBottom: 24 },
  name: { marginTop: 10, fontSize: 13, lineHeight: 18, textAlign: 'center', color: '$fontColor2' },
  open: { color: '$grayDarkFont3' },
});
