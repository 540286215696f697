import {EditCard, type EditCardProps} from './EditCard'
import {TamoNewCommApp} from './TamoNewCommApp'

/** The card with the person's own choice of applications. */
export const QuickAccess = ({readonly, callBack}: Pick<EditCardProps, 'readonly' | 'callBack'>) => (
  <EditCard
    title="我的常用"
    readonly={readonly}
    callBack={callBack}
    content={() => <TamoNewCommApp readonly={readonly} />}
  />
)
