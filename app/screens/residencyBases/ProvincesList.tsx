/*
 * Shows a short selection of provinces under a header that can lead to the full list. The caller
 * loads the data and passes it in with a loading flag; nothing is requested here.
 */
import { View } from 'react-native';
import { CustomModuleHeader } from '../../components/ModuleHeader/CustomModuleHeader';
import { openScene } from '../../navigations/navigation';
import type { Language } from '../../services/constants/locale';
import type { ProvinceSummary } from '../../state/uptodate/learningRecords';
import { createStyles } from '../../theme/styleSheet';
import { ProvincePlaceholder, ProvincesCard } from './ProvincesCard';

/**
 * Both the number of cards and the limit for the link: four provinces show no link, five show four
 * cards and the link.
 */
const SHOWN = 4;

interface Props {
  title: string;
  provinces: readonly ProvinceSummary[];
  provincesLoading: boolean;
  language: Language;
}

/** The first provinces, and the way to all. */
export function ProvincesList({ title, provinces, provincesLoading, language }: Props) {
  // Without provinces the header would stand alone, so nothing is drawn. While loading, it stays
  // above the placeholders.
  if (!provincesLoading && !provinces.length) return null;
  return (
    <View>
      <CustomModuleHeader
        testID="all_provinces"
        title={title}
        titleStyle={styles.title}
        onPressMore={provinces.length > SHOWN ? () => openScene('allProvinces') : undefined}
      />
      <View style={styles.provinces}>
        {provincesLoading && <ProvincePlaceholder />}
        {provinces.slice(0, SHOWN).map((province, index) => (
          <ProvincesCard key={index} data={province} index={index} language={language} />
        ))}
      </View>
    </View>
  );
}

/**
 * Wrapping puts the cards, each 48% wide, two to a row.
 */
const styles = createStyles({
  title: { fontSize: 16 },
  provinces: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', marginTop: 12 },
});
