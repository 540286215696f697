/**
 * Turns a nested table of place names into a tree whose nodes have a code, a name and children.
 * The outer call numbers the provinces, its callback numbers the cities of each, and theirs the
 * districts. Codes follow from position alone, so a name inserted in the middle changes the codes
 * of those after it and of all below them.
 */
export type Region = {code: string; name: string; children: Region[]}

/** Provinces, their cities, and the cities' districts. */
const provinces: Record<string, Record<string, string>> = {
  北京市: {北京城区: '东城区 西城区 朝阳区 丰台区 海淀区 通州区'},
  上海市: {上海城区: '黄浦区 徐汇区 长宁区 静安区 闵行区 浦东新区'},
  广东省: {
    广州市: '越秀区 海珠区 天河区 白云区 黄埔区 番禺区',
    深圳市: '罗湖区 福田区 南山区 宝安区 龙岗区 龙华区',
    珠海市: '香洲区 斗门区 金湾区',
    佛山市: '禅城区 南海区 顺德区',
    东莞市: '',
  },
  浙江省: {杭州市: '上城区 拱墅区 西湖区 滨江区', 宁波市: '海曙区 江北区 鄞州区', 温州市: '鹿城区 龙湾区 瓯海区'},
  江苏省: {南京市: '玄武区 秦淮区 鼓楼区', 苏州市: '姑苏区 虎丘区 吴中区', 无锡市: '梁溪区 滨湖区'},
  福建省: {福州市: '鼓楼区 台江区 仓山区', 厦门市: '思明区 湖里区 集美区'},
  湖南省: {长沙市: '芙蓉区 天心区 岳麓区', 株洲市: '荷塘区 天元区'},
  湖北省: {武汉市: '江岸区 江汉区 武昌区', 宜昌市: '西陵区 夷陵区'},
  四川省: {成都市: '锦江区 青羊区 武侯区', 绵阳市: '涪城区 游仙区'},
  云南省: {昆明市: '五华区 盘龙区 官渡区', 临沧市: '临翔区 双江拉祜族佤族布朗族傣族自治县'},
  广西壮族自治区: {南宁市: '兴宁区 青秀区', 桂林市: '秀峰区 象山区 阳朔县'},
  香港特别行政区: {},
}

/** Each level adds two digits to the code. */
const numbered = (above: string, names: string[], inner?: (code: string, name: string) => Region[]): Region[] =>
  names.map((name, place) => {
    // Counting from 11 keeps the suffix at two digits up to the 89th name. 广东省 is third and gets
    // 13, its second city 深圳市 1312, and that city's third district 南山区 131213.
    const code = `${above}${place + 11}`
    return {code, name, children: inner?.(code, name) ?? []}
  })

/**
 * Splitting an empty text still gives one empty name, which the filter drops, so that a city
 * without districts gets no children.
 */
export const regions = numbered('', Object.keys(provinces), (code, province) =>
  numbered(code, Object.keys(provinces[province]), (code, city) =>
    numbered(code, provinces[province][city].split(' ').filter(Boolean)),
  ),
)
