import {Animated as WebAnimated} from 'react-native-web'
import {FlatList, SectionList} from './lists.web'
import {ScrollView} from './ScrollView.web'
import {Text} from './Text.web'

type Start = (value: unknown, config: object) => unknown

/** There is no native driver in a browser; the animations run on the script thread without a word about it. */
const byScript =
  (start: Start): Start =>
  (value, config) =>
    start(value, {...config, useNativeDriver: false})

export const Animated = {
  ...WebAnimated,
  ScrollView: WebAnimated.createAnimatedComponent(ScrollView),
  FlatList: WebAnimated.createAnimatedComponent(FlatList),
  SectionList: WebAnimated.createAnimatedComponent(SectionList),
  Text: WebAnimated.createAnimatedComponent(Text),
  timing: byScript(WebAnimated.timing),
  spring: byScript(WebAnimated.spring),
  decay: byScript(WebAnimated.decay),
  event: (mapping: unknown, config: object) => WebAnimated.event(mapping, {...config, useNativeDriver: false}),
}
