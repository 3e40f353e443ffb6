import { memo } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';
import { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { Images } from '../../theme/images';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';

interface Props {
  language: Language;
  onKolFeaturedContentAction: () => void;
  style?: StyleProp<ViewStyle>;
}

const BESIDE = 30;

/** Leads from an expert's profile to what is featured of the expert. */
export const ProfileKolCard = memo(function ProfileKolCard({ language, onKolFeaturedContentAction, style }: Props) {
  const width = useWindowDimensions().width - BESIDE;
  const { profile_banner_en, profile_banner_zh } = Images.kol;
  return (
    <PressableOpacity
      testID="featured_content"
      accessibilityLabel={strings('feeds.featured')}
      style={[styles.card, { width }, style]}
      onPress={onKolFeaturedContentAction}
    >
      <Picture
        source={language === Language.EN ? profile_banner_en : profile_banner_zh}
        style={{ width, height: (width * 72) / 345 }}
      />
    </PressableOpacity>
  );
});

const styles = StyleSheet.create({ card: { alignSelf: 'center', marginTop: 12, overflow: 'hidden', borderRadius: 8 } });
