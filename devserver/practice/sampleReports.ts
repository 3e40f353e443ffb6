import type { PatientStats } from '../../app/state/chronicPain/careReport';
import { accounts } from '../accounts/accounts';
import { chances } from '../pictures/brush';
import { bucketOf, careHistories, countDay, daysBefore } from './careReports';

/** Enough for a month, and for the one before it. */
const DAYS = 62;

/** One group is rare, one has a long name, and some patients are in none. */
const diseases: Record<string, PatientStats['DiseaseBuckets']> = {
  'lin-yue': [
    { Label: '腰背痛', DiseasePercentage: 0.31 },
    { Label: '偏头痛', DiseasePercentage: 0.22 },
    { Label: '膝骨关节炎', DiseasePercentage: 0.17 },
    { Label: '带状疱疹后神经痛及其他神经病理性疼痛', DiseasePercentage: 0.12 },
    { Label: 'Unknown', DiseasePercentage: 0.1 },
    { Label: '纤维肌痛', DiseasePercentage: 0.076 },
    { Label: '幻肢痛', DiseasePercentage: 0.004 },
  ],
  'gu-mingzhe': [
    { Label: '癌痛', DiseasePercentage: 0.75 },
    { Label: '三叉神经痛', DiseasePercentage: 0.25 },
  ],
};

/** Quiet weekends, busy Mondays, and one open day of the clinic. */
function figuresOf(chance: () => number, day: Date, daysAgo: number) {
  const isWeekend = day.getDay() === 0 || day.getDay() === 6;
  const most = isWeekend ? 1 : day.getDay() === 1 ? 9 : 6;
  const upTo = (highest: number) => Math.floor(chance() * (highest + 1));
  return {
    NewPatients: daysAgo === 4 ? 23 : upTo(most),
    PictureTextConsultations: upTo(most + 3),
    PhoneConsultations: upTo(isWeekend ? 0 : 4),
  };
}

export function addSampleReports() {
  const today = new Date();
  for (const [doctorId, groups] of Object.entries(diseases)) {
    const chance = chances(`${doctorId} report`);
    const days = Object.fromEntries(
      Array.from({ length: DAYS }, (_, index) => {
        const day = daysBefore(today, index + 1);
        return [bucketOf(day), figuresOf(chance, day, index + 1)];
      }),
    );
    // Against yesterday one figure rises, one falls and one stays.
    const now = countDay(accounts.get(doctorId)!, today);
    days[bucketOf(daysBefore(today, 1))] = {
      NewPatients: Math.max(0, now.NewPatients - 5),
      PictureTextConsultations: now.PictureTextConsultations + 3,
      PhoneConsultations: now.PhoneConsultations,
    };
    careHistories.put(doctorId, { days, diseases: groups, isUnread: true });
  }
}
