import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, useContext, useEffect, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useTheme } from '../../context/ThemeManager';
import { lightTap } from '../../platform/haptics';
import { playSound } from '../../platform/playSound';
import { analytics } from '../../services/analytics';
import { strings } from '../../services/translations';
import { setAudioPlayingLink } from '../../state/medicalEnglish/actions';
import {
  AUDIO_PLAY_STATUS,
  AUDIO_PLAYER_IMG_TYPE,
  type AudioPlayerImgType,
  type AudioPlayStatus,
} from '../../state/medicalEnglish/medWordConstants';
import type { RootState } from '../../state/rootReducer';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { Picture, type PictureProps } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';

export interface AudioProps {
  url: string;
  /** What is heard, for the statistics: a word, or an example. */
  word?: string;
  sentence?: string;
  audioType?: AudioPlayerImgType;
  containerStyle?: StyleProp<ViewStyle>;
  audioStyle?: StyleProp<ViewStyle>;
  imageStyle?: PictureProps['style'];
  /** Stands beside the picture, and is pressed with it. */
  children?: ReactNode;
}

const { default: idle, init, playing, done } = AUDIO_PLAY_STATUS;
const next = { [idle]: init, [init]: playing, [playing]: done, [done]: init };

/** Stops the sound that is playing, even when another button has the same sound. */
let endHeard: (() => void) | undefined;

function usePlayer(url: string) {
  const dispatch = useDispatch();
  const isAllowed = useSelector(({ medicalEnglish }: RootState) => medicalEnglish.audioPlayingLink === url);
  const [status, setStatus] = useState<AudioPlayStatus>(idle);
  const end = useRef<() => void>(undefined);
  useEffect(() => (isAllowed ? () => end.current?.() : undefined), [isAllowed]);
  // Nobody wants to go on hearing a word whose page another scene covers.
  const scene = useContext(NavigationContext);
  useEffect(() => scene?.addListener('blur', () => end.current?.()), [scene]);

  return {
    status: isAllowed ? status : idle,
    play() {
      endHeard?.();
      dispatch(setAudioPlayingLink(url));
      setStatus(init);
      const stop = playSound(url, {
        onProgress: () => setStatus((current) => next[current]),
        onEnd: () => setStatus(idle),
        // The next press tries it again.
        onError: () => setStatus(idle),
      });
      end.current = endHeard = () => {
        stop();
        setStatus(idle);
      };
    },
  };
}

/** Lets a word or a sentence be heard. Only one sound is heard at a time in the whole application. */
export function Audio({ url, word, sentence, audioType = AUDIO_PLAYER_IMG_TYPE.default, ...looks }: AudioProps) {
  useTheme();
  const { status, play } = usePlayer(url);
  const press = () => {
    lightTap();
    if (status !== idle) return;
    play();
    if (word) analytics.onWrapperAttrEvent('tap_word_pronounce', word);
    if (sentence) analytics.onWrapperAttrEvent('tap_ex_sentences_pronounce', sentence);
  };
  return (
    <PressableOpacity
      testID="audio_button"
      accessibilityLabel={`${strings('medWord.tips')} ${word ?? ''}`.trim()}
      hitSlop={14}
      style={[looks.containerStyle, looks.audioStyle, Boolean(looks.children) && styles.withText]}
      onPress={press}
    >
      <Picture
        source={Images.word[audioType][status === idle ? done : status]}
        style={[styles.icon, looks.imageStyle]}
      />
      {looks.children}
    </PressableOpacity>
  );
}

const styles = createStyles({
  icon: { width: 16, height: 16 },
  withText: { flex: 1, flexDirection: 'row', alignItems: 'center' },
});
