interface SampleRepost {
  by: string;
  /** The id of the item that is passed on. */
  of: string;
  hoursAgo: number;
  /** Without a note the item is passed on as it is. */
  en?: string;
  zh?: string;
  likes: number;
  isFeatured?: boolean;
}

export const sampleReposts: SampleRepost[] = [
  {
    by: 'shen-ruolan',
    of: 'article-creaking-door',
    hoursAgo: 11,
    en: 'Our whole team read this aloud at lunch. Today’s best comparison, from a patient: “Like carrying an umbrella for somebody who left.”',
    zh: '全科午饭时一起朗读了这篇。今天最好的比喻来自一位患者：“像替一个已经离开的人撑着伞。”',
    likes: 26,
    isFeatured: true,
  },
  {
    by: 'luo-cheng',
    of: 'post-hundred-blocks',
    hoursAgo: 1.5,
    en: 'One hundred people who stood up on the first evening. Rehabilitation begins in the operating room.',
    zh: '一百位当晚就站起来的人。康复，从手术室就开始了。',
    likes: 17,
  },
  {
    by: 'priya-raman',
    of: 'article-clothes-line',
    hoursAgo: 15,
    en: 'Had this translated for our residents. We now ask about the clothes line, or the dog, or the stairs.',
    zh: '请人翻译给住院医看了。现在我们也会问起晾衣绳、狗，或者楼梯。',
    likes: 21,
    isFeatured: true,
  },
  {
    by: 'daniel-okafor',
    of: 'article-block-drawing',
    hoursAgo: 60,
    en: 'Lotus root! I will never unsee it.',
    zh: '藕片！以后再也没法不这么看了。',
    likes: 19,
  },
  {
    by: 'wei-dong',
    of: 'article-tin-box',
    hoursAgo: 18,
    en: 'We are doing this at the community centre next Wednesday. Bring your tins.',
    zh: '下周三社区中心也办一场，大家带上自己的饼干盒。',
    likes: 22,
  },
  { by: 'gu-mingzhe', of: 'article-first-evening', hoursAgo: 3, likes: 9 },
  { by: 'claire-moreau', of: 'post-pain-map', hoursAgo: 70, likes: 12 },
];
