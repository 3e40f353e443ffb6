/**
 * Text that placesOf turns into the American states and their cities, in the order in which they
 * are then offered. A state's code comes from its English name, so "New York" becomes "new-york",
 * and renaming a state changes the code by which its cities are found. City names need to be
 * unique only within their state: Portland stands under Maine and Oregon, and both get the code
 * "portland", but a city list is fetched for one state at a time. District of Columbia has no
 * cities and gets HasCity false. Each name needs its English part first, then a space and the
 * Chinese part.
 */
export const americanStates = `
Alabama 亚拉巴马州: Birmingham 伯明翰, Montgomery 蒙哥马利
Alaska 阿拉斯加州: Anchorage 安克雷奇
Arizona 亚利桑那州: Phoenix 菲尼克斯, Tucson 图森
Arkansas 阿肯色州: Little Rock 小石城
California 加利福尼亚州: Los Angeles 洛杉矶, San Francisco 旧金山, San Diego 圣迭戈, San Jose 圣何塞, Sacramento 萨克拉门托, Oakland 奥克兰, Palo Alto 帕洛阿尔托, Berkeley 伯克利, Fresno 弗雷斯诺, Long Beach 长滩, Santa Barbara 圣巴巴拉, Santa Monica 圣莫尼卡, Pasadena 帕萨迪纳, Irvine 尔湾, Anaheim 阿纳海姆, Riverside 里弗赛德, Stockton 斯托克顿, Fremont 弗里蒙特, Santa Cruz 圣克鲁斯, Monterey 蒙特雷, Davis 戴维斯, Bakersfield 贝克斯菲尔德
Colorado 科罗拉多州: Denver 丹佛, Boulder 博尔德, Aurora 奥罗拉
Connecticut 康涅狄格州: New Haven 纽黑文, Hartford 哈特福德
Delaware 特拉华州: Wilmington 威尔明顿
District of Columbia 哥伦比亚特区
Florida 佛罗里达州: Miami 迈阿密, Orlando 奥兰多, Tampa 坦帕, Jacksonville 杰克逊维尔
Georgia 佐治亚州: Atlanta 亚特兰大, Savannah 萨凡纳
Hawaii 夏威夷州: Honolulu 檀香山
Idaho 爱达荷州: Boise 博伊西
Illinois 伊利诺伊州: Chicago 芝加哥, Springfield 斯普林菲尔德
Indiana 印第安纳州: Indianapolis 印第安纳波利斯
Iowa 艾奥瓦州: Des Moines 得梅因, Iowa City 艾奥瓦城
Kansas 堪萨斯州: Wichita 威奇托
Kentucky 肯塔基州: Louisville 路易斯维尔, Lexington 列克星敦
Louisiana 路易斯安那州: New Orleans 新奥尔良, Baton Rouge 巴吞鲁日
Maine 缅因州: Portland 波特兰
Maryland 马里兰州: Baltimore 巴尔的摩, Bethesda 贝塞斯达, Annapolis 安纳波利斯
Massachusetts 马萨诸塞州: Boston 波士顿, Cambridge 剑桥, Worcester 伍斯特, Springfield 斯普林菲尔德
Michigan 密歇根州: Detroit 底特律, Ann Arbor 安娜堡
Minnesota 明尼苏达州: Minneapolis 明尼阿波利斯, Rochester 罗切斯特
Mississippi 密西西比州: Jackson 杰克逊
Missouri 密苏里州: Saint Louis 圣路易斯, Kansas City 堪萨斯城
Montana 蒙大拿州: Billings 比林斯
Nebraska 内布拉斯加州: Omaha 奥马哈
Nevada 内华达州: Las Vegas 拉斯维加斯, Reno 里诺
New Hampshire 新罕布什尔州: Manchester 曼彻斯特
New Jersey 新泽西州: Newark 纽瓦克, Princeton 普林斯顿, Jersey City 泽西城
New Mexico 新墨西哥州: Albuquerque 阿尔伯克基, Santa Fe 圣菲
New York 纽约州: New York City 纽约市, Buffalo 布法罗, Rochester 罗切斯特, Albany 奥尔巴尼, Syracuse 锡拉丘兹
North Carolina 北卡罗来纳州: Durham 达勒姆, Raleigh 罗利, Charlotte 夏洛特
North Dakota 北达科他州: Fargo 法戈
Ohio 俄亥俄州: Cleveland 克利夫兰, Columbus 哥伦布, Cincinnati 辛辛那提
Oklahoma 俄克拉何马州: Oklahoma City 俄克拉何马城, Tulsa 塔尔萨
Oregon 俄勒冈州: Portland 波特兰, Eugene 尤金
Pennsylvania 宾夕法尼亚州: Philadelphia 费城, Pittsburgh 匹兹堡
Rhode Island 罗得岛州: Providence 普罗维登斯
South Carolina 南卡罗来纳州: Charleston 查尔斯顿
South Dakota 南达科他州: Sioux Falls 苏福尔斯
Tennessee 田纳西州: Nashville 纳什维尔, Memphis 孟菲斯
Texas 得克萨斯州: Houston 休斯敦, Dallas 达拉斯, Austin 奥斯汀, San Antonio 圣安东尼奥
Utah 犹他州: Salt Lake City 盐湖城
Vermont 佛蒙特州: Burlington 伯灵顿
Virginia 弗吉尼亚州: Richmond 里士满, Charlottesville 夏洛茨维尔
Washington 华盛顿州: Seattle 西雅图, Spokane 斯波坎
West Virginia 西弗吉尼亚州: Morgantown 摩根敦
Wisconsin 威斯康星州: Madison 麦迪逊, Milwaukee 密尔沃基
Wyoming 怀俄明州: Cheyenne 夏延
`;
