import { createStyles } from '../../theme/styleSheet';
import { CommonNavBar } from '../NavBar/CommonNavBar';

/** The way back above a form that has its title below the bar. */
export const PlainNavBar = ({ onPressLeft }: { onPressLeft?: () => void }) => (
  <CommonNavBar showShadowStyle={false} containerStyle={styles.bar} onPressLeft={onPressLeft} />
);

const styles = createStyles({ bar: { backgroundColor: '$whiteAndDark' } });
