import type { SampleArticle } from './sampleArticle';

export const chineseArticles: SampleArticle[] = [
  {
    id: 'article-clothes-line',
    lang: 'zh',
    title: '一根晾衣绳：把治疗目标还给患者',
    cover: 'clinic-goals.jpg',
    hoursAgo: 6,
    by: 'gu-mingzhe',
    tags: ['pain-medicine', 'communication', 'patient-education', 'case-reports'],
    likes: 37,
    views: 3126,
    isFeatured: true,
    text: `
门诊里最常听到的数字是“七分”。七分疼，能不能降到三分？我们习惯这样提问，也习惯这样结案。可是出了诊室，没有人按分数过日子。

去年秋天，我开始在病历第一行写一句话：这位患者想重新做到什么。

## 从分数到生活

有人想晾衣服，有人想抱孙子，有人只想在电影院里坐满两个小时。这些目标有三个好处：

- 患者自己说出来的，自己会记得；
- 家属听得懂，也帮得上忙；
- 做到了，谁都看得见。

一位退休的裁缝说，她想把一条裤脚缝完而中途不用放下针。六周后，她带来了那条裤子。那天的复诊记录，我只写了四个字：针脚很密。

## 目标也要量力

不是每个愿望都能直接成为目标。我们会一起把它拆小：先站五分钟，再站十分钟；先晾毛巾，再晾床单。进两步退一步是常态，提前说清楚，退的那一步就不会变成失望。

> 以前我来看病，是来报告哪里坏了。现在我来，是来报告我又会了什么。

说这话的是一位老木匠。他走后，我把诊室里的疼痛尺翻了个面，在背面写上：今天，您想做什么？

## 写给同行

如果您也想试试，请从明天第一位复诊患者开始，多问一句，多等三秒。那三秒，往往比后面的检查更有用。`,
    comments: [
      [
        'song-yiran',
        '“What would you like to do today?” is on our whiteboard already.',
        '“今天，您想做什么？”已经写上白板了。',
      ],
      ['fang-qing', 'The tailor’s stitches made me cry a little.', '看到“针脚很密”，有点想哭。'],
      [
        'deng-yuan',
        'It works for blood sugar as well: one patient wants to bake for her choir.',
        '糖尿病门诊也适用：有位患者的目标是给合唱团烤点心。',
      ],
    ],
  },
  {
    id: 'article-tin-box',
    lang: 'zh',
    title: '饼干盒里的十四种药',
    cover: 'medicine-biscuits.jpg',
    hoursAgo: 20,
    by: 'su-man',
    tags: ['geriatrics', 'polypharmacy', 'case-reports'],
    likes: 35,
    views: 2655,
    isFeatured: true,
    text: `
周奶奶打开饼干盒的时候，诊室里安静了几秒。十四种药，有的是上个月开的，有的来自三年前，还有一瓶已经看不清名字。

她说：“医生开的，我都舍不得扔。”

## 先摆开，再说话

我们没有急着删减，而是请药师和她女儿一起，把药按“早、中、晚、不知道”摆成四堆。最后一堆最高。

摆完之后，问题自己浮现出来：同一种成分，三个商品名；一种用来缓解另一种药引起的不适；还有两种，开药的理由早已不在了。

## 停药也是治疗

减药和开药一样，需要理由、顺序和随访。我们一次只动一样，写清楚为什么、观察什么、出现什么情况要联系我们。千万不要自己在家突然停药，这句话我们说了两遍，又写了一遍。

- 带上全部的药来，包括保健品；
- 每一种都问：它现在还在帮您吗？
- 改动之后，约好下一次见面的时间。

## 后来

三个月后复诊，单子上是七种药。周奶奶说，最大的变化是早上不再像“上班”。饼干盒也终于装回了饼干，她带了两块给我们。`,
    comments: [
      ['pan-wenjing', 'The pharmacy signs up for the next table session.', '药学部报名下一场“摆药会”。'],
      [
        'wei-dong',
        'We could host one at the community centre. We have a very large table.',
        '社区也可以办，我们有一张很大的桌子。',
      ],
    ],
  },
  {
    id: 'article-night-handover',
    lang: 'zh',
    title: '凌晨四点的交班：先说你担心什么',
    cover: 'night-handover.jpg',
    hoursAgo: 45,
    by: 'xu-jiahe',
    tags: ['night-shift', 'emergency', 'communication'],
    likes: 33,
    views: 1870,
    text: `
夜班的最后一小时，人会变得很诚实，也很啰嗦。我把自己三个月的交班录音（当然征得了同事同意）听了一遍，发现我总是把最重要的话放在最后。

## 倒过来说

现在我的第一句话是“我最担心的是……”。四床，担心夜里又喘；七床，担心家属没听懂。说完担心，再说经过和数据。听的人从第一秒就知道该往哪里看。

## 三个小工具

- 一张纸：每位患者一行，只写“担心、已做、等待”三栏。
- 一个问题：“换作是你，会先去看谁？”
- 一次复述：接班的人用自己的话说一遍，说错了，正好现在改。

## 关于累

累的时候，谁都会漏。所以我们把交班从走廊搬到了小会议室，门一关，手机静音，坐下来。全程平均只多了两分钟，上午追着问的电话却少了一大半。

最后，请记得问一句：“你还好吗？”交班交的是患者，也是彼此。`,
    comments: [
      [
        'michael-tran',
        'Our residents now use the three columns, too. Thank you!',
        '我们这边的住院医也用上了三栏表，谢谢！',
      ],
    ],
  },
  {
    id: 'article-children-needle',
    lang: 'zh',
    title: '让孩子忘记针头的五句话',
    cover: 'clinic-small-patients.jpg',
    hoursAgo: 68,
    by: 'qin-lan',
    tags: ['pediatrics', 'communication', 'patient-education'],
    likes: 36,
    views: 3410,
    isFeatured: true,
    text: `
“一点都不疼”，是儿科里最危险的谎话。它只能用一次，之后孩子就不再相信任何人，包括说这句话的大人。

在小满儿童医院的抽血室，我们收集了一年的“好句子”。下面五句，用得最多。

## 五句话

- “会有一点紧紧的感觉，数到五就过去了，我们谁来数？”
- “你想看，还是想看窗外的那只鸟？”
- “左手和右手，哪一只今天比较勇敢？”
- “吹走这根羽毛，要很慢很慢地吹。”
- “结束了。你刚才是怎么做到的？教教我。”

## 为什么有用

每一句都给孩子留了一个选择或一件小事可做。选择带来掌控感，慢慢呼气让身体放松，而最后那个问题，会成为他下次来时记得的故事。

## 给爸爸妈妈

请坐在孩子看得见的地方，用平常的声音说话。可以不说“勇敢”，哭也没关系；哭着完成，也是完成。

有个小姑娘临走前把羽毛还给我们，说：“下一个小朋友可能更需要它。”那根羽毛，现在还在用。`,
    comments: [
      [
        'emily-sato',
        'The feather! We use soap bubbles, which is lovely but slippery.',
        '羽毛！我们用的是肥皂泡，很美，就是地板滑。',
      ],
      [
        'dong-yifan',
        '“Which hand is braver today?” Last week a child answered: “My foot.”',
        '“哪一只手比较勇敢”，上周一个孩子回答：“我的脚。”',
      ],
    ],
  },
  {
    id: 'article-fellowship-first-week',
    lang: 'zh',
    title: '进修第一周：带什么，问什么，忘掉什么',
    cover: 'fellowship-suitcase.jpg',
    hoursAgo: 92,
    author: '林恩慈',
    source: '《走廊》访问学者通讯',
    tags: ['fellowships', 'medical-english'],
    likes: 29,
    views: 2240,
    isFeatured: true,
    text: `
到达的第一天，你会记住三样东西：门禁卡的照片、咖啡机的位置，以及一个完全没听懂的缩写。别担心，第三样每个人都有。

## 带什么

- 一双好走的鞋。医院比地图上大。
- 一个小本子。缩写、名字、别人好心告诉你的近路，都记下来。
- 一件能讲故事的小东西。我带了一把折扇，它比自我介绍管用。

## 问什么

第一周最好的问题是“能不能让我跟着您走一上午？”。不必急着展示，先看清楚大家怎么说话、怎么打断别人、怎么说谢谢。到周四，你就知道什么时候可以开口了。

如果没听懂，请当场说。同事们更怕你点头。

## 忘掉什么

忘掉“我必须证明自己”。邀请信已经证明过了。也请忘掉一天学会一切的计划：每天带走一件事，四周就是二十件，足够改变回去之后的工作。

临走前，写三封短信：给带教老师、给护士站、给一直帮你找会议室的那位秘书。将来有人从你的医院过去，他们会先想起这几行字。`,
    comments: [['tang-xiaoyu', 'Already looking for a folding fan.', '已经开始物色折扇了。']],
  },
  {
    id: 'article-sleep-ward',
    lang: 'zh',
    title: '病房里也能睡个好觉吗？',
    cover: 'night-sleep.jpg',
    hoursAgo: 127,
    by: 'peng-sisi',
    tags: ['sleep', 'night-shift'],
    likes: 31,
    views: 1590,
    text: `
我带着分贝仪在重症病房待了一夜。最响的不是监护仪，而是凌晨两点十五分被拉开的一卷胶带。

## 声音从哪里来

我们把一夜的声音排了序：胶带、滚轮、对讲机、好心压低却更引人注意的说话声。前三名都可以在当天解决：胶带白天先剪好，推车上点油，对讲机换成震动。

## 光

晚上十点以后，走廊只留地脚灯；需要查看患者时，用一盏小手电。早晨则相反：尽早拉开窗帘，让身体知道天亮了。

## 习惯

- 能合并的操作尽量合并，少叫醒一次是一次。
- 眼罩和耳塞放在床头，而不是柜子里。
- 睡前问一句：“明天上午您会见到谁？”心里有数，人就松下来了。

这些都不能代替对失眠原因的评估，但几乎没有坏处。三周之后，最常见的投诉换了：早餐来得太早。我们正在和食堂商量。`,
    comments: [['feng-kaiwen', 'The whole department apologises for the tape.', '胶带一事，全科深表歉意。']],
  },
  {
    id: 'article-report-letter',
    lang: 'zh',
    title: '把影像报告写成一封信',
    cover: 'spine-letter.jpg',
    hoursAgo: 152,
    by: 'lu-jian',
    tags: ['back-pain', 'communication', 'orthopedics'],
    likes: 34,
    views: 2018,
    text: `
“退行性改变”四个字，在字典里很平静，在患者耳朵里却像一声叹气。

过去一年，我们在报告末尾加了一段给患者看的话，不超过三句。

## 怎么写

- 先说没有什么：没有骨折，没有需要马上处理的问题。
- 再说这很常见：许多没有疼痛的人，片子看起来也是这样。
- 最后说下一步：结果会由您的医生结合检查一起判断。

## 发生了什么

复诊医生告诉我们，患者带来的问题变了。从前是“我是不是要瘫痪了”，现在是“那我可以继续游泳吗”。

当然，有些片子必须立刻打电话，也有些话不能只写在纸上。但大多数时候，一句准确而平静的话，就是影像科能开出的最好处方。`,
  },
  {
    id: 'article-block-drawing',
    lang: 'zh',
    title: '探头下的地图：初学神经阻滞的三个月',
    cover: 'ultrasound-map.jpg',
    hoursAgo: 190,
    by: 'tang-xiaoyu',
    tags: ['regional-blocks', 'ultrasound', 'anesthesiology'],
    likes: 28,
    views: 1744,
    text: `
第一周，我看到的是雪花。第二周，我看到的是带条纹的雪花。老师说：“别找神经，先找你认识的邻居。”

## 先画，再看

我在本子上画了三十张图：肌肉是田埂，血管是圆圆的水塘，神经像蜂窝，总爱躲在田埂交汇的地方。画过的部位，屏幕上会突然“站”出来。

## 手比眼睛慢

- 探头要轻。压得太重，水塘就不见了。
- 每次只动一个方向。
- 看不清，就停下来，报告带教老师。停下来从来不丢人。

## 第三个月

有一天，一位阿姨看着屏幕问：“哪儿是我的神经？”我指给她看。她说：“真好看，像藕片。”从那以后，我再也没有找不到过。

谨以此文献给阻滞室的每一位老师，以及所有被我画进本子里的田埂。`,
    comments: [['chen-wei', 'Lotus root! That goes into next year’s teaching plan.', '藕片这个说法，明年写进教案。']],
  },
];
