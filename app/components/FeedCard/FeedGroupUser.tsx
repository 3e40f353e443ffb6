import type { ReactNode } from 'react';
import { Pressable, Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useGuardedPress } from '../../hoc/withPreventDoubleTap';
import { openScene } from '../../navigations/navigation';
import type { Language } from '../../services/constants/locale';
import { getNameFromObj } from '../../services/translations/byLanguage';
import type { InstitutionSummary } from '../../state/group/institution';
import { createStyles } from '../../theme/styleSheet';
import { Address } from '../Address';
import { InstitutionLogo } from '../InstitutionLogo';
import type { PictureProps } from '../Picture/Picture';

interface Props {
  institution?: Partial<InstitutionSummary> | null;
  language: Language;
  logoStyle?: PictureProps['style'];
  pressDisabled?: boolean;
  /** Stands below the address. */
  otherComponent?: ReactNode;
}

/** The institution that wrote an item: logo, name and address. A tap opens its page. */
export function FeedGroupUser({ institution, language, logoStyle, pressDisabled, otherComponent }: Props) {
  useTheme();
  const gId = institution?.Id;
  const open = useGuardedPress(() => gId && openScene('groupDetail', { gId }));
  return (
    <Pressable
      testID="feed_group_user"
      accessibilityRole="button"
      disabled={pressDisabled || !gId}
      style={styles.row}
      onPress={() => open()}
    >
      <InstitutionLogo
        id={gId}
        logoFilename={institution?.LogoFilename}
        logoVersion={institution?.LogoVersion}
        logoStyle={[styles.logo, logoStyle]}
        disabled
      />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {getNameFromObj(institution, language)}
        </Text>
        <Address data={institution ?? undefined} language={language} customStyles={[styles.address]} />
        {otherComponent}
      </View>
    </Pressable>
  );
}

const styles = createStyles({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  logo: { width: 30, height: 30, borderRadius: 0 },
  texts: { flex: 1, marginLeft: 10 },
  name: { fontSize: 14, lineHeight: 20, fontWeight: '500', color: '$fontColor2' },
  address: { minHeight: 16, fontSize: 12, lineHeight: 16, color: '$grayDarkFont3' },
});
