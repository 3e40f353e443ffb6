/*
 * Fills the disease collection from a table of code, English name and Chinese name. Each row is
 * stored under an id made from its code, which is how `diseaseTag` finds it later. The rows must
 * therefore be added before a disease is looked up, and a code used elsewhere in the samples needs
 * a row here.
 */
import { diseases } from './diseases';

/** One has no English name, another a very long one. */
const rows: [code: string, en: string, zh: string][] = [
  ['G43', 'Migraine', '偏头痛'],
  ['G43.1', 'Migraine with aura', '有先兆偏头痛'],
  ['G44.0', 'Cluster headache', '丛集性头痛'],
  ['G44.2', 'Tension-type headache', '紧张型头痛'],
  ['G44.4', 'Medication-overuse headache', '药物过度使用性头痛'],
  ['G50.0', 'Trigeminal neuralgia', '三叉神经痛'],
  ['G54.6', 'Phantom limb pain', '幻肢痛'],
  ['G56.0', 'Carpal tunnel syndrome', '腕管综合征'],
  ['G57.0', 'Sciatic nerve lesion', '坐骨神经损害'],
  ['G62.9', 'Polyneuropathy', '多发性神经病'],
  ['G63.2', 'Diabetic polyneuropathy', '糖尿病性周围神经病变'],
  ['G89.3', 'Cancer pain', '癌性疼痛'],
  ['G89.4', 'Chronic pain syndrome', '慢性疼痛综合征'],
  ['G90.5', 'Complex regional pain syndrome', '复杂性区域疼痛综合征'],
  ['B02.2', 'Postherpetic neuralgia', '带状疱疹后神经痛'],
  ['B02.9', 'Herpes zoster', '带状疱疹'],
  ['M05.9', 'Rheumatoid arthritis', '类风湿关节炎'],
  ['M10.9', 'Gout', '痛风'],
  ['M16.9', 'Osteoarthritis of the hip', '髋关节骨关节炎'],
  ['M17.9', 'Osteoarthritis of the knee', '膝关节骨关节炎'],
  ['M45', 'Ankylosing spondylitis', '强直性脊柱炎'],
  ['M47.8', 'Cervical spondylosis', '颈椎病'],
  ['M48.0', 'Spinal stenosis', '椎管狭窄'],
  ['M51.2', 'Lumbar disc herniation', '腰椎间盘突出症'],
  ['M54.2', 'Neck pain', '颈痛'],
  ['M54.3', 'Sciatica', '坐骨神经痛'],
  ['M54.5', 'Low back pain', '腰痛'],
  ['K07.6', 'Temporomandibular joint disorder', '颞下颌关节紊乱'],
  ['M72.2', 'Plantar fasciitis', '足底筋膜炎'],
  ['M75.0', 'Frozen shoulder', '肩周炎'],
  ['M77.1', 'Tennis elbow', '网球肘'],
  ['M79.1', '', '肌筋膜疼痛'],
  ['M79.7', 'Fibromyalgia', '纤维肌痛'],
  [
    'M96.1',
    'Persistent radicular pain after repeated surgery of the lumbar spine (postlaminectomy syndrome)',
    '腰椎多次手术后持续性神经根性疼痛（椎板切除术后综合征）',
  ],
  ['M81.9', 'Osteoporosis', '骨质疏松症'],
  ['N80.9', 'Endometriosis', '子宫内膜异位症'],
  ['N94.6', 'Dysmenorrhoea', '痛经'],
  ['K58.9', 'Irritable bowel syndrome', '肠易激综合征'],
  ['E11.9', 'Type 2 diabetes', '2型糖尿病'],
  ['E78.5', 'High blood lipids', '高脂血症'],
  ['I10', 'High blood pressure', '高血压'],
  ['I25.1', 'Coronary heart disease', '冠心病'],
  ['F32.9', 'Depression', '抑郁症'],
  ['F41.1', 'Generalised anxiety disorder', '广泛性焦虑障碍'],
  ['F51.0', 'Insomnia', '失眠症'],
  ['Z96.6', 'After joint replacement', '关节置换术后'],
];

export function addSampleDiseases() {
  for (const [code, en, zh] of rows) {
    // Must be built the same way as in `diseaseTag`: 'G43.1' becomes 'icd-g43.1', in lower case
    // and with its dot. The original spelling stays in `code`, where the search reads it.
    const TagId = `icd-${code.toLowerCase()}`;
    // An empty English name is left out of TagName altogether, so 'M79.1' is stored with `zh`
    // alone and a reader can fall back on the missing key.
    diseases.put(TagId, { TagId, TagName: en ? { en, zh } : { zh }, code });
  }
}
