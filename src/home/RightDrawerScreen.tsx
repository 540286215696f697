import {createDrawerNavigator} from '@react-navigation/drawer'
import {Mine} from '@tamo/business-base/screens/profile'
import {emit} from '@tamo/phone/events'
import {HomeTabs} from './HomeTabs'

const Drawer = createDrawerNavigator()

type StateEvent = {data: {state?: {history?: {type: string}[]}}}

/** The profile page refreshes whenever it comes into sight. */
function tellOpened({data}: StateEvent) {
  if (data.state?.history?.some(({type}) => type === 'drawer')) emit('DrawerOpened')
}

export const DrawerNavigator = () => (
  <Drawer.Navigator
    initialRouteName="Home"
    drawerContent={() => <Mine />}
    screenListeners={{state: event => tellOpened(event as StateEvent)}}
    screenOptions={{headerShown: false, drawerType: 'slide', drawerStyle: {width: '87.46%'}}}
  >
    <Drawer.Screen name="Home" component={HomeTabs} />
  </Drawer.Navigator>
)

export const RightDrawerScreen = () => <DrawerNavigator />
