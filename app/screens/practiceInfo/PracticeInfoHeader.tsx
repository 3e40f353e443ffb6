import { Text, View } from 'react-native';
import { loadAvatarImage } from '../../components/loadAvatarImage';
import { Picture } from '../../components/Picture/Picture';
import { useUploadedPicture } from '../../components/useUploadedPicture';
import { useTheme } from '../../context/ThemeManager';
import { config } from '../../services/config';
import type { Language } from '../../services/constants/locale';
import { getNameFromObj, inEitherLanguage } from '../../services/translations/byLanguage';
import type { PracticeInfo } from '../../state/chronicPain/practiceInfo';
import { createStyles } from '../../theme/styleSheet';

/** Who the doctor is. */
export function PracticeInfoHeader({ practice, language }: { practice: PracticeInfo; language: Language }) {
  useTheme();
  const { AvatarFileName, AvatarVersion, UserId, Department, SubDepartment } = practice;
  const address = `${config.staticDoctorsUrl}${AvatarFileName}`;
  const avatar = useUploadedPicture(address, 'v', AvatarVersion, loadAvatarImage('Physician', UserId));
  const place = getNameFromObj(SubDepartment, language) || getNameFromObj(Department, language);
  const title = inEitherLanguage(practice.Title, language);
  return (
    <View style={styles.header}>
      <View style={styles.texts}>
        <Text style={styles.name}>{inEitherLanguage(practice.DisplayName, language)}</Text>
        <Text numberOfLines={2} style={styles.line}>
          {title ? `${place} | ${title}` : place}
        </Text>
        <Text numberOfLines={2} style={styles.line}>
          {getNameFromObj(practice.Affiliation, language)}
        </Text>
      </View>
      <Picture {...avatar} contentFit="cover" style={styles.avatar} />
    </View>
  );
}

const styles = createStyles({
  header: { flexDirection: 'row', alignItems: 'center', padding: 20, backgroundColor: '$backgroundThirdColor' },
  texts: { flex: 1, marginRight: 16 },
  name: { fontSize: 22, lineHeight: 30, fontWeight: 'bold', color: '$fontColor' },
  line: { marginTop: 4, fontSize: 14, lineHeight: 20, color: '$commonDarkFont2' },
  avatar: { width: 68, height: 68, borderRadius: 34 },
});
