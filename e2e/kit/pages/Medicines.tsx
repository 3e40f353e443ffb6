import { MedicationAdvices } from '../../../app/components/PatientCare/MedicationAdvices';
import { getLanguage } from '../../../app/services/translations';
import { Shown } from '../Shown';

const medicines = [
  { MedicineId: 'pregabalin', MedicineName: { en: 'Pregabalin', zh: '普瑞巴林' } },
  { MedicineId: 'tianma', MedicineName: { zh: '天麻素注射液' } },
  {
    MedicineId: 'patch',
    MedicineName: {
      en: 'Lidocaine medicated plaster 5 percent for pain after shingles, to be worn for twelve hours a day at most',
      zh: '利多卡因凝胶贴膏（用于带状疱疹后神经痛，每日贴敷不超过十二小时，贴敷部位皮肤应完整无破损）',
    },
  },
];

export default function Medicines() {
  const language = getLanguage();
  return (
    <>
      <Shown as="to choose, nothing chosen yet">
        <MedicationAdvices language={language} consultationId="kit" />
      </Shown>
      <Shown as="to choose others">
        <MedicationAdvices data={medicines} language={language} consultationId="kit" />
      </Shown>
      <Shown as="to read">
        <MedicationAdvices data={medicines.slice(0, 1)} language={language} />
      </Shown>
      <Shown as="to read, without any">
        <MedicationAdvices data={null} language={language} />
      </Shown>
    </>
  );
}
