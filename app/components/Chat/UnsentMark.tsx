import { Text } from 'react-native';
import { strings } from '../../services/translations';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';

/** Stands beside what could not be sent, and beside its chat. */
export const UnsentMark = () => (
  <Text accessibilityLabel={strings('message.unsent')} style={styles.icon}>
    !
  </Text>
);

const styles = createStyles({
  // Drawn as a text, not as a picture: without a connection a browser could not load the picture.
  icon: {
    width: 20,
    height: 20,
    borderRadius: 10,
    overflow: 'hidden',
    fontSize: 15,
    lineHeight: 20,
    fontWeight: 'bold',
    textAlign: 'center',
    color: ThemeColors.white,
    backgroundColor: '$dangerFont',
  },
});
