/*
 * Reads a guideline and leads the member through paying for its attachment. Redeem asks for
 * consent to the price on screen, then pay reads the guideline afresh and spends points only if
 * that price still holds. Each fresh read is written back through request.change, so the screen
 * follows.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useApiRequest } from '../../../components/LoadedPage/useApiRequest';
import { agreesToPay } from '../../../components/Point/agreesToPay';
import { useScene } from '../../../navigations/useScene';
import { api } from '../../../services/api';
import { isAuthUser } from '../../../services/session';
import { getGuideLinks } from '../../../state/academy/actions';
import type { GuideDetail } from '../../../state/academy/guideSummary';
import { updateNewStatus } from '../../../state/customAcademy/actions';
import { getMyPoints } from '../../../state/profile/actions';
import type { RootState } from '../../../state/rootReducer';
import { useSending } from '../../../utils/useSending';

const QUIETLY = { isQuiet: true };

/** A guideline, its attachment, and how the member gets at that. */
export function useGuide(GuideId: string) {
  const dispatch = useDispatch();
  const scene = useScene();
  const request = useApiRequest(
    async () => {
      const read = await api.getGuide({ GuideId });
      dispatch(updateNewStatus(GuideId));
      // The balance is needed only where there is something to pay and a member to pay it.
      if (read.NeedRedeem && isAuthUser()) dispatch(getMyPoints());
      return read;
    },
    GuideId,
    QUIETLY,
  );
  useEffect(() => {
    dispatch(getGuideLinks({ GuideId, pushData: true }));
    api.logDownloadGuide({}).catch(() => undefined);
  }, [dispatch, GuideId]);

  const openPdf = ({ FileName, OriginalFileName, FileSize }: GuideDetail) => {
    // Without a file name nothing opens.
    if (FileName) scene.open('showPDF', { title: OriginalFileName, pdf: FileName, size: FileSize });
  };

  const show = (read: GuideDetail) => request.change(() => read);
  const balance = useSelector(({ profile }: RootState) => profile.myPoints);
  const [pay] = useSending(async (agreedCost?: number) => {
    // It may be paid for already, on another phone.
    let read = await api.getGuide({ GuideId });
    // Leaves the loop only when nothing is due or the agreed price is the current one. Agreed to
    // 50 but now 150: show 150, ask, read again.
    while (read.NeedRedeem && read.PointCost !== agreedCost) {
      show(read);
      // No question is raised once the scene is no longer shown, and a refusal ends it without
      // payment.
      if (!scene.isShown() || !(await agreesToPay(read.PointCost, balance, true))) return;
      agreedCost = read.PointCost;
      read = await api.getGuide({ GuideId });
    }
    if (read.NeedRedeem) {
      // The balance is read again after a failure too, as the points may be gone although the
      // answer was lost.
      await api.redeemVirtuelItem({ ItemId: GuideId, EntityType: 'Guide' }).finally(() => dispatch(getMyPoints()));
      // Marks it as paid before the next read, so if that fails, a further press opens the file
      // instead of paying.
      show({ ...read, NeedRedeem: false });
      read = await api.getGuide({ GuideId });
    }
    show(read);
    openPdf(read);
  });
  const redeem = async ({ PointCost }: GuideDetail) => {
    if (await agreesToPay(PointCost, balance)) await pay(PointCost);
  };
  return { request, openPdf, redeem };
}
