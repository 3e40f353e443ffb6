import { createStyles } from '../../theme/styleSheet';

/** The blocks of the page on which papers are handed in. */
export const paperStyles = createStyles({
  card: { paddingHorizontal: 16, backgroundColor: '$backgroundThirdColor' },
  block: { paddingVertical: 16, borderBottomWidth: 0.5, borderBottomColor: '$borderColor2' },
  title: { marginBottom: 14, fontSize: 16, lineHeight: 22, color: '$fontColor' },
  quiet: { color: '$commonDarkFont2' },
  tip: { marginTop: 8, fontSize: 12, lineHeight: 18, color: '$commonDarkFont2' },
});
