import {SelectStoreByIds} from '@tamo/common/widgets/TamoSelectStore'

/** Lists the stores at the caller's `postUrl`, and answers through its `onSelect`. */
export default function DeprecatedSelectStoreH5() {
  return <SelectStoreByIds fromService />
}
