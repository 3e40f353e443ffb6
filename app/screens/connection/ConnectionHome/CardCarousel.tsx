/*
 * Shows friend requests as a carousel under a title with their number. Requests, total and status
 * come from the connection state; the carousel reports each change of card, and near the end of
 * the loaded ones that dispatches a fetch of more. Without any request the whole block, title
 * included, is absent. The first fetch does not happen here, so something else has to fill the
 * list.
 */
import { Text, useWindowDimensions, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Carousel } from '../../../components/Banner/Carousel';
import { ModuleTitle } from '../../../components/ModuleHeader/ModuleTitle';
import { Picture } from '../../../components/Picture/Picture';
import { useTheme } from '../../../context/ThemeManager';
import { TapShield } from '../../../navigations/TapShield';
import { LIST_PAGE_STATUS } from '../../../services/constants/lists';
import type { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import { getFriendsRequest } from '../../../state/connection/actions';
import type { FriendRequest } from '../../../state/connection/memberSummary';
import type { RootState } from '../../../state/rootReducer';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import { CARD_HEIGHT, CARD_WIDTH, HeadCard } from './HeadCard';

/**
 * Kept outside the component, so Carousel receives the same object at every render.
 */
const BESIDE = { scale: 0.94, opacity: 0.7 };
/** How many cards before the last one the next ones are fetched. */
const AHEAD = 3;

const idOf = ({ RequestId }: FriendRequest) => RequestId;

/** Those who want to be friends with the member, a card each. */
export function CardCarousel({ language }: { language: Language }) {
  useTheme();
  const dispatch = useDispatch();
  const { width } = useWindowDimensions();
  const requests = useSelector(({ connection }: RootState) => connection.requestList);
  const total = useSelector(({ connection }: RootState) => connection.totalRequest);
  // Only IDLE lets the carousel ask for more; under any other status a change of card fetches
  // nothing.
  const hasMore = useSelector(({ connection }: RootState) => connection.requestStatus === LIST_PAGE_STATUS.IDLE);
  // Stays below the hooks, as React needs the same hooks called on each render, with or without
  // requests.
  if (!requests.length) return null;
  return (
    <View style={styles.box}>
      <ModuleTitle
        titleText={strings('contact.friendRequest')}
        containerStyle={styles.title}
        rightChild={
          <View style={styles.count}>
            <Text style={styles.number}>{`(${total})`}</Text>
            <Picture source={Images.arrow.profile_label_right_arrow} style={styles.arrow} />
          </View>
        }
      />
      <Carousel
        data={requests}
        keyOf={idOf}
        width={width}
        itemWidth={CARD_WIDTH}
        height={CARD_HEIGHT}
        beside={BESIDE}
        onChange={(index) => {
          // With 10 requests loaded the limit is 7, so the cards at 7, 8 and 9 ask for more. With
          // 3 or fewer, every card does.
          if (hasMore && index >= requests.length - AHEAD) dispatch(getFriendsRequest());
        }}
        renderItem={(request, index) => <HeadCard request={request} index={index} language={language} />}
      />
      {/* An answered card leaves at once, and the next one comes under the finger. */}
      <TapShield key={total} />
    </View>
  );
}

const styles = createStyles({
  box: { paddingBottom: 16, borderBottomWidth: '$grid', borderBottomColor: '$backgroundColor' },
  title: { marginHorizontal: 16, paddingTop: 16, paddingBottom: 12, borderBottomWidth: 0 },
  count: { flexDirection: 'row', alignItems: 'center' },
  number: { fontSize: 14, lineHeight: 20, color: '$themeColor' },
  arrow: { width: 16, height: 16, marginLeft: 4 },
});
