/*
 * Builds the page of the base information from the head, the job rows, the verification banner and
 * the remaining rows. The lookup lists are requested before the first paint, the content sits
 * inside WhenProfileLoaded, and the member's data is requested again when the page closes. Two
 * flags from the store steer it: isLocked closes the editing of name, kind and job, and isNewcomer
 * turns the page into the last step of the registration.
 */
import { useEffect } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { BottomButton } from '../../../components/button/BottomButton';
import { CommonNavBar } from '../../../components/NavBar/CommonNavBar';
import { Picture } from '../../../components/Picture/Picture';
import { WhenProfileLoaded } from '../../../components/Profile/WhenProfileLoaded';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { isAuthUser, session } from '../../../services/session';
import { strings } from '../../../services/translations';
import { currentUser, endRegistration, updateWelcomePop } from '../../../state/accounts/actions';
import { isRegistering } from '../../../state/accounts/selectors';
import { getUserInstitutions, getUserInstitutionsSummary } from '../../../state/group/actions';
import { getCountries, getDepartment, getSpecialty, getTitleOptions } from '../../../state/lookups/actions';
import { getProfile } from '../../../state/profile/actions';
import { quietly } from '../../../state/requests';
import type { RootState } from '../../../state/rootReducer';
import { commonStyles } from '../../../theme/commonStyles';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import { useBeforePaint } from '../../../utils/useBeforePaint';
import { JobRows } from './JobRows';
import { MemberHead } from './MemberHead';
import { OtherRows } from './OtherRows';
import { VerificationBanner } from './VerificationBanner';

interface Props {
  /** Marks what is still missing of the job. */
  required?: boolean;
}

/**
 * Who the member is and where the member works. Each choice is saved by itself. A newcomer comes here right after the
 * registration, and goes on into the application when it suits.
 */
export default function EditBaseInfo({ required = false }: Props) {
  useTheme();
  useLanguage();
  const dispatch = useDispatch();
  // Handed to the head and the job rows. OtherRows does not get it, so specialty, degree and
  // region stay editable under the lock.
  const isLocked = useSelector(({ users }: RootState) => Boolean(users.DisableAffiliationEdit));
  const isNewcomer = useSelector(isRegistering);

  // Requests the lists without waiting for them. The pickers in the rows ask for departments,
  // titles and specialties through useLoadedList, and the check on changing a hospital reads the
  // institutions from the store.
  useBeforePaint(() => {
    for (const ask of [getCountries(0), getDepartment(), getTitleOptions(), getSpecialty(), getUserInstitutions()])
      dispatch(ask);
  });
  // Only once the page closes: while one of its editors is open, a late answer would undo the choice made there.
  useEffect(
    () => () => {
      // A sign-out closes the page, too.
      if (!isAuthUser()) return;
      // The effect does nothing but return this cleanup. The dispatch of useDispatch stays the
      // same for the same store, so the cleanup runs on unmount and not on ordinary renders.
      for (const ask of [getUserInstitutionsSummary(), getProfile(), currentUser()]) dispatch(quietly(ask));
    },
    [dispatch],
  );
  // Ends the registration from the button at the bottom. The id of the current user is stored
  // before updateWelcomePop is dispatched, and the status is cleared before endRegistration; keep
  // that order, as code reacting to either action may look at the session.
  const enter = () => {
    // The pop-up that welcomes newcomers would only lead back here.
    session.storage.showWelcomePop = session.auth.currentUserId;
    dispatch(updateWelcomePop());
    session.auth.status = '';
    dispatch(endRegistration());
  };

  // A newcomer gets an empty, disabled left side in the bar, no verification banner and the button
  // that leads on. Spreading false adds no props, so other members keep the bar's defaults. The
  // job is marked as required for newcomers even without the prop, yet the marks do not hold them
  // back: the button is active whatever is filled in.
  return (
    <View style={styles.page}>
      <CommonNavBar
        title={strings('profile.baseInfo')}
        {...(isNewcomer && { leftChild: <View />, leftDisabled: true })}
      />
      <WhenProfileLoaded>
        <ScrollView style={commonStyles.flex1} contentContainerStyle={styles.content}>
          {isLocked && <Notice text={strings('userInfo.disabled_edit_baseInfo')} />}
          {isNewcomer && <Notice text={strings('profile.name_tips')} />}
          <MemberHead isLocked={isLocked} />
          <View style={styles.card}>
            <JobRows isLocked={isLocked} required={required || isNewcomer} />
          </View>
          {!isNewcomer && <VerificationBanner />}
          <Text accessibilityRole="header" style={styles.heading}>
            {strings('userInfo.otherInfo')}
          </Text>
          <View style={styles.card}>
            <OtherRows />
          </View>
        </ScrollView>
      </WhenProfileLoaded>
      {isNewcomer && (
        <BottomButton active testID="enter_the_app" text={strings('userInfo.enter_the_app')} onPress={enter} />
      )}
    </View>
  );
}

const Notice = ({ text }: { text: string }) => (
  <View style={styles.notice}>
    <Picture source={Images.profile.icon_Prompt} style={styles.noticeIcon} />
    <Text style={styles.noticeText}>{text}</Text>
  </View>
);

/**
 * The top margin of 1 centres the notice's icon on the first line of its text: (18 - 16) / 2 = 1.
 */
const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  content: { paddingBottom: 40 },
  notice: { flexDirection: 'row', gap: 8, paddingVertical: 12, paddingHorizontal: 16 },
  noticeIcon: { width: 16, height: 16, marginTop: 1 },
  noticeText: { flex: 1, fontSize: 13, lineHeight: 18, color: '$commonDarkFont2' },
  card: { paddingLeft: 16, backgroundColor: '$backgroundThirdColor' },
  heading: { paddingTop: 20, paddingBottom: 10, paddingHorizontal: 16, fontSize: 14, color: '$commonDarkFont2' },
});
