/*
 * Shows one member's learning to somebody else: today's figures, charts and search terms under a
 * header with avatar and name. The outer component draws the header from the learner it was given,
 * without waiting for a request. The inner one loads the rest, and is mounted just when there is a
 * member id to ask for. The term cloud is for reading here and leads nowhere.
 */
import { ScrollView, Text, View } from 'react-native';
import { EmptyWithoutButton } from '../../components/Empty/EmptyWithoutButton';
import { MyLabelCloud } from '../../components/Learn/MyLabelCloud';
import { TimeUnitCharts } from '../../components/Learn/TimeUnitCharts';
import { TodayLearning } from '../../components/Learn/TodayLearning';
import { useLearningOf } from '../../components/Learn/useLearningOf';
import { LoadingView } from '../../components/LoadingView';
import { MarkedTitle } from '../../components/ModuleHeader/MarkedTitle';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { avatarOf, UserAvatar } from '../../components/UserAvatar';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { withNewDay } from '../../hoc/withNewDay';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { Learner } from '../../state/uptodate/learningRecords';
import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';

/**
 * The learner comes from the calling page; gId names the institution in which the member is looked
 * up.
 */
interface Props {
  data: Learner;
  gId?: string;
}

/**
 * A component of its own because its hook cannot be called conditionally. The parent checks the id
 * and then mounts this, so mId is a real id by the time the request is made.
 */
function Learning({ mId, gId, memberName }: { mId: string; gId?: string; memberName: string }) {
  const language = useLanguage();
  const { today, daily, searches, isOpening } = useLearningOf({ mId, gId });
  // Comes after both hooks, which have to run at each render. Afterwards each part receives its
  // own request and can deal with a failure itself.
  if (isOpening) return <LoadingView />;
  return (
    <ScrollView showsVerticalScrollIndicator={false}>
      <View style={styles.today}>
        <MarkedTitle title={strings('study.today_learning')} />
        <TodayLearning today={today} language={language} />
      </View>
      <TimeUnitCharts language={language} daily={daily} summary={today.data?.summary} memberName={memberName} />
      <MyLabelCloud request={searches} />
    </ScrollView>
  );
}

/** What one of the institution's members learns, for those who look after it. */
function UserLearningDetail({ data, gId }: Props) {
  useTheme();
  // Worked out once for two uses: the header, and the charts, which are told whose figures they
  // show.
  const name = inEitherLanguage(data.DisplayName, useLanguage());
  return (
    <View style={styles.page}>
      <CommonNavBar
        renderMiddleNavBar={
          <View style={styles.member}>
            <UserAvatar {...avatarOf(data)} avatarStyle={styles.avatar} />
            <Text accessibilityRole="header" numberOfLines={1} style={styles.name}>
              {name}
            </Text>
          </View>
        }
      />
      {/* Without an id, the server would tell of whoever asks. */}
      {data.MemberId ? <Learning mId={data.MemberId} gId={gId} memberName={name} /> : <EmptyWithoutButton />}
    </View>
  );
}

export default withNewDay(UserLearningDetail);

/**
 * The name may shrink and is held to one line, so a long one is cut off beside the avatar instead
 * of pushing it out. The minimum height of the first block keeps the charts from jumping up while
 * today's part is short.
 */
const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  member: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  avatar: { width: 24, height: 24, borderRadius: 12 },
  name: { flexShrink: 1, marginLeft: 8, fontSize: 18, ...FontStyles.style.bold, color: '$fontColor' },
  today: { minHeight: 400, paddingHorizontal: 16, paddingBottom: 20, backgroundColor: '$backgroundThirdColor' },
});
