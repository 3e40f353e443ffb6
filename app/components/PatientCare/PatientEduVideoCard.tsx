/*
 * Draws one course video as a row: the preview picture, darkened towards the bottom, with a play
 * icon and the running time on top. A press counts the opening and goes to the course scene, while
 * sending passes the course id to the list through onSend. The language is a prop, so a change of
 * it gets past memo and the title is drawn anew.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import { analytics } from '../../services/analytics';
import { config } from '../../services/config';
import type { Language } from '../../services/constants/locale';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { EduVideo } from '../../state/patientCare/eduResources';
import type { EducationTarget } from '../../state/patientCare/sceneParams';
import { Images } from '../../theme/images';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { renderVideoTime } from '../../utils/durations';
import { Picture } from '../Picture/Picture';
import { EduResourceRow } from './EduResourceRow';

interface Props {
  video: EduVideo;
  language: Language;
  target: EducationTarget;
  onSend: (CourseId: string) => void;
}

/**
 * Appended to the address of the preview, so that the image service delivers it at 240 by 136,
 * about twice the 120 by 70 of the cover. The picture then stays sharp on dense screens without
 * loading the full size.
 */
const SIZE = '?x-oss-process=image/resize,limit_0,w_240,h_136';

export const PatientEduVideoCard = memo(function PatientEduVideoCard(props: Props) {
  useTheme();
  const { video, language, target, onSend } = props;
  const { kqvId, Title, PreviewFileName, Files } = video;
  // Files may be missing or empty. The length is then undefined and goes to renderVideoTime as
  // such.
  const length = (Files?.[0] as { Length?: number } | undefined)?.Length;
  const open = () => {
    analytics.onEvent('num_edu_video');
    openScene('courseDetail', { cId: kqvId, isFromPatientEdu: true, ...target });
  };
  return (
    <EduResourceRow id={kqvId} title={inEitherLanguage(Title, language)} onPress={open} onSend={() => onSend(kqvId)}>
      <View style={styles.cover}>
        <Picture
          source={`${config.staticVideoPreview}${PreviewFileName}${SIZE}`}
          contentFit="cover"
          style={StyleSheet.absoluteFill}
        />
        <LinearGradient colors={['transparent', 'rgba(0, 0, 0, 0.5)']} style={StyleSheet.absoluteFill} />
        <Picture source={Images.video.list_play} style={styles.play} />
        <Text style={styles.length}>{renderVideoTime(length)}</Text>
      </View>
    </EduResourceRow>
  );
});

const styles = createStyles({
  cover: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 120,
    height: 70,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: '$backgroundSecondColor',
  },
  play: { width: 28, height: 28 },
  length: { position: 'absolute', right: 6, bottom: 4, fontSize: 11, lineHeight: 15, color: ThemeColors.white },
});
