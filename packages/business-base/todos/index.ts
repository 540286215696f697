export {hasSystem, type TodoItem} from './gatherTodos'
export {useMessage} from './useMessage'
export {mayOrderWork, useWorkOrder} from './useWorkOrder'
