import { memo } from 'react';
import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { currentScene, openScene } from '../../navigations/navigation';
import { analytics } from '../../services/analytics';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { FollowUpPlanTemplate } from '../../state/patientCare/followUpPlan';
import { FontStyles } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { Picture } from '../Picture/Picture';
import { holdsControls } from '../Pressable/holdsControls';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { pickPlanPatients } from './pickPlanPatients';

interface Props {
  data: FollowUpPlanTemplate;
  language: Language;
  isFromCareChat?: boolean;
  planId?: string;
  isDark: boolean;
  onSendFollowUpPlanMsg: (template: FollowUpPlanTemplate) => void;
}

/** A follow-up plan that can be sent into a chat, or from the studio given to patients. */
export const FollowUpPlanItem = memo(function FollowUpPlanItem(props: Props) {
  useTheme();
  const { data, language, isFromCareChat, planId, isDark, onSendFollowUpPlanMsg } = props;
  const title = inEitherLanguage(data.Title, language);

  const open = () => {
    analytics.onWrapperAttrEvent('tap_followUpPlan_card', title);
    openScene('followUpPlanDetail', { tId: data.kqvId, planId, isFromCareChat });
  };
  const press = () => {
    if (isFromCareChat) {
      onSendFollowUpPlanMsg(data);
      return;
    }
    analytics.onEvent('num_followUpPlan_sp');
    pickPlanPatients(data, currentScene());
  };
  return (
    <PressableOpacity {...holdsControls} testID={`plan_${data.kqvId}`} opacity={0.7} style={styles.card} onPress={open}>
      <Picture
        source={Images.patientCare.fp_item_card_bg}
        contentFit="cover"
        contentPosition="right"
        style={[styles.ground, isDark && styles.darkGround]}
      />
      <View style={styles.mark} />
      <Text numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      <View style={styles.bottom}>
        <Text numberOfLines={1} style={styles.count}>
          {strings('patient.patient_num')}： {data.UserCount ?? 0} 人
        </Text>
        <PressableOpacity testID={`plan_button_${data.kqvId}`} hitSlop={8} style={styles.button} onPress={press}>
          <Text style={styles.buttonText}>{isFromCareChat ? '发送给患者' : '+ 添加患者'}</Text>
        </PressableOpacity>
      </View>
    </PressableOpacity>
  );
});

const styles = createStyles({
  card: {
    justifyContent: 'space-between',
    height: 120,
    marginTop: 12,
    marginHorizontal: 16,
    padding: 16,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: '$backgroundThirdColor',
  },
  ground: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  darkGround: { opacity: 0.12 },
  mark: { position: 'absolute', top: 20, left: 0, width: 4, height: 14, backgroundColor: '$themeColor' },
  title: { ...FontStyles.style.bold, fontSize: 16, lineHeight: 22, color: '$fontColor' },
  bottom: { flexDirection: 'row', alignItems: 'center' },
  count: { flex: 1, marginRight: 12, fontSize: 13, lineHeight: 18, color: '$commonDarkFont2' },
  button: {
    justifyContent: 'center',
    height: 30,
    paddingHorizontal: 14,
    borderRadius: 15,
    backgroundColor: '$btnTheme',
  },
  buttonText: { fontSize: 13, lineHeight: 18, color: ThemeColors.white },
});
