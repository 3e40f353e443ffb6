import { useState } from 'react';
import { type LayoutChangeEvent, Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { createStyles } from '../../theme/styleSheet';
import { PressableOpacity } from '../Pressable/PressableOpacity';

interface Props {
  /** The labels, no two alike. */
  tabs: string[];
  /** The tab marked until a press moves the mark, or another one is given. */
  activeIndex?: number;
  onChangeTab: (index: number) => void;
  onLayout?: (event: LayoutChangeEvent) => void;
}

/** A row of text tabs. The caller shows what belongs to the pressed one. */
export function TabBar({ tabs, activeIndex = 0, onChangeTab, onLayout }: Props) {
  useTheme();
  const [active, setActive] = useState(activeIndex);
  // On phones, a bar that sticks to the top of a list is drawn twice. This keeps both in step.
  const [given, setGiven] = useState(activeIndex);
  if (given !== activeIndex) {
    setGiven(activeIndex);
    setActive(activeIndex);
  }
  return (
    <View accessibilityRole="tablist" style={styles.bar} onLayout={onLayout}>
      {tabs.map((tab, index) => (
        <PressableOpacity
          key={tab}
          accessibilityRole="tab"
          aria-selected={index === active}
          opacity={1}
          style={styles.tab}
          onPress={() => {
            onChangeTab(index);
            setActive(index);
          }}
        >
          <Text style={[styles.label, index === active && styles.activeLabel]}>{tab}</Text>
          {index === active && <View style={styles.underline} />}
        </PressableOpacity>
      ))}
    </View>
  );
}

const styles = createStyles({
  bar: {
    flexDirection: 'row',
    height: 44,
    paddingLeft: 8,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor',
    backgroundColor: '$backgroundThirdColor',
  },
  tab: { alignItems: 'center', paddingTop: 16, paddingHorizontal: 20 },
  label: { fontSize: 15, lineHeight: 21, textAlign: 'center', color: '$commonDarkFont3' },
  activeLabel: { fontWeight: '500', color: '$fontColor2' },
  underline: {
    position: 'absolute',
    bottom: 0,
    alignSelf: 'center',
    width: 28,
    height: 2,
    backgroundColor: '$themeColor',
  },
});
