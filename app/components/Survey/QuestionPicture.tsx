/*
 * Shows a question's picture at full width and the caller's height, or nothing if it names none.
 */
import { createStyles } from '../../theme/styleSheet';
import { Picture } from '../Picture/Picture';
import { pictureAddress } from './pictureAddress';
import type { ShownQuestion } from './surveyRules';

/** What a question is about may be shown with it. */
export function QuestionPicture({ data: { Image, image }, height }: { data: ShownQuestion; height: number }) {
  // An empty Image falls through to image. A value that is not text draws nothing.
  const name = Image || image;
  return typeof name === 'string' && name ? (
    <Picture source={pictureAddress(name)} style={[styles.picture, { height }]} />
  ) : null;
}

const styles = createStyles({ picture: { width: '100%', marginTop: 12 } });
