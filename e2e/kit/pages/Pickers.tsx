import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import MultiSelect from '../../../app/components/Control/MultiSelect';
import FillContent from '../../../app/components/Profile/FillContent';
import { FillInfo } from '../../../app/components/Profile/FillInfo';
import { strings } from '../../../app/services/translations';
import PageSelect from '../../../app/screens/profile/PageSelect';
import { Shown } from '../Shown';

const positions = [
  { en: 'Attending physician', zh: '主治医师' },
  { en: 'Chief physician', zh: '主任医师' },
  { zh: '仅有中文名称的职位' },
];
const specialties = ['Headache 头痛', 'Spine and Joint Pain 脊柱与关节痛', 'Nerve Pain 神经病理性疼痛'].map((name) => {
  const [, en, zh] = /^(.+) (\S+)$/.exec(name)!;
  return { kqvId: en, Name: { en, zh } };
});
const report = (picked: unknown) => console.log(JSON.stringify(picked));

export const state = {
  users: { userId: 'lin-yue' },
  commonData: {
    myGroups: [
      { Id: 'haiyun', Name: { en: 'Haiyun University Hospital', zh: '海云大学附属医院' } },
      {
        Id: 'long',
        Name: {
          en: 'The Second Affiliated Hospital of the University of Traditional Medicine and Pharmacy by the Lake',
          zh: '湖畔中医药大学第二附属医院暨国家区域医疗中心康复医学与疼痛诊疗研究院（东院区）',
        },
      },
    ],
    canLoadGroup: false,
  },
};

const Page = ({ as, children }: { as: string; children: ReactNode }) => (
  <Shown as={as}>
    <View style={{ height: 320 }}>{children}</View>
  </Shown>
);

export default function Pickers() {
  const [name, setName] = useState('');
  return (
    <>
      <Page as="one of several, or another">
        <PageSelect
          showOtherText
          pageTitle={strings('userInfo.position_title')}
          dataList={positions}
          selectData={positions[0]}
          selectDataFilter={(selected, position) => selected.en === position.en}
          getSelectData={report}
          testID="position"
        />
      </Page>
      <Page as="at most two">
        <MultiSelect
          pageTitle={strings('userInfo.specialty')}
          maxLength={2}
          dataList={specialties}
          selectData={['Headache', 'Nerve Pain']}
          getSelectData={report}
        />
      </Page>
      <Page as="one text">
        <FillContent
          showDel
          keptAs="kit"
          title={strings('profile.expertise_area')}
          text="Pain that keeps people awake"
          maxLength={500}
        />
      </Page>
      <Page as="an institution">
        <FillInfo
          modalType="hospital"
          text={name}
          setText={setName}
          backHandler={report}
          closeModal={() => console.log('closed')}
        />
      </Page>
    </>
  );
}
