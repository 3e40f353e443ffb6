/*
 * Shows a sent survey as a card with its title and the time of sending, and a status line below.
 * The status is only displayed: a press opens the survey in either case, with the title already in
 * the reader's language. The look is fixed and does not change with the status as it does on the
 * medication card.
 */
import { Text, View } from 'react-native';
import { openScene } from '../../navigations/navigation';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { formatTime } from '../../utils/datePatterns';
import type { CardProps } from '../Chat/rowProps';
import { Picture } from '../Picture/Picture';
import { CardStatus } from './BottomStatus';
import { CardGround, CareCard } from './CareCard';

/**
 * `as const` keeps this a pair of fixed colours instead of a plain array of strings.
 */
const COLORS = ['#DBF5FF', '#FFFFFF'] as const;

/** A survey that the doctor has sent, and whether the patient has filled it in. */
export function SurveyMessage(props: CardProps) {
  const { currentMessage, language } = props;
  const { entityId, SurveyTitle, SurveyStatus, createdAt } = currentMessage;
  // Worked out once, because both the card and the opened scene show it.
  const title = inEitherLanguage(SurveyTitle, language);
  // Only the exact value `Pending` counts as open. Any other value, and also a missing one, is
  // shown as submitted, so a new status would need a branch of its own here.
  const status =
    SurveyStatus === 'Pending' ? (
      <CardStatus icon={Images.patientCare.pain_triggers} text={strings('chat.pending')} />
    ) : (
      <CardStatus icon={Images.patientCare.consultation_completed} text={strings('chat.submitted')} />
    );
  return (
    <CareCard
      {...props}
      canHold={false}
      below={status}
      onPress={() => openScene('surveyDetail', { title, sId: entityId })}
    >
      <Text style={styles.header}>{strings('patient.survey_title')}</Text>
      <CardGround colors={COLORS}>
        <Picture source={Images.patientCare.survey_card_back} style={styles.picture} />
        <View style={styles.body}>
          <Text numberOfLines={3} style={styles.title}>
            {title}
          </Text>
          <Text numberOfLines={1} style={styles.time}>
            {formatTime(createdAt, 'yyyy.MM.dd hh:mm')}
          </Text>
        </View>
      </CardGround>
    </CareCard>
  );
}

/**
 * The right padding of `body` equals the picture's width of 64, which keeps the text clear of the
 * picture. Change the two together. The header gets its height from the `lineHeight` of 50, not
 * from padding.
 */
const styles = createStyles({
  header: { paddingHorizontal: 12, fontSize: 16, lineHeight: 50, fontWeight: '500', color: '$fontColor' },
  picture: { position: 'absolute', top: 0, bottom: 0, right: 0, width: 64 },
  body: { minHeight: 80, justifyContent: 'space-between', gap: 8, padding: 12, paddingRight: 64 },
  title: { fontSize: 14, lineHeight: 20, color: '$fontColor2' },
  time: { fontSize: 12, lineHeight: 16, color: '$grayDarkFont2' },
});
