import { createStyles } from '../../theme/styleSheet';

/** The blocks of the page on which papers are handed in. */
export const paperStyles = createStyles({
  // Which block comes first depends on the papers there are: its line lies outside the card.
  card: { overflow: 'hidden', paddingHorizontal: 16, backgroundColor: '$backgroundThirdColor' },
  block: { marginTop: -1, paddingVertical: 16, borderTopWidth: 0.5, borderTopColor: '$borderColor2' },
  title: { marginBottom: 14, fontSize: 16, lineHeight: 22, color: '$fontColor' },
  quiet: { color: '$commonDarkFont2' },
  tip: { marginTop: 8, fontSize: 12, lineHeight: 18, color: '$commonDarkFont2' },
});
