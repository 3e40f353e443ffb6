/*
 * Gives the section titles of this page one look. The fixed test id and styles come after the
 * spread props, so a caller cannot override them.
 */
import { CustomModuleHeader } from '../../../components/ModuleHeader/CustomModuleHeader';
import { createStyles } from '../../../theme/styleSheet';

interface Props {
  title: string;
  onPressMore?: () => void;
}

export const OpportunityModuleHeader = (props: Props) => (
  <CustomModuleHeader {...props} testID="opportunities_more" titleStyle={styles.title} containerStyle={styles.row} />
);

const styles = createStyles({ row: { paddingHorizontal: 16, paddingBottom: 12 }, title: { fontSize: 16 } });
