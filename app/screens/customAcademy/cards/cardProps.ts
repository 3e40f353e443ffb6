import { analytics } from '../../../services/analytics';
import type { Language } from '../../../services/constants/locale';
import type { AcademyModule } from '../../../state/customAcademy/academyRecord';
import { createStyles } from '../../../theme/styleSheet';

/** What every card of an academy is given. */
export interface CardProps<Item> {
  item: Item;
  index: number;
  language: Language;
  /** What a tap is counted as. */
  eventId?: string;
  academyName?: string;
  /** When the page was refreshed: cards that ask the server themselves do so again. */
  refreshDate?: number;
  isLast?: boolean;
  testID?: string;
  /** The label NEW lies on the card. */
  isShowNew?: boolean;
  /** The module of a medical case, whose whole list some cases open. */
  ContentListItem?: AcademyModule;
}

export const countTap = ({ eventId, academyName }: Pick<CardProps<never>, 'eventId' | 'academyName'>, label = '') => {
  if (eventId) analytics.onWrapperAttrEvent(eventId, academyName ? `${academyName} - ${label}` : label);
};

export const cardStyles = createStyles({
  card: {
    borderRadius: 6,
    backgroundColor: '$backgroundThirdColor',
    shadowColor: '$shadowColorD8E',
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.4,
    shadowRadius: 6,
    elevation: '$elevation',
  },
  /** Between the cards of a strip, and below them. */
  inStrip: { marginRight: 16, marginBottom: 30 },
  title: { fontSize: 15, lineHeight: 21, fontWeight: '500', color: '$fontColor2' },
  text: { fontSize: 13, lineHeight: 18, color: '$grayDarkFont2' },
  quiet: { fontSize: 12, lineHeight: 16, color: '$grayDarkFont3' },
});
