/*
 * Lists places page by page and reports a pressed one to `onPress`. Whether a row gets an arrow or
 * a mark follows from `HasState` and `HasCity`; in both cases the press arrives at the same
 * callback, so the caller decides what comes next. Loading, paging and the selection stay with the
 * caller as well.
 */
import { LinesPlaceholder } from '../../components/CustomPlaceholder/LinesPlaceholder';
import { CustomFlatList } from '../../components/List/CustomFlatList';
import type { ListPageStatus } from '../../services/constants/lists';
import type { CountryEntry } from '../../state/lookups/actions';
import { PageSelectItem } from './PageSelectItem';

interface Props<Place> {
  places: readonly Place[] | undefined;
  status?: ListPageStatus;
  /** The next page, or the one that failed. */
  more: () => void;
  refresh: () => void;
  onPress: (place: Place) => void;
  selectData?: Place;
  selectDataFilter?: (selected: Place, place: Place) => boolean;
}

/**
 * A place without a `Code` gets its position as its key, so the third row would be 2. An empty
 * code is kept as it is, and codes have to differ within one list.
 */
const codeOf = ({ Code }: { Code: string }, index: number) => Code ?? String(index);

/** Countries, states or cities; those with places in them lead on to these. */
export const PlaceList = <Place extends CountryEntry>({ places, more, refresh, onPress, ...props }: Props<Place>) => (
  <CustomFlatList
    skeleton={<LinesPlaceholder />}
    data={places}
    status={props.status}
    keyExtractor={codeOf}
    onEndReached={more}
    onRefresh={refresh}
    renderItem={(entry) => (
      <PageSelectItem
        item={entry}
        pressItem={({ item }) => onPress(item)}
        hasSubMenu={entry.item.HasState || entry.item.HasCity}
        selectData={props.selectData}
        selectDataFilter={props.selectDataFilter}
      />
    )}
  />
);
