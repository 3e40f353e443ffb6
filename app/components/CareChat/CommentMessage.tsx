import { Text, View } from 'react-native';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import type { CardProps } from '../Chat/rowProps';
import { Picture } from '../Picture/Picture';
import { CareCard } from './CareCard';
import { RatingStar } from './RatingStar';

/** How a patient rates a consultation. */
export function CommentMessage(props: CardProps) {
  const { currentMessage, language } = props;
  const done = (
    <View style={[styles.done, language === 'en' && styles.doneInEnglish]}>
      <Text style={styles.doneText}>{strings('patient.finish_comment')}</Text>
    </View>
  );
  return (
    <CareCard {...props} canHold={false} cardStyle={styles.card} below={done}>
      <View style={styles.header}>
        <Picture source={Images.patientCare.icon_comment} style={styles.icon} />
        <Text style={styles.title}>{strings('patient.comment')}</Text>
        <RatingStar score={currentMessage.Score} />
      </View>
      <Text style={styles.text}>{inEitherLanguage(currentMessage.text, language)}</Text>
    </CareCard>
  );
}

const styles = createStyles({
  card: { width: 235 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 12,
    paddingVertical: 10,
    borderBottomWidth: 0.5,
    borderColor: '$borderColor2',
  },
  icon: { width: 18, height: 18, marginRight: 6 },
  title: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: '500', color: '$fontColor' },
  text: { paddingHorizontal: 12, paddingVertical: 10, fontSize: 14, lineHeight: 20, color: '$fontColor2' },
  done: {
    width: 118,
    height: 36,
    marginTop: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: '$bubbleLeftBackground',
  },
  doneInEnglish: { width: 190 },
  doneText: { fontSize: 13, lineHeight: 18, color: '$fontColor2' },
});
