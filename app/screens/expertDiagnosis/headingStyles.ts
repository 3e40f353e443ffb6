import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';

/** The sections of a step: a heading, and mostly a card below it. */
export const headingStyles = createStyles({
  heading: { marginBottom: 12, ...FontStyles.style.bold, fontSize: 16, lineHeight: 22, color: '$fontColor' },
  card: { gap: 8, padding: 16, borderRadius: 12, backgroundColor: '$backgroundThirdColor' },
});
