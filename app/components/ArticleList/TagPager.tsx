import { type ReactNode, type Ref, useState } from 'react';
import { Animated, ScrollView, Text, View } from 'react-native';
import { checkIsDark, useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { PlacePart } from '../../navigations/PlacePart';
import { usePlacedState } from '../../navigations/usePlace';
import { strings } from '../../services/translations';
import { commonStyles } from '../../theme/commonStyles';
import { aroundCovered, covered } from '../../theme/covered';
import { Images } from '../../theme/images';
import { TagButton } from '../button/TagButton';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { TextTabs } from '../ScrollableTabView/TextTabs';
import { relatedTagBarStyles as styles } from './relatedTagBarStyles';
import { useHandle } from '../../utils/useHandle';

const SLIDE_TIME = 300;

export interface TagPagerHandle {
  onSelectTag(): void;
  closeSelect(): void;
  switchTabView(page: number): void;
}

interface TagPage {
  key: string;
  title: string;
  content: ReactNode;
}

interface Props {
  pages: readonly TagPage[];
  /** Off: the only page stands alone. */
  hasBar?: boolean;
  /** Offers all tags in a panel, for bars that are too long to look through. */
  hasPanel: boolean;
  /** Called when a tab of the bar was pressed. */
  onPressTab?: (title: string) => void;
  onChangeTab?: (change: { from: number; to: number }) => void;
  /** Names the tabs for tests: the place of each is added. */
  tabTestID?: string;
  ref?: Ref<TagPagerHandle>;
}

/** The panel that slides down over the pages. */
function usePanel() {
  const [isOpen, setOpen] = useState(false);
  const [slide] = useState(() => new Animated.Value(0));
  // The native animation driver does not support percentages.
  const slideTo = (toValue: number) =>
    Animated.timing(slide, { toValue, duration: SLIDE_TIME, useNativeDriver: false });
  return {
    isOpen,
    // In percent of the panel's own height, which then need not be measured.
    style: { transform: [{ translateY: slide.interpolate({ inputRange: [0, 1], outputRange: ['-100%', '0%'] }) }] },
    open() {
      setOpen(true);
      slideTo(1).start();
    },
    close: () => slideTo(0).start(({ finished }) => finished && setOpen(false)),
  };
}

/** Pages behind a bar of tags. A page is built when it is first shown, and kept from then on. */
export function TagPager({
  pages,
  hasBar = true,
  hasPanel,
  onPressTab,
  onChangeTab,
  tabTestID = 'tag_tab_',
  ref,
}: Props) {
  const dark = checkIsDark(useTheme());
  const language = useLanguage();
  const panel = usePanel();
  const [shownKey, setShownKey] = usePlacedState('tag', pages[0].key);
  const index = Math.max(
    0,
    pages.findIndex(({ key }) => key === shownKey),
  );
  const [visited, setVisited] = useState([pages[index].key]);
  if (!visited.includes(pages[index].key)) setVisited([...visited, pages[index].key]);

  const goTo = (page: number) => {
    if (page === index || !pages[page]) return;
    setShownKey(pages[page].key);
    onChangeTab?.({ from: index, to: page });
  };
  useHandle(ref, () => ({ onSelectTag: panel.open, closeSelect: panel.close, switchTabView: goTo }));

  return (
    <View style={styles.container} {...aroundCovered}>
      {hasBar && (
        <View style={styles.tabBarStyle}>
          <TextTabs
            testID={tabTestID}
            labels={pages.map(({ title }) => title)}
            active={index}
            tabsContainerStyle={hasPanel && styles.tabsContainerStyle}
            activeBorder={styles.activeBorder}
            onPress={(page) => {
              goTo(page);
              onPressTab?.(pages[page].title);
            }}
          />
          {hasPanel && (
            <View style={styles.topRight}>
              <Picture source={dark ? Images.learn.dark_gradient : Images.learn.gradient} style={styles.bgStyle} />
              <PressableOpacity
                testID="tag_panel_open"
                accessibilityLabel={strings('academy.select_type')}
                style={styles.rightBtn}
                onPress={panel.open}
              >
                <Picture source={Images.learn.drop_down} style={styles.btnStyle} />
              </PressableOpacity>
            </View>
          )}
        </View>
      )}
      {pages.map(
        ({ key, content }, page) =>
          visited.includes(key) && (
            <View
              key={key}
              style={page === index ? [commonStyles.flex1, styles.zIndex_1] : covered}
              aria-hidden={page !== index}
            >
              <PlacePart name={key}>{content}</PlacePart>
            </View>
          ),
      )}
      {panel.isOpen && (
        <Animated.View style={[styles.model, panel.style]}>
          <View style={styles.topHeader}>
            <Text style={[styles.selectTitle, styles.title]}>{strings('academy.select_type')}</Text>
            <PressableOpacity
              testID="tag_panel_close"
              accessibilityLabel={strings('common.close')}
              style={styles.rightBtn}
              onPress={panel.close}
            >
              <Picture source={Images.learn.pull_up} style={styles.btnStyle} />
            </PressableOpacity>
          </View>
          <ScrollView style={styles.bgColor} contentContainerStyle={styles.selectView}>
            {pages.map(({ key, title }, page) => (
              <TagButton
                key={key}
                index={page}
                label={title}
                language={language}
                active={page === index}
                style={styles.card}
                activeStyle={styles.selectedTag}
                tagTextStyle={styles.tagText}
                activeTextStyle={styles.selectedText}
                onPress={(chosen) => {
                  goTo(chosen);
                  panel.close();
                }}
              />
            ))}
          </ScrollView>
        </Animated.View>
      )}
    </View>
  );
}
