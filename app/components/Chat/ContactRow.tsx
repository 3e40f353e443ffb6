import { memo } from 'react';
import type { Language } from '../../services/constants/locale';
import type { ListedMember } from '../../state/connection/memberSummary';
import { createStyles } from '../../theme/styleSheet';
import { InfoCard } from '../Connection/InfoCard';

/** A friend in a list, where some may be chosen already. */
export interface SelectableFriend extends ListedMember {
  isChecked?: boolean;
  disabled?: boolean;
}

interface Props {
  data: SelectableFriend;
  language: Language;
  /** How many are chosen, and how many can be. */
  selectLength?: number;
  maxLength?: number;
  onCardPress?: (friend: SelectableFriend) => void;
}

/** A friend with whom a chat can be started. */
export const ContactRow = memo(function ContactRow({
  data,
  language,
  selectLength = 0,
  maxLength,
  onCardPress,
}: Props) {
  const isFull = maxLength !== undefined && selectLength >= maxLength;
  return (
    <InfoCard
      data={data}
      language={language}
      pressDisabled={data.disabled}
      customerStyle={styles.row}
      onPress={(friend) => !isFull && onCardPress?.(friend)}
    />
  );
});

const styles = createStyles({ row: { paddingTop: 12, paddingLeft: 15 } });
