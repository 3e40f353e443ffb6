import type { ComponentProps } from 'react';
import type { FeedComment } from '../../state/feeds/feedComment';
import { Lang } from '../../state/feeds/feedEnums';
import { TranslateView } from '../Translate/TranslateView';

interface Props extends Pick<ComponentProps<typeof TranslateView>, 'customStyles'> {
  data: FeedComment;
  language: string;
  /** Asks the server; without it nothing is offered. */
  translateAction?: (commentId: string, language: string) => void;
  /** Shows the translation that is there already. */
  pressTranslate: () => void;
  pressOriginal: () => void;
}

/** Switches a comment in another language between its text and the translation. */
export function CommentTranslate({ data, language, translateAction, pressTranslate, pressOriginal, ...looks }: Props) {
  const { kqvId, TextLang, TextTranslate, translating, viewOriginal } = data;
  if (!translateAction || TextLang === language || TextLang === Lang.und) return null;
  const press = () => {
    if (viewOriginal) pressOriginal();
    else if (TextTranslate?.[language]) pressTranslate();
    else translateAction(kqvId, language);
  };
  return <TranslateView {...looks} translating={translating} viewOriginal={viewOriginal} pressTranslate={press} />;
}
