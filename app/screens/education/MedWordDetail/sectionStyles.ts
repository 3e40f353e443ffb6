import { FontStyles } from '../../../theme/fonts';
import { createStyles } from '../../../theme/styleSheet';

export const sectionStyles = createStyles({
  section: { marginTop: 8, paddingHorizontal: 16, paddingVertical: 24, backgroundColor: '$backgroundThirdColor' },
  apart: { marginTop: 36 },
  title: { marginBottom: 12, ...FontStyles.style.bold, fontSize: 18, lineHeight: 24, color: '$fontColor' },
  text: { marginBottom: 4, fontSize: 15, lineHeight: 24, color: '$fontColor2' },
});
