/*
 * Lets a person choose one of several accounts from a popup. The accounts come in ready from the
 * parent, which also owns the visibility; a tap hands the whole record to onChoose and does not
 * close the sheet by itself. An empty list is left to PageBody and its text.
 */
import {PageBody} from '@tamo/common/components/PageBody'
import type {AccountRecord} from '@tamo/core/requests/endpoints'
import {TamoCard} from '@tamo/tamo/card'
import {TamoIconfontNew} from '@tamo/tamo/iconfont'
import {TamoPopup} from '@tamo/tamo/popup'
import {TamoText} from '@tamo/tamo/text'
import {TOKEN} from '@tamo/theme/foundation'
import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native'

type AccountSheetProps = {
  visible: boolean
  accounts: AccountRecord[]
  onChoose: (account: AccountRecord) => void
  onClose: () => void
}

/**
 * Empty parts go together with their mark: joined('-', '', 'a1') gives 'a1', not '-a1'. A part
 * that is 0 is dropped too.
 */
const joined = (mark: string, ...parts: unknown[]) => parts.filter(Boolean).join(mark)

export function AccountSheet({visible, accounts, onChoose, onClose}: AccountSheetProps) {
  // Keeps 90 of the window free. At a height of 800 the sheet has between 440 and 710; at 500 both
  // limits are 410, because Math.min stops the minimum from exceeding the maximum.
  const maxHeight = useWindowDimensions().height - 90

  const card = (record: AccountRecord) => (
    <TamoCard key={record.id} accessibilityRole="button" containerStyle={styles.card} onPress={() => onChoose(record)}>
      <View style={styles.texts}>
        <TamoText font_size_5 semiBold numberOfLines={1}>
          {joined('｜', record.company_id, record.company_name)}
        </TamoText>
        <TamoText font_size_2 grey_45 numberOfLines={2}>
          {joined('-', record.store_name, record.account)}
        </TamoText>
      </View>
      <TamoIconfontNew aria-hidden name="youjiantou" size={16} color={TOKEN.grey_45} />
    </TamoCard>
  )

  return (
    <TamoPopup visible={visible} onClose={onClose} style={{minHeight: Math.min(440, maxHeight), maxHeight}}>
      <TamoPopup.Header title="选择账号" onClose={onClose} />
      <PageBody load={{data: accounts}} empty="暂无账号">
        {() => <ScrollView contentContainerStyle={styles.list}>{accounts.map(card)}</ScrollView>}
      </PageBody>
    </TamoPopup>
  )
}

const styles = StyleSheet.create({
  list: {paddingBottom: TOKEN.space_3},
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 68,
    marginHorizontal: TOKEN.space_6,
    backgroundColor: TOKEN.bg,
  },
  texts: {flex: 1, gap: TOKEN.space_1},
})
