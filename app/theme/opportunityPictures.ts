import { icon } from './images/icon';
import { BaseColors, ThemeColors } from './palette';

const place = require('lucide-static/icons/map-pin.svg');
const date = require('lucide-static/icons/calendar-days.svg');
const hospital = require('lucide-static/icons/building-2.svg');
const label = require('lucide-static/icons/tag.svg');
const declined = require('lucide-static/icons/circle-x.svg');

/** Pictures of opportunities and applications that no other area shows. */
export const OpportunityPictures = {
  opportunity_time: icon(require('lucide-static/icons/clock.svg'), '$iconColor'),
  opportunity_location: icon(place, '$iconColor'),
  opportunity_professional: icon(require('lucide-static/icons/stethoscope.svg'), '$iconColor'),

  /** Before the name of a kind. */
  type: icon(label, '$iconColor'),

  nav_more: icon(require('lucide-static/icons/ellipsis.svg'), '$fontColor'),
  nav_release: icon(require('lucide-static/icons/square-pen.svg'), '$fontColor'),
  close: icon(require('lucide-static/icons/x.svg'), ThemeColors.white),
  /** Somebody who speaks for the institution. */
  representative: icon(require('lucide-static/icons/shield-user.svg'), '$themeColor'),
  nav_invitation: icon(require('lucide-static/icons/mail-open.svg'), '$fontColor'),
  dropdown_icon_offer: icon(require('lucide-static/icons/mail-check.svg'), '$fontColor2'),
  dropdown_icon_decline: icon(require('lucide-static/icons/mail-x.svg'), '$fontColor2'),

  content_icon_place: icon(place, '$iconColor'),
  opportunity_icon_date: icon(date, '$iconColor'),
  opportunity_icon_hospital: icon(hospital, '$iconColor'),
  content_icon_white_place: icon(place, ThemeColors.white),
  opportunity_icon_white_date: icon(date, ThemeColors.white),
  opportunity_icon_white_hospital: icon(hospital, ThemeColors.white),

  /** The header of an application, as the institution's side and as the applicant see it. */
  'card-1': require('./pictures/opportunity/applicant.svg'),
  'card-2': require('./pictures/opportunity/institution.svg'),
  img_red_card: require('./pictures/opportunity/offer.svg'),
  img_blue_card: require('./pictures/opportunity/accepted.svg'),
  img_gray_card: require('./pictures/opportunity/declined.svg'),
  img_cyan_card: require('./pictures/opportunity/refused.svg'),

  /** Above the band behind a title. */
  triangle: icon(require('./pictures/opportunity/pointer.svg'), '$backgroundColor'),

  /** Under the first place of a ranking. */
  winner: icon(require('lucide-static/icons/crown.svg'), BaseColors.rankColor),

  /** Entries whose words are laid over the left side. */
  hospitalRanking: require('./pictures/opportunity/hospitals.svg'),
  educationRanking: require('./pictures/opportunity/schools.svg'),
  customRequest: require('./pictures/opportunity/request.svg'),
} as const;

/** The marks of an application's status in lists, each in its colour. */
export const statusIcons = {
  New: icon(require('lucide-static/icons/sparkles.svg'), '#FF4110'),
  InProgress: icon(require('lucide-static/icons/message-circle-more.svg'), '#07BFE3'),
  OfferMade: icon(require('lucide-static/icons/mail-check.svg'), '#FFBA15'),
  RepDeclined: icon(declined, '#A65A6D'),
  OfferDeclined: icon(require('lucide-static/icons/undo-2.svg'), '#A39551'),
  ApplicantWithdrawn: icon(declined, '#8C8C8C'),
  OfferAccepted: icon(require('lucide-static/icons/circle-check.svg'), '#008086'),
} as const;

const look = (color: `#${string}`) => ({ label: icon(label, color), color });

/** The label and the colour of an application's status. */
export const ApplicationStatus = {
  New: look('#09B236'),
  InProgress: look('#07BFE3'),
  OfferMade: look('#FB5441'),
  RepDeclined: look('#595959'),
  OfferDeclined: look('#269598'),
  OfferAccepted: look('#4E86F5'),
} as const;
