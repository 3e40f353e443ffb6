/*
 * Shows the articles on medical cases under tabs made from the tags in the store. The screen
 * itself loads only the tags; CommonListTab gets the request for the articles along with the tag
 * and user ids. One callback for loading tags serves both the tabs and the hook for a restored
 * connection.
 */
import { useCallback } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { CommonListTab } from './CommonListTab';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useLanguage } from '../../context/useLanguage';
import { withNoInternet } from '../../hoc/withNoInternet';
import { isIOS } from '../../platform/screen';
import { api } from '../../services/api';
import { ORIGIN_TYPE_NAME } from '../../services/constants/lists';
import { strings } from '../../services/translations';
import { inEitherLanguage, type NameByLanguage } from '../../services/translations/byLanguage';
import { getTagsBySpecialUsage } from '../../state/feeds/actions';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';
import { useReconnected } from '../../utils/useReconnected';

export interface MedicalCaseParams {
  TagId?: string;
  /**
   * May be a plain string or a name in each language. When it is missing or comes out empty, the
   * title falls back to the general one.
   */
  Title?: NameByLanguage | string;
}

/** Articles about medical cases, by kind of case. */
function MedicalCase({ TagId, Title }: MedicalCaseParams) {
  const language = useLanguage();
  const dispatch = useDispatch();
  const tags = useSelector(({ feeds }: RootState) => feeds.medicalCaseTags);
  // Turns null into undefined, so the tabs get either an id or nothing.
  const userId = useSelector(({ users }: RootState) => users.userId) ?? undefined;
  // The result of the dispatch is dropped, and the callback stays the same between renders, as the
  // hook and the tabs both receive it.
  const fetchTags = useCallback(() => void dispatch(getTagsBySpecialUsage()), [dispatch]);
  useReconnected(fetchTags);
  return (
    <View style={styles.screen}>
      <CommonNavBar
        title={inEitherLanguage(Title, language) || strings('feeds.medical_case')}
        showShadowStyle={isIOS}
      />
      <CommonListTab
        data={tags}
        fetchTags={fetchTags}
        type={ORIGIN_TYPE_NAME.MedicalCase}
        fetchData={api.getNewsFeedByAllTagIds}
        isPostMethed
        tId={TagId}
        userId={userId}
      />
    </View>
  );
}

/**
 * The wrapped component is what other modules import; the bare one stays private to this module.
 */
export default withNoInternet(MedicalCase);

const styles = createStyles({ screen: { flex: 1, backgroundColor: '$backgroundThirdColor' } });
