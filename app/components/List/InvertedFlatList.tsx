import type { ComponentType, Ref } from 'react';
import {
  ActivityIndicator,
  FlatList,
  type FlatListProps,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  View,
} from 'react-native';
import { unlessCovered } from '../../platform/unlessCovered';
import { BaseColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';

interface Props<Row> extends Omit<FlatListProps<Row>, 'onRefresh' | 'ListHeaderComponent' | 'ListFooterComponent'> {
  ref?: Ref<FlatList<Row>>;
  refreshing?: boolean;
  /** Called at every scroll near the far end, so also while the owner is loading already. */
  onPullToRefresh?: () => void;
  /** How near the far end has to be for that. */
  refreshOffset?: number;
  /** Stands at the top. */
  ListHeaderComponent?: ComponentType;
  /** Stands at the bottom. */
  ListFooterComponent?: ComponentType;
}

/** A list drawn from the bottom up, which loads more at its top. */
export function InvertedFlatList<Row>(props: Props<Row>) {
  const { refreshing = false, onPullToRefresh, refreshOffset = 20, onScroll, ...listProps } = props;
  const { ListHeaderComponent: Top, ListFooterComponent: Bottom } = listProps;
  const scroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    onScroll?.(event);
    const { layoutMeasurement, contentOffset, contentSize } = event.nativeEvent;
    if (layoutMeasurement.height + contentOffset.y >= contentSize.height - refreshOffset) onPullToRefresh?.();
  };
  return (
    <FlatList
      {...listProps}
      inverted
      onScroll={unlessCovered(scroll)}
      ListHeaderComponent={Bottom}
      ListFooterComponent={
        <View>
          {onPullToRefresh && (
            <ActivityIndicator animating={refreshing} color={BaseColors.theme} style={refreshing && styles.spinner} />
          )}
          {Top && <Top />}
        </View>
      }
    />
  );
}

const styles = createStyles({ spinner: { marginVertical: 12 } });
