/*
 * Shows the gifts that points can buy and carries an order from the tap to its confirmation. On
 * mount the screen requests the store items and the balance together, and reads both back from the
 * Redux state. A tap on a gift enters `order`, which asks for consent and then calls `place`; that
 * rereads the price, sends the order and reloads the balance. `isOrdering` reports a running
 * `place` to the cover around the content.
 */
import { useCallback, useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { ShowConfirmDialog } from '../../../components/ConfirmDialog/ShowConfirmDialog';
import { Empty } from '../../../components/Empty/Empty';
import { SavingCover } from '../../../components/Form/SavingCover';
import { Refresh } from '../../../components/List/Refresh';
import { useStoreRequests } from '../../../components/LoadedPage/useStoreRequest';
import { CommonNavBar } from '../../../components/NavBar/CommonNavBar';
import { agreesToPay } from '../../../components/Point/agreesToPay';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { useScene } from '../../../navigations/useScene';
import { weChat } from '../../../platform/weChat';
import { api } from '../../../services/api';
import { EMPTY_TYPE, LIST_PAGE_STATUS } from '../../../services/constants/lists';
import { strings } from '../../../services/translations';
import { getAvailableStoreItems } from '../../../state/point/actions';
import type { GiftItem } from '../../../state/point/pointTypes';
import { changeMyPoint, getMyPoints } from '../../../state/profile/actions';
import type { RootState } from '../../../state/rootReducer';
import { createStyles } from '../../../theme/styleSheet';
import { PopManage } from '../../../hoc/initApp/PopManage';
import { useUncoveredSending } from '../../../utils/useSending';
import { GiftStoreFooter } from './GiftStoreFooter';
import { GiftStoreHeader } from './GiftStoreHeader';
import { GiftStoreList } from './GiftStoreList';

const { FAILED, LOADING } = LIST_PAGE_STATUS;

/** Tells how the gift will arrive. */
async function tellOrdered() {
  // A failed check counts as no WeChat, so the member still gets the plain dialog after an order
  // that went through.
  const hasWeChat = await weChat.isInstalled().catch(() => false);
  if (hasWeChat) return PopManage.getInstance().showOrderSubmittedPop();
  ShowConfirmDialog.show({
    title: strings('point.orderSubmitted'),
    message: strings('point.success_message'),
    oneBtn: true,
  });
}

function useOrder() {
  const dispatch = useDispatch();
  const { isShown } = useScene();
  const balance = useSelector((state: RootState) => state.profile.myPoints);
  const [place, isOrdering] = useUncoveredSending(async (gift: GiftItem) => {
    const { kqvId } = gift;
    // Falls back to the price on the tapped tile when the reply has no items or lacks this gift. A
    // rejected request is not caught here: it ends `place` before anything is ordered.
    const readCost = async () => {
      const offered = (await api.getAvailableStoreItems())?.StoreItems?.find((item) => item.kqvId === kqvId);
      return (offered ?? gift).PointCost;
    };
    let agreedCost = gift.PointCost;
    // Repeats until the price just read equals the one agreed to. Tile 100, server 120: the list
    // is reloaded and the member is asked about 120; after a yes the price is read again, and
    // another 120 ends the loop, while 130 would ask once more. The order itself carries only the
    // item's id, so the price has to be settled before it is sent.
    for (let cost = await readCost(); cost !== agreedCost; cost = await readCost()) {
      dispatch(getAvailableStoreItems());
      // Leaving the screen or declining returns before the `try`, so nothing is ordered and the
      // balance is not reloaded.
      if (!isShown() || !(await agreesToPay(cost, balance, true))) return;
      agreedCost = cost;
    }
    try {
      await api.placeOrder({ ItemId: kqvId });
      dispatch(changeMyPoint(agreedCost));
    } finally {
      // Also after a failure: should the order have arrived all the same, the balance tells.
      dispatch(getMyPoints());
    }
    // Reached only when `placeOrder` succeeded; after a rejection the `finally` block runs and the
    // error leaves `place`.
    await tellOrdered();
  });
  const order = async (gift: GiftItem) => {
    if (await agreesToPay(gift.PointCost, balance)) await place(gift);
  };
  return { order, isOrdering };
}

/** What the member's points can buy. */
export default function GiftStore() {
  useTheme();
  const language = useLanguage();
  const request = useStoreRequests();
  const { storeItems, loadStoreStatus } = useSelector((state: RootState) => state.point);
  const myPoints = useSelector((state: RootState) => state.profile.myPoints);
  const { order, isOrdering } = useOrder();

  // The effect below runs again whenever `request` changes identity. React takes the return value
  // of `load` as the effect's cleanup, so `request` must return a function or nothing.
  const load = useCallback(() => request(getAvailableStoreItems(), getMyPoints()), [request]);
  useEffect(load, [load]);

  // A failed load takes over the page only when there are no items to show; otherwise the earlier
  // ones stay.
  return (
    <View style={styles.page}>
      <CommonNavBar title={strings('point.giftStore')} />
      <SavingCover isSaving={isOrdering}>
        {loadStoreStatus === FAILED && !storeItems.length ? (
          <Empty type={EMPTY_TYPE.PageError} onPress={load} />
        ) : (
          <ScrollView
            contentContainerStyle={styles.content}
            refreshControl={<Refresh refreshing={loadStoreStatus === LOADING} onRefresh={load} />}
          >
            {loadStoreStatus !== LOADING && (
              <>
                <GiftStoreHeader myPoints={myPoints} />
                <GiftStoreList giftsList={storeItems} language={language} onOrder={(gift) => void order(gift)} />
                <GiftStoreFooter />
              </>
            )}
          </ScrollView>
        )}
      </SavingCover>
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  content: { paddingHorizontal: 16, paddingBottom: 32 },
});
