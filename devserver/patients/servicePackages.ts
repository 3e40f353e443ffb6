import type { ManagementPlanTemplate } from '../../app/state/patientCare/patientRecords';
import { Refusal } from '../handlers';

/** What a patient can buy. Nobody changes these here. */
export const servicePackages: ManagementPlanTemplate[] = [
  {
    TemplateId: 'package-headache',
    Title: { en: 'Headache under control', zh: '头痛全程管理' },
    DoctorTitle: { en: 'Twelve weeks with your own doctor', zh: '主诊医生十二周陪伴' },
    Price: 299,
    OriginalPrice: 399,
    Duration: 84,
  },
  {
    TemplateId: 'package-back',
    Title: { en: 'A stronger back', zh: '腰背康复计划' },
    Price: 168,
    Duration: 28,
  },
  {
    TemplateId: 'package-first-steps',
    Title: { en: 'First steps with chronic pain', zh: '慢痛入门指导' },
    DoctorTitle: { en: 'Free for new patients', zh: '新患者免费体验' },
    Duration: 7,
  },
];

export function thePackage(id: string | undefined) {
  const found = servicePackages.find(({ TemplateId }) => TemplateId === id);
  if (!found) throw new Refusal('This package is not offered any more.', '这个服务包已下架。');
  return found;
}
