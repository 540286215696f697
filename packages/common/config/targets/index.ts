export {engineeringPages, screen, type Target} from './pages'
export {targetOfTodo} from './todos'
