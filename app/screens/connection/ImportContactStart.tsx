import { ScrollView, Text, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CommonButton } from '../../components/button/CommonButton';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { Picture } from '../../components/Picture/Picture';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { openScene } from '../../navigations/navigation';
import { strings } from '../../services/translations';
import { enableImportContact } from '../../state/accounts/actions';
import { FontStyles } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';

/** Tells what the phone book is read for, before it is read for the first time. */
export default function ImportContactStart() {
  useTheme();
  useLanguage();
  const dispatch = useDispatch();
  const start = () => {
    dispatch(enableImportContact());
    openScene('importContact');
  };
  return (
    <View style={styles.page}>
      <CommonNavBar title={strings('contact.contact_book')} />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.card}>
          <Picture source={Images.contact.contact_img_adress} style={styles.picture} />
          <Text style={styles.title}>{strings('contact.start_title')}</Text>
          <Text style={styles.detail}>{strings('contact.start_detail')}</Text>
          <Text style={styles.note}>{strings('contact.start_note')}</Text>
        </View>
        <View style={styles.button}>
          <CommonButton testID="start_import" onPress={start}>
            {strings('common.start')}
          </CommonButton>
        </View>
      </ScrollView>
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  content: { padding: 16 },
  card: { alignItems: 'center', padding: 24, borderRadius: 8, backgroundColor: '$backgroundThirdColor' },
  picture: { width: 180, height: 180 },
  title: {
    ...FontStyles.style.bold,
    marginTop: 20,
    fontSize: 18,
    lineHeight: 25,
    textAlign: 'center',
    color: '$fontColor',
  },
  detail: { marginTop: 12, fontSize: 15, lineHeight: 22, textAlign: 'center', color: '$fontColor2' },
  note: { marginTop: 24, fontSize: 13, lineHeight: 19, textAlign: 'center', color: '$grayDarkFont3' },
  button: { height: 48, marginTop: 24 },
});
