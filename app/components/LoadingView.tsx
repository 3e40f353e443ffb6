import { ActivityIndicator, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { checkIsDark, useTheme } from '../context/ThemeManager';
import { strings } from '../services/translations';
import { ThemeColors } from '../theme/palette';
import { createStyles } from '../theme/styleSheet';

interface Props {
  containerStyle?: StyleProp<ViewStyle>;
  statusText?: string;
  hideSpinner?: boolean;
  /** Accepted from callers that name the look; the view follows the shown mode by itself. */
  showDarkMode?: boolean;
}

export function LoadingView({ containerStyle, statusText, hideSpinner }: Props) {
  const dark = checkIsDark(useTheme());
  return (
    <View style={[styles.container, containerStyle]}>
      {Boolean(statusText) && <Text style={styles.status}>{statusText}</Text>}
      {!hideSpinner && (
        <ActivityIndicator
          accessibilityLabel={statusText || strings('common.loading')}
          color={dark ? ThemeColors.darkFont2 : ThemeColors.black}
        />
      )}
    </View>
  );
}

const styles = createStyles({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '$whiteAndDark' },
  status: { marginBottom: 12, fontSize: 16, textAlign: 'center', color: '$fontColor2' },
});
