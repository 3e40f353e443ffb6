/*
 * Holds the table of sample people and the shape of its rows. It has no logic of its own: other
 * sample modules read the rows for ids and order, and refer to the same people by id when they add
 * friends, follows and profile texts. Renaming an id here therefore means renaming it in those
 * modules too, because plain strings are not checked against this table.
 */
import type { UserType } from '../../app/state/accounts/userEnums';
import type { Department, Position } from './departments';

/**
 * The elements are read by position, so their order is part of the contract; the labels only help
 * the reader. The id is the key under which the account is looked up. The institution is a plain
 * string, while position and department are limited to their types, so a misspelled institution
 * passes the type check. Options left out of the last element are simply undefined. Rows outside
 * this table, such as the colleagues of the customer hospital, use the same order.
 */
export type Person = [
  id: string,
  en: string,
  zh: string,
  gender: 'Female' | 'Male',
  position: Position,
  department: Department,
  institution: string,
  more?: { isExpert?: boolean; type?: UserType; isUnverified?: boolean },
];

/**
 * The expert rows share this one object, so it must not be changed for a single person. A row that
 * needs further options writes its own object.
 */
const expert = { isExpert: true };

/** The ones to try the application with, one window each. */
export const SAMPLE_MEMBERS = ['lin-yue', 'chen-wei'] as const;

/**
 * 'lin-yue' has to stay first: the friendships are drawn from each person to those further down,
 * and the rule for that member applies only when the member is the earlier of the two. Ids must be
 * unique, as accounts are found by them. The length matters as well, because the person with the
 * very long name is added with it as place number; a new row at the end moves that person one
 * place on.
 */
export const samplePeople: Person[] = [
  ['lin-yue', 'Lin Yue', '林悦', 'Female', 'attending', 'pain', 'haiyun'],
  ['chen-wei', 'Chen Wei', '陈维', 'Male', 'associate', 'anesthesia', 'haiyun'],
  ['gu-mingzhe', 'Gu Mingzhe', '顾明哲', 'Male', 'chief', 'pain', 'haiyun', expert],
  ['shen-ruolan', 'Shen Ruolan', '沈若岚', 'Female', 'chief', 'oncology', 'haiyun', expert],
  ['zhao-lei', 'Zhao Lei', '赵磊', 'Male', 'attending', 'orthopedics', 'qinglan'],
  ['tang-xiaoyu', 'Tang Xiaoyu', '唐晓雨', 'Female', 'resident', 'anesthesia', 'haiyun'],
  ['xu-jiahe', 'Xu Jiahe', '许嘉禾', 'Male', 'resident', 'emergency', 'qinglan'],
  ['song-yiran', 'Song Yiran', '宋怡然', 'Female', 'nurse', 'pain', 'haiyun', { type: 'Other' }],
  ['he-zhiyuan', 'He Zhiyuan', '何致远', 'Male', 'associate', 'neurology', 'qinglan'],
  ['pan-wenjing', 'Pan Wenjing', '潘文静', 'Female', 'pharmacist', 'pharmacy', 'qinglan', { type: 'Pharmacist' }],
  ['luo-cheng', 'Luo Cheng', '罗诚', 'Male', 'chief', 'rehabilitation', 'liuan', expert],
  ['fang-qing', 'Fang Qing', '方晴', 'Female', 'attending', 'rehabilitation', 'liuan'],
  ['jiang-hao', 'Jiang Hao', '蒋昊', 'Male', 'attending', 'cardiology', 'songhe'],
  ['su-man', 'Su Man', '苏曼', 'Female', 'associate', 'geriatrics', 'songhe'],
  ['wei-dong', 'Wei Dong', '魏东', 'Male', 'chief', 'general', 'meixiang'],
  ['ye-zhiqiu', 'Ye Zhiqiu', '叶知秋', 'Female', 'attending', 'general', 'meixiang'],
  ['qin-lan', 'Qin Lan', '秦岚', 'Female', 'associate', 'pediatrics', 'xiaoman'],
  ['dong-yifan', 'Dong Yifan', '董一帆', 'Male', 'attending', 'anesthesia', 'xiaoman'],
  ['peng-sisi', 'Peng Sisi', '彭思思', 'Female', 'attending', 'sleep', 'songhe'],
  ['lu-jian', 'Lu Jian', '陆健', 'Male', 'associate', 'radiology', 'haiyun'],
  ['hu-yuting', 'Hu Yuting', '胡雨婷', 'Female', 'student', 'anesthesia', 'haiyun', { type: 'Student' }],
  ['cao-ming', 'Cao Ming', '曹鸣', 'Male', 'student', 'general', 'haiyun', { type: 'Student', isUnverified: true }],
  ['ren-shuyi', 'Ren Shuyi', '任书意', 'Female', 'associate', 'rheumatology', 'qinglan'],
  ['feng-kaiwen', 'Feng Kaiwen', '冯凯文', 'Male', 'attending', 'intensive', 'haiyun', { isUnverified: true }],
  ['deng-yuan', 'Deng Yuan', '邓圆', 'Female', 'associate', 'endocrinology', 'songhe'],
  ['bai-lu', 'Bai Lu', '白露', 'Female', 'manager', 'office', 'haiyun', { type: 'HospitalManagement' }],
  ['claire-moreau', 'Claire Moreau', '克莱尔·莫罗', 'Female', 'professor', 'pain', 'lakeshore', expert],
  ['daniel-okafor', 'Daniel Okafor', '丹尼尔·奥卡福', 'Male', 'attending', 'anesthesia', 'alder-point'],
  ['priya-raman', 'Priya Raman', '普丽娅·拉曼', 'Female', 'associate', 'neurology', 'alder-point'],
  ['michael-tran', 'Michael Tran', '迈克尔·陈', 'Male', 'attending', 'emergency', 'cedar-hollow'],
  ['sofia-alvarez', 'Sofia Alvarez', '索菲亚·阿尔瓦雷斯', 'Female', 'attending', 'rehabilitation', 'cedar-hollow'],
  ['james-whitlock', 'James Whitlock', '詹姆斯·惠特洛克', 'Male', 'chief', 'orthopedics', 'alder-point'],
  ['grace-lin', 'Grace Lin', '林恩慈', 'Female', 'scientist', 'pain', 'lakeshore', { type: 'Other' }],
  ['aaron-feld', 'Aaron Feld', '亚伦·费尔德', 'Male', 'pharmacist', 'pharmacy', 'cedar-hollow', { type: 'Pharmacist' }],
  ['nina-petrova', 'Nina Petrova', '妮娜·彼得罗娃', 'Female', 'attending', 'oncology', 'alder-point'],
  ['samuel-brooks', 'Samuel Brooks', '塞缪尔·布鲁克斯', 'Male', 'student', 'neurology', 'marlow', { type: 'Student' }],
  ['hannah-reyes', 'Hannah Reyes', '汉娜·雷耶斯', 'Female', 'nurse', 'intensive', 'cedar-hollow', { type: 'Other' }],
  ['victor-hale', 'Victor Hale', '维克多·黑尔', 'Male', 'recruiter', 'office', 'alder-point', { type: 'Recruiter' }],
  ['emily-sato', 'Emily Sato', '佐藤惠美', 'Female', 'attending', 'pediatrics', 'cedar-hollow'],
  ['omar-haddad', 'Omar Haddad', '奥马尔·哈达德', 'Male', 'associate', 'cardiology', 'alder-point'],
];
