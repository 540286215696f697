import {EmptyBox} from '@tamo/common/components/EmptyBox'
import {PageWrapper} from '@tamo/common/components/PageWrapper'

/** In the place of a screen that is still to come. */
export const NotHereYet = () => (
  <PageWrapper title="即将上线">
    <EmptyBox tips="页面即将上线，敬请期待" />
  </PageWrapper>
)
