import { createStyles } from '../../theme/styleSheet';

/** What the rows in the blocks of the overview of a search have in common. */
export const resultRowStyles = createStyles({
  row: { paddingHorizontal: 16, paddingTop: 12, paddingBottom: 8 },
  last: { paddingBottom: 0 },
  text: { fontSize: 15, lineHeight: 21, color: '$fontColor2' },
  desc: { marginTop: 4, fontSize: 13, lineHeight: 18, color: '$grayDarkFont3' },
});
