/*
 * Puts the proof of practice and the proof of identity on two tabs of one page, for signed-in
 * members. Each tab gets a setter as its `data` and reports through it whether it holds changes;
 * if either does, leaving the page is asked about first. Anyone else is sent to the login before
 * the tabs are drawn.
 */
import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { useAskedLeave } from '../../../components/Form/useAskedLeave';
import { CommonNavBar } from '../../../components/NavBar/CommonNavBar';
import { WhenProfileLoaded } from '../../../components/Profile/WhenProfileLoaded';
import { TabViewNavbar } from '../../../components/ScrollableTabView/TabViewNavbar';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { useScene } from '../../../navigations/useScene';
import { Country } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import type { RootState } from '../../../state/rootReducer';
import { createStyles } from '../../../theme/styleSheet';
import { useBeforePaint } from '../../../utils/useBeforePaint';
import { RealName } from './RealName';
import { ServiceAuth } from './ServiceAuth';

interface Props {
  /** 0 for the practice, 1 for the identity, which members in the USA see first. */
  tabIndex?: 0 | 1;
}

/** Where members prove that they may practise, and who they are. */
export default function Authentication({ tabIndex }: Props) {
  useTheme();
  const language = useLanguage();
  const scene = useScene();
  // A token alone is not enough, since a visitor may have one too.
  const isMember = useSelector(({ auth }: RootState) => Boolean(auth.token) && !auth.isVisitor);
  // Turned into the first tab as a number, 1 for true and 0 for false. It counts only if no
  // `tabIndex` is given: `??` lets a given 0 stand, where `||` would pass it over.
  const isAmerican = useSelector(({ auth }: RootState) => auth.appCountry === Country.USA);
  // Each tab has its own flag. With a shared one, a tab without changes could clear what the other
  // has reported.
  const [practiceChanged, setPracticeChanged] = useState(false);
  const [identityChanged, setIdentityChanged] = useState(false);
  const leave = useAskedLeave(practiceChanged || identityChanged);

  // Replaces this page instead of opening the login on top of it, so going back from there does
  // not lead here again.
  useBeforePaint(() => {
    if (!isMember) scene.replace('initLogin');
  });
  // Reporting a change renders this page again, and the memo keeps the list the same then. The
  // setters never change, so the language is the one thing that calls for a new list.
  const tabs = useMemo(
    () => [
      {
        key: 'practice',
        title: strings('profile.practice_info_verification'),
        component: ServiceAuth,
        data: setPracticeChanged,
      },
      {
        key: 'identity',
        title: strings('profile.profile_verification'),
        component: RealName,
        data: setIdentityChanged,
      },
    ],
    // oxlint-disable-next-line react/exhaustive-deps -- the titles follow the language
    [language],
  );
  // Covers the render before the login takes over, and comes after the hooks so that their order
  // does not depend on who is signed in.
  if (!isMember) return null;

  return (
    <View style={styles.page}>
      <WhenProfileLoaded bar={<CommonNavBar title={strings('profile.authentication')} />}>
        <TabViewNavbar types={tabs} initialPage={tabIndex ?? Number(isAmerican)} onLeave={leave} />
      </WhenProfileLoaded>
    </View>
  );
}

const styles = createStyles({ page: { flex: 1, backgroundColor: '$backgroundColor' } });
