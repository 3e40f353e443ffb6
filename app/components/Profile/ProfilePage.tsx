import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { strings } from '../../services/translations';
import { NAV_BAR_HEIGHT } from '../../theme/adaptStyles';
import { Images } from '../../theme/images';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { CollapsingHeader } from '../CollapsingHeader';
import { Refresh } from '../List/Refresh';
import { CommonNavBar } from '../NavBar/CommonNavBar';

interface Props {
  title: string;
  /** Opens the menu. Without it there is none. */
  onPressRight?: () => void;
  onRefresh?: () => void;
  /** The header card first: it lies half on the picture. */
  children: ReactNode;
}

const PICTURE_BELOW_BAR = 170;
const CARD_ON_PICTURE = 130;
/** How far the page has been scrolled when the bar gets its shadow. */
const SHADOW_AFTER = 250;

/** The page of a member: sections below a picture that folds into the bar. */
export function ProfilePage({ title, onPressRight, onRefresh, children }: Props) {
  useTheme();
  const [isFar, setFar] = useState(false);
  const { back, back_white, more, more_white } = Images.nav;
  return (
    <View style={styles.page}>
      <CollapsingHeader
        picture={Images.profile.hospital}
        height={NAV_BAR_HEIGHT + PICTURE_BELOW_BAR}
        foldedHeight={NAV_BAR_HEIGHT}
        overlap={CARD_ON_PICTURE}
        onScroll={({ nativeEvent }) => setFar(nativeEvent.contentOffset.y > SHADOW_AFTER)}
        // The refresh indicator goes at once and does not wait for the answers.
        refreshControl={onRefresh && <Refresh refreshing={false} onRefresh={onRefresh} />}
        bar={(isFolded) => (
          <CommonNavBar
            noTintColor
            showShadowStyle={isFar}
            title={title}
            titleStyle={isFolded ? styles.title : styles.titleOnPicture}
            imageSource={isFolded ? back : back_white}
            imageSourceRight={onPressRight && (isFolded ? more : more_white)}
            rightLabel={strings('common.more')}
            onPressRight={onPressRight}
            containerStyle={!isFar && styles.bar}
          />
        )}
      >
        <View style={styles.sections}>{children}</View>
      </CollapsingHeader>
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  bar: { backgroundColor: 'transparent' },
  title: { color: '$fontColor2' },
  titleOnPicture: { color: ThemeColors.white },
  sections: { gap: 12, paddingHorizontal: 15, paddingBottom: 40 },
});
