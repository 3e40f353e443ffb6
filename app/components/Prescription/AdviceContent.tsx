import { AdviceDrugItem } from './AdviceDrugItem';
import { type ContentProps, PrescriptionContent } from './PrescriptionContent';

/** What a medication advice says, to read. */
export const AdviceContent = (advice: ContentProps) => <PrescriptionContent {...advice} drugItem={AdviceDrugItem} />;
