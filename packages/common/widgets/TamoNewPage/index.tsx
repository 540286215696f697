import {WebPageBody} from '@tamo/common/blocks/WebPageBody'
import {PageWrapper} from '@tamo/common/components/PageWrapper'
import {readParams} from '@tamo/core/utilities'

type TamoNewPageProps = {route: {params?: {url?: string; title?: string}}}

/** One web page under a title. Nothing is put into the page, and nothing is heard from it. */
export function TamoNewPage({route}: TamoNewPageProps) {
  const {url = '', title} = readParams(route.params, {texts: ['url', 'title']})
  return (
    <PageWrapper title={title} disabeldKeybordSpacer>
      <WebPageBody url={url.trim()} />
    </PageWrapper>
  )
}
