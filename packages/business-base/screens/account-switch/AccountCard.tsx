/*
 * Shows one account as a card that can be pressed: company number and name with an optional tag as
 * its title, store and account below. It holds no state; the caller says which account is current
 * and what a press does.
 */
import type {AccountRecord} from '@tamo/core/requests/endpoints'
import {TamoCard} from '@tamo/tamo/card'
import {TamoIconfont} from '@tamo/tamo/iconfont'
import {TamoTag} from '@tamo/tamo/tag'
import {TamoText} from '@tamo/tamo/text'
import {TOKEN} from '@tamo/theme/foundation'
import {StyleSheet, View} from 'react-native'
import {tagOf} from './tags'

type AccountCardProps = {record: AccountRecord; userType?: string; current: boolean; onPress: () => void}

export function AccountCard({record, userType, current, onPress}: AccountCardProps) {
  // May be undefined, for instance for an account type that has no tag; the title then holds the
  // company alone.
  const tag = tagOf(record, userType)
  const title = (
    <View style={styles.title}>
      <TamoText font_size_5 semiBold numberOfLines={2} style={styles.company}>
        {record.company_id}｜{record.company_name}
      </TamoText>
      {tag ? (
        <TamoTag fill="hazy" color={tag.color} backgroundColor={tag.backgroundColor}>
          {tag.text}
        </TamoTag>
      ) : null}
    </View>
  )
  // Missing parts are dropped before joining, so an account without a store name shows no stray
  // hyphen.
  return (
    <TamoCard
      accessibilityRole="button"
      title={title}
      containerStyle={[styles.card, current && styles.current]}
      onPress={onPress}
    >
      <TamoText font_size_3 grey_45>
        {[record.store_name, record.account].filter(Boolean).join('-')}
      </TamoText>
      {current ? (
        <View style={styles.check}>
          <TamoIconfont name="xuanzhong" size={16} color="#1A6AFF" role="img" aria-label="当前账号" />
        </View>
      ) : null}
    </TamoCard>
  )
}

/**
 * All cards have a border, white by default, so becoming current changes its colour and not the
 * card's size. The 40 on the right keeps the text clear of the check mark, which lies over the
 * card.
 */
const styles = StyleSheet.create({
  card: {gap: TOKEN.space_1, borderWidth: 1, borderColor: '#fff'},
  current: {paddingRight: 40, borderColor: TOKEN.primary_10},
  title: {flexDirection: 'row', alignItems: 'center', gap: TOKEN.space_2},
  company: {flexShrink: 1},
  check: {position: 'absolute', top: 0, right: TOKEN.space_3, bottom: 0, justifyContent: 'center'},
})
