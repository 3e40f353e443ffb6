import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { DialogBox } from '../../../components/ConfirmDialog/DialogBox';
import { useTheme } from '../../../context/ThemeManager';
import { isGoogle } from '../../../services/device';
import { strings } from '../../../services/translations';
import { createStyles } from '../../../theme/styleSheet';
import { LegalLink } from './LegalLink';

interface Props {
  onPressAgree: () => void;
  onPressRefuse: () => void;
}

/**
 * Asks for consent to the agreement and the privacy policy before anything else. It is no modal window, which would
 * cover the two pages that its links open.
 */
export function PolicyDialog({ onPressAgree, onPressRefuse }: Props) {
  useTheme();
  return (
    <View testID="policy_dialog" role="dialog" aria-modal accessibilityViewIsModal style={styles.cover}>
      <DialogBox
        title={strings('login.policy_title')}
        style={styles.box}
        buttons={[
          { text: strings('common.refuse'), quiet: true, testID: 'policy_refuse', onPress: onPressRefuse },
          { text: strings('common.agree'), testID: 'policy_agree', onPress: onPressAgree },
        ]}
      >
        <ScrollView style={styles.scroll}>
          <Text style={styles.text}>
            {strings('login.policy_dialog_text')}
            <LegalLink scene="agreement">{strings('login.terms')}</LegalLink>
            {` ${strings('login.and')} `}
            <LegalLink scene="privacy">{strings('login.policy')}</LegalLink>
            {strings('login.policy_dialog_text2')}
          </Text>
          {isGoogle && <Text style={[styles.text, styles.shareKit]}>{strings('login.um_share_info')}</Text>}
        </ScrollView>
      </DialogBox>
    </View>
  );
}

const styles = createStyles({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  box: { maxHeight: '70%' },
  scroll: { flexGrow: 0, flexShrink: 1, marginBottom: 16 },
  text: { paddingHorizontal: 20, fontSize: 14, lineHeight: 22, color: '$commonDarkFont2' },
  shareKit: { marginTop: 12, color: '$btnTheme' },
});
