import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';

/** Of the pages of the library that are nothing but text. */
export const textPageStyles = createStyles({
  screen: { flex: 1, backgroundColor: '$whiteAndDark2' },
  page: { paddingHorizontal: 16, paddingBottom: 32 },
  title: {
    marginTop: 16,
    marginBottom: 12,
    ...FontStyles.style.bold,
    fontSize: 20,
    lineHeight: 28,
    color: '$fontColor',
  },
  text: { fontSize: 15, lineHeight: 25, color: '$fontColor2' },
  paragraph: { marginTop: 16 },
  signature: { marginTop: 30, textAlign: 'right' },
});
