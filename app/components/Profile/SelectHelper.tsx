import { useLanguage } from '../../context/useLanguage';
import type { LookupEntry } from '../../state/lookups/actions';
import { ChoiceRow } from '../Control/ChoiceRow';
import { choiceText } from './choiceText';

interface Props {
  item: { item: LookupEntry; index: number };
  pressItem: (entry: Props['item']) => void;
}

/** An institution that was found by its name. */
export const SelectHelper = ({ item: { item, index }, pressItem }: Props) => (
  <ChoiceRow text={choiceText(item, useLanguage())} numberOfLines={2} onPress={() => pressItem({ item, index })} />
);
