import { type ReactNode, useEffect, useRef } from 'react';
import { Dimensions, ScrollView, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { FontStyles } from '../../theme/fonts';
import { icon } from '../../theme/images/icon';
import { createStyles } from '../../theme/styleSheet';
import { SheetWindow } from '../ActionSheet/SheetWindow';
import { TouchBeside } from '../Modal/TouchBeside';
import { Picture, type PictureSource } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { showOverlay } from './overlay';

interface MenuItem {
  key: string;
  label: string;
  icon?: PictureSource;
  /** Marks the item as the current choice. */
  isChosen?: boolean;
  onPress: () => void;
}

interface Props {
  items: MenuItem[];
  width: number;
  itemHeight?: number;
  /** What a screen reader says for a trigger without a text, and for its menu. */
  label?: string;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  onOpen?: () => void;
  /** The trigger. When it goes, the menu goes, too. */
  children: ReactNode;
}

/** What stays free between a menu and the edges of the screen. */
const MARGIN = 12;
const GAP = 4;
const check = icon(require('lucide-static/icons/check.svg'), '$themeColor');

interface MenuProps extends Pick<Props, 'items' | 'width' | 'itemHeight' | 'label'> {
  top: number;
  left: number;
  close: () => void;
}

function Menu({ items, width, itemHeight, label, top, left, close }: MenuProps) {
  useTheme();
  return (
    <SheetWindow label={label} onBack={close}>
      <TouchBeside testID="menu_mask" onTouch={close} />
      <View style={[styles.menu, { top, left, width, maxHeight: Dimensions.get('window').height - top - MARGIN }]}>
        <ScrollView>
          {items.map((item, index) => (
            <PressableOpacity
              key={item.key}
              testID={`menu_${item.key}`}
              accessibilityRole="menuitem"
              accessibilityState={{ selected: item.isChosen }}
              style={[styles.item, index > 0 && styles.next, { height: itemHeight }]}
              onPress={() => {
                close();
                item.onPress();
              }}
            >
              {item.icon && <Picture source={item.icon} style={styles.icon} />}
              <Text numberOfLines={1} style={[styles.text, item.isChosen && styles.chosen]}>
                {item.label}
              </Text>
              {item.isChosen && <Picture source={check} style={styles.check} />}
            </PressableOpacity>
          ))}
        </ScrollView>
      </View>
    </SheetWindow>
  );
}

/** A control that opens a menu right below itself. */
export function TriggerMenu({ items, width, itemHeight = 52, label, testID, style, onOpen, children }: Props) {
  const trigger = useRef<View>(null);
  const menu = useRef<ReturnType<typeof showOverlay>>(undefined);
  useEffect(() => () => menu.current?.remove(), []);
  const open = () => {
    onOpen?.();
    trigger.current?.measureInWindow((x, y, triggerWidth, height) => {
      const farthest = Dimensions.get('window').width - width - MARGIN;
      const left = Math.max(MARGIN, Math.min(x + (triggerWidth - width) / 2, farthest));
      const entry = showOverlay(
        <Menu {...{ items, width, itemHeight, label, left }} top={y + height + GAP} close={() => entry.remove()} />,
      );
      menu.current = entry;
    });
  };
  return (
    <View ref={trigger} collapsable={false} style={style}>
      <PressableOpacity testID={testID} accessibilityLabel={label} onPress={open}>
        {children}
      </PressableOpacity>
    </View>
  );
}

const styles = createStyles({
  menu: {
    position: 'absolute',
    borderRadius: 8,
    borderWidth: 0.5,
    borderColor: '$borderColor2',
    backgroundColor: '$backgroundThirdColor',
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 4 },
    shadowOpacity: 0.16,
    shadowRadius: 16,
    elevation: 8,
  },
  item: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  next: { borderTopWidth: 0.5, borderTopColor: '$borderColor2' },
  icon: { width: 24, height: 24, marginRight: 12 },
  text: { flex: 1, fontSize: 16, lineHeight: 22, color: '$fontColor2' },
  chosen: { ...FontStyles.style.bold, fontSize: 18 },
  check: { width: 20, height: 20, marginLeft: 12 },
});
