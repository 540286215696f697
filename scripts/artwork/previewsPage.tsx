/*
 * Shows the home catalogue's remote widgets one below the other, with seeded answers in place of a
 * server. Each stands in a box 366 wide whose test id is its key, so that it can be found and
 * photographed by itself.
 */
import {AppRegistry, View} from 'react-native'
import {widgetAnswers} from '../../backend/seed/widgets'
import {remoteWidgets} from '../../packages/business-base/screens/home/host/remoteWidgets'
import {HomeModuleData} from '../../packages/business-base/screens/home/layout/catalogue'
import {Card} from '../../remotes/widgets/Card'
import {liveCards} from '../../remotes/widgets/liveCards'
import {Parts} from '../../remotes/widgets/Parts'
import {inStore, plainCards} from '../../remotes/widgets/plainCards'

function partsOf(name: string) {
  const live = liveCards[name]
  // A widget without a live entry must have a plain one.
  if (!live) return inStore(plainCards[name].parts)
  const answer = widgetAnswers[live.path]
  if (!answer) throw new Error(`backend/seed/widgets.ts has no answer for "${live.path}"`)
  // Months count from zero, so this is 18 June 2026. The fixed day keeps today's date out of the
  // pictures.
  return live.parts(answer(0, new Date(2026, 5, 18)))
}

function Preview({name}: {name: string}) {
  // Live cards win over plain ones, as in `partsOf`, so head and parts come from the same entry.
  const live = liveCards[name]
  return (
    <Card head={{...(live ?? plainCards[name]), ownGap: false}}>
      <Parts parts={partsOf(name)} />
    </Card>
  )
}

/** The widgets of the catalogue, to have their pictures taken. */
const Page = () =>
  HomeModuleData()
    .filter(({key}) => remoteWidgets[key])
    .map(({key}) => (
      <View key={key} testID={key} style={{width: 366}}>
        <Preview name={remoteWidgets[key][1]} />
      </View>
    ))

AppRegistry.registerComponent('previews', () => Page)
AppRegistry.runApplication('previews', {rootTag: document.getElementById('root')})
