import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { strings } from '../../services/translations';
import type { RootState } from '../../state/rootReducer';
import { getUpToDataCookies } from '../../state/uptodate/actions';
import { createStyles, styleVariable } from '../../theme/styleSheet';

const ATTEMPTS = 2;
const TIME_BETWEEN = 60_000;

/** Counts the seconds until the next attempt, which pass also while nothing is shown. */
function RefreshCountdown({ end, onEnd }: { end: number; onEnd: () => void }) {
  const secondsLeft = () => Math.round((end - performance.now()) / 1000);
  const [seconds, setSeconds] = useState(secondsLeft);
  const finish = useEffectEvent(onEnd);
  const count = useEffectEvent(() => setSeconds(secondsLeft()));
  useEffect(() => {
    if (seconds <= 1) finish();
  }, [seconds]);
  useEffect(() => {
    const timer = setInterval(() => count(), 1000);
    return () => clearInterval(timer);
  }, []);
  return seconds > 1 ? <Text style={styles.text}> {seconds}s</Text> : null;
}

/**
 * Shown when the site does not recognise the member. It offers to sign in again, first in the background and at last in
 * front of the member. A sign-in that worked for a while still counts as an attempt.
 */
export function LoginTip({ openLogin }: { openLogin: () => void }) {
  const dispatch = useDispatch();
  const isLogin = useSelector(({ uptodate }: RootState) => uptodate.isLogin);
  const cookies = useSelector(({ users }: RootState) => users.updCookies);
  const isRequested = useSelector(({ users }: RootState) => users.updResetLoading);
  const hasAccount = useSelector(({ users }: RootState) => Boolean(users.updUserName && users.updPassword));
  const isManual = useSelector(({ storage }: RootState) => storage.updManualEnable);
  const [remaining, setRemaining] = useState(ATTEMPTS);
  const [isReseting, setReseting] = useState(false);
  /** When the next attempt may begin, as long as that is awaited. */
  const [nextAttempt, setNextAttempt] = useState<number>();

  const seen = useRef({ cookies, isRequested });
  useEffect(() => {
    const hasNewCookies = Boolean(cookies) && cookies !== seen.current.cookies;
    if (isReseting && (hasNewCookies || (seen.current.isRequested && !isRequested))) {
      setReseting(false);
      setNextAttempt(performance.now() + TIME_BETWEEN);
    }
    seen.current = { cookies, isRequested };
    // oxlint-disable-next-line react/exhaustive-deps -- an attempt ends only by one of these
  }, [cookies, isRequested]);

  const refresh = () => {
    // Who signs in by hand gets no cookies from the server.
    const isLast = remaining === 1 || (isManual && hasAccount);
    if (isLast) {
      setRemaining(0);
      openLogin();
      return;
    }
    setReseting(true);
    setRemaining(remaining - 1);
    dispatch(getUpToDataCookies(true));
  };
  if (isLogin) return null;
  return (
    <View style={styles.tip}>
      <Text style={styles.text}>
        {isReseting ? strings('upd.reset_cookie') : strings('upd.login_failed', { remaining })}
      </Text>
      {isReseting && <ActivityIndicator size="small" color={styleVariable('$themeColor')} style={styles.spinner} />}
      {!isReseting && remaining > 0 && nextAttempt !== undefined && (
        <RefreshCountdown end={nextAttempt} onEnd={() => setNextAttempt(undefined)} />
      )}
      {!isReseting && remaining > 0 && nextAttempt === undefined && (
        <PressableOpacity testID="upd_refresh" hitSlop={12} onPress={refresh}>
          <Text style={styles.link}>{strings('common.refresh')}</Text>
        </PressableOpacity>
      )}
    </View>
  );
}

const styles = createStyles({
  tip: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', marginHorizontal: 16, marginBottom: 12 },
  text: { fontSize: 13, lineHeight: 20, color: '$grayDarkFont3' },
  spinner: { marginLeft: 8 },
  link: { marginLeft: 6, fontSize: 13, lineHeight: 20, textDecorationLine: 'underline', color: '$themeColor' },
});
