import { createStyles } from '../../theme/styleSheet';

/** The sections of a profile, each a card with a plain title above its rows. */
export const sectionStyles = createStyles({
  card: { overflow: 'hidden', borderRadius: 8 },
  title: {
    marginHorizontal: 16,
    paddingHorizontal: 0,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
    backgroundColor: 'transparent',
  },
  titleText: { fontSize: 16, fontWeight: 'bold', color: '$fontColor2' },
});

/** For `CardTitle`. */
export const sectionTitle = {
  get container() {
    return sectionStyles.title;
  },
  get text() {
    return sectionStyles.titleText;
  },
};
