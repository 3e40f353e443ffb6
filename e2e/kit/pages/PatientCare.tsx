import { useState } from 'react';
import { InputAndUnit } from '../../../app/components/PracticeInfo/InputAndUnit';
import { ManagementPlanCard } from '../../../app/components/PatientCare/ManagementPlanCard';
import { getLanguage, strings } from '../../../app/services/translations';
import { numberProblem } from '../../../app/utils/numberProblem';
import { Shown } from '../Shown';

const press = (data: object) => console.log('pressed', data);

const plan = {
  TemplateId: 'back-pain',
  Title: { en: 'Twelve weeks for your back', zh: '腰背痛十二周管理' },
  DoctorTitle: { en: 'With a phone call every second week', zh: '含每两周一次电话随访' },
  Price: 199,
  OriginalPrice: 299,
  Duration: 90,
};
const bare = {
  TemplateId: 'sleep',
  Title: {
    en: 'Sleeping well in spite of chronic pain, a package for patients and their families',
    zh: '慢性疼痛患者的睡眠改善计划，适合患者与家属共同参与的长期管理服务包',
  },
  Duration: 30,
};

export default function PatientCare() {
  const [price, setPrice] = useState('30');
  const language = getLanguage();
  return (
    <>
      <Shown as="package to send, with an old price and a note">
        <ManagementPlanCard data={plan} language={language} isShowSend onSendPlanMsg={press} />
      </Shown>
      <Shown as="without price and note, long title; the button belongs to the card">
        <ManagementPlanCard data={bare} language={language} btnText="了解详情" onPress={press} />
      </Shown>
      <Shown as="number with unit: editable, fixed, without unit">
        <InputAndUnit
          value={price}
          onChangeText={setPrice}
          problem={numberProblem(price, { least: 0, most: 600 })}
          unit={strings('chronicPain.yuan') || 'yuan'}
        />
        <InputAndUnit value="12" editable={false} unit={strings('chronicPain.yuan') || 'yuan'} />
        <InputAndUnit value="0" />
      </Shown>
    </>
  );
}
