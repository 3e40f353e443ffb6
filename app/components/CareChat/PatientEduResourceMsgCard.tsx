/*
 * Shows teaching material for the patient in one of two layouts: a film with a wide cover, or an
 * article with a small picture beside its title. Both share the title and the press handler, which
 * records the press and then opens the scene for that kind. `isCourse` comes from the caller, not
 * from the message, and decides the layout, the event and the scene together.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, Text, View } from 'react-native';
import { openScene } from '../../navigations/navigation';
import { analytics } from '../../services/analytics';
import { config } from '../../services/config';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { Images } from '../../theme/images';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { getVideoTime } from '../../utils/durations';
import type { CardProps } from '../Chat/rowProps';
import { Picture } from '../Picture/Picture';
import { CareCard } from './CareCard';

/**
 * Runs from clear at the top to half black at the bottom, where the white length of the film has
 * to stay readable on a bright cover.
 */
const SHADE = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.5)'] as const;
/**
 * Appended to the address of a film's cover only; the picture of an article is loaded without it.
 */
const RESIZED = '?x-oss-process=image/resize,limit_0,w_250,h_150';
/**
 * Spread into the parameters of both scenes, so the film and the article open with the same
 * restrictions.
 */
const FROM_CHAT = { isFromPatientEdu: true, disableSendToPatient: true };

/** A film; else an article. */
interface Kind {
  /**
   * Left out, it counts as `false` and the card shows an article.
   */
  isCourse?: boolean;
}

/** An article or a film with which the doctor informs the patient. */
export function PatientEduResourceMsgCard({ isCourse = false, ...props }: CardProps & Kind) {
  const { currentMessage, language, isConsultationChat } = props;
  const { entityId = '', text, image, Length } = currentMessage;
  const title = inEitherLanguage(text, language);

  // The event name is built from the kind and the chat: a film in a consultation chat gives
  // `tap_edu_video_c_card`, an article in another chat gives `tap_edu_article_f_card`. Changing a
  // word here changes the names under which presses are recorded. The two scenes also expect the
  // id under different names, `cId` and `FeedItemId`.
  const open = () => {
    const kind = isCourse ? 'video' : 'article';
    analytics.onWrapperAttrEvent(`tap_edu_${kind}_${isConsultationChat ? 'c' : 'f'}_card`, entityId);
    if (isCourse) openScene('courseDetail', { cId: entityId, ...FROM_CHAT });
    else openScene('feedItemDetail', { FeedItemId: entityId, ...FROM_CHAT });
  };

  // The order of the children matters: the cover lies at the bottom, the shade over it, and the
  // play icon and the length on top.
  if (isCourse)
    return (
      <CareCard {...props} onPress={open}>
        <View style={styles.cover}>
          <Picture
            source={`${config.staticVideoPreview}${image}${RESIZED}`}
            contentFit="cover"
            style={StyleSheet.absoluteFill}
          />
          <LinearGradient colors={SHADE} style={StyleSheet.absoluteFill} />
          <Picture source={Images.video.college_courses_play} style={styles.play} />
          <Text style={styles.length}>{getVideoTime(Length)}</Text>
        </View>
        <Text numberOfLines={2} style={[styles.title, styles.courseTitle]}>
          {title}
        </Text>
      </CareCard>
    );
  // Unlike the film, the article passes `canHold={false}` to its card. Its title and label are
  // pushed to the top and bottom of a column at least as high as the 60 of the picture.
  return (
    <CareCard {...props} canHold={false} cardStyle={styles.article} onPress={open}>
      <Picture source={`${config.staticPostImageUrl}${image}`} contentFit="cover" style={styles.picture} />
      <View style={styles.about}>
        <Text numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        <Text numberOfLines={1} style={styles.kind}>
          {strings('chat.patient_education')}
        </Text>
      </View>
    </CareCard>
  );
}

const styles = createStyles({
  cover: { height: 120, alignItems: 'center', justifyContent: 'center', backgroundColor: '$ECECEC' },
  play: { width: 50, height: 50 },
  length: { position: 'absolute', right: 10, bottom: 8, fontSize: 12, lineHeight: 16, color: ThemeColors.white },
  title: { fontSize: 14, lineHeight: 20, color: '$fontColor2' },
  courseTitle: { margin: 12 },
  article: { flexDirection: 'row', gap: 10, padding: 10 },
  picture: { width: 60, height: 60, borderRadius: 4, backgroundColor: '$ECECEC' },
  about: { flex: 1, minHeight: 60, justifyContent: 'space-between' },
  kind: { fontSize: 12, lineHeight: 16, color: '$grayDarkFont3' },
});
