import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { strings } from '../../services/translations';
import type { RootState } from '../../state/rootReducer';
import { getUpToDataCookies } from '../../state/uptodate/actions';
import { createStyles, styleVariable } from '../../theme/styleSheet';

const ATTEMPTS = 2;
const SECONDS_BETWEEN = 60;

/** Counts the seconds until the next attempt. */
function RefreshCountdown({ onEnd }: { onEnd: () => void }) {
  const [seconds, setSeconds] = useState(SECONDS_BETWEEN);
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    if (seconds <= 1) end();
  }, [seconds]);
  useEffect(() => {
    const timer = setInterval(() => setSeconds((left) => left - 1), 1000);
    return () => clearInterval(timer);
  }, []);
  return <Text style={styles.text}> {seconds}s</Text>;
}

/**
 * Tells when the site does not know the member, and offers to sign in anew: first unseen, then before their eyes. A
 * sign-in that worked for a while gives no attempt back.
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
  const [isPressRefresh, setPressRefresh] = useState(false);

  const seen = useRef({ cookies, isRequested });
  useEffect(() => {
    const hasNewCookies = Boolean(cookies) && cookies !== seen.current.cookies;
    if (hasNewCookies || (seen.current.isRequested && !isRequested)) setReseting(false);
    seen.current = { cookies, isRequested };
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
    setPressRefresh(true);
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
      {!isReseting && remaining > 0 && isPressRefresh && <RefreshCountdown onEnd={() => setPressRefresh(false)} />}
      {!isReseting && remaining > 0 && !isPressRefresh && (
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
