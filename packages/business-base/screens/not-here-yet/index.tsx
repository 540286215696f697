import {PageWrapper} from '@tamo/common/components/PageWrapper'
import {EmptyBox} from '@tamo/tamo/empty-box'

/** In the place of a screen that is still to come. */
export const NotHereYet = () => (
  <PageWrapper title="即将上线">
    <EmptyBox tips="页面即将上线，敬请期待" />
  </PageWrapper>
)
