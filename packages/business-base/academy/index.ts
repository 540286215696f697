export {AcademyCard} from './AcademyCard'
export {academyName, useAcademy} from './useAcademy'
