/** The first paragraph of the preface, which the library's first page begins with. It shows without the others. */
export const PREFACE_OPENING =
  '人类对疼痛的认识与医学本身一样古老。古代医家把疼痛看作气血失和或体液失衡的结果，草药、针灸与冷热敷是当时仅有的手段。直到十七世纪，人们才开始设想疼痛沿着神经传向大脑；十九世纪，吗啡的提纯与乙醚麻醉的应用第一次使手术不再等同于酷刑。二十世纪六十年代提出的闸门控制学说，让我们明白疼痛并非简单的“信号”，而是在脊髓与大脑中不断被放大或抑制的体验。此后，疼痛医学逐渐成为一门独立的学科。自2004年起，每年十月都有一天专门提醒全世界：免除疼痛，是患者的基本权利。';
