import { useEffect, useEffectEvent } from 'react';
import { Text, useWindowDimensions, View } from 'react-native';
import { withModal } from '../../hoc/withModal';
import { strings } from '../../services/translations';
import { FontStyles } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { Picture } from '../Picture/Picture';

/** Points that the member was granted, and what for. */
export interface GrantedPoints {
  Quantity?: number;
  Title?: string;
}

const SHOWN_TIME = 3000;
const WIDEST = 260;

function Notice({ data, onClose }: { data: GrantedPoints; onClose: () => void }) {
  const window = useWindowDimensions();
  const close = useEffectEvent(onClose);
  useEffect(() => {
    const timer = setTimeout(() => close(), SHOWN_TIME);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View accessibilityLiveRegion="polite" style={[styles.card, { width: Math.min(window.width * 0.6, WIDEST) }]}>
      <Picture source={Images.point.point_icon_pop} style={styles.picture} />
      <Text style={styles.points}>
        {strings('point.points')}
        <Text style={styles.quantity}>{` +${data.Quantity ?? ''}`}</Text>
      </Text>
      <Text style={styles.title}>{data.Title}</Text>
    </View>
  );
}

/** Tells of granted points, and goes by itself. */
export const PushPop = withModal(Notice);

const styles = createStyles({
  card: { alignItems: 'center', padding: 20, borderRadius: 12, backgroundColor: '$backgroundThirdColor' },
  picture: { width: 51, height: 64, marginBottom: 12 },
  points: { fontSize: 18, lineHeight: 25, fontFamily: FontStyles.type.bold, color: '$fontColor2' },
  quantity: { color: '$themeColor' },
  title: { marginTop: 6, fontSize: 12, lineHeight: 16, textAlign: 'center', color: '$commonDarkFont2' },
});
