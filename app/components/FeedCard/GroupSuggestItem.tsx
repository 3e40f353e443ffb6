import { memo, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useTheme } from '../../context/ThemeManager';
import { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { followGroup, unFollowGroup } from '../../state/group/actions';
import type { InstitutionSummary, SuggestedInstitution } from '../../state/group/institution';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';
import { FollowBtn } from '../button/FollowBtn';
import GroupListItem from '../Group/GroupListItem';

interface Props {
  item: Partial<SuggestedInstitution & InstitutionSummary>;
  index: number;
  /** The length of the list: its last row has no line below it. */
  len?: number;
  language: Language;
  /** In place of what the store knows. */
  isFollowed?: boolean;
}

/** An institution that the reader may want to follow. */
export const GroupSuggestItem = memo(function GroupSuggestItem({ item, index, len, language, isFollowed }: Props) {
  useTheme();
  const dispatch = useDispatch();
  const id = item.kqvId ?? item.Id ?? '';
  const isInStore = useSelector(({ group }: RootState) => group.groupFollowList.includes(id));
  const known = isFollowed ?? isInStore;
  // A press shows at once. When the request fails, `known` changes back, and its value is shown again.
  const [shown, setShown] = useState({ known, followed: known });
  if (shown.known !== known) setShown({ known, followed: known });
  const { followed } = shown;

  const press = () => {
    setShown({ known, followed: !followed });
    dispatch(followed ? unFollowGroup(id) : followGroup(id));
  };
  return (
    <GroupListItem
      item={{ ...item, Id: id }}
      index={index}
      len={len}
      language={language}
      testID={`suggest_group_card_${index}`}
    >
      <FollowBtn
        testID={`suggest_group_follow_${index}`}
        follow={!followed}
        containerStyle={[styles.button, language === Language.EN && styles.wide]}
        btnStyle={styles.label}
        onPressBtn={press}
      >
        {followed ? strings('contact.following') : strings('contact.follow')}
      </FollowBtn>
    </GroupListItem>
  );
});

const styles = createStyles({
  button: { width: 68, height: 29, marginLeft: 12, paddingHorizontal: 0 },
  wide: { width: 80 },
  label: { fontSize: 12 },
});
