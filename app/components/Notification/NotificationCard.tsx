import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { Language } from '../../services/constants/locale';
import { type BellAlert, EntityType } from '../../state/notifications/bellAlert';
import { createStyles } from '../../theme/styleSheet';
import { holdsControls } from '../Pressable/holdsControls';
import { TouchableHighlightEx } from '../Pressable/TouchableHighlightEx';
import { NotificationCardBottom } from './NotificationCardBottom';
import { NotificationImg } from './NotificationImg';
import { TopContentComponent } from './TopContentComponent';

interface Props {
  item: BellAlert;
  language: Language;
  title?: string;
  newStatus: boolean;
  showRightMenu: boolean;
  pressItem: () => void;
  onPressRight?: (alert: BellAlert) => void;
  /** The text is shown whole, whatever its length. */
  isWhole?: boolean;
  /** Stands between the text and the date. */
  children?: ReactNode;
}

const UNLIMITED = new Set<string>([EntityType.Group, EntityType.Permission]);

/** One alert: its picture, its text, whatever else it shows, and its date. */
export function NotificationCard({ item, language, title, newStatus, showRightMenu, isWhole, ...props }: Props) {
  const lines = title ? 3 : 2;
  return (
    <TouchableHighlightEx {...holdsControls} testID="notification_card" onPress={props.pressItem}>
      <View style={styles.card}>
        <NotificationImg data={item} />
        <View style={styles.content}>
          <TopContentComponent
            data={item}
            language={language}
            title={title}
            descNumberOfLines={isWhole || (title && UNLIMITED.has(item.EntityType)) ? undefined : lines}
            showRightMenu={showRightMenu}
            pressRight={props.onPressRight}
          />
          {props.children}
          <NotificationCardBottom data={item} language={language} newStatus={newStatus} />
        </View>
      </View>
    </TouchableHighlightEx>
  );
}

const styles = createStyles({
  card: {
    flexDirection: 'row',
    padding: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: '$cardSeparatorColor',
    backgroundColor: '$backgroundThirdColor',
  },
  content: { flex: 1 },
});
