import { ActionSheet } from '../../components/ActionSheet/ActionSheet';
import type { SheetProps } from '../../components/ActionSheet/Sheet';
import { CheckEmail } from '../../components/Auth/CheckEmail';
import { SelectHotTopics, type SelectHotTopicsProps } from '../../components/Follow/SelectHotTopics';
import { GuidePop, type GuidePopProps } from '../../components/Guide/GuidePop';
import { HomePopup, type PopupEvent } from '../../components/Guide/HomePopup';
import { type EarnedMedal, MedalPop } from '../../components/Learn/MedalPop';
import { showPopUp } from '../../components/Overlay/showPopUp';
import { CheckInPop } from '../../components/Point/CheckInPop';
import { OrderSubmittedPop } from '../../components/Point/OrderSubmittedPop';
import { type GrantedPoints, PushPop } from '../../components/Point/PushPop';
import { showSummaryPop } from '../../components/UpToDate/showSummaryPop';
import { AppVersionUpdate } from '../appVersionUpdate';
import { currentScene } from '../../navigations/navigation';
import { nativeNetwork } from '../../platform/nativeNetwork';
import { IsAndroid } from '../../platform/screen';
import { api } from '../../services/api';
import { APP_NAME } from '../../services/constants/contact';
import { OS } from '../../services/constants/platform';
import { APP_MODAL, APP_MODAL_TYPES, type AppModal } from '../../services/constants/popups';
import { APP_PAGE } from '../../services/constants/scenes';
import { deviceInfoToServer, loadDeviceInfo } from '../../services/device';
import { session } from '../../services/session';
import type { VersionStatus } from '../../state/accounts/serverRequests';
import { VerifyStatusEnums } from '../../state/accounts/userEnums';
import { onSignOut } from '../../state/signOut';
import { showError } from '../../utils/rootToast';
import { covertResponseToJSON } from '../../utils/texts';

const TIME_BETWEEN_RUNS = 600_000;

const isVisitor = () => session.auth.isVisitor;

async function landingRecord() {
  if (session.UserData) return session.UserData;
  await loadDeviceInfo();
  return api.getLandingProfile(deviceInfoToServer());
}

/** Decides which one pop-up greets the member, and opens those that other events ask for. */
const manager = {
  lastCheckTimeStamp: 0,
  /** For whom the last run was. */
  checkedFor: undefined as string | undefined,
  isChecking: false,
  /** The home pop-up shows once in the life of the process. */
  canHomePopup: true,
  /** The start-up pop-up that is open. */
  currentShowModal: '' as AppModal | '',
  emailModalOption: {
    renderItems: () => <CheckEmail handleClose={manager.hide} />,
    cancelVerticalSpace: 0,
    hideCancel: true,
    maskAutoHide: false,
    onTouchSheet: () => undefined,
    handleClose: () => manager.hide(),
  } satisfies SheetProps,

  /** Goes through the checks until one of them opens its pop-up. The callback runs when the member is welcomed. */
  async show(onWelcome?: () => void) {
    const now = Date.now();
    // Without `Math.abs`, a clock that was set back would hold up the pop-ups.
    const isRecent = Math.abs(now - manager.lastCheckTimeStamp) <= TIME_BETWEEN_RUNS;
    const { currentUserId } = session.auth;
    if (isRecent && currentUserId === manager.checkedFor) return;
    Object.assign(manager, { lastCheckTimeStamp: now, checkedFor: currentUserId });
    const checks = [
      manager.checkAppUpdateModal,
      manager.checkWelcomeModal,
      manager.checkHomePopup,
      manager.checkUpToDateModal,
      manager.checkEmailModal,
    ];
    for (const check of checks) {
      if (manager.isChecking || manager.currentShowModal) return;
      await check(onWelcome);
    }
  },

  hide() {
    manager.currentShowModal = '';
  },

  checkAppUpdateModal: () =>
    whileChecking(async () => {
      const query = { n: APP_NAME, p: IsAndroid() ? OS.Android : OS.IOS, v: session.storage.currentVersionNumber };
      try {
        await loadDeviceInfo();
        manager.checkAppVersion(await api.getVersionStatus({ ...query, b: deviceInfoToServer().DeviceBrand }));
      } catch {
        // The second way to the server may take long, so the next checks do not wait for it.
        void askVersionAgain(query);
      }
    }),

  checkAppVersion(status?: Partial<VersionStatus> | null) {
    if (!status?.NeedUpdate) return;
    manager.currentShowModal = APP_MODAL.APP_VERSION;
    showPopUp(AppVersionUpdate, {
      immediateUpdate: status.ForceUpdate,
      updateDescription: status.UpdateDescription,
      handleClose() {
        manager.hide();
        // A forced update cannot be closed, but disappears when the session ends. The next member must see it too.
        if (status.ForceUpdate) manager.lastCheckTimeStamp = 0;
      },
    });
  },

  async checkWelcomeModal(onWelcome?: () => void) {
    if (isVisitor()) return;
    await whileChecking(async () => {
      const { IncompleteInfo, UserPersonal } = await landingRecord();
      if (!IncompleteInfo || session.storage.showWelcomePop === session.auth.currentUserId) return;
      manager.currentShowModal = APP_MODAL.WELCOME;
      session.storage.showWelcomePop = session.auth.currentUserId;
      // The record has no id, by which the member's picture is known everywhere else.
      const currentUser = {
        userId: session.auth.currentUserId ?? undefined,
        ...UserPersonal,
      } as GuidePopProps['currentUser'];
      showPopUp(GuidePop, { type: APP_MODAL_TYPES.WELCOME, currentUser, handleClose: manager.hide });
      onWelcome?.();
    });
  },

  async checkHomePopup() {
    const isHome = () => currentScene() === APP_PAGE.FEEDS;
    if (!isHome() || !manager.canHomePopup) return;
    await whileChecking(async () => {
      const data = (await api.getPopupEventByMemberId()) as PopupEvent | null;
      // The member may have gone on to a patient's chat meanwhile.
      if (!Object.keys(data ?? {}).length || !isHome()) return;
      manager.currentShowModal = APP_MODAL.HOME_POPUP;
      manager.canHomePopup = false;
      showPopUp(HomePopup, { data: data!, handleClose: manager.hide });
    });
  },

  async checkUpToDateModal() {
    if (isVisitor() || !session.auth.uptodateEnabled) return;
    await whileChecking(async () => {
      if ((await api.getUpToDateSummaryByMemberId()).UpToDateSummary) void manager.showUpToDateModal();
    });
  },

  async showUpToDateModal() {
    try {
      const [summary] = (await api.getPendingSummaries({ st: 'UpToDate' })) ?? [];
      if (!summary) return;
      manager.currentShowModal = APP_MODAL.UPTODATE;
      showSummaryPop(summary, { handleClose: manager.hide });
    } catch (error) {
      showError(error);
    }
  },

  async checkEmailModal() {
    if (isVisitor()) return;
    await whileChecking(async () => {
      const { AppCountry, Status } = await landingRecord();
      if (AppCountry === 'USA' && Status === VerifyStatusEnums.Tentative) manager.showEmailModal();
    });
  },

  showEmailModal() {
    manager.currentShowModal = APP_MODAL.EMAIL;
    ActionSheet.show(manager.emailModalOption);
  },

  showHotTopicModal(refresh: Pick<SelectHotTopicsProps, 'getFollowHotTags' | 'getFollowFeedList'>) {
    if (manager.isChecking || manager.currentShowModal || currentScene() !== APP_PAGE.FEEDS) return;
    manager.currentShowModal = APP_MODAL.HOT_TOPIC;
    showPopUp(SelectHotTopics, { ...refresh, handleClose: manager.hide });
  },

  showRecognition: (message: EarnedMedal) => showPopUp(MedalPop, { data: message }),
  showCheckInPop: () => showPopUp(CheckInPop, { maskCloseable: true }),
  showOrderSubmittedPop: () => showPopUp(OrderSubmittedPop, { maskCloseable: true }),
  showPushPop(data: GrantedPoints) {
    if (Number(data.Quantity) < 0) return;
    showPopUp(PushPop, { data, maskCloseable: true });
  },
};

/** Keeps other start-up pop-ups away while a check waits for the server. A failed one does not end the run. */
async function whileChecking(check: () => Promise<void>) {
  manager.isChecking = true;
  try {
    await check();
  } catch (error) {
    showError(error);
  } finally {
    manager.isChecking = false;
  }
}

// A check that a sign-out overtakes never ends.
onSignOut(() => {
  manager.isChecking = false;
});

async function askVersionAgain(query: Record<string, string>) {
  try {
    const reply = await nativeNetwork.getData(api.mapping.getVersionStatus, session.auth.token, query);
    manager.checkAppVersion((covertResponseToJSON(reply) as { data?: VersionStatus } | null)?.data);
  } catch (error) {
    showError(error);
  }
}

export const PopManage = { getInstance: () => manager };
