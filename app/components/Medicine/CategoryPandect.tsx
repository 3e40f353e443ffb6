import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import { analytics } from '../../services/analytics';
import { strings } from '../../services/translations';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { IntroductionCard } from './IntroductionCard';

interface Props {
  title?: string;
  /** What is to be said of all medicines of the category. */
  pandect?: string;
  /** Nothing shall lead away from the rows. */
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The way to the general introduction of a category. */
export function CategoryPandect({ title, pandect, disabled, style }: Props) {
  useTheme();
  if (!pandect || disabled) return <View style={[styles.gap, style]} />;
  const open = () => {
    openScene('medicinePandect', { title, pandect });
    analytics.onWrapperAttrEvent('tap_medicine_pandect', title);
  };
  return (
    <View style={style}>
      <IntroductionCard
        testID="medicine_pandect"
        title={strings('medicine.pandect')}
        icon={Images.medicine.pandect}
        text={pandect}
        onPress={open}
      />
    </View>
  );
}

const styles = createStyles({ gap: { height: 8 } });
