/**
 * Builds a large category tree once, at import. The words of the tables are combined into names,
 * and one running counter numbers the nodes, so the ids depend on the order in which the nodes are
 * made.
 */
export type Category = {id: number; name: string; children?: Category[]}

const words = (text: string) => text.split(' ')

const kinds = {
  乳品饮料: '牛奶 酸奶 奶酪 果汁 汽水 绿茶 咖啡 豆浆',
  休闲零食: '饼干 薯片 糖果 坚果 果脯 肉干 海苔 蛋卷',
  粮油调味: '大米 面粉 挂面 杂粮 酱油 陈醋 香油',
  时令水果: '苹果 柑橘 葡萄 草莓 西瓜 芒果 荔枝',
  新鲜蔬菜: '白菜 番茄 黄瓜 土豆 辣椒 菌菇 莲藕',
  肉禽水产: '猪肉 牛肉 羊肉 鸡肉 鸡蛋 鲜鱼 虾仁',
  冷冻速食: '水饺 汤圆 馄饨 包子 丸子 雪糕 春卷',
  烘焙熟食: '面包 蛋糕 月饼 卤味 烧鸭 香肠 凉菜',
  酒水茗茶: '白酒 啤酒 红酒 黄酒 米酒 红茶 花茶',
}
/**
 * The space at the end of the first string keeps 湖北 and 江西 two words after the split.
 */
const sorts = words(
  '精选 有机 进口 国产 散装 盒装 袋装 整箱 礼盒 特价 新品 经典 传统 家庭 迷你 广东 广西 云南 贵州 四川 重庆 湖南 湖北 ' +
    '江西 福建 浙江 江苏 安徽 山东 山西 河南 河北 陕西 甘肃 宁夏 青海 新疆 西藏 海南 辽宁 吉林 北京 天津 上海 本地',
)
const brandStarts = [
  ...'青白金银红绿蓝紫春夏秋冬东南西北云雨风雪山海江湖松竹梅兰晨星月阳福禄安康丰悦嘉瑞清香甘醇鲜润沐朗晴暖',
]
const brandEnds = [...'禾谷田园溪泉岭川林原野峰岚汀洲湾桥亭轩阁坊庄舍居苑圃麦穗芽叶露霖岸屿坡涧塘篱檐陌']

let last = 80000
/**
 * Children come as a callback because the id is taken before it runs, which numbers a parent ahead
 * of its children: 乳品饮料 is 80001, 牛奶 80002, 精选牛奶 80003. A ready array would have taken its numbers
 * first.
 */
const category = (name: string, children?: () => Category[]): Category => ({id: ++last, name, children: children?.()})

/** 5,000 categories on three levels; the 2,000 brands stand on one. */
export const categoryTree = [
  ...Object.entries(kinds).map(([name, inner]) =>
    category(name, () => words(inner).map(kind => category(kind, () => sorts.map(sort => category(sort + kind))))),
  ),
  category('品牌专区', () => brandStarts.flatMap(start => brandEnds.map(end => category(start + end)))),
]
