/*
 * Turns the presses on an opportunity's page into requests, navigation and changes to the record.
 * Applying and recycling alter the held record through `change`, so the buttons follow without a
 * new read. Publishing and deleting send their request and leave the page at once. Recycling and
 * deleting first ask for confirmation.
 */
import { createRef } from 'react';
import { Provider, useDispatch, useStore } from 'react-redux';
import { ActionSheet } from '../../../components/ActionSheet/ActionSheet';
import { ShowConfirmDialog } from '../../../components/ConfirmDialog/ShowConfirmDialog';
import { share } from '../../../components/ShareAction/ShareAction';
import { authDecorator } from '../../../navigations/authDecorator';
import { goBack, openScene } from '../../../navigations/navigation';
import { analytics } from '../../../services/analytics';
import { SHARE_TYPE } from '../../../services/constants/share';
import { strings } from '../../../services/translations';
import { academyType } from '../../../state/academy/contentTypes';
import {
  closeOpportunity,
  publishOpportunity,
  recycleOpportunity,
  shareSocial,
  submitApplication,
} from '../../../state/opportunity/actions';
import { FROMAPPLICANT } from '../../../state/opportunity/opportunityTypes';
import { ask } from '../../../state/requests';
import type { RootState } from '../../../state/rootReducer';
import { useBookmark } from '../../../utils/useBookmark';
import { isEmail } from '../../../utils/validation';
import { Country } from '../../../services/constants/locale';
import { ApplyForm, type ApplyFormHandle, applyFormHeight } from './ApplyForm';
import type { useOpportunity } from './useOpportunity';

/** Members in the USA sign in by their e-mail address; some by a phone number. */
const ownEmail = ({ auth, users }: RootState) =>
  auth.appCountry === Country.USA && users.username && isEmail(users.username) ? users.username : '';

/** What the buttons of an opportunity's page do. */
export function useOpportunityActions(
  oId: string,
  { opportunity, change }: ReturnType<typeof useOpportunity>,
  from?: string,
) {
  const dispatch = useDispatch();
  // Read directly inside `apply`, so the sheet gets the state of that moment and this hook does
  // not render again for each change of the store.
  const store = useStore<RootState>();
  const bookmark = useBookmark(academyType.Opportunity, opportunity?.kqvId, {
    BookmarkId: opportunity?.BookmarkId,
    onChange: (BookmarkId) => change({ BookmarkId }),
  });

  const apply = () => {
    // Without a record there is nothing to fill the form with, so no sheet opens.
    if (!opportunity) return;
    // Made anew for each sheet. `useRef` is not possible here, because this runs on a press and
    // not during a render.
    const form = createRef<ApplyFormHandle>();
    const sheet = ActionSheet.show({
      hideCancel: true,
      maskAutoHide: false,
      onTouchSheet() {},
      // Leaves the decision to the form, which may not be mounted yet; the optional call then does
      // nothing.
      onBack: () => form.current?.leave(),
      realItemsPartHeight: applyFormHeight(),
      renderItems: () => (
        // Sheets are drawn outside the store's provider.
        <Provider store={store}>
          <ApplyForm
            ref={form}
            id={oId}
            data={opportunity}
            defaultEmail={ownEmail(store.getState())}
            callBack={(_, ApplicationId) => {
              sheet.hide();
              dispatch(submitApplication(oId));
              // Replaces the apply button with the one for members who applied. The ApplicationId
              // is kept because `pressMessage` needs it to open the application.
              change({ ICanApply: false, IApplied: true, ApplicationId });
              analytics.onEvent('num_tap_apply_opportunity');
            }}
          />
        </Provider>
      ),
    });
  };

  const recycle = async () => {
    // Read before the change below, so that a failure can restore exactly these values.
    const { CanEdit, CanRecycle, CanDelete } = opportunity ?? {};
    // Done before the request is answered. For a representative these flags switch the bottom bar
    // to Edit and Publish straight away; if the request fails, Recycle comes back.
    change({ CanEdit: true, CanRecycle: false, CanDelete: true });
    if ((await ask(dispatch, recycleOpportunity(oId))) === 'failed') change({ CanEdit, CanRecycle, CanDelete });
  };

  // The two values are compared as "not equal": not bookmarked but busy reads as bookmarked,
  // bookmarked and busy reads as not, and when idle the stored value counts.
  return {
    // Changes at once when pressed, and back if the request fails.
    isBookMarked: bookmark.isBookmarked !== bookmark.isBusy,
    onPressBookmark: bookmark.press,
    onPressShare: () =>
      share(opportunity ?? {}, {
        isSelf: true,
        shareType: SHARE_TYPE.Opportunity,
        shareSocial: (report) => dispatch(shareSocial({ ...report, OpportunityId: oId })),
      }),
    // Wrapped and called at each press, so `apply` runs only by way of authDecorator.
    pressApply: () => authDecorator(apply)(),
    pressMessage() {
      // The application already lies below this page, so going back avoids opening it a second
      // time.
      if (from === FROMAPPLICANT) return goBack();
      analytics.onEvent('num_tap_message_opportunity');
      if (opportunity?.ApplicationId) openScene('applyDetail', { applicantId: opportunity.ApplicationId });
    },
    pressEdit: () => openScene('createOpportunity', { oId }),
    // Does not wait for the answer, so the member leaves the page whether or not the request
    // succeeds.
    pressPublish() {
      dispatch(publishOpportunity(oId));
      goBack();
    },
    pressRecycle: () =>
      ShowConfirmDialog.show({
        title: strings('feeds.whether_recycled'),
        message: strings('feeds.recycle_msg'),
        onRightPress: () => void recycle(),
      }),
    askToDelete: () =>
      ShowConfirmDialog.show({
        title: strings('contact.confirm_del'),
        message: strings('control.del_opportunity_msg'),
        onRightPress() {
          dispatch(closeOpportunity(oId));
          goBack();
        },
      }),
  };
}
