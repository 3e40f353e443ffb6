import { useEffect } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { ShowConfirmDialog } from '../../../components/ConfirmDialog/ShowConfirmDialog';
import { Empty } from '../../../components/Empty/Empty';
import { Refresh } from '../../../components/List/Refresh';
import { CommonNavBar } from '../../../components/NavBar/CommonNavBar';
import { Picture } from '../../../components/Picture/Picture';
import { agreesToPay } from '../../../components/Point/agreesToPay';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { openScene } from '../../../navigations/navigation';
import { useScene } from '../../../navigations/useScene';
import { weChat } from '../../../platform/weChat';
import { api } from '../../../services/api';
import { EMPTY_TYPE, LIST_PAGE_STATUS } from '../../../services/constants/lists';
import { strings } from '../../../services/translations';
import { getAvailableStoreItems } from '../../../state/point/actions';
import type { GiftItem } from '../../../state/point/pointTypes';
import { changeMyPoint, getMyPoints } from '../../../state/profile/actions';
import type { RootState } from '../../../state/rootReducer';
import { FontStyles } from '../../../theme/fonts';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import { PopManage } from '../../../hoc/initApp/PopManage';
import { useReconnected } from '../../../utils/useReconnected';
import { useSending } from '../../../utils/useSending';
import { GiftsListItem } from './GiftsListItem';

const { FAILED, LOADING } = LIST_PAGE_STATUS;

/** Tells how the gift will arrive. */
async function tellOrdered() {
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
  const [place, isOrdering] = useSending(async (gift: GiftItem) => {
    const { kqvId } = gift;
    const readCost = async () => {
      const offered = (await api.getAvailableStoreItems())?.StoreItems?.find((item) => item.kqvId === kqvId);
      return (offered ?? gift).PointCost;
    };
    let agreedCost = gift.PointCost;
    for (let cost = await readCost(); cost !== agreedCost; cost = await readCost()) {
      dispatch(getAvailableStoreItems());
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
  const dispatch = useDispatch();
  const { storeItems, loadStoreStatus } = useSelector((state: RootState) => state.point);
  const myPoints = useSelector((state: RootState) => state.profile.myPoints);
  const { order, isOrdering } = useOrder();

  const load = () => void dispatch(getAvailableStoreItems());
  useEffect(() => {
    dispatch(getAvailableStoreItems());
    dispatch(getMyPoints());
  }, [dispatch]);
  useReconnected(load);

  const rules = strings('point.redeem_instructions_dec', { returnObjects: true });
  return (
    <View style={styles.page}>
      <CommonNavBar title={strings('point.giftStore')} />
      {loadStoreStatus === FAILED && !storeItems.length ? (
        <Empty type={EMPTY_TYPE.PageError} onPress={load} />
      ) : (
        <ScrollView
          contentContainerStyle={styles.content}
          refreshControl={<Refresh refreshing={loadStoreStatus === LOADING} onRefresh={load} />}
        >
          {loadStoreStatus !== LOADING && (
            <>
              <View style={styles.head}>
                <Text style={styles.label}>
                  {`${strings('point.myPoints')}: `}
                  <Text testID="store_balance" style={styles.balance}>
                    {myPoints ?? '--'}
                  </Text>
                </Text>
                <PressableOpacity
                  testID="order_history"
                  style={styles.history}
                  onPress={() => openScene('orderHistory')}
                >
                  <Text style={styles.historyText}>{strings('point.redemptionHistory')}</Text>
                  <Picture source={Images.arrow.next} style={styles.arrow} />
                </PressableOpacity>
              </View>
              <View style={styles.gifts}>
                {storeItems.map((gift) => (
                  <GiftsListItem
                    key={gift.kqvId}
                    item={gift}
                    language={language}
                    disabled={isOrdering}
                    onOrder={(chosen) => void order(chosen)}
                  />
                ))}
              </View>
              <View style={styles.rules}>
                <Text accessibilityRole="header" style={styles.rulesTitle}>
                  {strings('point.redeem_instructions')}
                </Text>
                {rules.map((rule) => (
                  <Text key={rule} style={styles.rule}>
                    {rule}
                  </Text>
                ))}
              </View>
            </>
          )}
        </ScrollView>
      )}
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  content: { paddingHorizontal: 16, paddingBottom: 32 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 56 },
  label: { flexShrink: 1, fontSize: 15, lineHeight: 22, color: '$fontColor2' },
  balance: { ...FontStyles.style.bold, fontSize: 18 },
  history: { flexDirection: 'row', alignItems: 'center', minHeight: 44, marginLeft: 12 },
  historyText: { fontSize: 13, lineHeight: 18, color: '$commonDarkFont3' },
  arrow: { width: 12, height: 12, marginLeft: 4 },
  gifts: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  rules: { marginTop: 4, padding: 16, borderRadius: 8, backgroundColor: '$backgroundThirdColor' },
  rulesTitle: { ...FontStyles.style.bold, fontSize: 15, lineHeight: 21, color: '$fontColor2' },
  rule: { marginTop: 8, fontSize: 13, lineHeight: 19, color: '$commonDarkFont3' },
});
