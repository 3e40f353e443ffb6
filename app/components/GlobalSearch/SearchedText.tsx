import type { ComponentProps } from 'react';
import { type Marking, wordsToMark } from '../FeedCard/cardProps';
import { HeightLightWords } from '../HeightLightWords';

interface Props extends Marking, Pick<ComponentProps<typeof HeightLightWords>, 'numberOfLines' | 'style'> {
  text?: string | null;
}

/** A text of a row that can be searched for: what was searched for stands out in it. */
export const SearchedText = ({ text, searchValue, highlightWords, ...props }: Props) => (
  <HeightLightWords {...props} textToHighlight={text} searchWords={wordsToMark({ searchValue, highlightWords })} />
);
