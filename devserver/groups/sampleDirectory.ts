/*
 * Fills the store with plain hospitals and schools that have a name, a city and a logo but no
 * moderators, description or facts. The entries are compact tuples, and one loop over both kinds
 * turns them into full institutions. City keys in the rows are resolved through a shared table, so
 * a city's names and country are written once.
 */
import type { NameByLanguage } from '../../app/services/translations/byLanguage';
import { type Institution, institutions } from './institutions';

/**
 * The country is a bilingual name object, while the city's two names stand as separate strings and
 * are joined into such an object when the institution is built.
 */
type City = readonly [country: NameByLanguage, en: string, zh: string];
const china = { en: 'China', zh: '中国' };
const usa = { en: 'USA', zh: '美国' };

/**
 * Checking with satisfies instead of a type annotation keeps the literal keys, so that a row
 * naming a city that is not listed here fails to compile.
 */
const cities = {
  nanjing: [china, 'Nanjing', '南京'],
  suzhou: [china, 'Suzhou', '苏州'],
  wuhan: [china, 'Wuhan', '武汉'],
  guangzhou: [china, 'Guangzhou', '广州'],
  shenzhen: [china, 'Shenzhen', '深圳'],
  xian: [china, 'Xi’an', '西安'],
  qingdao: [china, 'Qingdao', '青岛'],
  kunming: [china, 'Kunming', '昆明'],
  chicago: [usa, 'Chicago', '芝加哥'],
  seattle: [usa, 'Seattle', '西雅图'],
  denver: [usa, 'Denver', '丹佛'],
  houston: [usa, 'Houston', '休斯敦'],
} satisfies Record<string, City>;

/**
 * The id is both the key in the store and the start of the logo's file name, so it has to be
 * unique across hospitals, schools and any other institutions put there. The city may be left out.
 */
type Row = readonly [id: string, en: string, zh: string, city?: keyof typeof cities];

const hospitals: Row[] = [
  ['baiyun-gate', 'Baiyun Gate Hospital', '白云门医院', 'guangzhou'],
  ['binhu', 'Binhu General Hospital', '滨湖总医院', 'wuhan'],
  ['birch-street', 'Birch Street Hospital', '桦树街医院', 'chicago'],
  ['canal-side', 'Canalside Hospital of Traditional Chinese Medicine', '运河畔中医院', 'suzhou'],
  ['chunxi', 'Chunxi Women’s Hospital', '春熙妇产医院', 'nanjing'],
  ['copper-creek', 'Copper Creek Regional Hospital', '铜溪地区医院', 'denver'],
  ['dongting', 'Dongting Orthopedic Hospital', '洞庭骨科医院', 'wuhan'],
  ['east-harbor', 'East Harbor Hospital', '东港医院', 'qingdao'],
  ['fernwood', 'Fernwood Children’s Hospital', '蕨林儿童医院', 'seattle'],
  ['gaoxin', 'Gaoxin District Central Hospital', '高新区中心医院', 'xian'],
  ['gulou-lane', 'Drum Lane People’s Hospital', '鼓巷人民医院', 'nanjing'],
  ['harvest-hill', 'Harvest Hill Hospital', '丰岭医院', 'houston'],
  ['hongshan', 'Hongshan University First Affiliated Hospital', '红杉大学附属第一医院', 'wuhan'],
  ['hongshan-second', 'Hongshan University Second Affiliated Hospital', '红杉大学附属第二医院', 'wuhan'],
  ['jinji', 'Jinji Lakeside Hospital', '金鸡湖畔医院', 'suzhou'],
  ['juniper', 'Juniper Heart Hospital', '刺柏心脏医院', 'houston'],
  ['lantern', 'Lantern Bay Hospital', '灯笼湾医院', 'shenzhen'],
  ['meridian-park', 'Meridian Park Medical Center', '子午园医学中心', 'chicago'],
  ['nanshan-foot', 'Nanshan Foothill Hospital', '南山麓医院', 'shenzhen'],
  ['north-bridge', 'North Bridge Hospital', '北桥医院', 'seattle'],
  ['pearl-bank', 'Pearl Bank Cancer Hospital', '珠岸肿瘤医院', 'guangzhou'],
  ['qujiang', 'Qujiang Eye Hospital', '曲江眼科医院', 'xian'],
  ['redstone', 'Redstone Veterans Hospital', '红石退伍军人医院', 'denver'],
  ['spring-city', 'Spring City Hospital', '春城医院', 'kunming'],
  ['stone-bridge', 'Stonebridge Community Health Centre', '石桥社区卫生服务中心', 'suzhou'],
  ['amber-lake', 'Amber Lake Hospital', '琥珀湖医院', 'chicago'],
  ['bamboo-gate', 'Bamboo Gate People’s Hospital', '竹门人民医院', 'nanjing'],
  ['camphor-tree', 'Camphor Tree Hospital', '香樟医院', 'guangzhou'],
  ['dune-road', 'Dune Road Medical Center', '沙丘路医学中心', 'denver'],
  ['elm-park', 'Elm Park Hospital', '榆园医院', 'houston'],
  ['ferry-street', 'Ferry Street Hospital', '渡口街医院', 'wuhan'],
  ['ginkgo', 'Ginkgo Avenue Hospital', '银杏大道医院', 'xian'],
  ['heron-bay', 'Heron Bay Hospital', '鹭湾医院', 'shenzhen'],
  ['island-clinic', 'Island Clinic', '海岛诊所'],
  ['jade-spring', 'Jade Spring Hospital', '玉泉医院', 'kunming'],
  ['west-lake-road', 'West Lake Road Stomatological Hospital', '西湖路口腔医院', 'guangzhou'],
];

/**
 * Schools share the id space with the hospitals: 'hongshan-school' has to differ from 'hongshan'
 * and 'hongshan-second'.
 */
const schools: Row[] = [
  ['binjiang-college', 'Binjiang Medical College', '滨江医学院', 'nanjing'],
  ['dianchi-university', 'Dianchi University School of Medicine', '滇池大学医学院', 'kunming'],
  ['evergreen-school', 'Evergreen School of Medicine', '常青医学院', 'seattle'],
  ['haiyun-school', 'Haiyun University School of Medicine', '海云大学医学院', 'qingdao'],
  ['hongshan-school', 'Hongshan University School of Medicine', '红杉大学医学院', 'wuhan'],
  ['lingnan-pharmacy', 'Lingnan College of Pharmacy', '岭南药学院', 'guangzhou'],
  ['prairie-university', 'Prairie University College of Medicine', '草原大学医学院', 'chicago'],
  ['summit-nursing', 'Summit School of Nursing', '峰顶护理学院', 'denver'],
  ['weihe-university', 'Weihe Medical University', '渭河医科大学', 'xian'],
];

/**
 * The second entry is the ending of the logo's name for the whole kind: 'binhu' among the
 * hospitals gets 'binhu-hospital.png', and 'summit-nursing' gets
 * 'summit-nursing-graduation-cap.png'.
 */
const kinds = [
  ['Hospital', 'hospital', hospitals],
  ['Education', 'graduation-cap', schools],
] as const satisfies [Institution['BusinessType'], string, Row[]][];

/** Institutions that nobody looks after yet: forms find them by their names. */
export function addSampleDirectory() {
  for (const [BusinessType, icon, rows] of kinds) {
    for (const [Id, en, zh, at] of rows) {
      // Destructuring the empty array leaves all three values undefined. 'island-clinic' has no
      // city and therefore ends up without a country, with a City whose names are both undefined,
      // and without logo fields, because spreading the undefined `at` adds nothing.
      const [Country, city, cityInChinese] = at ? cities[at] : [];
      institutions.put(Id, {
        summary: {
          Id,
          Name: { en, zh },
          ...(at && { LogoFilename: `${Id}-${icon}.png`, LogoVersion: '1' }),
          Country,
          City: { en: city, zh: cityInChinese },
        },
        BusinessType,
        Description: {},
        moderators: [],
      });
    }
  }
}
