/** Fails while it is drawn, as a faulty release would. */
export default function BrokenPage(): never {
  throw new Error('订单数据格式不正确')
}
