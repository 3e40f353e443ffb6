import { StyleSheet, Text, View } from 'react-native';
import { CommonBanner } from '../../../components/Banner/CommonBanner';
import { MedWordCard } from '../../../components/MedicalEnglish/MedWordCard';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { useTheme } from '../../../context/ThemeManager';
import { openScene } from '../../../navigations/navigation';
import { analytics } from '../../../services/analytics';
import { strings } from '../../../services/translations';
import type { MedWord } from '../../../state/medicalEnglish/medWord';
import { AUDIO_PLAYER_IMG_TYPE } from '../../../state/medicalEnglish/medWordConstants';
import { Images } from '../../../theme/images';
import { ThemeColors } from '../../../theme/palette';
import { createStyles } from '../../../theme/styleSheet';
import { sectionStyles } from './sectionStyles';

const { med_word_bg_0, med_word_bg_1, med_word_bg_2, med_word_bg_3 } = Images.word;
const grounds = [med_word_bg_0, med_word_bg_1, med_word_bg_2, med_word_bg_3];

interface Props {
  words: readonly MedWord[];
  hideRightBtn?: boolean;
}

/** Other words on the same subject. */
export function RelatedWord({ words, hideRightBtn }: Props) {
  useTheme();
  if (!words.length) return null;
  const open = (kqvId: string) => {
    openScene('medWordDetail', { kqvId, hideRightBtn });
    analytics.onWrapperAttrEvent('tap_related_medWord', kqvId);
  };
  return (
    <View style={[sectionStyles.section, styles.section]}>
      <Text accessibilityRole="header" style={[sectionStyles.title, styles.title]}>
        {strings('medWord.related')}
      </Text>
      <CommonBanner
        data={words}
        contentContainerStyle={styles.row}
        renderItem={({ kqvId, Word, PhoneticAlphabet, Translation, Pronunciation }, index) => (
          <PressableOpacity
            key={kqvId}
            testID={`related_word_${index}`}
            accessibilityLabel={Word}
            opacity={0.8}
            style={styles.card}
            onPress={() => open(kqvId)}
          >
            <Picture source={grounds[index % grounds.length]} contentFit="cover" style={StyleSheet.absoluteFill} />
            <MedWordCard
              Word={Word}
              PhoneticAlphabet={PhoneticAlphabet}
              Translation={Translation}
              Pronunciation={Pronunciation}
              showCount={false}
              audioType={AUDIO_PLAYER_IMG_TYPE.white}
              soundWidth={120}
              mrRight={10}
              wordStyle={styles.white}
              soundStyle={styles.white}
              translationStyle={styles.white}
              tipsStyle={styles.white}
            />
          </PressableOpacity>
        )}
      />
    </View>
  );
}

const styles = createStyles({
  section: { paddingHorizontal: 0 },
  title: { marginHorizontal: 16 },
  row: { gap: 12, paddingHorizontal: 16 },
  card: { overflow: 'hidden', width: 249, height: 100, paddingVertical: 10, paddingHorizontal: 16, borderRadius: 8 },
  white: { color: ThemeColors.white },
});
