import type { Drug } from '../../app/state/medicine/prescriptionRecords';

type Row = [
  id: string,
  en: string,
  zh: string,
  dosage: [number: number, unit: string],
  amount: [number: number, unit: string],
  pack?: [number: number, unit: string],
];

const box: Row[5] = [1, '盒'];

/** What the pharmacy has. Some differ in strength alone, some are named in one language only. */
const rows: Row[] = [
  ['paracetamol', 'Paracetamol tablets', '对乙酰氨基酚片', [0.5, 'g'], [12, '片'], box],
  ['paracetamol-sr', 'Paracetamol sustained-release tablets', '对乙酰氨基酚缓释片', [0.65, 'g'], [18, '片'], box],
  ['ibuprofen-sr', 'Ibuprofen sustained-release capsules', '布洛芬缓释胶囊', [0.3, 'g'], [20, '粒'], box],
  ['celecoxib', 'Celecoxib capsules', '塞来昔布胶囊', [0.2, 'g'], [6, '粒'], box],
  ['etoricoxib-60', 'Etoricoxib tablets', '依托考昔片', [60, 'mg'], [5, '片'], box],
  ['etoricoxib-120', 'Etoricoxib tablets', '依托考昔片', [120, 'mg'], [5, '片'], box],
  ['loxoprofen', 'Loxoprofen sodium tablets', '洛索洛芬钠片', [60, 'mg'], [20, '片'], box],
  ['tramadol-sr', 'Tramadol sustained-release tablets', '盐酸曲马多缓释片', [0.1, 'g'], [10, '片'], box],
  ['pregabalin-75', 'Pregabalin capsules', '普瑞巴林胶囊', [75, 'mg'], [8, '粒'], box],
  ['pregabalin-150', 'Pregabalin capsules', '普瑞巴林胶囊', [150, 'mg'], [8, '粒'], box],
  ['gabapentin', 'Gabapentin capsules', '加巴喷丁胶囊', [0.1, 'g'], [50, '粒'], box],
  ['carbamazepine', 'Carbamazepine tablets', '卡马西平片', [0.1, 'g'], [100, '片'], [1, '瓶']],
  ['duloxetine', 'Duloxetine enteric capsules', '盐酸度洛西汀肠溶胶囊', [30, 'mg'], [10, '粒'], box],
  ['amitriptyline', 'Amitriptyline tablets', '盐酸阿米替林片', [25, 'mg'], [100, '片'], [1, '瓶']],
  ['mecobalamin', 'Mecobalamin tablets', '甲钴胺片', [0.5, 'mg'], [20, '片'], box],
  ['eperisone', 'Eperisone tablets', '盐酸乙哌立松片', [50, 'mg'], [20, '片'], box],
  ['rizatriptan', 'Rizatriptan tablets', '苯甲酸利扎曲普坦片', [5, 'mg'], [3, '片'], box],
  ['flunarizine', 'Flunarizine capsules', '盐酸氟桂利嗪胶囊', [5, 'mg'], [20, '粒'], box],
  ['valproate', 'Sodium valproate sustained-release tablets', '丙戊酸钠缓释片', [0.5, 'g'], [30, '片'], box],
  ['glucosamine', 'Glucosamine sulfate capsules', '硫酸氨基葡萄糖胶囊', [0.25, 'g'], [20, '粒'], box],
  ['calcium-d3', 'Calcium carbonate and vitamin D3 tablets', '碳酸钙D3片', [0.6, 'g'], [60, '片'], [1, '瓶']],
  ['alendronate', 'Alendronate sodium tablets', '阿仑膦酸钠片', [70, 'mg'], [1, '片'], box],
  ['prednisone', 'Prednisone acetate tablets', '醋酸泼尼松片', [5, 'mg'], [100, '片'], [1, '瓶']],
  ['naproxen', 'Naproxen tablets', '萘普生片', [0.125, 'g'], [100, '片'], [1, '瓶']],
  ['colchicine', 'Colchicine tablets', '秋水仙碱片', [0.5, 'mg'], [20, '片'], box],
  ['febuxostat', 'Febuxostat tablets', '非布司他片', [40, 'mg'], [14, '片'], box],
  ['metformin', 'Metformin tablets', '盐酸二甲双胍片', [500, 'mg'], [30, '片'], box],
  ['epalrestat', 'Epalrestat tablets', '依帕司他片', [50, 'mg'], [10, '片'], box],
  ['atorvastatin', 'Atorvastatin tablets', '阿托伐他汀钙片', [20, 'mg'], [7, '片'], box],
  ['aspirin', 'Aspirin enteric tablets', '阿司匹林肠溶片', [100, 'mg'], [30, '片'], box],
  ['amlodipine', 'Amlodipine tablets', '苯磺酸氨氯地平片', [5, 'mg'], [7, '片'], box],
  ['omeprazole', 'Omeprazole enteric capsules', '奥美拉唑肠溶胶囊', [20, 'mg'], [14, '粒'], box],
  ['diclofenac-gel', 'Diclofenac diethylamine gel', '双氯芬酸二乙胺乳胶剂', [20, 'g'], [1, '支']],
  ['capsaicin', 'Capsaicin cream', '辣椒碱软膏', [10, 'g'], [1, '支']],
  ['lidocaine-patch', 'Lidocaine gel patch', '利多卡因凝胶贴膏', [1, '贴'], [6, '贴'], box],
  ['ibuprofen-syrup', 'Ibuprofen oral suspension', '布洛芬混悬液', [100, 'ml'], [1, '瓶']],
  ['lactulose', 'Lactulose oral solution', '乳果糖口服溶液', [15, 'ml'], [6, '袋'], box],
  ['nitroglycerin-spray', 'Nitroglycerin spray', '硝酸甘油喷雾剂', [1, '喷'], [200, '喷'], [1, '瓶']],
  ['tianma', '', '天麻素注射液', [0.2, 'g'], [10, '支'], box],
  ['toutongning', '', '头痛宁胶囊', [0.4, 'g'], [36, '粒'], box],
  ['stimulator', 'Low-frequency nerve stimulator', '低频电刺激仪', [30, '分钟'], [12, '次'], box],
];

export const drugs: Drug[] = rows.map(([kqvId, en, zh, dosage, amount, pack]) => ({
  kqvId,
  MedicineName: { ...(en && { en }), zh },
  Dosage: dosage[0],
  DosageUnit: dosage[1],
  Amount: amount[0],
  AmountUnit: amount[1],
  PackNumber: pack?.[0],
  PackUnit: pack?.[1],
}));
