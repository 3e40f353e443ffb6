/*
 * Shows the opening question of a consultation as a card: who asks, the question itself and a few
 * of the pictures. Everything comes from the message, and missing parts drop out instead of
 * leaving gaps. A press on the card opens the consultation, provided that the message carries its
 * id.
 */
import { Text, View } from 'react-native';
import { openScene } from '../../navigations/navigation';
import { config } from '../../services/config';
import { GENDER_TEXT } from '../../services/constants/members';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { createStyles } from '../../theme/styleSheet';
import { getAge } from '../../utils/ages';
import type { CardProps } from '../Chat/rowProps';
import { PreViewImage } from '../ImageViewer/PreViewImage';
import { CareCard } from './CareCard';

/**
 * Further pictures are cut off without a hint on the card. Three of them with two gaps of 8 take 3
 * * 70 + 2 * 8 = 226 in width.
 */
const SHOWN_PICTURES = 3;
/**
 * Used for both the `width` prop and the style of a picture, so the two stay equal.
 */
const PICTURE_WIDTH = 70;

/** What a patient asks a doctor at the beginning of a consultation. */
export function ConsultationMessage(props: CardProps) {
  const { currentMessage, language } = props;
  const { entityId, text, PictureFileNames, DateBucket, user } = currentMessage;
  // Anything but an array counts as no pictures, and the row is then left out together with its
  // margin. The file names serve as React keys, so they have to differ within a message.
  const pictures = Array.isArray(PictureFileNames) ? PictureFileNames.slice(0, SHOWN_PICTURES) : [];
  // A missing user or a gender without an entry in the table gives `undefined`, which the filter
  // below removes.
  const gender = GENDER_TEXT[user?.gender as keyof typeof GENDER_TEXT]?.[language];
  const age = getAge(user?.birthdate);
  // The age is compared with `null` instead of being tested for truth, so that an age of 0 is
  // still shown. If only the age is known, the result is the age text alone, with no space in
  // front.
  const about = [gender, age !== null && strings('patient.num_age', { age })].filter(Boolean).join(' ');
  return (
    <CareCard
      {...props}
      cardStyle={styles.card}
      onPress={() => entityId && openScene('consultationDetail', { id: entityId })}
    >
      <View style={styles.header}>
        <Text numberOfLines={1} style={styles.name}>
          {inEitherLanguage(user?.displayName, language)}
        </Text>
        <Text style={styles.about}>{about}</Text>
      </View>
      <Text numberOfLines={3} style={styles.text}>
        {inEitherLanguage(text, language)}
      </Text>
      {pictures.length > 0 && (
        <View style={styles.pictures}>
          {pictures.map((name) => (
            <PreViewImage
              key={name}
              source={`${config.staticConsultation}${DateBucket}/${name}`}
              width={PICTURE_WIDTH}
              style={styles.picture}
            />
          ))}
        </View>
      )}
    </CareCard>
  );
}

const styles = createStyles({
  card: { padding: 12 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1, fontSize: 16, lineHeight: 22, fontWeight: '500', color: '$fontColor' },
  about: { fontSize: 13, lineHeight: 18, color: '$grayDarkFont3' },
  text: { marginTop: 6, fontSize: 14, lineHeight: 20, color: '$fontColor2' },
  pictures: { flexDirection: 'row', gap: 8, marginTop: 10 },
  picture: { width: PICTURE_WIDTH, height: 53, borderRadius: 4, overflow: 'hidden' },
});
