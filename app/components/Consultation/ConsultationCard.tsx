import { memo } from 'react';
import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import { analytics } from '../../services/analytics';
import { strings } from '../../services/translations';
import { CONSULTATION_STATUS, type ConsultationStatus } from '../../state/patientCare/careEnums';
import type { ConsultationRecord } from '../../state/patientCare/consultationRecord';
import { createStyles } from '../../theme/styleSheet';
import { getMsg } from '../../utils/messagePreview';
import { Badge } from '../Badge/Badge';
import { CardFrame } from './CardFrame';

export interface ConsultationCardProps {
  data: ConsultationRecord;
  language: 'en' | 'zh';
}
interface Props extends ConsultationCardProps {
  /** Called once the chat has been opened. */
  onHandler?: () => void;
}

const { InProgress, Complete } = CONSULTATION_STATUS;
const WITH_CHAT: (ConsultationStatus | undefined)[] = [InProgress, Complete];

/** A text consultation. Once accepted it leads to its chat, before and when declined to its page. */
export const ConsultationCard = memo(function ConsultationCard({ data, language, onHandler }: Props) {
  useTheme();
  const { kqvId, Status, Description = '' } = data;
  const open = () => {
    analytics.onWrapperAttrEvent('tap_myConsultations_listItem', Status);
    if (!WITH_CHAT.includes(Status)) return openScene('consultationDetail', { id: kqvId });
    openScene('patientChatRoom', { consultationId: kqvId });
    onHandler?.();
  };
  return (
    <CardFrame data={data} language={language} headline={Description.trim()} onPress={open}>
      <UnreadMessageBox data={data} />
    </CardFrame>
  );
});

function UnreadMessageBox({ data: { UnReadMessagCount = 0, LastMessage } }: Pick<Props, 'data'>) {
  if (!LastMessage || UnReadMessagCount <= 0) return null;
  const { Type, Image, Content } = LastMessage;
  return (
    <View style={styles.box}>
      <Badge containerStyle={styles.dot} />
      <Text style={styles.count}>
        <Text style={styles.number}>{UnReadMessagCount}</Text>
        {strings('patient.consultation_message_tips')}
      </Text>
      <Text numberOfLines={1} style={styles.message}>
        {getMsg({ MessageType: Type, image: Image, text: Content })}
      </Text>
    </View>
  );
}

const styles = createStyles({
  box: {
    marginTop: 12,
    marginHorizontal: 16,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: '$backgroundSecondColor',
  },
  dot: {
    position: 'absolute',
    top: -4,
    right: -4,
    width: 8,
    height: 8,
    padding: 0,
    paddingHorizontal: 0,
    borderRadius: 4,
  },
  count: { fontSize: 13, lineHeight: 18, color: '$grayDarkFont2' },
  number: { color: '$themeColor' },
  message: { marginTop: 2, fontSize: 14, lineHeight: 20, color: '$fontColor2' },
});
