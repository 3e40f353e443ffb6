/*
 * Draws one medal of a wall, be it earned or still open, and hands the whole medal back when it is
 * pressed. The two kinds are told apart by the fields they carry, and idOf gives both a common id.
 */
import { Text } from 'react-native';
import { Medal } from '../../../components/Learn/Medal';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import type { Language } from '../../../services/constants/locale';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { EarnedMedal, OpenMedal } from '../../../state/point/pointTypes';
import { createStyles } from '../../../theme/styleSheet';

export type WallMedal = EarnedMedal | OpenMedal;

/**
 * An earned medal and an open one keep their id under different names; the presence of BadgeId
 * decides which is read.
 */
export const idOf = (medal: WallMedal) => ('BadgeId' in medal ? medal.BadgeId : medal.kqvId);

interface Props {
  data: WallMedal;
  language: Language;
  onPressCard: (medal: WallMedal) => void;
}

/** A medal with its name. One that is yet to be earned is pale, and shows its first level. */
export function MedalCard({ data, language, onPressCard }: Props) {
  // No level means not earned: the icon is disabled and the name turns grey.
  const level = 'Level' in data ? data.Level : undefined;
  // Goes before the level when the icon is picked. If the list is missing or empty, the icon of
  // the level is used.
  const first = 'Levels' in data ? data.Levels?.[0] : undefined;
  return (
    <PressableOpacity testID={`medal_${idOf(data)}`} style={styles.medal} onPress={() => onPressCard(data)}>
      <Medal fileName={(first ?? level)?.IconFileName} disable={!level} />
      <Text numberOfLines={2} style={[styles.name, !level && styles.open]}>
        {inEitherLanguage(data.Name, language)}
      </Text>
    </PressableOpacity>
  );
}

const styles = createStyles({
  medal: { width: '33.33%', alignItems: 'center', paddingHorizontal: 4, paddingBottom: 24 },
  name: { marginTop: 10, fontSize: 13, lineHeight: 18, textAlign: 'center', color: '$fontColor2' },
  open: { color: '$grayDarkFont3' },
});
