import { ActivityIndicator, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useTheme } from '../context/ThemeManager';
import { strings } from '../services/translations';
import { createStyles, styleVariable } from '../theme/styleSheet';

interface Props {
  containerStyle?: StyleProp<ViewStyle>;
  statusText?: string;
  hideSpinner?: boolean;
  /** Accepted from callers that name the look; the view follows the shown mode by itself. */
  showDarkMode?: boolean;
}

export function LoadingView({ containerStyle, statusText, hideSpinner }: Props) {
  useTheme();
  return (
    <View style={[styles.container, containerStyle]}>
      {Boolean(statusText) && <Text style={styles.status}>{statusText}</Text>}
      {!hideSpinner && (
        <ActivityIndicator
          accessibilityLabel={statusText || strings('common.loading')}
          color={styleVariable('$fontColor2')}
        />
      )}
    </View>
  );
}

const styles = createStyles({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '$whiteAndDark' },
  status: { marginBottom: 12, fontSize: 16, textAlign: 'center', color: '$fontColor2' },
});
