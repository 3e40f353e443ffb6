/*
 * Gives the cards of these lists a common frame; hidden overflow clips their content to the
 * rounded corners.
 */
import { createStyles } from '../../../theme/styleSheet';

export const cardStyles = createStyles({
  card: {
    borderRadius: 8,
    borderWidth: '$androidCardBorder',
    borderColor: '$borderColor',
    overflow: 'hidden',
    backgroundColor: '$backgroundThirdColor',
  },
});
