/*
 * Shows the follow-up chats and closes in two steps, so that the list learns of the closing first.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { FollowUpList } from '../../components/Chat/FollowUpList';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { useScene } from '../../navigations/useScene';
import { strings } from '../../services/translations';
import { createStyles } from '../../theme/styleSheet';

/** The doctor's follow-up chats with patients. */
export default function FollowUpChatList() {
  useTheme();
  useLanguage();
  const scene = useScene();
  const [willClose, setWillClose] = useState(false);
  // Closing waits for the render that passes willClose to the list. React runs a child's effects
  // before its parent's, so the list's own effects have seen the flag by the time the scene
  // closes.
  useEffect(() => {
    if (willClose) scene.close();
  }, [willClose, scene]);
  return (
    <View style={styles.screen}>
      <CommonNavBar title={strings('patient.patientMsg')} onPressLeft={() => setWillClose(true)} />
      <FollowUpList willClose={willClose} />
    </View>
  );
}

const styles = createStyles({ screen: { flex: 1, backgroundColor: '$backgroundColor' } });
