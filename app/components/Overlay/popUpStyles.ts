import { FontStyles } from '../../theme/fonts';
import { BaseColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';

/** What the pop-ups that greet the member have in common. */
export const popUpStyles = createStyles({
  mask: { backgroundColor: 'rgba(51, 51, 51, 0.7)' },
  card: {
    borderRadius: 12,
    backgroundColor: '$backgroundThirdColor',
    // In the dark mode the mask is as dark as the card.
    boxShadow: `0 4px 24px ${BaseColors.blackCover}`,
  },
  title: { fontSize: 18, lineHeight: 25, fontFamily: FontStyles.type.bold, textAlign: 'center', color: '$fontColor2' },
  button: { flex: 0, width: 167, height: 36, borderRadius: 18 },
});
