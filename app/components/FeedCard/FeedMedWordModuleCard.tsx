import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useGuardedPress } from '../../hoc/withPreventDoubleTap';
import { openScene } from '../../navigations/navigation';
import { analytics } from '../../services/analytics';
import { strings } from '../../services/translations';
import type { MedWord } from '../../state/medicalEnglish/medWord';
import { AUDIO_PLAYER_IMG_TYPE, buildAudio } from '../../state/medicalEnglish/medWordConstants';
import { Images } from '../../theme/images';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { Audio } from '../MedicalEnglish/Audio';
import { Picture } from '../Picture/Picture';

const grounds = [
  Images.word.word_home_0,
  Images.word.word_home_1,
  Images.word.word_home_2,
  Images.word.word_home_3,
  Images.word.word_home_4,
  Images.word.word_home_5,
  Images.word.word_home_6,
  Images.word.word_home_7,
  Images.word.word_home_8,
  Images.word.word_home_9,
];

/**
 * Chooses a background by the word's id. Each place uses another part of the id, so that neighbours seldom look alike.
 */
function groundNumber(id: string | undefined, index = 0) {
  const parts = (id || '0').split('-');
  const part = parts[index % parts.length];
  return (part.charCodeAt(part.length - 1) || 0) % grounds.length;
}

/** One of the words between the items of the home feed. */
export const FeedMedWordModuleCard = memo(function FeedMedWordModuleCard({
  data,
  index,
  testID,
}: {
  data: MedWord;
  index?: number;
  testID?: string;
}) {
  useTheme();
  const { kqvId, Word, PhoneticAlphabet = '', Translation = '', Pronunciation } = data;
  const open = useGuardedPress(() => {
    openScene('medWordDetail', { kqvId });
    analytics.onWrapperAttrEvent('tap_feed_med_word_module_card', kqvId);
  });
  return (
    <Pressable testID={testID} accessibilityRole="button" style={styles.card} onPress={() => open()}>
      <View style={styles.word}>
        <Picture source={grounds[groundNumber(kqvId, index)]} contentFit="cover" style={StyleSheet.absoluteFill} />
        <Text numberOfLines={1} style={styles.written}>
          {Word}
        </Text>
        <Text numberOfLines={1} style={styles.meaning}>
          {`${PhoneticAlphabet}  ${Translation}`}
        </Text>
      </View>
      <View style={styles.strip}>
        <Audio
          url={buildAudio(Pronunciation)}
          word={Word}
          audioType={AUDIO_PLAYER_IMG_TYPE.white}
          audioStyle={styles.audio}
          imageStyle={styles.audioIcon}
        />
        <Text numberOfLines={1} style={styles.tips}>
          {strings('medWord.tips')}
        </Text>
      </View>
    </Pressable>
  );
});

const styles = createStyles({
  card: {
    width: 180,
    height: 100,
    marginHorizontal: 6,
    marginBottom: 16,
    borderRadius: 8,
    backgroundColor: '$backgroundFifthColor',
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.08)',
  },
  word: {
    minHeight: 66,
    padding: 12,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    overflow: 'hidden',
  },
  // The grounds are pale in both modes.
  written: { fontSize: 16, lineHeight: 22, fontWeight: '500', color: ThemeColors.black },
  meaning: { marginTop: 2, fontSize: 12, lineHeight: 16, color: ThemeColors.common },
  strip: { flexDirection: 'row', alignItems: 'center', minHeight: 33, paddingHorizontal: 12 },
  audio: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 16,
    height: 16,
    borderRadius: 8,
    backgroundColor: ThemeColors.theme,
  },
  audioIcon: { width: 10, height: 10 },
  tips: { flex: 1, marginLeft: 6, fontSize: 10, lineHeight: 14, color: '$grayDarkFont3' },
});
