/*
 * Collects four sets of pictures, three required and one optional, together with a signature, and
 * hands them in for review. Each set has its own usePapers state; the page combines them into
 * flags that decide on editing, on the button and on what the parent is told. Submitting uploads
 * the sets together, then sends their file names in one request. A declined member first sees the
 * reason and has to press the button once to open the fields before the same button submits.
 */
import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { AuthProgress } from '../../../components/Authentication/AuthProgress';
import { paperStyles } from '../../../components/Authentication/paperStyles';
import {
  getProgressIndex,
  getVerifyReasonText,
  isOpenForPapers,
  reviewStatus,
} from '../../../components/Authentication/review';
import { SetSignature } from '../../../components/Authentication/SetSignature';
import type { Description } from '../../../components/Authentication/StaticDescription';
import { SubmitButton } from '../../../components/Authentication/SubmitButton';
import { UploadServiceAuth } from '../../../components/Authentication/UploadServiceAuth';
import { ShowConfirmDialog } from '../../../components/ConfirmDialog/ShowConfirmDialog';
import { SavingCover } from '../../../components/Form/SavingCover';
import { useStoreRequests } from '../../../components/LoadedPage/useStoreRequest';
import type { TabPageProps } from '../../../components/ScrollableTabView/TabViewNavbar';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { openScene } from '../../../navigations/navigation';
import { analytics } from '../../../services/analytics';
import { strings } from '../../../services/translations';
import { VerifyServiceAuthStatus, VerifyStatusEnums } from '../../../state/accounts/userEnums';
import { getMySignature, getServiceAuthSampleImgs, uploadServiceAuthData } from '../../../state/profile/actions';
import { getCurrentProfile } from '../../../state/profile/selectors';
import { ask } from '../../../state/requests';
import type { RootState } from '../../../state/rootReducer';
import { commonStyles } from '../../../theme/commonStyles';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import { useBeforePaint } from '../../../utils/useBeforePaint';
import { useUncoveredSending } from '../../../utils/useSending';
import { usePapers } from './usePapers';

const { PendingVerify, Verified, Failed } = VerifyStatusEnums;

/** The right to practise, proven by licenses and titles. */
export function ServiceAuth({ data: tellChanged }: TabPageProps<(hasChanged: boolean) => void>) {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  const profile = useSelector(getCurrentProfile);
  const { ServiceAuthStatus, ServiceRejectReason, SignatureId } = profile;
  const { authExampleImages, signatureImg, loadingUpdateCertificate } = useSelector(
    (state: RootState) => state.profile,
  );
  // Kept only in this component, so a declined member who comes back to a newly mounted page sees
  // the reason first again.
  const [isResubmitting, setResubmitting] = useState(false);

  const qualification = usePapers(profile.QualificationFilenames);
  const license = usePapers(profile.PracticLicenseFilenames);
  const title = usePapers(profile.TitleCertificateFilenames);
  const front = usePapers(profile.FrontViewFilenames);
  const required = [qualification, license, title];
  // The order is fixed: submit takes the uploaded names out of the result by position, so a set
  // added or moved here must be added or moved there too.
  const all = [...required, front];
  const isIncomplete = required.some(({ isMissing }) => isMissing);
  const hasUnsent = all.some(({ hasChanged }) => hasChanged);

  const request = useStoreRequests();
  useBeforePaint(() => request(getServiceAuthSampleImgs()));
  // With no SignatureId there is no signature to ask for, so the request is skipped.
  useBeforePaint(() => {
    if (SignatureId) request(getMySignature(SignatureId));
  }, SignatureId);
  useEffect(() => tellChanged(hasUnsent), [tellChanged, hasUnsent]);

  const status = reviewStatus(ServiceAuthStatus, ServiceRejectReason);
  // Failed splits in two. Until the member presses the button, the reason is shown and the fields
  // stay closed; afterwards isResubmitting opens the fields and the button submits.
  const isDeclined = status === Failed && !isResubmitting;
  const isOpen = isOpenForPapers(status) || (status === Failed && isResubmitting);

  const [submit, isSending] = useUncoveredSending(async () => {
    // Promise.all keeps the order of its input, so the names match their sets whichever upload
    // ends first. If one upload throws, nothing is sent and the flags keep their values. If the
    // member has left the page, the uploads never end and no request follows.
    const [QualificationFilenames, PracticLicenseFilenames, TitleCertificateFilenames, FrontViewFilenames] =
      await Promise.all(all.map((papers) => papers.upload()));
    // Optional parts are spread in only when they exist. With no front picture the length is 0,
    // and spreading 0 adds no key, so the request carries no FrontViewFilenames instead of an
    // empty list.
    const papers = {
      QualificationFilenames,
      PracticLicenseFilenames,
      TitleCertificateFilenames,
      ...(FrontViewFilenames.length && { FrontViewFilenames }),
      ...(SignatureId && { SignatureId }),
    };
    // Once they are being handed in, nothing is lost by leaving.
    for (const { setChanged } of all) setChanged(false);
    // On failure the loop below takes hasChanged from the render this submit belongs to, before
    // the flags were cleared. If only license had changed, it gets true back and the other three
    // get false.
    const outcome = await ask(dispatch, uploadServiceAuthData(papers));
    // Should this be declined as well, the member first reads why.
    if (outcome === 'done') setResubmitting(false);
    else for (const { setChanged, hasChanged } of all) setChanged(hasChanged);
  });
  const confirm = () =>
    ShowConfirmDialog.show({
      title: strings('profile.practice_info_verification'),
      message: strings('profile.confirm_submit'),
      buttonRightName: strings('common.submit'),
      onRightPress: () => void submit(),
    });
  const sign = () => {
    analytics.onEvent('num_set_sign');
    // init is true for a first signature, so that the signature page starts without a stored
    // picture.
    openScene('createSignature', { init: !SignatureId });
  };

  const describe = (): Description => {
    // Has to come before the plain pending text, since both match PendingVerify. It applies when a
    // required set holds no picture, for example with qualification and license filled but title
    // empty.
    if (status === PendingVerify && isIncomplete)
      return { title: strings('profile.materials_needed_title'), content: strings('profile.materials_needed_content') };
    if (status === PendingVerify)
      return { title: strings('profile.pendingVerify_title'), content: strings('profile.pendingVerify_desc') };
    if (status === Verified)
      return { title: strings('profile.verifying_complete_card'), icon: Images.profile.verify_complete };
    // No text is given while the papers are still to be filled in, which includes a declined
    // member who is resubmitting.
    if (!isDeclined) return {};
    const content = getVerifyReasonText(ServiceRejectReason, language);
    return { title: strings('profile.verifyFailed_title'), content, icon: Images.profile.verify_failed };
  };
  const examplesOf = (type: string) => authExampleImages.filter(({ Type }) => Type === type);
  // Each required set must hold a picture and at least one of them must have changed, so papers
  // that were merely reopened cannot be sent again as they were.
  const canSubmit = !isIncomplete && required.some(({ hasChanged }) => hasChanged);

  return (
    <SavingCover isSaving={isSending}>
      <ScrollView style={commonStyles.flex1} contentContainerStyle={styles.content}>
        <AuthProgress progress={isDeclined ? 1 : getProgressIndex(status)} displayText={describe()} />
        <View style={paperStyles.card}>
          <UploadServiceAuth
            require
            testID="papers_qualification"
            title={strings('profile.doctor_certificate')}
            field={qualification}
            editable={isOpen}
            exampleImages={examplesOf(VerifyServiceAuthStatus.Qualification)}
          />
          <UploadServiceAuth
            require
            testID="papers_license"
            title={strings('profile.doctor_license')}
            field={license}
            editable={isOpen}
            exampleImages={examplesOf(VerifyServiceAuthStatus.PracticLicense)}
          />
          <UploadServiceAuth
            require
            testID="papers_title"
            title={strings('profile.doctor_title_certificate')}
            field={title}
            editable={isOpen}
            exampleImages={examplesOf(VerifyServiceAuthStatus.TitleCertificate)}
          />
          <UploadServiceAuth
            testID="papers_front"
            title={strings('profile.front_photo')}
            field={front}
            maxFiles={1}
            editable={isOpen}
            note={strings('profile.advice_front')}
          />
          {(status !== Verified || Boolean(SignatureId)) && (
            <SetSignature signatureId={SignatureId} signatureImg={signatureImg} editable={isOpen} onPress={sign} />
          )}
        </View>
      </ScrollView>
      <SubmitButton
        testID="submit_practice"
        status={status}
        btnText={isDeclined ? strings('profile.submit_again') : undefined}
        disabled={!isDeclined && (!canSubmit || loadingUpdateCertificate)}
        onPress={isDeclined ? () => setResubmitting(true) : confirm}
      />
    </SavingCover>
  );
}

const styles = createStyles({ content: { paddingBottom: 40 } });
