import { memo, type ReactNode } from 'react';
import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import type { Language } from '../../services/constants/locale';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { Application } from '../../state/opportunity/application';
import { type ApplyStatusName, STATUS_WITH_TAG } from '../../state/opportunity/opportunityTypes';
import { ApplicationStatus } from '../../theme/opportunityPictures';
import { createStyles } from '../../theme/styleSheet';
import { UserDesc } from '../Connection/UserDesc';
import { TouchableHighlightEx } from '../Pressable/TouchableHighlightEx';
import { UserAvatar } from '../UserAvatar';

interface Props {
  data?: Partial<Application>;
  language: Language;
  pressCard?: (application: Application) => void;
  pressDisabled?: boolean;
  /** Of the description under the name. */
  numberOfLines?: number;
  children?: ReactNode;
}

const NONE = {};

/** One application to an opportunity: who applied, and how it stands once that is decided. */
export const OpportunityApplicationCard = memo(function OpportunityApplicationCard({
  data = NONE,
  language,
  pressCard,
  pressDisabled,
  numberOfLines = 1,
  children,
}: Props) {
  useTheme();
  const { Applicant, Status } = data;
  return (
    <TouchableHighlightEx
      accessibilityLabel={inEitherLanguage(Applicant?.DisplayName, language)}
      disabled={pressDisabled}
      onPress={() => pressCard?.(data as Application)}
    >
      <View style={styles.row}>
        <UserAvatar
          avatar={Applicant?.UserId}
          avatarVersion={Applicant?.AvatarVersion}
          type={Applicant?.UserType}
          avatarStyle={styles.avatar}
        />
        <View style={styles.texts}>
          <View style={styles.line}>
            <UserDesc
              data={Applicant}
              language={language}
              numberOfLines={numberOfLines}
              containerStyle={styles.applicant}
            />
            {Status && STATUS_WITH_TAG.includes(Status.Name) && (
              <Text style={[styles.status, { color: ApplicationStatus[Status.Name as ApplyStatusName].color }]}>
                {inEitherLanguage(Status.DisplayText, language)}
              </Text>
            )}
          </View>
          {children}
        </View>
      </View>
    </TouchableHighlightEx>
  );
});

const styles = createStyles({
  row: { flexDirection: 'row', paddingTop: 15, paddingLeft: 15, backgroundColor: '$backgroundThirdColor' },
  avatar: { width: 50, height: 50, borderRadius: 25 },
  texts: {
    flex: 1,
    marginLeft: 15,
    paddingRight: 15,
    paddingBottom: 15,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
  },
  line: { flexDirection: 'row', alignItems: 'center', minHeight: 50 },
  applicant: { flex: 1 },
  status: { width: 70, fontSize: 12, lineHeight: 16, textAlign: 'center' },
});
