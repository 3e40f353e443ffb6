/** The screens of the first guide through the home feed. They are loaded with it. */
export const FeedGuidePictures = {
  en: [require('./pictures/guide/opportunityEn.svg'), require('./pictures/guide/postEn.svg')],
  zh: [require('./pictures/guide/opportunityZh.svg'), require('./pictures/guide/postZh.svg')],
};

/** The same for phones with a notch. */
export const TallFeedGuidePictures = {
  en: [require('./pictures/guide/opportunityTallEn.svg'), require('./pictures/guide/postTallEn.svg')],
  zh: [require('./pictures/guide/opportunityTallZh.svg'), require('./pictures/guide/postTallZh.svg')],
};
