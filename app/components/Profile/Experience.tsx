import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import type { Language } from '../../services/constants/locale';
import { DEFAULT_TAKE } from '../../services/constants/lists';
import { strings } from '../../services/translations';
import type { Education, Profession } from '../../state/experience/records';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { CardTitle } from '../CardTitle';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { SeeMoreContainer } from '../Translate/SeeMoreContainer';
import { ExperienceCard, type ResumeEntry } from './ExperienceCard';
import { sectionStyles, sectionTitle } from './sectionStyles';

interface Props<Entry extends Profession | Education> {
  data?: readonly Entry[] | null;
  /** Positions; else schools and trainings. */
  isProfessions: boolean;
  language: Language;
  onPress?: (entry: Entry) => void;
  seeMore?: () => void;
  /** The résumé is the member's own. */
  canAdd?: boolean;
  onPressAdd?: () => void;
}

const SHOWN = 3;

/** The latest positions of a member, or the latest schools and trainings. */
export function Experience<Entry extends Profession | Education>({
  data,
  isProfessions,
  language,
  onPress,
  seeMore,
  canAdd = true,
  onPressAdd = () => openScene(isProfessions ? 'manageExp' : 'manageEdu'),
}: Props<Entry>) {
  useTheme();
  const entries = data ?? [];
  // After a whole page more may follow.
  const number = entries.length < DEFAULT_TAKE ? `(${entries.length})` : '';
  const addButton = (
    <PressableOpacity
      testID={isProfessions ? 'add_experience' : 'add_education'}
      accessibilityLabel={strings('common.add')}
      hitSlop={11}
      onPress={onPressAdd}
    >
      <Picture source={Images.profile.profile_icon_add} style={styles.add} />
    </PressableOpacity>
  );
  return (
    <SeeMoreContainer
      containerStyle={sectionStyles.card}
      seeMore={entries.length > SHOWN ? seeMore : undefined}
      moreText={strings('common.seeMore') + number}
      seeMoreStyle={styles.more}
    >
      <CardTitle
        hiddenIcon
        type={isProfessions ? 'experience' : 'education'}
        title={isProfessions ? strings('profile.job_exp') : strings('profile.edu_exp')}
        rightChild={canAdd && addButton}
        customStyle={sectionTitle}
      />
      <View>
        {entries.map((entry, index) => (
          <ExperienceCard
            key={entry.kqvId}
            exp={entry as ResumeEntry}
            language={language}
            keyorder={index}
            pageSize={SHOWN}
            hiddenBorder={index !== SHOWN - 1}
            isProfessions={isProfessions}
            canAdd={canAdd}
            onPress={() => onPress?.(entry)}
          />
        ))}
        {!entries.length && (
          <Text style={styles.tip}>
            {isProfessions ? strings('profile.no_exp_tips') : strings('profile.no_edu_tips')}
          </Text>
        )}
      </View>
    </SeeMoreContainer>
  );
}

const styles = createStyles({
  add: { width: 22, height: 22 },
  more: { fontSize: 14 },
  tip: { padding: 16, fontSize: 13, lineHeight: 18, color: '$grayDarkFont3' },
});
