import { ColleaguesListCard } from '../../../app/components/Colleagues/ColleaguesListCard';
import { ColleaguesSearchItem } from '../../../app/components/Colleagues/ColleaguesSearchItem';
import { ContactListCard } from '../../../app/components/Connection/ContactListCard';
import { ContactSearchItem } from '../../../app/components/Connection/ContactSearchItem';
import { useLanguage } from '../../../app/context/useLanguage';
import { strings } from '../../../app/services/translations';
import type { Colleague } from '../../../app/state/colleagues/colleague';
import { Shown } from '../Shown';

const name = (en: string, zh: string) => ({ en, zh });
const member = {
  Id: 'm1',
  UserId: 'u1',
  MemberId: 'm1',
  DisplayName: name('Margaret Lin', '林美娟'),
  UserType: 'Physician',
  UserStatus: 'Verified',
  Position: name('Chief physician', '主任医师'),
  Affiliation: { Name: name('Harbour Hospital, Department of Pain Medicine', '海港医院疼痛科') },
};
const longNamed = {
  ...member,
  UserId: 'u2',
  DisplayName: name(
    'Maximiliana Theodora Wolfeschlegelstein-Featherstonehaugh',
    '阿卜杜勒拉赫曼·买买提伊明江·吐尔逊尼亚孜',
  ),
};
const colleague: Colleague = {
  ...member,
  Status: 'Verified',
  Role: 'Admin',
  Department: { Name: name('Pain Medicine', '疼痛科'), DepartmentHead: true },
};
const press = (record: object) => console.log('pressed', JSON.stringify(record));
const closing = (row: { closeRow(): void }) => row.closeRow();

export default function MemberRows() {
  const language = useLanguage();
  const searched = { language, onClick: press };
  return (
    <>
      <Shown as="suggested people: to add, waiting; a friend to delete; a plain row">
        <ContactListCard
          index={0}
          data={member}
          language={language}
          hasButton
          defaultBtnText={strings('contact.add_friend')}
          swipeBtnText={strings('common.del')}
          onPressBtn={press}
          onCardPress={press}
          onSwipeBtnPress={closing}
        />
        <ContactListCard index={1} data={longNamed} language={language} hasButton leftSwipeFilter={() => true} />
        <ContactListCard index={2} data={member} language={language} hasFriendIcon onSwipeBtnPress={closing} />
        <ContactListCard
          useSwipeCard={false}
          data={longNamed}
          language={language}
          hasButton
          defaultBtnText={strings('contact.add_friend')}
          onCardPress={press}
        />
      </Shown>
      <Shown as="found members: a friend, a colleague">
        {ContactSearchItem({ ...member, AlreadyFriend: true }, searched)}
        {ColleaguesSearchItem(colleague, searched)}
      </Shown>
      <Shown as="colleagues: external, head of a field, without a department">
        <ColleaguesListCard
          useSwipeCard
          data={{ ...colleague, Role: 'ExternalPhysician', Department: undefined }}
          language={language}
          swipeBtnText={strings('colleagues.offboard')}
          onSwipeBtnPress={closing}
        />
        <ColleaguesListCard
          data={{
            ...colleague,
            DisplayName: longNamed.DisplayName,
            Role: 'Regular',
            SubDepartment: { Name: name('Headache', '头痛'), DepartmentHead: true },
          }}
          language={language}
        />
        <ColleaguesListCard
          data={{ UserId: 'u3', MemberId: 'm3', DisplayName: name('Tom Okafor', '欧阳明') }}
          language={language}
        />
      </Shown>
    </>
  );
}
