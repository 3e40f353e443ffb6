import { useState } from 'react';
import { View } from 'react-native';
import { LoadingView } from '../../components/LoadingView';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { PrescriptionEditor } from '../../components/Prescription/PrescriptionEditor';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import type { Prescription } from '../../state/medicine/prescriptionRecords';
import type { CreatePrescriptionParams } from '../../state/medicine/sceneParams';
import { commonStyles } from '../../theme/commonStyles';
import { showError } from '../../utils/rootToast';
import { useBeforePaint } from '../../utils/useBeforePaint';

const NOTHING: Prescription = {};

/** A prescription for the patient of a chat, or a refused one that is corrected. */
export default function CreatePrescription({ pId, ...patient }: CreatePrescriptionParams) {
  const [copied, setCopied] = useState<Prescription>();
  useBeforePaint(() => {
    if (!pId) return;
    api.getPrescriptionDetail({ pId }).then(
      (refused) => setCopied(refused ?? NOTHING),
      (error: unknown) => {
        showError(error);
        setCopied(NOTHING);
      },
    );
  });

  // Only once the copy is there: it would replace what the doctor has corrected meanwhile.
  if (pId && !copied)
    return (
      <View style={commonStyles.flex1}>
        <CommonNavBar title={strings('prescription.add_prescription')} />
        <LoadingView />
      </View>
    );
  return <PrescriptionEditor kind="Prescription" patient={patient} copied={copied} copiedId={pId} />;
}
