import { StyleSheet } from 'react-native';
import { useLanguage } from '../../context/useLanguage';
import { openSetting } from '../../platform/openSetting';
import { EMPTY_TYPE } from '../../services/constants/lists';
import { Language } from '../../services/constants/locale';
import { Empty } from './Empty';

export function EmptyWithOffLine() {
  const wide = useLanguage() === Language.EN;
  return <Empty type={EMPTY_TYPE.NoInternet} containerStyles={wide && styles.wide} onPress={openSetting} />;
}

const styles = StyleSheet.create({ wide: { width: 240 } });
