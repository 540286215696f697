import {PageWrapper} from '@tamo/common/components/PageWrapper'
import {WebPageBody} from '@tamo/common/components/WebPageBody'

type TamoNewPageProps = {route: {params?: {url?: string; title?: string}}}

/** One web page under a title. Nothing is put into the page, and nothing is heard from it. */
export function TamoNewPage({route}: TamoNewPageProps) {
  const {url, title} = route.params ?? {}
  return (
    <PageWrapper title={title} disabeldKeybordSpacer>
      <WebPageBody url={String(url ?? '').trim()} />
    </PageWrapper>
  )
}
