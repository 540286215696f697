/*
 * Sets up the label printer: printing on or off, the brand, the connection and the paper. What is
 * chosen goes into the shared `blueSetting` state, which redraws the page, and into the stored
 * settings, from which it is read back when the page opens. The rows below the switch are there
 * only while printing is on. Choosing a brand also chooses its paper, which can be changed
 * afterwards.
 */
import {useNavigation} from '@react-navigation/native'
import {XPopover} from '@tamo/common/components/XPopover'
import {whichPhone} from '@tamo/phone/device'
import {TamoIconfontNew} from '@tamo/tamo/iconfont'
import {TOKEN} from '@tamo/theme/foundation'
import {useEffect} from 'react'
import {StyleSheet, Text} from 'react-native'
import {blueSetting, useBlueHook} from '../../printing'
import {storedSettings} from '../../printing/storedSettings'
import {Caption} from './Caption'
import {Item, itemStyles} from './Item'
import {SettingsPage} from './SettingsPage'
import {SwitchItem} from './SwitchItem'

type Option = {label: string; value: number}

/**
 * The position is the value, so the second label gets 1. These numbers are stored, so a new label
 * belongs at the end: put in between, it would change what stored numbers mean.
 */
const numbered = (...labels: string[]): Option[] => labels.map((label, value) => ({label, value}))
const brands = numbered('汉印打印机', '佳博打印机', '芝柯打印机', '新北洋打印机')
const papers = numbered('75*40', '70*40', '60*40')
/**
 * Indexed by brand, with places in `papers` as values: brand 1 gets paper 1, '70*40', and brands 2
 * and 3 both get '60*40'. A new brand needs an entry here too.
 */
const paperOfBrand = [0, 1, 2, 2]

/**
 * The state serves the running app, the stored value the next start; both have to be set.
 */
function choosePaper(paper: number) {
  blueSetting.getState().setPrintPaperSpecification(paper)
  storedSettings.paper.set(paper)
}

/** Switches label printing on and off, and chooses the printer's brand and its paper. */
export function LabelPrintPage() {
  const navigation = useNavigation()
  const {isPrint, setIsPrint, printType, setPrintType, printPaperSpecification, connectItem} = blueSetting()
  const {getPrintType, getConnectItem, getPrintPaperSpecification, closePrint} = useBlueHook()

  // The connection is read after the brand has been, while the paper doesn't wait for either.
  useEffect(() => {
    // After a restart only the stored settings tell whether there is a printer to connect.
    Promise.all([getPrintType().then(() => getConnectItem()), getPrintPaperSpecification()]).catch(error =>
      console.warn('Loading the printer settings failed', error),
    )
  }, [getPrintType, getConnectItem, getPrintPaperSpecification])

  function switchPrinting(on: boolean) {
    setIsPrint(on)
    storedSettings.isPrint.set(on)
    if (!on) closePrint()
  }

  function chooseBrand(family: number) {
    // A change to brand 2 leaves the connection as it is; any other choice closes it.
    if (family !== 2) closePrint()
    setPrintType(family)
    storedSettings.family.set(family)
    // Replaces a paper chosen before, even when the same brand is chosen again.
    choosePaper(paperOfBrand[family])
  }

  return (
    <SettingsPage title="打印机设置">
      <SwitchItem label={isPrint ? '断开蓝牙连接' : '打开蓝牙连接'} value={isPrint} onValueChange={switchPrinting} />
      {isPrint ? (
        <>
          <Caption title="硬件设置" />
          <ChoiceItem
            label="打印机选择"
            options={whichPhone() === 'ios' ? [brands[1]] : brands}
            value={printType}
            onChoose={chooseBrand}
          />
          <Item
            boxStyle="miniBox"
            label="打印机连接"
            subLabel={connectItem?.name}
            onPress={() => navigation.navigate('BlueConnect')}
          />
          <ChoiceItem label="打印纸规格" options={papers} value={printPaperSpecification} onChoose={choosePaper} />
        </>
      ) : null}
    </SettingsPage>
  )
}

type ChoiceItemProps = {label: string; options: Option[]; value: number; onChoose(value: number): void}

function ChoiceItem({label, options, value, onChoose}: ChoiceItemProps) {
  // The prompt also shows when the held value isn't among the options: iOS offers only value 1, so
  // a held 0 finds no label.
  const chosen = options.find(option => option.value === value)?.label ?? '请选择'
  const dropDown = (
    <XPopover
      accessibilityLabel={`${label}：${chosen}`}
      field={options.map(option => ({text: option.label, onPress: () => onChoose(option.value)}))}
      btnViewStyle={styles.chosen}
      btn={
        <>
          <Text style={itemStyles.subLabel}>{chosen}</Text>
          <TamoIconfontNew name="sanjiaoxiala" size={16} color={TOKEN.grey_45} />
        </>
      }
    />
  )
  // Without `onPress`, so the row is no button and only the drop-down at its end reacts.
  return <Item boxStyle="miniBox" label={label} renderRightButton={dropDown} />
}

/**
 * As high as a `miniBox` row, so the drop-down can be pressed over the row's full height.
 */
const styles = StyleSheet.create({
  chosen: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    width: 'auto',
    height: 48,
    marginRight: 0,
    paddingLeft: TOKEN.space_4,
  },
})
