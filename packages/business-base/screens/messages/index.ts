export {NoticeMessage} from './notices'
export {TodoListScreen} from './todos'
