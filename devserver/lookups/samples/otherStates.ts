/**
 * Australian and Canadian regions in the line format that placesOf reads, with codes derived from
 * the English names.
 */
export const australianStates = `
New South Wales 新南威尔士州: Sydney 悉尼, Newcastle 纽卡斯尔, Wollongong 伍伦贡
Queensland 昆士兰州: Brisbane 布里斯班, Gold Coast 黄金海岸, Cairns 凯恩斯
Victoria 维多利亚州: Melbourne 墨尔本, Geelong 吉朗, Ballarat 巴拉瑞特
Western Australia 西澳大利亚州: Perth 珀斯, Fremantle 弗里曼特尔
Australian Capital Territory 首都领地
`;

/**
 * Yukon has no cities and so gets HasCity false; the others lead on to a city list.
 */
export const canadianProvinces = `
Alberta 艾伯塔省: Calgary 卡尔加里, Edmonton 埃德蒙顿
British Columbia 不列颠哥伦比亚省: Vancouver 温哥华, Victoria 维多利亚, Richmond 列治文
Ontario 安大略省: Toronto 多伦多, Ottawa 渥太华, Hamilton 哈密尔顿, London 伦敦
Quebec 魁北克省: Montreal 蒙特利尔, Quebec City 魁北克城
Yukon 育空地区
`;
