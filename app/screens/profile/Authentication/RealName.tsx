/*
 * Lets a member hand in pictures of an identity card and see how far the review has come.
 * usePapers holds the pictures and whether they changed; the store supplies the review status, the
 * last reject reason and the lock on editing. From these the page works out which text to show,
 * whether the pictures can be edited and whether the button is enabled. A submission goes from the
 * button through a confirm dialog to an upload, and the resulting file names are then sent with
 * updateCertificateData.
 */
import { useEffect } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { AuthProgress } from '../../../components/Authentication/AuthProgress';
import { paperStyles } from '../../../components/Authentication/paperStyles';
import {
  getProgressIndex,
  getVerifyReasonText,
  isOpenForPapers,
  reviewStatus,
} from '../../../components/Authentication/review';
import type { Description } from '../../../components/Authentication/StaticDescription';
import { SubmitButton } from '../../../components/Authentication/SubmitButton';
import { ShowConfirmDialog } from '../../../components/ConfirmDialog/ShowConfirmDialog';
import { SavingCover } from '../../../components/Form/SavingCover';
import { UploadField } from '../../../components/Form/UploadField';
import type { TabPageProps } from '../../../components/ScrollableTabView/TabViewNavbar';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { strings } from '../../../services/translations';
import { VerifyStatusEnums } from '../../../state/accounts/userEnums';
import { updateCertificateData } from '../../../state/profile/actions';
import { getCurrentProfile } from '../../../state/profile/selectors';
import { ask } from '../../../state/requests';
import type { RootState } from '../../../state/rootReducer';
import { commonStyles } from '../../../theme/commonStyles';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import { useUncoveredSending } from '../../../utils/useSending';
import { usePapers } from './usePapers';

/**
 * Upper limit for the upload field and the number in the hint below it. It is no minimum:
 * isMissing is false from the first picture on, so one added picture already satisfies canSubmit.
 */
const SIDES = 2;
const { PendingVerify, Verified, Failed } = VerifyStatusEnums;

/** The member's identity, proven by both sides of the identity card. */
export function RealName({ data: tellChanged }: TabPageProps<(hasChanged: boolean) => void>) {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  const { Status, LastRejectReason, CertFilenames } = useSelector(getCurrentProfile);
  const isLocked = useSelector(({ users }: RootState) => Boolean(users.DisableAffiliationEdit));
  const isSubmitting = useSelector((state: RootState) => state.profile.loadingUpdateCertificate);
  const card = usePapers(CertFilenames);
  // Runs after the first render and whenever the flag or the callback changes, so the parent
  // starts with false and hears true once a picture is added or removed.
  useEffect(() => tellChanged(card.hasChanged), [tellChanged, card.hasChanged]);

  const status = reviewStatus(Status, LastRejectReason);
  const hasNoPapers = status === Verified && !CertFilenames?.length;
  const editable = !isLocked && (isOpenForPapers(status) || status === Failed);
  // Removing the last picture sets hasChanged but also isMissing, so an emptied card cannot be
  // handed in.
  const canSubmit = card.hasChanged && !card.isMissing;

  const [submit, isSending] = useUncoveredSending(async () => {
    // The names must exist before anything is sent. If the upload throws, the lines below are
    // skipped and hasChanged stays true. If the member has left the page by then, this await never
    // ends and no request goes out.
    const fileNames = await card.upload();
    // Once it is being handed in, nothing is lost by leaving.
    card.setChanged(false);
    // An outcome other than 'done' puts the flag back, which lets the member submit again and
    // tells the parent that there are unsent pictures.
    if ((await ask(dispatch, updateCertificateData([], { fileNames }))) !== 'done') card.setChanged(true);
  });
  const confirm = () =>
    ShowConfirmDialog.show({
      title: strings('profile.profile_verification'),
      message: strings('profile.confirm_submit'),
      buttonRightName: strings('common.submit'),
      onRightPress: () => void submit(),
    });

  // The first match wins, so the order matters. The lock comes before any status, and hasNoPapers
  // comes before Verified because it is a special case of it: placed later, it would never be
  // reached. What falls through gets the text for a member not yet verified.
  const describe = (): Description => {
    if (isLocked)
      return { title: strings('profile.profile_verification'), content: strings('profile.affiliation_tips') };
    if (hasNoPapers)
      return { title: strings('profile.profile_verification'), content: strings('profile.service_verified_tips') };
    if (status === PendingVerify)
      return { title: strings('profile.pendingVerify_title'), content: strings('profile.pendingVerify_desc') };
    if (status === Verified)
      return { title: strings('profile.verifying_complete_card'), icon: Images.profile.verify_complete };
    if (status === Failed) {
      const content = getVerifyReasonText(LastRejectReason, language);
      return { title: strings('profile.verifyFailed_title'), content, icon: Images.profile.verify_failed };
    }
    return { title: strings('profile.realName_unverify_title'), content: strings('profile.realName_unverify_desc') };
  };

  return (
    <SavingCover isSaving={isSending}>
      <ScrollView style={commonStyles.flex1} contentContainerStyle={styles.content}>
        <AuthProgress progress={getProgressIndex(status)} displayText={describe()} />
        {!isLocked && !hasNoPapers && (
          <View testID="papers_identity" style={[paperStyles.card, styles.card]}>
            <Text style={paperStyles.title}>
              {strings('profile.information')}
              {editable && `（${strings('common.require')}）`}
            </Text>
            {editable && <Text style={styles.tips}>{strings('profile.tips')}</Text>}
            <UploadField
              isPrivate
              field={card}
              maxFiles={SIDES}
              editable={editable}
              sheetTitle={strings('userInfo.upload_certificate')}
            />
            {editable && <Text style={paperStyles.tip}>{strings('common.upload_max_num', { num: SIDES })}</Text>}
          </View>
        )}
      </ScrollView>
      <SubmitButton testID="submit_identity" status={status} disabled={!canSubmit || isSubmitting} onPress={confirm} />
    </SavingCover>
  );
}

const styles = createStyles({
  content: { paddingBottom: 40 },
  card: { paddingVertical: 16 },
  tips: { marginTop: -6, marginBottom: 16, fontSize: 13, lineHeight: 19, color: '$commonDarkFont2' },
});
