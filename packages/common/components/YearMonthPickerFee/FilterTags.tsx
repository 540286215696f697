import {cs} from '@tamo/common/styles'
import {entriesIn, type GivenList} from '@tamo/theme/entries'
import {Fragment, type ReactNode} from 'react'
import {View} from 'react-native'
import {useBoundField} from '../../blocks/useBoundField'
import {ProText} from '../ProText'
import {Row} from '../Row'
import {Tag} from '../Tag'

/** With `comp` it is drawn as that. */
export type DateTypeTag = {label?: string; key?: string | number; comp?: ReactNode}

type FilterTagsProps = {
  /** The field of the form around it: a tag's key, bare or as `{key}`. */
  name: string
  title?: string
  data?: GivenList<DateTypeTag>
  returnParameter: (tag: DateTypeTag) => void
}

/** The date types of the sheet; the filters have another row of this name. */
export function FilterTags({name, title, data: given, returnParameter}: FilterTagsProps) {
  const {field} = useBoundField(name)
  const data = entriesIn(given)
  if (!data.length) return null
  const choose = (tag: DateTypeTag) => {
    field.onChange({key: tag.key})
    returnParameter(tag)
  }
  return (
    <View>
      {title ? <ProText style={[cs.bold, cs.mv10]}>{title}</ProText> : null}
      <Row>
        {data.map((tag, place) => (
          <Fragment key={tag.key ?? `place ${place}`}>
            {tag.comp || (
              <Tag
                containerStyle={cs.mr5}
                active={(field.value?.key ?? field.value) === tag.key}
                onPress={() => choose(tag)}
              >
                {tag.label}
              </Tag>
            )}
          </Fragment>
        ))}
      </Row>
    </View>
  )
}
