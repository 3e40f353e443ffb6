import { Text, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { strings } from '../../services/translations';
import { logout } from '../../state/accounts/actions';
import { createStyles } from '../../theme/styleSheet';

export default function Me() {
  const dispatch = useDispatch();
  return (
    <View style={styles.screen}>
      <CommonNavBar title={strings('me.own')} noLeftChild />
      <PressableOpacity style={styles.row} testID="me_logout" onPress={() => dispatch(logout())}>
        <Text style={styles.text}>{strings('me.logout')}</Text>
      </PressableOpacity>
    </View>
  );
}

const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$backgroundColor' },
  row: { marginTop: '$grid', padding: 16, backgroundColor: '$backgroundThirdColor' },
  text: { fontSize: 16, color: '$fontColor2' },
});
