/**
 * Text that placesOf turns into the provinces of China, one a line, with the cities after a colon
 * and parted by commas. Blank lines are skipped, so the line breaks beside the backticks do no
 * harm. No codes are written here, so each is made from the English name: "Inner Mongolia" becomes
 * "inner-mongolia" and "Xi'an" becomes "xi-an". Shanxi and Shaanxi must keep their different
 * spellings, or the lookup by code would find only the first. A line without cities, such as
 * Beijing, gets HasCity false.
 */
export const chineseProvinces = `
Beijing 北京
Tianjin 天津
Shanghai 上海
Chongqing 重庆
Hebei 河北: Shijiazhuang 石家庄, Tangshan 唐山, Qinhuangdao 秦皇岛, Handan 邯郸, Baoding 保定, Zhangjiakou 张家口, Langfang 廊坊
Shanxi 山西: Taiyuan 太原, Datong 大同, Changzhi 长治, Linfen 临汾
Inner Mongolia 内蒙古: Hohhot 呼和浩特, Baotou 包头, Chifeng 赤峰
Liaoning 辽宁: Shenyang 沈阳, Dalian 大连, Anshan 鞍山, Jinzhou 锦州
Jilin 吉林: Changchun 长春, Jilin City 吉林市, Yanji 延吉
Heilongjiang 黑龙江: Harbin 哈尔滨, Qiqihar 齐齐哈尔, Daqing 大庆, Mudanjiang 牡丹江
Jiangsu 江苏: Nanjing 南京, Suzhou 苏州, Wuxi 无锡, Changzhou 常州, Nantong 南通, Xuzhou 徐州, Yangzhou 扬州, Zhenjiang 镇江
Zhejiang 浙江: Hangzhou 杭州, Ningbo 宁波, Wenzhou 温州, Jiaxing 嘉兴, Huzhou 湖州, Shaoxing 绍兴, Jinhua 金华, Taizhou 台州
Anhui 安徽: Hefei 合肥, Wuhu 芜湖, Bengbu 蚌埠, Huangshan 黄山
Fujian 福建: Fuzhou 福州, Xiamen 厦门, Quanzhou 泉州, Putian 莆田
Jiangxi 江西: Nanchang 南昌, Jiujiang 九江, Ganzhou 赣州, Jingdezhen 景德镇
Shandong 山东: Jinan 济南, Qingdao 青岛, Yantai 烟台, Weifang 潍坊, Linyi 临沂, Zibo 淄博
Henan 河南: Zhengzhou 郑州, Luoyang 洛阳, Kaifeng 开封, Nanyang 南阳
Hubei 湖北: Wuhan 武汉, Yichang 宜昌, Xiangyang 襄阳, Shiyan 十堰
Hunan 湖南: Changsha 长沙, Zhuzhou 株洲, Xiangtan 湘潭, Hengyang 衡阳
Guangdong 广东: Guangzhou 广州, Shenzhen 深圳, Zhuhai 珠海, Shantou 汕头, Foshan 佛山, Shaoguan 韶关, Zhanjiang 湛江, Zhaoqing 肇庆, Jiangmen 江门, Maoming 茂名, Huizhou 惠州, Meizhou 梅州, Shanwei 汕尾, Heyuan 河源, Yangjiang 阳江, Qingyuan 清远, Dongguan 东莞, Zhongshan 中山, Chaozhou 潮州, Jieyang 揭阳, Yunfu 云浮
Guangxi 广西: Nanning 南宁, Liuzhou 柳州, Guilin 桂林, Beihai 北海
Hainan 海南: Haikou 海口, Sanya 三亚
Sichuan 四川: Chengdu 成都, Mianyang 绵阳, Leshan 乐山, Yibin 宜宾, Nanchong 南充
Guizhou 贵州: Guiyang 贵阳, Zunyi 遵义
Yunnan 云南: Kunming 昆明, Dali 大理, Lijiang 丽江
Tibet 西藏: Lhasa 拉萨, Shigatse 日喀则
Shaanxi 陕西: Xi'an 西安, Xianyang 咸阳, Baoji 宝鸡, Yan'an 延安
Gansu 甘肃: Lanzhou 兰州, Tianshui 天水, Dunhuang 敦煌
Qinghai 青海: Xining 西宁
Ningxia 宁夏: Yinchuan 银川
Xinjiang 新疆: Urumqi 乌鲁木齐, Kashgar 喀什
Hong Kong 香港
Macao 澳门
`;
