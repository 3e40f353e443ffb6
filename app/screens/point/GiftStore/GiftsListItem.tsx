/*
 * Draws one gift as a tile with picture, name, cost and a button that hands the whole gift back
 * through `onOrder`. The tile keeps no state and asks for no consent; that is up to the owner of
 * the callback. Language decides the wording as well as the line count, spacing and button width.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Text, View } from 'react-native';
import { CommonButton } from '../../../components/button/CommonButton';
import { Picture } from '../../../components/Picture/Picture';
import { checkIsDark, useTheme } from '../../../context/ThemeManager';
import { config } from '../../../services/config';
import type { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { GiftItem } from '../../../state/point/pointTypes';
import { createStyles } from '../../../theme/styleSheet';

interface Props {
  item: GiftItem;
  language: Language;
  onOrder: (gift: GiftItem) => void;
}

export function GiftsListItem({ item, language, onOrder }: Props) {
  const isDark = checkIsDark(useTheme());
  const isChinese = language === 'zh';
  const points = strings('point.points');
  // The name reserves its full height even when it is short: one line of 20 for Chinese, two lines
  // making 40 otherwise. Costs and buttons of neighbouring tiles therefore stay level. The picture
  // uses the `zh` file name in both languages.
  return (
    <View style={styles.tile}>
      <View style={styles.pictureBox}>
        <Picture
          source={`${config.staticGifts}${item.PreviewFileName?.zh}`}
          contentFit="cover"
          style={styles.picture}
        />
        {!isDark && <LinearGradient colors={['transparent', 'rgba(0, 0, 0, 0.04)']} style={styles.veil} />}
      </View>
      <Text numberOfLines={isChinese ? 1 : 2} style={[styles.name, { minHeight: isChinese ? 20 : 40 }]}>
        {inEitherLanguage(item.Name, language)}
      </Text>
      <Text style={styles.cost}>{isChinese ? `${item.PointCost}${points}` : `${item.PointCost} ${points}`}</Text>
      <CommonButton
        testID={`order_${item.kqvId}`}
        hitSlop={8}
        containerStyle={[styles.button, { width: isChinese ? 64 : 104 }]}
        buttonTextStyle={styles.buttonText}
        onPress={() => onOrder(item)}
      >
        {strings('point.redeemGifts')}
      </CommonButton>
    </View>
  );
}

/**
 * Two tiles of 48% leave 4% of the row, which `space-between` in the list turns into the gap. The
 * button is 28 high and its `hitSlop` adds 8 above and below, making 44; the margin of 12 and the
 * padding of 16 around it leave room for that inside the tile.
 */
const styles = createStyles({
  tile: {
    width: '48%',
    alignItems: 'center',
    marginBottom: 12,
    paddingBottom: 16,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: '$backgroundThirdColor',
  },
  pictureBox: { alignSelf: 'stretch' },
  picture: { width: '100%', height: 98 },
  veil: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 12 },
  name: {
    marginTop: 12,
    paddingHorizontal: 8,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: '$fontColor2',
  },
  cost: { marginTop: 4, fontSize: 13, lineHeight: 18, color: '$commonDarkFont3' },
  button: { flex: 0, height: 28, marginTop: 12, borderRadius: 14 },
  buttonText: { paddingHorizontal: 4, fontSize: 12 },
});
