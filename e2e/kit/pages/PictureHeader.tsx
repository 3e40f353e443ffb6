import { Text, useWindowDimensions, View } from 'react-native';
import { CollapsingHeader } from '../../../app/components/CollapsingHeader';
import { CommonNavBar } from '../../../app/components/NavBar/CommonNavBar';
import { Images } from '../../../app/theme/images';
import { ThemeColors } from '../../../app/theme/palette';
import { createStyles } from '../../../app/theme/styleSheet';

export default function PictureHeader() {
  const { height } = useWindowDimensions();
  return (
    <View style={{ height }}>
      <CollapsingHeader
        testID="page"
        picture={Images.academy.blue_bg}
        height={220}
        foldedHeight={48}
        foreground={
          <View style={styles.foreground}>
            <Text style={styles.title}>Pain Academy</Text>
          </View>
        }
        bar={(isFolded) => (
          <CommonNavBar
            noTintColor={!isFolded}
            title={isFolded ? 'Pain Academy' : ''}
            imageSource={isFolded ? Images.nav.back : Images.nav.back_white}
            showShadowStyle={false}
            containerStyle={styles.bar}
          />
        )}
      >
        {Array.from({ length: 30 }, (_, index) => (
          <Text key={index} style={styles.row}>{`Course ${index + 1}`}</Text>
        ))}
      </CollapsingHeader>
    </View>
  );
}

const styles = createStyles({
  foreground: { flex: 1, justifyContent: 'flex-end', padding: 16 },
  title: { fontSize: 24, fontWeight: '600', color: ThemeColors.white },
  bar: { backgroundColor: 'transparent' },
  row: { padding: 16, borderBottomWidth: 0.5, borderBottomColor: '$borderColor', color: '$fontColor' },
});
