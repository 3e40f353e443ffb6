/*
 * Shows the doctor's card with a QR code and lets the doctor share it as a picture or save it.
 * Practice data and code are fetched together and merged into one record, from which the card is
 * drawn. Sharing first captures the mounted card through its ref and then hands the picture and
 * the doctor's data to `ShareAction`; saving goes through the same ref. Each button reports its
 * press to the statistics before it acts.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useRef } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { ImmediatelyInvitationBottom } from '../../components/Invite/ImmediatelyInvitationBottom';
import { AntiFixedWidthLine } from '../../components/Line/AntiFixedWidthLine';
import { LoadedPage } from '../../components/LoadedPage/LoadedPage';
import { useApiRequest } from '../../components/LoadedPage/useApiRequest';
import { Picture } from '../../components/Picture/Picture';
import { ShareAction, type ShareActionHandle } from '../../components/ShareAction/ShareAction';
import { type ShotViewHandle, ShotViewWrapper } from '../../components/ShotViewWrapper';
import { loadAvatarImage } from '../../components/loadAvatarImage';
import { useUploadedPicture } from '../../components/useUploadedPicture';
import { analytics } from '../../services/analytics';
import type { EventId } from '../../services/analytics/events';
import { api } from '../../services/api';
import { config } from '../../services/config';
import { SHARE_TYPE } from '../../services/constants/share';
import { OSS_IMAGE_SIZE } from '../../services/constants/uploads';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { DoctorQrCode } from '../../state/chronicPain/practiceInfo';
import { Images } from '../../theme/images';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { useUncoveredSending } from '../../utils/useSending';

/** Patients read Chinese. */
const inChinese = (names: unknown) => inEitherLanguage(names, 'zh');

/**
 * Draws only from `doctor` and takes no language from the screen, so the names on the captured
 * picture do not change with the language of the application.
 */
function Card({ doctor }: { doctor: DoctorQrCode }) {
  const { DisplayName, Title, SubDepartment, Department, Affiliation, AvatarFileName, AvatarVersion, OssPath } = doctor;
  const address = `${config.staticDoctorsUrl}${AvatarFileName}`;
  // The version goes along with the address, under the key `v`, and a loader for this doctor's
  // avatar is passed as well.
  const avatar = useUploadedPicture(address, 'v', AvatarVersion, loadAvatarImage('Physician', doctor.UserId));
  // The narrower department comes first. `||` is used so that an empty name, and not just a
  // missing one, falls back to the wider department.
  const department = inChinese(SubDepartment?.Name) || inChinese(Department?.Name);
  return (
    <View style={styles.card}>
      <Picture {...avatar} contentFit="cover" style={styles.avatar} />
      <Text style={styles.name}>{`${inChinese(DisplayName)}  ${inChinese(Title)}`}</Text>
      <Text style={styles.hospital}>{`${department} | ${inChinese(Affiliation?.Name)}`}</Text>
      <AntiFixedWidthLine lightcolor={ThemeColors.c2Weak} style={styles.line} />
      <Picture
        source={`${config.ossPath}/${OssPath}${OSS_IMAGE_SIZE.DOCTOR_QR_CODE}`}
        accessibilityLabel={strings('patient.myQRCode2')}
        style={styles.code}
      />
    </View>
  );
}
/**
 * The wrapped card has a ref with which it can be captured and saved. It is wrapped once, outside
 * the screen, because a new component type on each render would mount the card again.
 */
const CapturedCard = ShotViewWrapper(Card);

/**
 * Both requests run at the same time, and if either fails, the whole read fails, so no half-filled
 * card is shown. Where both replies have a field of the same name, the value from `code` wins, as
 * it is spread last.
 */
async function readDoctor(): Promise<DoctorQrCode> {
  const [practice, code] = await Promise.all([api.getPracticeInfo(), api.getDoctorQrCode()]);
  return { ...practice, ...code };
}

/** The doctor's card with the code by which patients register; it can be kept as a picture and sent. */
export default function MyQRCode() {
  const request = useApiRequest(readDoctor);
  // Null until the card is mounted, which needs a loaded doctor with a `UserId`. That is why the
  // calls on it use `?.`.
  const card = useRef<ShotViewHandle>(null);
  const sharing = useRef<ShareActionHandle>(null);

  // `way` is the name of the method to call on `ShareAction`, so one function serves both a friend
  // and the circle.
  const [send] = useUncoveredSending(
    async (way: 'redictSendToWeChat' | 'redictSendToWeChatCircle', doctor: DoctorQrCode) => {
      const { UserId, AvatarFileName, DisplayName, Title, Department, SubDepartment, Affiliation } = doctor;
      // Has to finish before the share call, which takes the picture as `data`. Without a mounted
      // card the result is undefined.
      const data = await card.current?.shotRef.capture();
      // Only the fields that describe the doctor are passed on, not the whole record; the id goes
      // separately as `kqvId`.
      const about = { AvatarFileName, DisplayName, Title, Department, SubDepartment, Affiliation };
      sharing.current?.[way]({ data, kqvId: UserId, ...about }, SHARE_TYPE.QuizImage);
    },
  );
  // Reads the ref at the press, not during the render, when the card may not be mounted yet.
  const [save] = useUncoveredSending(async () => card.current?.saveLocal());
  /** Tells the usage statistics of a press, and does what it is for. */
  const counted = (event: EventId, act: () => void) => () => {
    analytics.onEvent(event);
    act();
  };

  return (
    <LoadedPage
      title={strings('patient.myQRCode2')}
      showShadowStyle={false}
      request={request}
      renderPage={(doctor) => (
        <LinearGradient colors={['#D0F5FF', '#F6FDFF']} start={LEFT} end={RIGHT} style={styles.page}>
          <Picture source={Images.patientCare.bg_my_QRCode} contentFit="cover" style={StyleSheet.absoluteFill} />
          <ScrollView contentContainerStyle={styles.scroll}>
            {doctor.UserId && <CapturedCard ref={card} shotViewContainer={styles.shot} doctor={doctor} />}
          </ScrollView>
          <ImmediatelyInvitationBottom
            onShareWeChat={counted('num_invite_patient_friend', () => void send('redictSendToWeChat', doctor))}
            onShareWeChatCircle={counted(
              'num_invite_patient_circle',
              () => void send('redictSendToWeChatCircle', doctor),
            )}
            saveLocal={counted('num_save_invite_patient', () => void save())}
          />
          <ShareAction ref={sharing} />
        </LinearGradient>
      )}
    />
  );
}

/**
 * Gradient points are fractions of the area. With the same `y` in both, the colour runs straight
 * from left to right. They may stand below the component because it reads them only when it
 * renders, after the module has been evaluated.
 */
const LEFT = { x: 0, y: 0 };
const RIGHT = { x: 1, y: 0 };

// The card is printed and sent: it looks the same in both modes.
const styles = createStyles({
  page: { flex: 1 },
  scroll: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  shot: { borderRadius: 16 },
  card: {
    alignItems: 'center',
    width: 300,
    paddingHorizontal: 20,
    paddingVertical: 28,
    borderRadius: 16,
    backgroundColor: ThemeColors.white,
  },
  avatar: { width: 64, height: 64, borderRadius: 32 },
  name: {
    marginTop: 12,
    fontSize: 18,
    lineHeight: 26,
    fontWeight: '500',
    textAlign: 'center',
    color: ThemeColors.black,
  },
  hospital: { marginTop: 4, fontSize: 14, lineHeight: 20, textAlign: 'center', color: ThemeColors.common },
  line: { alignSelf: 'stretch', height: 1, marginVertical: 20 },
  code: { width: 220, height: 220 },
});
