import { config } from '../../services/config';
import { createStyles } from '../../theme/styleSheet';
import { Picture, type PictureProps } from '../Picture/Picture';

interface Props {
  fileName?: string;
  style?: PictureProps['style'];
  /** Drawn pale: the medal has not been earned. */
  disable?: boolean;
}

export const Medal = ({ fileName, style, disable }: Props) => (
  <Picture source={`${config.staticBadge}${fileName}`} style={[styles.medal, disable && styles.pale, style]} />
);

const styles = createStyles({ medal: { width: 65, height: 65 }, pale: { opacity: 0.3 } });
