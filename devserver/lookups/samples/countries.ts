/** Those without cities are chosen as they are; the states of some stand in tables of their own. */
export const countryTable = `
CN China 中国
US USA 美国
AR Argentina 阿根廷: Buenos Aires 布宜诺斯艾利斯, Cordoba 科尔多瓦, Rosario 罗萨里奥
AU Australia 澳大利亚
AT Austria 奥地利: Vienna 维也纳, Graz 格拉茨, Salzburg 萨尔茨堡, Innsbruck 因斯布鲁克
BE Belgium 比利时: Brussels 布鲁塞尔, Antwerp 安特卫普, Ghent 根特
BR Brazil 巴西: Brasilia 巴西利亚, Rio de Janeiro 里约热内卢, Sao Paulo 圣保罗
BN Brunei 文莱
KH Cambodia 柬埔寨: Phnom Penh 金边, Siem Reap 暹粒
CA Canada 加拿大
CL Chile 智利: Santiago 圣地亚哥, Valparaiso 瓦尔帕莱索
CO Colombia 哥伦比亚: Bogota 波哥大, Medellin 麦德林
DK Denmark 丹麦: Copenhagen 哥本哈根, Aarhus 奥胡斯
EG Egypt 埃及: Cairo 开罗, Alexandria 亚历山大
FI Finland 芬兰: Helsinki 赫尔辛基, Tampere 坦佩雷, Turku 图尔库
FR France 法国: Paris 巴黎, Lyon 里昂, Marseille 马赛, Toulouse 图卢兹, Bordeaux 波尔多, Lille 里尔
DE Germany 德国: Berlin 柏林, Hamburg 汉堡, Munich 慕尼黑, Cologne 科隆, Heidelberg 海德堡, Freiburg 弗赖堡, Leipzig 莱比锡
GR Greece 希腊: Athens 雅典, Thessaloniki 塞萨洛尼基
IS Iceland 冰岛
IN India 印度: New Delhi 新德里, Mumbai 孟买, Bangalore 班加罗尔, Chennai 金奈
ID Indonesia 印度尼西亚: Jakarta 雅加达, Surabaya 泗水, Bandung 万隆
IE Ireland 爱尔兰: Dublin 都柏林, Cork 科克, Galway 戈尔韦
IL Israel 以色列: Haifa 海法, Tel Aviv 特拉维夫
IT Italy 意大利: Rome 罗马, Milan 米兰, Turin 都灵, Bologna 博洛尼亚, Naples 那不勒斯
JP Japan 日本: Tokyo 东京, Osaka 大阪, Kyoto 京都, Nagoya 名古屋, Sapporo 札幌, Fukuoka 福冈
KE Kenya 肯尼亚: Nairobi 内罗毕, Mombasa 蒙巴萨
LU Luxembourg 卢森堡
MY Malaysia 马来西亚: Kuala Lumpur 吉隆坡, Penang 槟城, Johor Bahru 新山
MX Mexico 墨西哥: Mexico City 墨西哥城, Guadalajara 瓜达拉哈拉, Monterrey 蒙特雷
MC Monaco 摩纳哥
NL Netherlands 荷兰: Amsterdam 阿姆斯特丹, Rotterdam 鹿特丹, Utrecht 乌得勒支, Leiden 莱顿
NZ New Zealand 新西兰: Auckland 奥克兰, Wellington 惠灵顿, Christchurch 克赖斯特彻奇
NO Norway 挪威: Oslo 奥斯陆, Bergen 卑尔根
PH Philippines 菲律宾: Manila 马尼拉, Cebu 宿务
PL Poland 波兰: Warsaw 华沙, Krakow 克拉科夫
PT Portugal 葡萄牙: Lisbon 里斯本, Porto 波尔图
SG Singapore 新加坡
ZA South Africa 南非: Cape Town 开普敦, Johannesburg 约翰内斯堡
KR South Korea 韩国: Seoul 首尔, Busan 釜山, Daegu 大邱
ES Spain 西班牙: Madrid 马德里, Barcelona 巴塞罗那, Valencia 瓦伦西亚
SE Sweden 瑞典: Stockholm 斯德哥尔摩, Gothenburg 哥德堡, Uppsala 乌普萨拉
CH Switzerland 瑞士: Zurich 苏黎世, Geneva 日内瓦, Basel 巴塞尔, Bern 伯尔尼
TH Thailand 泰国: Bangkok 曼谷, Chiang Mai 清迈
GB United Kingdom 英国: London 伦敦, Edinburgh 爱丁堡, Manchester 曼彻斯特, Oxford 牛津, Cambridge 剑桥, Cardiff 加的夫, Belfast 贝尔法斯特
VN Vietnam 越南: Hanoi 河内, Ho Chi Minh City 胡志明市
`;
