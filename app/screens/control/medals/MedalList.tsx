/*
 * Lays medals out as a wall that wraps, and opens the detail of the one pressed, together with the
 * member whose wall it is.
 */
import { View } from 'react-native';
import { useTheme } from '../../../context/ThemeManager';
import { openScene } from '../../../navigations/navigation';
import type { Language } from '../../../services/constants/locale';
import { createStyles } from '../../../theme/styleSheet';
import { idOf, MedalCard, type WallMedal } from './MedalCard';

interface Props {
  /**
   * The ids are used as React keys, so earned and open medals in one list must not share an id.
   */
  data: WallMedal[];
  language: Language;
  memberId?: string;
}

/** Medals, three to a row. */
export function MedalList({ data, language, memberId }: Props) {
  useTheme();
  return (
    <View style={styles.wall}>
      {data.map((medal) => (
        <MedalCard
          key={idOf(medal)}
          data={medal}
          language={language}
          onPressCard={() => openScene('medalDetail', { bId: idOf(medal), mId: memberId })}
        />
      ))}
    </View>
  );
}

/**
 * Cards are 33.33% wide: three take 99.99% of the row, and a fourth wraps.
 */
const styles = createStyles({ wall: { flexDirection: 'row', flexWrap: 'wrap' } });
