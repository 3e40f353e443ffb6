/*
 * Loads a medal and shows its levels, starting with the highest one that has been received. The
 * carousel reports the level it stops at, and name, description, button and time below are drawn
 * from that index. Whether the medal belongs to the viewer is told by the answer of the server,
 * and only then is there a button to share it.
 */
import { useState } from 'react';
import { ScrollView, Text, useWindowDimensions, View } from 'react-native';
import { CommonButton } from '../../../components/button/CommonButton';
import { MedalDesc } from '../../../components/Learn/MedalDesc';
import { LoadedPage } from '../../../components/LoadedPage/LoadedPage';
import { useApiRequest } from '../../../components/LoadedPage/useApiRequest';
import { useLanguage } from '../../../context/useLanguage';
import { openScene } from '../../../navigations/navigation';
import { api } from '../../../services/api';
import { strings } from '../../../services/translations';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { MedalDetail as Detail } from '../../../state/point/pointTypes';
import { FontStyles } from '../../../theme/fonts';
import { createStyles } from '../../../theme/styleSheet';
import { formatTime } from '../../../utils/datePatterns';
import { MedalCarousel } from './MedalCarousel';

function Levels({ IsSelf, Badge }: Detail) {
  const language = useLanguage();
  const { width } = useWindowDimensions();
  const levels = Badge?.Levels ?? [];
  // Found once and then kept, so a later render doesn't move the start. With levels received,
  // received, open the result is 1. If none is received, findLastIndex gives -1, which is raised
  // to 0.
  const [first] = useState(() =>
    Math.max(
      0,
      levels.findLastIndex(({ LastReceivedTime }) => LastReceivedTime),
    ),
  );
  const [current, setCurrent] = useState(first);
  // Undefined when the medal has no levels, hence the optional access below.
  const level = levels[current];
  // Sharing needs a recognition id, so this looks at the ids and not at the time received. An
  // empty list counts as not earned.
  const isEarned = Boolean(level?.RecognitionIds?.length);
  const time = formatTime(level?.LastReceivedTime, language === 'zh' ? 'yyyy/MM/dd' : 'MM/dd/yyyy');
  // The button is 280 wide only for the English text of a level not yet earned, and 167 otherwise.
  // Without a button above it, the time stands 48 below the description instead of 16.
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <MedalCarousel data={levels} width={width} index={first} onSnapToItem={setCurrent} />
      <Text accessibilityRole="header" style={styles.name}>
        {inEitherLanguage(Badge?.Name, language)}
      </Text>
      <MedalDesc text={inEitherLanguage(level?.Title, language)} style={styles.desc} />
      {IsSelf && (
        <View style={[styles.buttonBox, { width: language === 'en' && !isEarned ? 280 : 167 }]}>
          <CommonButton
            testID="share_medal"
            disabled={!isEarned}
            containerStyle={styles.button}
            buttonTextStyle={styles.buttonText}
            onPress={() => openScene('shareMedal', { data: level ?? {}, badgeName: Badge?.Name })}
          >
            {strings(isEarned ? 'common.share' : 'study.not_get')}
          </CommonButton>
        </View>
      )}
      {isEarned && (
        <Text style={[styles.time, !IsSelf && styles.timeAlone]}>{strings('study.get_medal_time', { time })}</Text>
      )}
    </ScrollView>
  );
}

/** The levels of a medal, with what each asks for; who has earned one can share it. */
export default function MedalDetail({ bId, mId }: { bId: string; mId?: string }) {
  // Without an mId the request names no member.
  const request = useApiRequest(() => api.getRecognitionsByMemberIdAndBadgeId({ bId, mId }), bId);
  return <LoadedPage showShadowStyle={false} request={request} renderPage={(detail) => <Levels {...detail} />} />;
}

const styles = createStyles({
  content: { alignItems: 'center', paddingTop: 48, paddingBottom: 40 },
  name: {
    ...FontStyles.style.bold,
    marginTop: 32,
    marginBottom: 12,
    paddingHorizontal: 24,
    fontSize: 24,
    lineHeight: 32,
    textAlign: 'center',
    color: '$fontColor2',
  },
  desc: { paddingHorizontal: 24 },
  buttonBox: { height: 40, marginTop: 40 },
  button: { height: 40, borderRadius: 20 },
  buttonText: { fontSize: 14 },
  time: { marginTop: 16, fontSize: 13, lineHeight: 18, color: '$grayDarkFont3' },
  timeAlone: { marginTop: 48 },
});
