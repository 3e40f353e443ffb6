import { memo, useCallback } from 'react';
import { Text } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import { analytics } from '../../services/analytics';
import { config } from '../../services/config';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { HotCircle as Circle } from '../../state/circle/circleTypes';
import { createStyles } from '../../theme/styleSheet';
import { HorizontalList } from '../List/HorizontalList';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';

interface ItemProps {
  circle: Circle;
  index: number;
  language: 'en' | 'zh';
}

const CircleItem = memo(function CircleItem({ circle, index, language }: ItemProps) {
  useTheme();
  const name = inEitherLanguage(circle.CircleName, language);
  const icon = circle.CircleIcon?.[language];
  const open = () => {
    openScene('circleDetail', {
      cId: circle.CircleId,
      circle: { Name: circle.CircleName, Icon: circle.CircleIcon },
    });
    if (name) analytics.onWrapperAttrEvent('tap_hot_circle', name);
  };
  return (
    <PressableOpacity testID={`hot_circle_${index}`} style={styles.item} onPress={open}>
      <Picture source={icon && `${config.staticCircle}${icon}`} contentFit="cover" style={styles.picture} />
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
    </PressableOpacity>
  );
});

const keyOf = (_: Circle, index: number) => String(index);

/** The circles that are talked about most. */
export const HotCircle = memo(function HotCircle({
  data,
  language,
}: {
  data: readonly Circle[];
  language: 'en' | 'zh';
}) {
  const renderItem = useCallback(
    ({ item, index }: { item: Circle; index: number }) => (
      <CircleItem circle={item} index={index} language={language} />
    ),
    [language],
  );
  return <HorizontalList data={data} keyExtractor={keyOf} renderItem={renderItem} />;
});

const styles = createStyles({
  item: { alignItems: 'center', width: 72, marginRight: 16 },
  picture: { width: 70, height: 70, borderRadius: 8, backgroundColor: '$backgroundSecondColor' },
  name: { width: 72, marginTop: 6, fontSize: 13, lineHeight: 22, textAlign: 'center', color: '$fontColor2' },
});
