/*
 * Chooses the picture, the optional title and the text that are shown for the status of an
 * application. `cardOf` finds a writer by the name of the status, and its caller then runs that
 * writer with the detail and the language. `notifiedCards` leads from the type of a push message
 * to the same status names, so its values have to match the keys of `cards`.
 */
import type { PictureSource } from '../../../components/Picture/Picture';
import { MESSAGE_TYPE } from '../../../services/constants/push';
import type { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { NamedOption } from '../../../state/lookups/actions';
import type { ApplicationDetail } from '../../../state/opportunity/application';
import { OpportunityPictures } from '../../../theme/opportunityPictures';

export interface StatusText {
  imgSource: PictureSource;
  cardTitle?: string;
  content: string;
}

/** The one reason that is explained by a text. */
const OTHER = 'Other';

/**
 * The note counts only when the name of the reason is exactly `Other`; with another name the
 * display text is shown, even if a note exists. `Other` without a note gives an empty text, not
 * the word itself.
 */
const reasonText = (reason: NamedOption | undefined, note: string | undefined, language: Language) =>
  (reason?.Name === OTHER ? note : inEitherLanguage(reason?.DisplayText, language)) ?? '';

type Writer = (detail: ApplicationDetail, language: Language) => StatusText;

/**
 * The type promises a writer for every key, but a status without an entry gives undefined, which
 * is why `cardOf` declares a wider result.
 */
const cards: Record<string, Writer> = {
  OfferMade: ({ OfferNote = '' }) => ({ imgSource: OpportunityPictures.img_red_card, content: OfferNote }),
  OfferAccepted: ({ OfferNote = '' }) => ({ imgSource: OpportunityPictures.img_blue_card, content: OfferNote }),
  RepDeclined: ({ RepDeclineReason, RepDeclineNote }, language) => ({
    imgSource: OpportunityPictures.img_gray_card,
    cardTitle: strings('control.declined_reason'),
    content: reasonText(RepDeclineReason, RepDeclineNote, language),
  }),
  OfferDeclined: ({ DeclineOfferReason, DeclineOfferNote }, language) => ({
    imgSource: OpportunityPictures.img_cyan_card,
    cardTitle: strings('control.refused_reason'),
    content: reasonText(DeclineOfferReason, DeclineOfferNote, language),
  }),
};

/** What the card of a status says; an application that is still open has none. */
export const cardOf = (status: string | undefined): Writer | undefined => cards[status ?? ''];

/** The card that a notification is about. */
export const notifiedCards = new Map<string | undefined, string>([
  [MESSAGE_TYPE.MAKE_OFFER, 'OfferMade'],
  [MESSAGE_TYPE.ACCEPT_OFFER, 'OfferAccepted'],
  [MESSAGE_TYPE.DECLINE_REP, 'RepDeclined'],
  [MESSAGE_TYPE.DECLINE_OFFER, 'OfferDeclined'],
]);
