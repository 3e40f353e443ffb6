import { useState } from 'react';
import { Text } from 'react-native';
import { openScene } from '../../navigations/navigation';
import { getLanguage, strings } from '../../services/translations';
import { inEitherLanguage, type NameByLanguage } from '../../services/translations/byLanguage';
import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';
import { CommonButton } from '../button/CommonButton';
import { MaskedModal } from '../Modal/MaskedModal';
import { PopUpCard } from '../Overlay/PopUpCard';
import { popUpStyles } from '../Overlay/popUpStyles';
import type { PopUpProps } from '../Overlay/showPopUp';
import { Medal } from './Medal';

/** What a push message tells of a medal just earned. */
export interface EarnedMedal {
  RecognitionBadgeName?: NameByLanguage;
  RecognitionBadgeLevel?: { IconFileName?: string; Title?: NameByLanguage };
}

export function MedalPop({ modalVisible = false, data, handleClose }: PopUpProps & { data?: EarnedMedal }) {
  const [isOpen, setOpen] = useState(modalVisible);
  const [language] = useState(getLanguage);
  const { RecognitionBadgeName: name, RecognitionBadgeLevel: level } = data ?? {};

  const close = () => {
    handleClose?.();
    setOpen(false);
  };
  const openMedals = () => {
    close();
    openScene('myMedal', { isModal: true });
  };

  return (
    <MaskedModal visible={isOpen} animationType="fade" label={strings('study.congrat_you')}>
      <PopUpCard onClose={close}>
        <Text accessibilityRole="header" style={popUpStyles.title}>
          {strings('study.congrat_you')}
        </Text>
        <Medal fileName={level?.IconFileName} style={styles.medal} />
        <Text numberOfLines={2} style={styles.name}>
          {inEitherLanguage(name, language)}
        </Text>
        <Text numberOfLines={4} style={styles.text}>
          {inEitherLanguage(level?.Title, language)}
        </Text>
        <CommonButton
          testID="medal_pop_button"
          containerStyle={[popUpStyles.button, styles.button]}
          onPress={openMedals}
        >
          {strings('common.views')}
        </CommonButton>
      </PopUpCard>
    </MaskedModal>
  );
}

const styles = createStyles({
  medal: { width: 100, height: 100, marginVertical: 20 },
  name: { fontSize: 16, lineHeight: 22, fontFamily: FontStyles.type.bold, textAlign: 'center', color: '$fontColor2' },
  text: { marginTop: 6, fontSize: 14, lineHeight: 20, textAlign: 'center', color: '$commonDarkFont2' },
  button: { marginTop: 24 },
});
