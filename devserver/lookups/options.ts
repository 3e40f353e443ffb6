/*
 * Fixed choice lists, each label in English and Chinese. Degrees behind a doctor's name and
 * degrees awarded by a school are separate tables, both split by country. The first kind carries a
 * Name as its key beside the DisplayText, while the second is bare pairs of labels with no key.
 * Education types are not written out here but derived from the application's own table.
 */
import { EduTypeDisplayText } from '../../app/state/accounts/userEnums';

const named = (Name: string, en: string, zh: string) => ({ Name, DisplayText: { en, zh } });

/** What doctors put behind their names. */
export const mainDegrees = {
  china: [
    named('MD', 'MD', '医学博士'),
    named('MM', 'Master of Medicine', '医学硕士'),
    named('MBBS', 'MBBS', '医学学士'),
    named('PhD', 'PhD', '哲学博士'),
    named('None', 'No degree', '无学位'),
  ],
  usa: [
    named('MD', 'MD', '医学博士'),
    named('DO', 'DO', '整骨医学博士'),
    named('MBBS', 'MBBS', '医学学士'),
    named('PharmD', 'PharmD', '药学博士'),
    named('PhD', 'PhD', '哲学博士'),
    named('RN', 'RN', '注册护士'),
  ],
};

/** What a school awards. */
export const schoolDegrees = {
  china: [
    { en: 'Doctor of Medicine', zh: '医学博士' },
    { en: 'Master of Medicine', zh: '医学硕士' },
    { en: 'Bachelor of Medicine', zh: '医学学士' },
    { en: 'Doctor of Philosophy', zh: '哲学博士' },
    { en: 'Junior College Diploma', zh: '大专' },
  ],
  usa: [
    { en: 'Doctor of Medicine', zh: '医学博士' },
    { en: 'Doctor of Osteopathic Medicine', zh: '整骨医学博士' },
    { en: 'Doctor of Philosophy', zh: '哲学博士' },
    { en: 'Master of Public Health', zh: '公共卫生硕士' },
    { en: 'Master of Science', zh: '理学硕士' },
    { en: 'Bachelor of Science', zh: '理学学士' },
    { en: 'Bachelor of Arts', zh: '文学学士' },
  ],
};

/**
 * Each key of the application's table becomes the Name and its value is passed on as the
 * DisplayText, so a type added there appears here without another edit, in the table's own key
 * order.
 */
export const educationTypes = Object.entries(EduTypeDisplayText).map(([Name, DisplayText]) => ({ Name, DisplayText }));

/** The sections that a member can add to the own profile, in the order in which they are offered. */
export const achievementLabels = {
  Experience: { en: 'Work Experience', zh: '工作经历' },
  Education: { en: 'Education & Training', zh: '教育与培训经历' },
  Expertise: { en: 'Expertise', zh: '专业特长' },
  ResearchArea: { en: 'Research Area', zh: '研究领域' },
  Publications: { en: 'Publications', zh: '出版物' },
  HonorsAwards: { en: 'Honors & Awards', zh: '荣誉奖项' },
};
