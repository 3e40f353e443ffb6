import type { MedicineInfo } from '../../../app/state/medicine/medicineRecords';

type Details = Partial<MedicineInfo>;

/** What is told of a medicine beyond what holds for its class. */
export const details: Record<string, Details> = {
  pregabalin: {
    Introduction:
      '普瑞巴林是γ-氨基丁酸（GABA）的结构类似物，但不作用于GABA受体。它与电压门控钙通道的α2δ亚基结合，减少兴奋性神经递质的释放，是神经病理性疼痛的一线用药。',
    Pharmacokinetics:
      '口服吸收迅速，空腹时约1小时达峰，生物利用度不低于90%，与剂量无关。不与血浆蛋白结合，几乎不经肝脏代谢，98%以原形经肾脏排出，消除半衰期约6.3小时。血液透析4小时可清除约50%。',
    DosageHtmlContent: `<p>从一次75mg、一日2次开始。可于一周内根据疗效与耐受性增至一次150mg、一日2次；2～4周后仍未充分缓解者，可增至一次300mg、一日2次。空腹或随餐服用均可。</p>
<h3>肾功能不全</h3>
<table><thead><tr><th>肌酐清除率（ml/min）</th><th>每日起始剂量</th><th>每日最大剂量</th><th>给药次数</th></tr></thead>
<tbody><tr><td>≥60</td><td>150mg</td><td>600mg</td><td>2～3次</td></tr><tr><td>30～60</td><td>75mg</td><td>300mg</td><td>2～3次</td></tr><tr><td>15～30</td><td>25～50mg</td><td>150mg</td><td>1～2次</td></tr><tr><td>&lt;15</td><td>25mg</td><td>75mg</td><td>1次</td></tr></tbody></table>
<p>停药时至少用一周逐渐减量。</p>`,
    IndicationsHtmlContent:
      '<ul><li>带状疱疹后神经痛</li><li>糖尿病性周围神经病理性疼痛</li><li>脊髓损伤后神经病理性疼痛</li><li>纤维肌痛</li></ul>',
    ContraindicationsHtmlContent: `<p><strong>禁用：</strong>对本品所含任何成分过敏者。</p>
<p><strong>慎用：</strong></p><ol><li>老年患者，头晕与嗜睡可增加跌倒的风险。</li><li>心力衰竭患者，可出现外周水肿。</li><li>有呼吸系统疾病或正在使用阿片类药物者，可发生呼吸抑制。</li><li>有药物滥用史者。</li></ol>
<p>哺乳期妇女用药期间停止哺乳。</p>`,
    Warning: '与阿片类药物合用时，可发生严重、危及生命的呼吸抑制。从最低剂量开始，并密切观察。',
    AdverseReactions:
      '十分常见：头晕、嗜睡、头痛。\n常见：食欲增加、体重增加、视物模糊、共济失调、口干、便秘、外周水肿。\n少见：血管性水肿、横纹肌溶解、自杀意念。',
    Frontiers:
      '在坐骨神经痛的随机对照试验中，普瑞巴林并不优于安慰剂，而不良反应更多，因此不推荐常规用于根性腰腿痛。术前单次给药减少术后阿片用量的作用有限，老年患者的镇静风险则明显增加。',
    Reference:
      '[1] 普瑞巴林胶囊说明书。\n[2] 神经病理性疼痛评估与管理中国指南（2024版）。\n[3] Finnerup NB, et al. Pharmacotherapy for neuropathic pain in adults. Lancet Neurol. 2015;14:162-173.\n[4] Mathieson S, et al. Trial of pregabalin for acute and chronic sciatica. N Engl J Med. 2017;376:1111-1120.',
  },
  'lidocaine-patch': {
    Introduction:
      '利多卡因凝胶贴膏在局部释放利多卡因，稳定受损皮肤神经的异常放电，而不引起皮肤的完全麻木。全身吸收很少，特别适合老年和合并用药较多的患者。',
    Pharmacokinetics: '按推荐剂量使用时，约3%的剂量被吸收，血药浓度仅为抗心律失常浓度的十分之一。',
    DosageHtmlContent:
      '<p>贴于疼痛部位完整、无破损的皮肤。一次最多3贴，24小时内累计不超过12小时。可按疼痛区域的大小剪裁。</p><p>用后对折丢弃，避免儿童与宠物接触。</p>',
  },
  'diclofenac-gel': {
    Introduction:
      '双氯芬酸二乙胺乳胶剂经皮肤渗入炎症组织，局部浓度高，血药浓度仅为口服制剂的6%左右，胃肠道不良反应明显减少。',
    DosageHtmlContent:
      '<p>按疼痛部位的大小，取2～4g涂于患处并轻揉，一日3～4次。</p><p>不可用于破损皮肤、眼睛与黏膜。连续使用两周仍无改善时，应重新评估诊断。</p>',
  },
  duloxetine: {
    Introduction:
      '度洛西汀抑制5-羟色胺与去甲肾上腺素的再摄取，增强下行性疼痛抑制。镇痛作用与是否合并抑郁无关，通常在1～2周内出现。',
    Pharmacokinetics: '约6小时达峰，经CYP1A2与CYP2D6代谢，半衰期约12小时。吸烟可使血药浓度降低约三分之一。',
    Warning: '可增加25岁以下抑郁症患者自杀意念的风险。治疗初期与调整剂量时应密切观察。',
    Reference: '[1] 度洛西汀肠溶胶囊说明书。\n[2] 纤维肌痛临床诊疗中国专家共识（2021）。',
  },
  carbamazepine: {
    Introduction: '卡马西平阻滞电压依赖性钠通道，是三叉神经痛的首选药物，约七成患者在数日内明显缓解。',
    Pharmacokinetics:
      '吸收缓慢，4～8小时达峰。本品诱导自身代谢，半衰期从初次给药的约36小时缩短至长期用药的12～17小时。',
    Warning:
      '可引起史蒂文斯-约翰逊综合征与中毒性表皮坏死松解症，多见于携带HLA-B*15:02基因的患者。用药前应检测，阳性者不应使用。另有再生障碍性贫血与粒细胞缺乏的报告，应定期检查血常规。',
    AdverseReactions:
      '常见：头晕、嗜睡、共济失调、恶心、低钠血症、白细胞减少。\n少见但严重：剥脱性皮炎、肝损害、骨髓抑制。',
  },
  ibuprofen: {
    Introduction: '布洛芬是使用最广泛的非甾体抗炎药之一，小剂量时胃肠道风险在同类药物中较低。',
    Pharmacokinetics: '口服1～2小时达峰，蛋白结合率99%，半衰期约2小时，代谢产物经肾脏排出。',
  },
  'herbal-long': {
    Introduction: '由三七、红花、乳香、没药等制成的外用贴膏，具有活血化瘀、消肿止痛的功效。',
  },
  tramadol: {
    Introduction: '曲马多既是弱的μ阿片受体激动剂，又抑制去甲肾上腺素与5-羟色胺的再摄取。',
    Warning: '12岁以下儿童禁用。可诱发癫痫发作；与抗抑郁药合用时可发生5-羟色胺综合征。',
  },
};

/** The library has only the references of these medicines. */
export const referencesOnly: Record<string, string> = {
  methadone: '[1] 癌症疼痛诊疗规范（2018年版）。\n[2] 盐酸美沙酮片说明书。',
};
