import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { Refresh } from '../../../components/List/Refresh';
import { ifIphoneX } from '../../../platform/screen';
import { createStyles } from '../../../theme/styleSheet';

interface Props {
  children: ReactNode;
  refreshing: boolean;
  onRefresh: () => void;
}

/** The article alone, for a doctor who looks for something to send to patients. */
export const EducationArticle = ({ children, refreshing, onRefresh }: Props) => (
  <ScrollView
    showsVerticalScrollIndicator={false}
    contentContainerStyle={styles.content}
    refreshControl={<Refresh refreshing={refreshing} onRefresh={onRefresh} />}
  >
    {children}
  </ScrollView>
);

const styles = createStyles({ content: { paddingBottom: ifIphoneX(34, 0) } });
