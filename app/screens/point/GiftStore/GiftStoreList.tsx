/*
 * Lays the gifts out in a wrapping row and hands the language and the order callback on to each
 * tile. The container only wraps: two fit side by side because the tile sets its own width to 48%.
 */
import { View } from 'react-native';
import type { Language } from '../../../services/constants/locale';
import type { GiftItem } from '../../../state/point/pointTypes';
import { createStyles } from '../../../theme/styleSheet';
import { GiftsListItem } from './GiftsListItem';

interface Props {
  giftsList: GiftItem[];
  language: Language;
  onOrder: (gift: GiftItem) => void;
}

/** The gifts, two to a row. */
export const GiftStoreList = ({ giftsList, ...shared }: Props) => (
  <View style={styles.gifts}>
    {giftsList.map((gift) => (
      <GiftsListItem key={gift.kqvId} item={gift} {...shared} />
    ))}
  </View>
);

const styles = createStyles({
  gifts: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
});
