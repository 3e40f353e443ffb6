/*
 * Draws one card of a department grid: name, completion as text and bar, a few member avatars and
 * a head count. The card fetches its own figures, so a list hands over just the lookup entry and a
 * width. Until the request has data a placeholder of the same size stands in; after that the card
 * either appears or gives up its place. A press hands the entry back to the caller, which decides
 * where to go.
 */
import { Text, View } from 'react-native';
import { Placeholder, PlaceholderLine, PlaceholderRound } from '../../../components/CustomPlaceholder/Placeholder';
import { useApiRequest } from '../../../components/LoadedPage/useApiRequest';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { UserAvatar } from '../../../components/UserAvatar';
import { useTheme } from '../../../context/ThemeManager';
import { api } from '../../../services/api';
import type { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { LookupEntry } from '../../../state/lookups/actions';
import { FontStyles } from '../../../theme/fonts';
import { createStyles } from '../../../theme/styleSheet';
import { completionColour, completionText } from './completion';

interface Props {
  data: LookupEntry;
  language: Language;
  gId?: string;
  width: number;
  onPress: (department: LookupEntry) => void;
}

/**
 * Number of avatars asked for. The badge beside them shows TraineeNumber as it is, not the
 * remainder: with 12 trainees, three avatars are followed by 12, not 9.
 */
const SHOWN = 3;

const LearningDepartmentPlaceholder = ({ width }: { width: number }) => (
  <Placeholder
    style={[styles.card, { width }]}
    shapes={
      <>
        <PlaceholderLine width="70%" height={16} />
        <PlaceholderLine width="100%" style={styles.placeholderBar} />
        <PlaceholderRound size={24} />
      </>
    }
  />
);

/** How far a department has come; one without members is not shown. */
export function DepartmentCard({ data, language, gId, width, onPress }: Props) {
  // This hook and the request below must stay above the early returns, since React needs the same
  // hooks in the same order at each render.
  useTheme();
  const dId = data.kqvId;
  const request = useApiRequest(
    async () => {
      const whose = { dId, take: SHOWN, to: true };
      // Both calls run side by side, and one that fails fails the pair, so a card never shows
      // figures without its members.
      const [detail, people] = await (gId
        ? Promise.all([
            api.getDepartmentCompletionByGroupId({ dId, gId }),
            api.getDeptMembersByGroupId({ ...whose, gId }),
          ])
        : Promise.all([api.getDepartmentCompletion({ dId }), api.getDeptMembers(whose)]));
      // Members come after the spread, so they win over a field of that name in the detail. A
      // reply without Members counts as an empty department.
      return { ...detail, members: people.Members ?? [] };
    },
    dId,
    { isQuiet: true },
  );
  // Missing data is the sole test, so a request that brings none leaves the placeholder standing.
  if (!request.data) return <LearningDepartmentPlaceholder width={width} />;
  const { members, Completion, TraineeNumber } = request.data;
  if (!members.length) return null;
  const colour = completionColour(Completion);
  return (
    <PressableOpacity testID={`department_${dId}`} style={[styles.card, { width }]} onPress={() => onPress(data)}>
      <Text numberOfLines={2} style={styles.name}>
        {inEitherLanguage(data.Name, language)}
      </Text>
      <Text style={styles.percent}>{completionText(Completion)}</Text>
      <View style={styles.bar}>
        <View style={[styles.done, { width: `${Math.min(1, Completion ?? 0) * 100}%`, backgroundColor: colour }]} />
      </View>
      <Text style={styles.label}>{strings('study.completion')}</Text>
      <View style={styles.members}>
        {members.map(({ UserId, AvatarVersion }) => (
          <UserAvatar key={UserId} avatar={UserId} avatarVersion={AvatarVersion} avatarStyle={styles.avatar} />
        ))}
        <View style={styles.badge}>
          <Text style={styles.badgeText}>{TraineeNumber ?? 0}</Text>
        </View>
      </View>
    </PressableOpacity>
  );
}

/**
 * The card and its placeholder share the fixed height, so the grid does not jump when data
 * arrives. The name keeps room for two lines of 22 even when it needs one, which holds the bars of
 * neighbouring cards level.
 */
const styles = createStyles({
  card: { height: 174, padding: 14, borderRadius: 8, backgroundColor: '$backgroundThirdColor' },
  placeholderBar: { marginTop: 44, marginBottom: 32 },
  name: { minHeight: 44, fontSize: 15, lineHeight: 22, ...FontStyles.style.bold, color: '$fontColor2' },
  percent: { fontSize: 14, lineHeight: 20, textAlign: 'right', color: '$fontColor2' },
  bar: { height: 4, marginVertical: 4, borderRadius: 2, backgroundColor: '$progressBack', overflow: 'hidden' },
  done: { height: 4, borderRadius: 2 },
  label: { fontSize: 12, lineHeight: 18, color: '$grayDarkFont2' },
  members: { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 12 },
  avatar: { width: 24, height: 24, borderRadius: 12 },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 24,
    height: 24,
    paddingHorizontal: 6,
    borderRadius: 12,
    backgroundColor: '$backgroundSecondColor',
  },
  badgeText: { fontSize: 11, lineHeight: 16, color: '$grayDarkFont2' },
});
