import { createStyles } from '../../../theme/styleSheet';

/** What the cards on the page of an institution have in common. */
export const cardStyles = createStyles({
  card: { marginTop: '$grid', paddingVertical: 16, backgroundColor: '$backgroundThirdColor' },
  header: { marginBottom: 12, paddingHorizontal: 16 },
  strip: { gap: 12, paddingHorizontal: 16 },
});
