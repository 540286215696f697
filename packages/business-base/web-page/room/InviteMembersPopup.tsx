/*
 * Shows the members in a sheet where a person filters them by name, ticks them and confirms. The
 * list belongs to the caller: ticks go out through `setCheckboxOption` and come back as
 * `checkboxOption`. The search text and the state of the select-all box live here.
 */
import {PageBody} from '@tamo/common/components/PageBody'
import type {Load} from '@tamo/core/requests'
import {TamoButton} from '@tamo/tamo/button'
import {TamoCheckbox} from '@tamo/tamo/checkbox'
import {TamoNoticeBar} from '@tamo/tamo/notice-bar'
import {TamoPopup} from '@tamo/tamo/popup'
import {TamoSearch} from '@tamo/tamo/search'
import {TamoText} from '@tamo/tamo/text'
import {normalize, TOKEN} from '@tamo/theme/foundation'
import {type SetStateAction, useState} from 'react'
import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {MemberRow} from './MemberRow'
import {isUser, type MemberOption} from './members'

type InviteMembersPopupProps = {
  visible: boolean
  checkboxOption: MemberOption[]
  setCheckboxOption: (next: SetStateAction<MemberOption[]>) => void
  userTel?: string
  /** Says why the list is empty, if it is. */
  lookup?: Load<unknown>
  /** The group is being made. */
  creating?: boolean
  onClose: () => void
  onConfirm: (selected: MemberOption[]) => void
}

export function InviteMembersPopup({
  visible,
  checkboxOption,
  setCheckboxOption,
  userTel,
  lookup,
  creating,
  onClose,
  onConfirm,
}: InviteMembersPopupProps) {
  // A set height: the search box would jump while the list shrinks.
  const height = Math.min(700, useWindowDimensions().height - useSafeAreaInsets().top - TOKEN.space_6)
  const [search, setSearch] = useState('')
  const [all, setAll] = useState(true)
  // An empty search matches every label. The search narrows only this list; `selected` comes from
  // the whole one, so a ticked member who is filtered out still counts and is still confirmed.
  const shown = checkboxOption.filter(({label}) => label.includes(search))
  const selected = checkboxOption.filter(({value}) => value)

  // Works on the whole list, rows hidden by the search included. The person's own row stays
  // ticked: if the second of three members is the person, `false` gives false, true, false.
  function selectAll(value: boolean) {
    setAll(value)
    setCheckboxOption(list => list.map(member => ({...member, value: value || isUser(member, userTel)})))
  }

  // The key is the id as JSON, so the number 1 and the text "1", which `membersOf` keeps as two
  // members, get different keys.
  const row = (member: MemberOption) => (
    <MemberRow
      key={JSON.stringify(member.id)}
      member={member}
      locked={isUser(member, userTel)}
      onChange={() =>
        setCheckboxOption(list => list.map(one => (one.id === member.id ? {...one, value: !one.value} : one)))
      }
    />
  )

  // `lookup` supplies the loading and failure states, while its data gives way to the filtered
  // rows. The empty text looks at the unfiltered list, to tell a search without hits from an
  // approval without members.
  return (
    <TamoPopup visible={visible} onClose={onClose} style={{height}}>
      <TamoPopup.Header title="邀请成员" onClose={onClose} />
      <TamoNoticeBar message="讨论群成员均可访问单据详情，为避免产生信息安全风险，请谨慎拉人" />
      <TamoSearch
        placeholder="搜索姓名"
        inputConfig={{value: search}}
        searchbarStyle={styles.search}
        onChange={setSearch}
      />
      <View style={styles.list}>
        <PageBody load={{...lookup, data: shown}} empty={checkboxOption.length ? '没有找到该成员' : '暂无成员'}>
          {members => <ScrollView keyboardShouldPersistTaps="handled">{members.map(row)}</ScrollView>}
        </PageBody>
      </View>
      <View style={styles.foot}>
        <TamoCheckbox label="全选" value={all} onChange={selectAll} />
        <TamoText font_size_4 grey_45 style={styles.count}>{`已选${selected.length}项`}</TamoText>
        <TamoButton type="primary" disabled={creating} style={styles.confirm} onPress={() => onConfirm(selected)}>
          确定
        </TamoButton>
      </View>
      <TamoPopup.KeyboardShim />
    </TamoPopup>
  )
}

const styles = StyleSheet.create({
  search: {backgroundColor: TOKEN.bg},
  list: {flex: 1, overflow: 'hidden'},
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: TOKEN.space_3,
    paddingHorizontal: TOKEN.space_4,
    paddingVertical: TOKEN.space_2,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: TOKEN.grey_1,
  },
  count: {flex: 1},
  confirm: {width: normalize(112)},
})
