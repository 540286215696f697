import {View} from 'react-native-web'
// Without its components, which would bring the lists into the first screen's script.
import Running from 'react-native-web/dist/vendor/react-native/Animated/AnimatedImplementation.js'
import AtOnce from 'react-native-web/dist/vendor/react-native/Animated/AnimatedMock.js'
import {Image} from './Image.web'
import {laterList} from './laterList.web'
import {ScrollView} from './ScrollView.web'
import {Text} from './Text.web'

// As in react-native-web's own: under test an animation ends at once.
const WebAnimated = process.env.NODE_ENV === 'test' ? (AtOnce as typeof Running) : Running

/** A value moves on only while views show it. As on phones, they may be drawn anew elsewhere at once. */
class Value extends WebAnimated.Value {
  __detach() {
    queueMicrotask(() => this.__getChildren().length || super.__detach())
  }
}

/** There is no native driver in a browser; the animations run on the script thread without a word about it. */
const byScript =
  <Value, Config>(start: (value: Value, config: Config) => unknown) =>
  (value: Value, config: Config) =>
    start(value, {...config, useNativeDriver: false})

export const Animated = {
  ...WebAnimated,
  Value,
  View: WebAnimated.createAnimatedComponent(View),
  Image: WebAnimated.createAnimatedComponent(Image),
  ScrollView: WebAnimated.createAnimatedComponent(ScrollView),
  FlatList: WebAnimated.createAnimatedComponent(laterList('FlatList')),
  SectionList: WebAnimated.createAnimatedComponent(laterList('SectionList')),
  Text: WebAnimated.createAnimatedComponent(Text as never),
  timing: byScript(WebAnimated.timing),
  spring: byScript(WebAnimated.spring),
  decay: byScript(WebAnimated.decay),
  event: (mapping: never[], config: object) => WebAnimated.event(mapping, {...config, useNativeDriver: false}),
}
