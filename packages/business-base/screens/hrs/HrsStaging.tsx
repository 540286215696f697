import {ScrollView} from 'react-native'
import {AcademyCard} from '../../academy'
import {PageWarpper} from '../../tab-frame'

export const HrsStaging = () => (
  <PageWarpper isSearch>
    <ScrollView>
      <AcademyCard />
    </ScrollView>
  </PageWarpper>
)
