import type { ComponentType } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { Picture } from '../../components/Picture/Picture';
import type { RootState } from '../../state/rootReducer';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';

interface LabelledProps {
  item: object;
  newCardStyle?: StyleProp<ViewStyle>;
}

const keyOf = ({ FeedItemId, kqvId }: { FeedItemId?: unknown; kqvId?: string }) =>
  typeof FeedItemId === 'string' && FeedItemId ? FeedItemId : (kqvId ?? '');

/** Lays the label NEW over the corner of a card until the member has read what the card shows. */
export function withNewLabel<Props extends LabelledProps>(
  Card: ComponentType<Props>,
  { canShowNewLabel = false }: { canShowNewLabel?: boolean } = {},
) {
  return function CardWithNewLabel(props: Props) {
    const isShowNew = useSelector(
      ({ customAcademy }: RootState) => canShowNewLabel && Boolean(customAcademy.feedItemIdsObj[keyOf(props.item)]),
    );
    return (
      <View style={props.newCardStyle}>
        <Card {...props} isShowNew={isShowNew} />
        {isShowNew && <Picture testID="label_new" source={Images.academy.new} style={styles.label} />}
      </View>
    );
  };
}

const styles = createStyles({
  label: { position: 'absolute', top: 0, left: 0, zIndex: 1, width: 32, height: 32, pointerEvents: 'none' },
});
