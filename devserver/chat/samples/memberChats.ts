/** What was said in a chat, the oldest first. */
export interface SampleChat {
  /**
   * The order matters. The first member is the one whose view the sample describes: `unread` and
   * `isMuted` hold for that member alone. The ids joined in this order also make the session's id,
   * so no two samples may have the same list. Two ids make a chat of two, more make a group.
   */
  members: string[];
  /** How long ago the last message was written, in minutes. */
  ago: number;
  /** How many of the last messages are new to the first member. */
  unread?: number;
  /**
   * Puts the first member in the session's `mutedBy`; for the others the chat stays unmuted.
   */
  isMuted?: boolean;
  /** A text, or something shared or photographed, with its author. */
  lines: [author: string, said: string | { tag: string } | { profile: string } | { image: string }][];
}

/**
 * Four lines that are repeated twelve times, 48 messages in all. At three minutes apart they span
 * 141 minutes, so with the last one 95 minutes ago the first is 236 minutes old. The tuple type is
 * needed: without it the rows would be plain string arrays, which do not fit `lines`.
 */
const rounds: [string, string][] = [
  ['lin-yue', '三床今天疼痛评分多少？'],
  ['tang-xiaoyu', '静息2分，翻身4分，比昨天好。'],
  ['lin-yue', '镇痛泵背景剂量可以减一档，夜里观察呼吸。'],
  ['tang-xiaoyu', '好的，已经改了，护士也交代过了。'],
];

/** A month of ward rounds: more than two pages. */
const wardRounds = Array.from({ length: 12 }, () => rounds).flat();

/**
 * The order of the chats is free, since a member's list is sorted by the latest message. `unread`
 * should reach back no further than the reader's own last line: in the first chat the last two
 * lines are the other member's, while 3 would mark the reader's own shared tag as new to the
 * reader. Tags and profiles are given by id and looked up when the chat is stored. The last two
 * chats have another first member, and therefore another reader.
 */
export const sampleChats: SampleChat[] = [
  {
    members: ['lin-yue', 'chen-wei'],
    ago: 6,
    unread: 2,
    lines: [
      ['chen-wei', '悦姐，周四那台髋关节置换，老爷子82岁，想做髂筋膜阻滞，你觉得术后还要带泵吗？'],
      ['lin-yue', '肾功能怎么样？'],
      ['chen-wei', 'eGFR 41，所以不太想用非甾体。'],
      ['lin-yue', '那就阻滞加对乙酰氨基酚，泵给最低剂量备着。这篇正好讲这个：'],
      ['lin-yue', { tag: 'regional-blocks' }],
      ['chen-wei', '收到，正好今晚看。'],
      ['chen-wei', '对了，超声探头找到了，在三楼阻滞室。'],
    ],
  },
  {
    members: ['lin-yue', 'gu-mingzhe', 'shen-ruolan', 'song-yiran'],
    ago: 48,
    unread: 3,
    lines: [
      ['gu-mingzhe', '周五多学科讨论改到下午三点，示教室。'],
      ['song-yiran', '好的，病人资料我上午发给大家。'],
      ['shen-ruolan', '我带一例骨转移的，阿片轮换遇到点问题。'],
      ['gu-mingzhe', '正好，大家都想想。'],
    ],
  },
  { members: ['lin-yue', 'tang-xiaoyu'], ago: 95, lines: wardRounds },
  {
    members: ['lin-yue', 'claire-moreau'],
    ago: 310,
    lines: [
      ['claire-moreau', 'Dear Yue, your abstract on follow-up by chat was accepted. Congratulations!'],
      ['lin-yue', 'What wonderful news, thank you! Is it a talk or a poster?'],
      ['claire-moreau', 'A short talk, eight minutes. Could you send me the slides two weeks before?'],
      ['lin-yue', 'Of course.'],
    ],
  },
  {
    members: ['lin-yue', 'peng-sisi'],
    ago: 700,
    unread: 4,
    isMuted: true,
    lines: [
      ['peng-sisi', '睡眠门诊这周加了两个号。'],
      ['peng-sisi', '慢性疼痛合并失眠的可以直接转过来。'],
      ['peng-sisi', { profile: 'luo-cheng' }],
      ['peng-sisi', '康复那边找罗主任就行。'],
    ],
  },
  {
    members: ['lin-yue', 'luo-cheng'],
    ago: 1500,
    lines: [
      ['lin-yue', '罗主任，腰椎术后三个月的那位患者，可以开始核心训练了吗？'],
      ['luo-cheng', '可以，先从床上动作开始，我把图发你。'],
      ['luo-cheng', { image: 'exercise-lying.jpg' }],
    ],
  },
  {
    members: ['lin-yue', 'pan-wenjing'],
    ago: 2900,
    lines: [
      ['lin-yue', '加巴喷丁的肾功能剂量表有新版吗？'],
      ['pan-wenjing', '有，药学部上周更新的，纸质版放在你们护士站了。'],
    ],
  },
  {
    members: ['lin-yue', 'he-zhiyuan'],
    ago: 4300,
    lines: [['he-zhiyuan', '三叉神经痛的那位已经约了磁共振，周一出结果。']],
  },
  {
    members: ['lin-yue', 'priya-raman'],
    ago: 5800,
    lines: [['lin-yue', 'Thank you for the headache diary template!']],
  },
  { members: ['lin-yue', 'ren-shuyi'], ago: 7300, lines: [['ren-shuyi', '纤维肌痛的患教稿我改好了，您再看一眼？']] },
  { members: ['lin-yue', 'su-man'], ago: 8800, lines: [['su-man', '老年病房想请你们来讲一次疼痛评估。']] },
  { members: ['lin-yue', 'zhao-lei'], ago: 10200, lines: [['lin-yue', '片子看到了，没有新的压缩骨折。']] },
  { members: ['lin-yue', 'bai-lu'], ago: 13000, lines: [['bai-lu', '欢迎使用 Halvora，有问题随时问我。']] },
  {
    members: ['chen-wei', 'daniel-okafor'],
    ago: 220,
    unread: 1,
    lines: [
      ['chen-wei', 'Do you still use a catheter after shoulder surgery?'],
      ['daniel-okafor', 'Only for revisions. A single shot with dexamethasone lasts long enough for most.'],
    ],
  },
  {
    members: ['chen-wei', 'zhao-lei'],
    ago: 1700,
    lines: [
      ['zhao-lei', '明天第一台提前到七点半。'],
      ['chen-wei', '好，我七点到。'],
    ],
  },
];
