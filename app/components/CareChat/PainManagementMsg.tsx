/*
 * Shows a recommended package inside a box with a heading. The message's fields are first renamed
 * to the shape that `ManagementPlanCard` takes. The box and the inner card share the same two
 * handlers, so a press or a long press does the same wherever it lands.
 */
import { Text } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { createStyles } from '../../theme/styleSheet';
import { BaseMessageAvatar } from '../Chat/BaseMessageAvatar';
import type { CardProps } from '../Chat/rowProps';
import { ManagementPlanCard } from '../PatientCare/ManagementPlanCard';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { cardLook } from './CareCard';

/** A paid package that the doctor has recommended to the patient. */
export function PainManagementMsg(props: CardProps) {
  useTheme();
  const { currentMessage, language, onBubbleLongPress } = props;
  const { entityId = '', Title, Price, OriginalPrice, PromoNote, duration } = currentMessage;
  // The names differ between the two sides: `PromoNote` fills `DoctorTitle`, `entityId` fills
  // `TemplateId`, and `duration` changes its capital. A field added to the card has to be mapped
  // here as well.
  const plan = { TemplateId: entityId, Title, Price, OriginalPrice, DoctorTitle: PromoNote, Duration: duration };
  // The scene gets a title already in the reader's language, while the card gets the raw `Title`
  // along with `language`.
  const open = () =>
    openScene('managementPlanDetail', {
      kqvId: entityId,
      title: inEitherLanguage(Title, language),
      isShowSend: false,
    });
  // Wrapped so that the handler receives the message instead of the press event.
  const openMenu = () => onBubbleLongPress(currentMessage);
  // The inner card takes the touches on itself; the outer pressable catches those on the heading
  // and the padding. It is hidden from focus so that one package does not appear as two controls.
  return (
    <BaseMessageAvatar {...props} showUserAvatar={false}>
      {/* Keyboards and screen readers open the package by its card. */}
      <PressableOpacity
        accessible={false}
        accessibilityRole="none"
        tabIndex={-1}
        opacity={1}
        style={[cardLook.box, styles.box]}
        onPress={open}
        onLongPress={openMenu}
      >
        <Text style={styles.heading}>{strings('patient.pain_management_msg')}</Text>
        <ManagementPlanCard
          data={plan}
          language={language}
          btnText="了解详情"
          containerStyle={styles.plan}
          onPress={open}
          onLongPress={openMenu}
        />
      </PressableOpacity>
    </BaseMessageAvatar>
  );
}

const styles = createStyles({
  box: { gap: 12, padding: 12 },
  heading: { fontSize: 14, lineHeight: 20, color: '$fontColor2' },
  plan: { backgroundColor: '$f7AndThirdColor' },
});
