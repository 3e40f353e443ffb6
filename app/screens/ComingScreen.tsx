import { Text, View } from 'react-native';
import { CommonNavBar } from '../components/NavBar/CommonNavBar';
import { createStyles } from '../theme/styleSheet';

/** Stands in for a screen that is still to be built. */
export default function ComingScreen({
  routeName,
  hiddenLeftButton,
}: {
  routeName: string;
  hiddenLeftButton?: boolean;
}) {
  return (
    <View style={styles.screen}>
      <CommonNavBar title={routeName} leftDisabled={hiddenLeftButton} />
      <View style={styles.message}>
        <Text style={styles.text}>This screen is still to be built.</Text>
      </View>
    </View>
  );
}

const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$backgroundColor' },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 14, color: '$grayDarkFont2' },
});
