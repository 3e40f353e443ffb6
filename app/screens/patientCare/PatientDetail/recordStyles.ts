import { createStyles } from '../../../theme/styleSheet';

/** The cards of what belongs to a patient. */
export const recordStyles = createStyles({
  card: { marginTop: '$grid', paddingHorizontal: 16, paddingVertical: 14, backgroundColor: '$backgroundThirdColor' },
  title: { fontSize: 16, lineHeight: 22, fontWeight: '500', color: '$fontColor' },
  text: { marginTop: 4, fontSize: 14, lineHeight: 21, color: '$fontColor2' },
  time: { marginTop: 6, fontSize: 12, lineHeight: 17, color: '$grayDarkFont3' },
});
