/*
 * Tells the doctor that the request has gone out to the patient and offers one way on, to the
 * studio. The button and the back press of the phone share the same function, so both end at the
 * same place.
 */
import { Text, View } from 'react-native';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { Picture } from '../../components/Picture/Picture';
import { useTheme } from '../../context/ThemeManager';
import { jumpToScene } from '../../navigations/navigation';
import { useBackPress } from '../../platform/useBackPress';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { StepButton } from './StepPage';

/**
 * Names the scene to go to instead of going one step back, so the steps of the booking that may
 * still lie below are not shown again.
 */
const toStudio = () => jumpToScene('chronicPainStudio');

/** The booking has been sent. There is no way back into it, where it could be sent again. */
export default function EDChooseSuccess() {
  useTheme();
  // Returning true marks the press as handled, as with React Native's BackHandler, so the usual
  // step back does not follow.
  useBackPress(() => {
    toStudio();
    return true;
  });
  // The bar is drawn without its left and right children, which leaves no back button there
  // either.
  return (
    <View style={styles.page}>
      <CommonNavBar title="申请成功" noLeftChild noRightChild />
      <View style={styles.content}>
        <Picture source={Images.chronicPain.edc_success} style={styles.picture} />
        <Text style={styles.text}>您的会诊申请已经发送给患者</Text>
      </View>
      <View style={styles.buttons}>
        <StepButton testID="ed_to_studio" text="返回首页" active onPress={toStudio} />
      </View>
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundThirdColor' },
  content: { flex: 1, alignItems: 'center', paddingTop: 96, paddingHorizontal: 32 },
  picture: { width: 180, height: 160 },
  text: { marginTop: 24, fontSize: 16, lineHeight: 24, textAlign: 'center', color: '$fontColor' },
  buttons: { flexDirection: 'row' },
});
