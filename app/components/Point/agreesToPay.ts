import { strings } from '../../services/translations';
import { ShowConfirmDialog } from '../ConfirmDialog/ShowConfirmDialog';

/** Asks whether to pay that many points. While the balance is not known the server decides whether it will do. */
export const agreesToPay = (cost = 0, balance: number | null = null, isNewPrice = false) =>
  new Promise<boolean>((resolve) => {
    const canPay = balance === null || balance >= cost;
    const question = strings(isNewPrice ? 'point.price_changed' : 'point.place_tip');
    ShowConfirmDialog.show({
      title: strings('point.pointRedeem', { point: cost }),
      message: canPay ? question : strings('point.insufficientPoints'),
      oneBtn: !canPay,
      onLeftPress: () => resolve(false),
      onRightPress: () => resolve(canPay),
      onLeft: () => resolve(false),
    });
  });
