/*
 * Shows how an application stands, as a dialog over the darkened page. One frame lays out the
 * picture, the close button, the scrolling text and an optional footer, and the two exported cards
 * fill it for their side. The institution's card puts the applicant and the status in the head and
 * has no footer. The applicant's card puts the opportunity there, and its footer follows the
 * status: two buttons for an open offer, a short note for an accepted one, otherwise nothing. No
 * state is kept here; visibility and answers belong to the caller.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { MaskedModal } from '../../../components/Modal/MaskedModal';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { useTheme } from '../../../context/ThemeManager';
import type { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { ApplicationDetail } from '../../../state/opportunity/application';
import { ApplyStatus } from '../../../state/opportunity/opportunityTypes';
import { FontStyles } from '../../../theme/fonts';
import { OpportunityPictures } from '../../../theme/opportunityPictures';
import { ThemeColors } from '../../../theme/palette';
import { createStyles } from '../../../theme/styleSheet';
import { ApplicationBaseInfo } from './ApplicationBaseInfo';
import { ProfileBaseInfoHeader } from './ProfileBaseInfoHeader';
import type { StatusText } from './statusCards';

/**
 * The picture, title and content come in through StatusText, already chosen for the status, so the
 * cards only place them.
 */
interface CardProps extends StatusText {
  modalVisible: boolean;
  data: ApplicationDetail;
  language: Language;
  closeModal: () => void;
}

/**
 * The frame knows nothing of the application: each card turns data and language into a head before
 * it gets here.
 */
interface FrameProps extends Omit<CardProps, 'data' | 'language'> {
  /** Lies over the picture. */
  head: ReactNode;
  /**
   * May also be false, which React draws as nothing; the applicant's card relies on that.
   */
  footer?: ReactNode;
}

/** Only its own buttons close the card, so that a stray tap does not lose the answer to an offer. */
function Frame({ modalVisible, imgSource, cardTitle, content, closeModal, head, footer }: FrameProps) {
  useTheme();
  // The picture comes before the head and fills it, so the head's content is drawn on top. The
  // close button follows both, so it lies above them and can be pressed. The title is drawn only
  // when there is one.
  return (
    <MaskedModal visible={modalVisible} animationType="fade" label={cardTitle} style={styles.mask}>
      <View testID="status_card" style={styles.dialog}>
        <View style={styles.head}>
          <Picture source={imgSource} contentFit="cover" style={StyleSheet.absoluteFill} />
          {head}
        </View>
        <PressableOpacity
          testID="status_card_close"
          accessibilityLabel={strings('common.close')}
          style={styles.close}
          onPress={closeModal}
        >
          <Picture source={OpportunityPictures.close} style={styles.closeIcon} />
        </PressableOpacity>
        <ScrollView style={styles.scroll} contentContainerStyle={styles.body}>
          {cardTitle && <Text style={styles.title}>{cardTitle}</Text>}
          <Text style={styles.content}>{content}</Text>
        </ScrollView>
        {footer}
      </View>
    </MaskedModal>
  );
}

/** How the application stands, for the institution's side. */
export const OfferCard = ({ data, language, ...card }: CardProps) => (
  <Frame
    {...card}
    head={
      <>
        <ProfileBaseInfoHeader data={data.Applicant} language={language} size={50} />
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.status}>
          {inEitherLanguage(data.Status?.DisplayText, language)}
        </Text>
      </>
    }
  />
);

interface HandleProps extends CardProps {
  /**
   * Refuses the offer. Neither this nor the other handler closes the card from here; that is left
   * to the function passed in.
   */
  onLeftPress: () => void;
  /**
   * Accepts the offer.
   */
  onRightPress: () => void;
}

/** The same for the applicant, who answers an offer here. */
export function OfferHandleCard({ onLeftPress, onRightPress, ...card }: HandleProps) {
  // Taken from the card and not from the parameters, so that the rest can be handed to the frame
  // in one piece.
  const { data, language } = card;
  const status = data.Status?.Name;
  // A helper and not a component, as both buttons differ only in id, text and handler. The main
  // one, accept, gets the theme colour.
  const button = (testID: string, text: string, onPress: () => void, isMain?: boolean) => (
    <PressableOpacity testID={testID} style={styles.button} onPress={onPress}>
      <Text style={[styles.buttonText, isMain && styles.main]}>{text}</Text>
    </PressableOpacity>
  );
  // An answer is possible only while the status is OfferMade. After OfferAccepted the same place
  // holds a plain text that cannot be pressed, and for any other status the inner test gives false
  // and the footer stays away.
  return (
    <Frame
      {...card}
      head={<ApplicationBaseInfo data={data} language={language} />}
      footer={
        status === ApplyStatus.OfferMade ? (
          <View style={styles.footer}>
            {button('refuse_offer', strings('common.refuse'), onLeftPress)}
            <View style={styles.between} />
            {button('accept_offer', strings('common.accept'), onRightPress, true)}
          </View>
        ) : (
          status === ApplyStatus.OfferAccepted && (
            <View style={styles.footer}>
              <Text style={[styles.button, styles.accepted]}>{strings('control.accepted')}</Text>
            </View>
          )
        )
      }
    />
  );
}

/**
 * The head keeps 44 free at the right for the close button: an icon of 24 with 10 of padding on
 * both sides, so a long name does not run under it. The dialog grows from 300 to at most 520. The
 * scrolling part shrinks at that limit, so long text scrolls while the footer stays in sight, and
 * it grows when the text is short, which keeps the footer at the bottom.
 */
const styles = createStyles({
  mask: { backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  dialog: {
    width: 325,
    minHeight: 300,
    maxHeight: 520,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: '$backgroundThirdColor',
  },
  head: { minHeight: 154, paddingTop: 22, paddingBottom: 16, paddingLeft: 20, paddingRight: 44 },
  close: { position: 'absolute', top: 0, right: 0, padding: 10 },
  closeIcon: { width: 24, height: 24 },
  status: {
    marginTop: 14,
    ...FontStyles.style.bold,
    fontSize: 28,
    lineHeight: 38,
    color: ThemeColors.white,
    textShadowColor: 'rgba(0, 0, 0, 0.2)',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 3,
  },
  scroll: { flexShrink: 1, flexGrow: 1 },
  body: { padding: 20 },
  title: { marginBottom: 12, ...FontStyles.style.bold, fontSize: 20, lineHeight: 28, color: '$fontColor' },
  content: { fontSize: 14, lineHeight: 22, color: '$fontColor2' },
  footer: { flexDirection: 'row', alignItems: 'center', borderTopWidth: 0.5, borderTopColor: '$borderColor2' },
  between: { width: StyleSheet.hairlineWidth, height: '100%', backgroundColor: '$borderColor2' },
  button: { flex: 1, paddingVertical: 14 },
  buttonText: { fontSize: 16, lineHeight: 22, textAlign: 'center', color: '$grayDarkFont3' },
  main: { color: '$themeColor' },
  accepted: { fontSize: 16, lineHeight: 22, textAlign: 'center', color: '$grayDarkFont3' },
});
