/*
 * Draws a followed institution as a GroupListItem with a follow button inside it. The wording of
 * the button comes from validForm alone, so the caller must pass a new value once the state has
 * changed.
 */
import { memo } from 'react';
import { useTheme } from '../../context/ThemeManager';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import type { FollowedInstitution } from '../../state/connection/serverRequests';
import { createStyles } from '../../theme/styleSheet';
import { FollowBtn } from '../button/FollowBtn';
import GroupListItem from '../Group/GroupListItem';

interface Props {
  /**
   * A record around the institution: the list item gets only its Institution, while onPressBtn
   * gets the record as a whole.
   */
  data: FollowedInstitution;
  language: Language;
  /** The button invites to follow. */
  validForm: boolean;
  /**
   * Required, unlike in FollowCard, so this row comes with a button in each case.
   */
  onPressBtn: (institution: FollowedInstitution) => void;
}

/** An institution that somebody follows. */
export const FollowGroupCard = memo(function FollowGroupCard({ data, language, validForm, onPressBtn }: Props) {
  useTheme();
  return (
    <GroupListItem item={data.Institution} language={language} containerStyle={styles.row}>
      <FollowBtn
        follow={validForm}
        btnText={strings(validForm ? 'contact.follow' : 'contact.following')}
        containerStyle={styles.button}
        onPressBtn={() => onPressBtn(data)}
      />
    </GroupListItem>
  );
});

const styles = createStyles({
  row: { backgroundColor: 'transparent' },
  button: { minWidth: 76, height: 30, marginLeft: 12 },
});
