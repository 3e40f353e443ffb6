import type { ReactNode } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { CommonNavBar } from '../../../components/NavBar/CommonNavBar';
import { useTheme } from '../../../context/ThemeManager';
import { getSafeAreaInset } from '../../../platform/screen';
import { FontStyles } from '../../../theme/fonts';
import { createStyles } from '../../../theme/styleSheet';

interface Props {
  title: string;
  lead: string;
  /** One to a line. */
  points: string;
  /** Below the points. */
  children?: ReactNode;
  /** At the bottom of the page. */
  footer: ReactNode;
}

/** Says what an operation on the account means before it is asked for. */
export function OperationPage({ title, lead, points, children, footer }: Props) {
  useTheme();
  return (
    <View style={styles.page}>
      <CommonNavBar title={title} />
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={styles.lead}>{lead}</Text>
        {points.split('\n').map((point) => (
          <View key={point} style={styles.point}>
            <View style={styles.dot} />
            <Text style={styles.pointText}>{point.trim()}</Text>
          </View>
        ))}
        {children}
      </ScrollView>
      <View style={styles.footer}>{footer}</View>
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundThirdColor' },
  content: { paddingHorizontal: 20, paddingVertical: 24 },
  lead: { marginBottom: 8, fontSize: 16, lineHeight: 24, color: '$fontColor2' },
  point: { flexDirection: 'row', marginTop: 12 },
  dot: { width: 6, height: 6, marginTop: 8, marginRight: 10, borderRadius: 3, backgroundColor: '$themeColor' },
  pointText: { flex: 1, ...FontStyles.style.bold, fontSize: 15, lineHeight: 22, color: '$fontColor2' },
  footer: { gap: 12, paddingHorizontal: 20, paddingTop: 12, paddingBottom: 20 + getSafeAreaInset().bottom },
});
