/*
 * Shows text, search, number, date and wheel inputs in one page of samples. The page component
 * holds no state: sections that need some are components of their own, so typing in one draws that
 * section again and leaves the others alone. Box supplies the frame around many of the fields and
 * marks a wrong one. KeyboardSpacer closes the page as its last child.
 */
import {Input, KeyboardSpacer, ProFormDate, ProWheel, XIcon} from '@tamo/common'
import {
  TamoAppProvider,
  TamoButton,
  TamoInput,
  TamoNumberInputPro,
  TamoSearch,
  TamoText,
  TamoTextArea,
  TamoToast,
  TOKEN,
} from '@tamo/tamo'
import {type ReactNode, useContext, useState} from 'react'
import {useForm} from 'react-hook-form'
import {StyleSheet, View} from 'react-native'
import {Sample, SamplePage} from './Sample'

export default function KitInputs() {
  return (
    <SamplePage title="输入">
      <Texts />
      <Areas />
      <Searches />
      <Numbers />
      <Sample name="Input" note="带图标、停用；多行的在编辑结束时保存" stacked>
        <Box>
          <Input placeholder="请输入手机号" keyboardType="phone-pad" leftIcon={<XIcon name="iconPhone" size={18} />} />
        </Box>
        <Box>
          <Input
            accessibilityLabel="锁定的内容"
            value="不可修改的内容"
            editable={false}
            rightIcon={<XIcon name="lock" size={18} />}
          />
        </Box>
        <Box>
          <Input placeholder="备注" multiline numberOfLines={3} onEndEditing={() => TamoToast.show('备注已保存')} />
        </Box>
      </Sample>
      <Dates />
      <Wheels />
      <KeyboardSpacer />
    </SamplePage>
  )
}

/**
 * Each field here shows a different way to hold a value: the name and the code are controlled by
 * state, the settlement rule has a fixed value and cannot be edited, and the address starts from
 * defaultValue and needs no state.
 */
function Texts() {
  const [name, setName] = useState('人民广场店')
  const [code, setCode] = useState('')
  // An empty code is not counted as wrong, so no error stands there before the user types. '12345'
  // and '12345a' are wrong, '123456' is right. The same flag colours the frame and shows the
  // message, so the two cannot disagree.
  const wrong = code !== '' && !/^\d{6}$/.test(code)
  return (
    <Sample name="TamoInput" note="编辑时可以清除；错误写在下方" stacked>
      <Box>
        <TamoInput value={name} onChange={setName} placeholder="门店名称" />
      </Box>
      <View>
        <Box wrong={wrong}>
          <TamoInput
            value={code}
            onChange={setCode}
            placeholder="六位验证码"
            keyboardType="number-pad"
            suffix={<TamoText primary_10>获取验证码</TamoText>}
          />
        </Box>
        {wrong ? (
          <TamoText red_10 font_size_2 style={styles.error}>
            验证码是六位数字
          </TamoText>
        ) : null}
      </View>
      <Box>
        <TamoInput accessibilityLabel="结算规则" value="总部统一设置" editable={false} style={styles.locked} />
      </Box>
      <Box>
        <TamoInput
          accessibilityLabel="门店地址"
          defaultValue="一段非常长的门店地址：上海市黄浦区人民大道一百二十号地下一层商业街东侧"
        />
      </Box>
    </Sample>
  )
}

/**
 * The counter reads the length of the same state that the field shows. That length is in UTF-16
 * units: '退货' gives 2/200, and a single emoji usually gives 2 as well.
 */
function Areas() {
  const [text, setText] = useState('')
  return (
    <Sample name="TamoTextArea" note="随内容变高，最多 200 字" stacked>
      <Box lines>
        <TamoTextArea rows={2} value={text} onChange={setText} placeholder="请说明退货原因" />
      </Box>
      <TamoText grey_45 font_size_2 style={styles.count}>
        {text.length}/200
      </TamoText>
    </Sample>
  )
}

function Searches() {
  // TamoAppProvider is itself the context object here. The theme may be absent, hence the optional
  // access to its colour.
  const {theme} = useContext(TamoAppProvider)
  // The text travels in a circle: onChange stores it, and inputConfig hands it back as the field's
  // value. The line under the fields reads the same state. The second search has a fixed value and
  // takes no part in this.
  const [text, setText] = useState('')
  return (
    <Sample name="TamoSearch" note="颜色随主题" stacked>
      <View style={[styles.ground, {backgroundColor: theme?.primary3}]}>
        <TamoSearch placeholder="商品名称或条码" onChange={setText} inputConfig={{value: text}} />
        <TamoSearch
          inputConfig={{value: '鲜牛奶'}}
          extend={
            <TamoButton type="primary" size="m" square style={styles.after}>
              搜索
            </TamoButton>
          }
        />
      </View>
      <TamoText grey_45 font_size_2>
        {text ? `正在搜索“${text}”` : '还没有输入'}
      </TamoText>
    </Sample>
  )
}

function Numbers() {
  // Four fields share this number, so a change in one shows in the other three. The bounds 1 and 5
  // belong to the first field and not to the state; the three sized ones pass no bounds. The type
  // admits undefined because the setter goes straight to onChange.
  const [quantity, setQuantity] = useState<number | undefined>(1)
  // Starts undefined and not 0, so that the field is empty and can show its placeholder.
  const [empty, setEmpty] = useState<number>()
  return (
    <Sample name="TamoNumberInputPro" note="1 到 5；空的从 10 开始；三种尺寸">
      <TamoNumberInputPro
        accessibilityLabel="数量"
        value={quantity}
        onChange={setQuantity}
        min={1}
        max={5}
        backgroundColor={TOKEN.grey_05}
      />
      <TamoNumberInputPro
        value={empty}
        onChange={setEmpty}
        min={10}
        placeholder="数量"
        backgroundColor={TOKEN.grey_05}
      />
      {(['s', 'm', 'l'] as const).map(size => (
        <TamoNumberInputPro
          key={size}
          accessibilityLabel={`数量 ${size}`}
          size={size}
          value={quantity}
          onChange={setQuantity}
          bordered={false}
          backgroundColor={TOKEN.grey_05}
        />
      ))}
    </Sample>
  )
}

/**
 * The form owns both dates. arrival starts as an empty string, which does not satisfy a required
 * rule, so handleSubmit skips its callback and the toast with the date appears only after one has
 * been picked. opened is filled in advance and disabled.
 */
function Dates() {
  const {control, handleSubmit} = useForm({defaultValues: {arrival: '', opened: '2026-01-15'}})
  return (
    <Sample name="ProFormDate" note="没有选择时，提交会提示" stacked>
      <Box>
        <ProFormDate control={control} name="arrival" title="到货日期" rules={{required: '请选择到货日期'}} />
      </Box>
      <Box>
        <ProFormDate control={control} name="opened" disabled />
      </Box>
      <TamoButton type="primary" size="m" onPress={handleSubmit(({arrival}) => TamoToast.show(arrival))}>
        提交
      </TamoButton>
    </Sample>
  )
}

/**
 * Label and value are the same string, which lets the chosen value be printed as it is in the
 * sample's note.
 */
const cities = ['北京', '上海', '广州', '深圳', '杭州', '成都', '武汉'].map(label => ({label, value: label}))

/**
 * Both wheels read one city. The second is disabled and has no onChange, so it only follows what
 * is chosen in the first.
 */
function Wheels() {
  // The type is wider than the cities need because setCity is passed directly as the wheel's
  // onChange. 广州 is third of seven, so it has neighbours on both sides among the three visible
  // rows.
  const [city, setCity] = useState<string | number>('广州')
  return (
    <Sample name="ProWheel" note={`已选：${city}；右边的停用`}>
      <ProWheel options={cities} value={city} onChange={setCity} visibleRows={3} style={styles.wheel} />
      <ProWheel options={cities} value={city} disabled visibleRows={3} style={styles.wheel} />
    </Sample>
  )
}

type BoxProps = {wrong?: boolean; lines?: boolean; children: ReactNode}

/**
 * The order of the styles matters: wrong comes last so that its red borderColor replaces the grey
 * one of box. The border width stays 1 in both cases, so marking an error does not move the field.
 * React Native ignores the false entries.
 */
function Box({wrong = false, lines = false, children}: BoxProps) {
  return <View style={[styles.box, lines && styles.lines, wrong && styles.wrong]}>{children}</View>
}

/**
 * The frame sets minHeight and not height, so a field of several lines can grow beyond 44.
 */
const styles = StyleSheet.create({
  box: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: TOKEN.space_3,
    borderWidth: 1,
    borderColor: TOKEN.grey_15,
    borderRadius: TOKEN.border_radius_s,
  },
  lines: {paddingVertical: TOKEN.space_2},
  wrong: {borderColor: TOKEN.red_10},
  error: {marginTop: TOKEN.space_1},
  locked: {color: TOKEN.grey_45},
  count: {textAlign: 'right'},
  ground: {borderRadius: TOKEN.border_radius_m, backgroundColor: TOKEN.grey_1},
  wheel: {flex: 1},
  after: {marginLeft: TOKEN.space_2},
})
