import { strings } from '../../services/translations';

/** What a screen reader says for a control with a red dot. */
export const withNews = (label = '', hasNews?: boolean) =>
  hasNews ? `${label}, ${strings('common.has_news')}` : label;
