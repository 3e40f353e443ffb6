import { useCallback, useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { agreesToPay } from '../../../components/Point/agreesToPay';
import { useScene } from '../../../navigations/useScene';
import { api } from '../../../services/api';
import { isAuthUser } from '../../../services/session';
import { getGuideLinks } from '../../../state/academy/actions';
import type { GuideDetail } from '../../../state/academy/guideSummary';
import { updateNewStatus } from '../../../state/customAcademy/actions';
import { getMyPoints } from '../../../state/profile/actions';
import type { RootState } from '../../../state/rootReducer';
import { useReconnected } from '../../../utils/useReconnected';
import { useSending } from '../../../utils/useSending';

const ignore = () => undefined;

/** A guideline, its attachment, and how the member gets at that. */
export function useGuide(GuideId: string) {
  const dispatch = useDispatch();
  const scene = useScene();
  /** Undefined until it has been read, and null when it cannot be had. */
  const [guide, setGuide] = useState<GuideDetail | null>();
  const isOpen = useRef(true);

  const load = useCallback(async () => {
    dispatch(getGuideLinks({ GuideId, pushData: true }));
    api.logDownloadGuide({}).catch(ignore);
    const read = await api.getGuide({ GuideId }).catch(() => null);
    if (!isOpen.current) return;
    setGuide(read);
    if (read) dispatch(updateNewStatus(GuideId));
    if (read?.NeedRedeem && isAuthUser()) dispatch(getMyPoints());
  }, [dispatch, GuideId]);
  useEffect(() => {
    isOpen.current = true;
    void load();
    return () => {
      isOpen.current = false;
    };
  }, [load]);
  useReconnected(() => {
    if (!guide) void load();
  });

  const openPdf = ({ FileName, OriginalFileName, FileSize }: GuideDetail) => {
    if (FileName) scene.open('showPDF', { title: OriginalFileName, pdf: FileName, size: FileSize });
  };

  const balance = useSelector(({ profile }: RootState) => profile.myPoints);
  const [pay, isRedeeming] = useSending(async (agreedCost?: number) => {
    // It may be paid for already, on another phone.
    let read = await api.getGuide({ GuideId });
    if (read?.NeedRedeem) {
      if (read.PointCost !== agreedCost) {
        setGuide(read);
        if (!scene.isShown() || !(await agreesToPay(read.PointCost, balance, true))) return;
      }
      await api.redeemVirtuelItem({ ItemId: GuideId, EntityType: 'Guide' }).finally(() => dispatch(getMyPoints()));
      setGuide({ ...read, NeedRedeem: false });
      read = await api.getGuide({ GuideId });
    }
    if (!read) return;
    setGuide(read);
    openPdf(read);
  });
  const redeem = async ({ PointCost }: GuideDetail) => {
    if (await agreesToPay(PointCost, balance)) await pay(PointCost);
  };
  return { guide, openPdf, redeem, isRedeeming };
}
