import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTheme } from '../context/ThemeManager';
import { THEME_MODE } from '../services/constants/theme';
import { FontStyles } from '../theme/fonts';
import { Images } from '../theme/images';
import { ThemeColors } from '../theme/palette';
import { createStyles } from '../theme/styleSheet';
import { Picture, type PictureSource } from './Picture/Picture';

interface Look {
  backgroundColor: string;
  color: string;
  icons?: { light: PictureSource; dark: PictureSource };
}

const { experiences, education, expertise, research, accomplishment, ...dark } = Images.profile;

const looks = {
  experience: {
    backgroundColor: '#E7EEFC',
    color: '#5679BF',
    icons: { light: experiences, dark: dark.experiences_dark },
  },
  education: { backgroundColor: '#E7E8FC', color: '#7F81CF', icons: { light: education, dark: dark.education_dark } },
  expertise: { backgroundColor: '#E0F3FA', color: '#34ADE6', icons: { light: expertise, dark: dark.expertise_dark } },
  research: { backgroundColor: '#D8E7FF', color: '#0456FE', icons: { light: research, dark: dark.research_dark } },
  accomplishment: {
    backgroundColor: '#EAEDF4',
    color: '#707CAA',
    icons: { light: accomplishment, dark: dark.accomplishment_dark },
  },
  institution: { backgroundColor: '#FFFFFF', color: '#595959' },
} satisfies Record<string, Look>;

interface Props {
  type: keyof typeof looks;
  title: string;
  rightChild?: ReactNode;
  hiddenIcon?: boolean;
  customStyle?: { container?: StyleProp<ViewStyle>; text?: StyleProp<TextStyle> };
}

/** The title row of a card on a profile or an institution's page. */
export function CardTitle({ type, title, rightChild, hiddenIcon, customStyle }: Props) {
  const mode = useTheme();
  const { icons, ...colours }: Look = looks[type];
  const isDark = mode === THEME_MODE.DARK;
  const look = isDark ? { backgroundColor: ThemeColors.darkFont7, color: ThemeColors.darkFont } : colours;
  return (
    <View style={[styles.row, { backgroundColor: look.backgroundColor }, customStyle?.container]}>
      {!hiddenIcon && icons && <Picture source={isDark ? icons.dark : icons.light} style={styles.icon} />}
      <Text
        accessibilityRole="header"
        numberOfLines={1}
        style={[styles.title, { color: look.color }, customStyle?.text]}
      >
        {title}
      </Text>
      {rightChild}
    </View>
  );
}

const styles = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    paddingHorizontal: 16,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
  },
  icon: { width: 28, height: 28, marginRight: 8 },
  title: { flex: 1, ...FontStyles.style.bold, fontSize: 14, lineHeight: 20 },
});
