import { memo } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { ManagementPlanTemplate } from '../../state/patientCare/patientRecords';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { holdsControls } from '../Pressable/holdsControls';
import { PressableOpacity } from '../Pressable/PressableOpacity';

interface Props {
  data: ManagementPlanTemplate;
  language: 'en' | 'zh';
  /** What the button does; without it the button belongs to the card. */
  onSendPlanMsg?: (data: ManagementPlanTemplate) => void;
  /** Whether the plan can be sent from its own page, too. */
  isShowSend?: boolean;
  /** The chat into which that page sends it. */
  currentSessionId?: string;
  btnText?: string;
  /** In place of opening the plan. */
  onPress?: (data: ManagementPlanTemplate) => void;
  onLongPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A paid package that a doctor recommends to a patient. Patients read it in Chinese only. */
export const ManagementPlanCard = memo(function ManagementPlanCard(props: Props) {
  useTheme();
  const { data, language, onSendPlanMsg, isShowSend, currentSessionId, btnText, onPress, onLongPress, containerStyle } =
    props;
  const { TemplateId, Price, OriginalPrice, Duration } = data;
  const title = inEitherLanguage(data.Title, language);
  const note = inEitherLanguage(data.DoctorTitle, language);

  const open = () => {
    if (onPress) onPress(data);
    else openScene('managementPlanDetail', { kqvId: TemplateId, title, isShowSend, currentSessionId });
  };
  const button = <Text style={styles.buttonText}>{btnText || strings('patient.send')}</Text>;

  return (
    <PressableOpacity
      {...holdsControls}
      opacity={1}
      style={[styles.card, containerStyle]}
      onPress={open}
      onLongPress={onLongPress}
    >
      <View style={styles.mark} />
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      {Boolean(note) && (
        <Text numberOfLines={1} style={styles.note}>
          {note}
        </Text>
      )}
      <View style={styles.bottom}>
        <View style={styles.terms}>
          <Text style={styles.term}>
            价格： ¥ {Price || 0}
            {Boolean(OriginalPrice) && '   '}
            {Boolean(OriginalPrice) && <Text style={styles.originalPrice}>¥ {OriginalPrice}</Text>}
          </Text>
          <Text style={styles.term}>周期： {Duration} 天</Text>
        </View>
        {onSendPlanMsg ? (
          <PressableOpacity style={styles.button} onPress={() => onSendPlanMsg(data)}>
            {button}
          </PressableOpacity>
        ) : (
          <View style={styles.button}>{button}</View>
        )}
      </View>
    </PressableOpacity>
  );
});

const styles = createStyles({
  card: { paddingVertical: 20, paddingHorizontal: 16, borderRadius: 10, backgroundColor: '$backgroundThirdColor' },
  mark: { position: 'absolute', top: 23, left: 0, width: 4, height: 14, backgroundColor: '$btnTheme' },
  title: { fontSize: 16, lineHeight: 22, fontWeight: '500', color: '$fontColor' },
  note: { marginTop: 6, fontSize: 13, lineHeight: 18, color: '$grayDarkFont3' },
  bottom: { flexDirection: 'row', alignItems: 'flex-end', marginTop: 20 },
  terms: { flex: 1, marginRight: 12 },
  term: { fontSize: 14, lineHeight: 22, color: '$fontColor2' },
  originalPrice: { fontSize: 12, color: '$grayDarkFont3', textDecorationLine: 'line-through' },
  button: {
    height: 28,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 14,
    backgroundColor: '$btnTheme',
  },
  buttonText: { fontSize: 13, color: ThemeColors.white },
});
