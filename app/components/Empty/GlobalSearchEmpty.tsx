import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { EMPTY_TYPE } from '../../services/constants/lists';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { Picture } from '../Picture/Picture';
import { emptyContent } from './emptyContent';

export function GlobalSearchEmpty() {
  useTheme();
  useLanguage();
  return (
    <View style={styles.container}>
      <Picture source={Images.empty.no_result} style={styles.picture} />
      <Text style={styles.title}>{emptyContent(EMPTY_TYPE.NoResults).title}</Text>
    </View>
  );
}

const styles = createStyles({
  container: { flex: 1, alignItems: 'center', paddingTop: 119, backgroundColor: '$backgroundThirdColor' },
  picture: { width: 145, height: 127 },
  title: { marginTop: 20, fontSize: 16, lineHeight: 22, fontWeight: '200', color: '$commonDarkFont' },
});
