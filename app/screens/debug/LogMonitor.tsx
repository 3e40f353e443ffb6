import { setStringAsync } from 'expo-clipboard';
import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';
import { List } from '../../components/List/List';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { useTheme } from '../../context/ThemeManager';
import { popScene } from '../../navigations/navigation';
import { showAlert } from '../../platform/alert';
import { getStatusBarHeight } from '../../platform/screen';
import { api } from '../../services/api';
import { config } from '../../services/config';
import { consoleLogger } from '../../services/consoleLogger';
import { deviceInfo } from '../../services/device';
import { session } from '../../services/session';
import { createStyles } from '../../theme/styleSheet';

const API_ADDRESS = `${config.baseUrl}/mbl/`;

async function sendLog() {
  const { currentUserId = '' } = session.auth;
  try {
    await api.submitAppFeedback({
      FeedbackText: consoleLogger.getLogData().join(';'),
      Contact: `UserId：${currentUserId} TokenId:${currentUserId}`,
      DeviceInfo: deviceInfo(),
    });
  } catch (error) {
    showAlert(`失败${JSON.stringify((error as Error).message)}`);
  }
}

const renderLine = ({ item, index }: { item: string; index: number }) => (
  <Pressable
    accessibilityRole="button"
    style={[styles.row, index % 2 === 1 && styles.shaded]}
    onPress={() => void setStringAsync(item)}
  >
    <Text selectable numberOfLines={3} style={styles.line}>
      {`${index}->${item.replace(API_ADDRESS, '')}`}
    </Text>
  </Pressable>
);

/** The lines that the console logger kept until this screen was opened. */
export default function LogMonitor() {
  useTheme();
  const [lines] = useState(() => [...consoleLogger.getLogData()]);
  return (
    <View style={styles.page}>
      <View style={styles.top}>
        <PressableOpacity style={styles.button} onPress={popScene}>
          <Text style={styles.buttonText}>返回</Text>
        </PressableOpacity>
        <PressableOpacity testID="send_log" style={styles.button} onPress={() => void sendLog()}>
          <Text style={styles.buttonText}>发送Log日志到Halvora</Text>
        </PressableOpacity>
      </View>
      <List data={lines} keyExtractor={(_line, index) => String(index)} renderItem={renderLine} />
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, paddingTop: getStatusBarHeight(true), backgroundColor: '$backgroundThirdColor' },
  top: { flexDirection: 'row', justifyContent: 'space-between', height: 50 },
  button: { justifyContent: 'center', paddingHorizontal: 16 },
  buttonText: { fontSize: 16, color: '$themeColor' },
  row: { justifyContent: 'center', height: 60, paddingHorizontal: 16 },
  shaded: { backgroundColor: '$backgroundForthColor' },
  line: { fontSize: 12, lineHeight: 16, color: '$fontColor2' },
});
