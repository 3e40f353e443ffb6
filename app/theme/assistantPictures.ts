import { icon } from './images/icon';

const next = require('lucide-static/icons/chevron-right.svg');

/** The way back and forth in the assistant's pages. */
export const AssistantPictures = {
  previous_page: icon(require('lucide-static/icons/chevron-left.svg'), '$fontColor'),
  next_page: icon(next, '$fontColor'),
  next_page_disable: icon(next, '$grayDarkFont3'),
} as const;
