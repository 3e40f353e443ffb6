import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { strings } from '../../services/translations';
import { FontStyles } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { Picture, type PictureSource } from '../Picture/Picture';

export interface Description {
  title?: string;
  /** One paragraph, or a list. By default a list of what an online practice offers. */
  content?: string | readonly string[];
  icon?: PictureSource;
}

/** Where a review stands, in words. */
export function StaticDescription({ title, content, icon }: Description) {
  useTheme();
  if (title && !content) {
    return (
      <View style={[styles.card, styles.alone]}>
        {icon && <Picture source={icon} style={styles.largeIcon} />}
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      </View>
    );
  }
  const text = content || (strings('profile.add_desc_content', { returnObjects: true }) as unknown as string[]);
  return (
    <View style={styles.card}>
      <View style={styles.titleLine}>
        {icon && <Picture source={icon} style={styles.icon} />}
        <Text style={styles.title}>{title || strings('profile.add_desc_title')}</Text>
      </View>
      {typeof text === 'string' ? (
        <Text style={styles.text}>{text}</Text>
      ) : (
        <View style={styles.list}>
          {text.map((entry) => (
            <View key={entry} style={styles.entry}>
              <Picture source={Images.survey.icon_survey_select} style={styles.check} />
              <Text style={styles.entryText}>{entry}</Text>
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = createStyles({
  card: { padding: 16, borderRadius: 8, backgroundColor: '$backgroundThirdColor' },
  alone: { alignItems: 'center', gap: 12, paddingVertical: 24 },
  largeIcon: { width: 56, height: 56 },
  titleLine: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 20, height: 20 },
  title: { flexShrink: 1, ...FontStyles.style.bold, fontSize: 16, lineHeight: 22, color: '$fontColor' },
  text: { marginTop: 8, fontSize: 14, lineHeight: 21, color: '$commonDarkFont2' },
  list: { flexDirection: 'row', flexWrap: 'wrap', marginTop: 4 },
  entry: { flexDirection: 'row', gap: 6, width: '50%', paddingTop: 8, paddingRight: 8 },
  check: { width: 14, height: 14, marginTop: 3 },
  entryText: { flex: 1, fontSize: 13, lineHeight: 19, color: '$commonDarkFont2' },
});
