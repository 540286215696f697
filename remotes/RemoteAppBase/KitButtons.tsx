/*
 * Lays out the buttons and choice controls of two libraries side by side, each in its usual states
 * such as enabled, disabled and loading. The buttons share one handler that only shows a toast, so
 * pressing them changes nothing on the page. The controls that do hold a value sit in a component
 * of their own at the end, which keeps their state away from the buttons. A tick there redraws
 * just that part.
 */
import {
  AddButton,
  Auth,
  Button,
  CheckBox,
  MultipleCheckBox,
  ProButton,
  Switch,
  XButton,
  XButtonGradient,
  XButtonGroup,
  XButtonGroups,
  XText,
  XTouchOpacity,
} from '@tamo/common'
import {toggled} from '@tamo/core/choices'
import {TamoButton, TamoButtonGroup, TamoIconfontNew, TamoToast, TOKEN} from '@tamo/tamo'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Sample, SamplePage} from './Sample'

/**
 * Defined outside the component because it needs no state, and so it stays the same function
 * across renders.
 */
const pressed = () => TamoToast.show('已点击')
/**
 * The keys are the values given to the type prop and the texts are only for headings. Their order
 * here is the order of the samples, so primary comes first. With as const the object can't be
 * changed by typed code.
 */
const types = {primary: '主要', ghost: '描边', default: '默认'} as const

/**
 * Object.entries widens the keys to string, which is why each type is cast back to a key of types.
 * The cast holds because the entries come from that same object. Buttons that are disabled or
 * loading still get the handler, so that a press on them shows whether it is held back. The two
 * Auth samples differ in what they ask for: a plain auth, and a pair of a document name and an
 * action.
 */
export default function KitButtons() {
  return (
    <SamplePage title="按钮与选择">
      {Object.entries(types).map(([type, name]) => (
        <Sample key={type} name={`TamoButton · ${name}`} note="可用、停用、提交中">
          <TamoButton type={type as keyof typeof types} onPress={pressed}>
            提交
          </TamoButton>
          <TamoButton type={type as keyof typeof types} disabled onPress={pressed}>
            提交
          </TamoButton>
          <TamoButton type={type as keyof typeof types} loading onPress={pressed}>
            提交中
          </TamoButton>
        </Sample>
      ))}
      <Sample name="TamoButton · 尺寸与圆角">
        {(['xs', 's', 'm', 'l', 'xl'] as const).map(size => (
          <TamoButton key={size} type="primary" size={size} onPress={pressed}>
            {size}
          </TamoButton>
        ))}
        <TamoButton type="primary" size="m" square onPress={pressed}>
          方角
        </TamoButton>
        <TamoButton size="m" onPress={pressed}>
          <TamoIconfontNew name="saoma1" size={16} />
          <XText> 扫一扫</XText>
        </TamoButton>
        <TamoButton type="primary" size="m" numberOfLines={1} style={styles.narrow} onPress={pressed}>
          文字很长的按钮只显示一行
        </TamoButton>
      </Sample>
      <Sample name="TamoButtonGroup" stacked>
        <TamoButtonGroup style={styles.flush} onCancel={pressed} onOk={pressed} />
        <TamoButtonGroup
          style={styles.flush}
          cancelConfig={{content: '重置'}}
          oKConfig={{content: '确定(3)', disabled: true}}
        />
      </Sample>
      <Sample name="XButton">
        <XButton title="默认" width={80} margin={0} onPress={pressed} />
        <XButton title="小号" size="sm" width={80} margin={0} onPress={pressed} />
        <XButton title="圆角" isRound width={80} margin={0} onPress={pressed} />
        <XButton title="停用" isDisabled width={80} margin={0} onPress={pressed} />
        <XButton title="次要" colorScheme="secondary" width={80} margin={0} onPress={pressed} />
        <XButton title="危险" colorScheme="danger" width={80} margin={0} onPress={pressed} />
      </Sample>
      <Sample name="Button · ProButton" stacked>
        <Button title="保存" onPress={pressed} />
        <Button title="保存" disabled onPress={pressed} />
        <ProButton title="提交订单" containerStyle={styles.flush} onPress={pressed} />
        <ProButton title="提交订单" disabled containerStyle={styles.flush} onPress={pressed} />
      </Sample>
      <Sample name="XButtonGradient · XTouchOpacity">
        <XButtonGradient title="去收货" onPress={pressed} />
        <XTouchOpacity onPress={pressed}>
          <XText primary>按下时变淡</XText>
        </XTouchOpacity>
      </Sample>
      <Sample name="XButtonGroup · XButtonGroups" note="弹窗底部的按钮；各占一半的按钮" stacked>
        <XButtonGroup showCancelBtn onCancel={pressed} onConfirm={pressed} />
        <XButtonGroups onCancel={pressed} onConfirm={pressed} />
      </Sample>
      <Sample name="Auth · AddButton" note="没有权限的人看不到">
        <AddButton auth color={TOKEN.primary_10} onPress={pressed} />
        <Auth auth>
          <XText>有权限</XText>
        </Auth>
        <Auth auth={['门店补货单', '删除']}>
          <XText>没有权限</XText>
        </Auth>
      </Sample>
      <Choices />
    </SamplePage>
  )
}

/**
 * Holds three separate states: one name for the single choice, a list of names for the multiple
 * choice and one boolean for the switches. The disabled controls are tied to none of them and keep
 * their look whatever is pressed.
 */
function Choices() {
  // Holding one name rather than a flag per box is what makes the choice exclusive: choosing 中杯
  // makes the comparison for 大杯 false in the same render. Pressing the chosen one again sets the
  // same name, so it can't be cleared.
  const [size, setSize] = useState('大杯')
  // The names themselves are stored, so they must match the names drawn below for a box to start
  // ticked.
  const [extras, setExtras] = useState(['加冰'])
  // One value drives two switches, the second inverted both when read and when written. With true
  // the first is on and the second off; turning the second on passes true, stores false and so
  // turns the first off.
  const [on, setOn] = useState(true)
  // Starts from the extras of the current render and replaces the whole list, so React sees a new
  // value. The box and its text both call it, which makes the name as good a target as the box.
  const toggle = (name: string) => setExtras(toggled(extras, name))

  return (
    <>
      <Sample name="CheckBox" note="多个里选一个；最后一个停用">
        {['中杯', '大杯'].map(name => (
          <View key={name} style={styles.choice}>
            <CheckBox accessibilityLabel={name} checked={name === size} onPress={() => setSize(name)} />
            <XText onPress={() => setSize(name)}>{name}</XText>
          </View>
        ))}
        <View style={styles.choice}>
          <CheckBox accessibilityLabel="特大杯" disabled />
          <XText fontC4>特大杯</XText>
        </View>
      </Sample>
      <Sample name="MultipleCheckBox" note="可以选多个；最后一个停用">
        {['加冰', '加糖'].map(name => (
          <View key={name} style={styles.choice}>
            <MultipleCheckBox accessibilityLabel={name} checked={extras.includes(name)} onPress={() => toggle(name)} />
            <XText onPress={() => toggle(name)}>{name}</XText>
          </View>
        ))}
        <View style={styles.choice}>
          <MultipleCheckBox accessibilityLabel="加奶" disabled />
          <XText fontC4>加奶</XText>
        </View>
      </Sample>
      <Sample name="Switch" note="开、关、停用">
        <Switch accessibilityLabel="开" value={on} onValueChange={setOn} />
        <Switch accessibilityLabel="关" value={!on} onValueChange={value => setOn(!value)} />
        <Switch accessibilityLabel="停用" value disabled />
      </Sample>
    </>
  )
}

/**
 * The flush style removes the margins and padding on groups and buttons that sit inside a sample,
 * and narrow forces the long text to be cut to its one line.
 */
const styles = StyleSheet.create({
  flush: {marginVertical: 0, paddingHorizontal: 0},
  narrow: {width: 120},
  choice: {flexDirection: 'row', alignItems: 'center', gap: TOKEN.space_2},
})
