import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';

/** The small boxes for numbers, each before its unit. */
export const numberBoxStyles = createStyles({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 16,
  },
  box: {
    width: 76,
    height: 38,
    paddingHorizontal: 4,
    borderRadius: 4,
    fontSize: 15,
    textAlign: 'center',
    color: '$fontColor',
    backgroundColor: '$inputNum',
  },
  final: { ...FontStyles.style.bold, fontSize: 18 },
  // The placeholder is longer than an answer.
  hint: { fontSize: 12 },
  unit: { marginLeft: 8, fontSize: 15, lineHeight: 22, color: '$fontColor2' },
  note: { fontSize: 15, lineHeight: 22, color: '$grayDarkFont3' },
});
