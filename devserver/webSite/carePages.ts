/*
 * Builds the title and text of Chinese web pages from query parameters, one function per page
 * name; the text follows the paragraph rule of `WebPage`.
 */
import { accounts } from '../accounts/accounts';
import { servicePackages } from '../patients/servicePackages';
import { nameOfMember } from '../people/members';
import type { WebPage } from './page';

/** Stand-ins for the pages of the patients' own application, which is in Chinese. */
export const carePages: Record<string, (query: Record<string, string | undefined>) => WebPage | undefined> = {
  ManagePlan({ tId }) {
    const found = servicePackages.find(({ TemplateId }) => TemplateId === tId);
    if (!found) return undefined;
    const { Title, DoctorTitle, Price, Duration } = found;
    // A price of 0 or none reads '免费'.
    const text = [
      DoctorTitle?.zh,
      `价格：${Price ? `¥ ${Price}` : '免费'}`,
      `周期：${Duration} 天`,
      '服务内容：按计划随访，定期评估疼痛、睡眠与用药情况；有疑问可随时给主诊医生留言。',
      '如出现突发剧烈疼痛、胸闷或肢体无力，请立即前往附近医院就诊。',
    ];
    // Drops a missing doctor title, so no empty paragraph appears.
    return { title: Title?.zh ?? '', text: text.filter(Boolean).join('\n\n') };
  },
  PatientRegistration({ kqvId = '' }) {
    // 'practice-' is cut only at the start; an unknown doctor gets the sentence without a name.
    const doctor = accounts.get(kqvId.replace(/^practice-/, ''));
    const name = doctor && nameOfMember(doctor.id)?.zh;
    return {
      title: '患者报到',
      text: `${name ? `您正在向${name}医生报到。` : '您正在向医生报到。'}\n\n患者端应用不在本地服务器中，这里只是它的替代页面。`,
    };
  },
};
