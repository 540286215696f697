export {NotHereYet as NoticeMessage, NotHereYet as TodoListScreen} from '../not-here-yet'
