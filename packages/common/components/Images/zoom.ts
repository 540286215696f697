export type Size = {width: number; height: number}
/** Counted from the middle of the frame. */
export type Point = {x: number; y: number}
/** How large a picture is drawn, and where its middle lies. */
export type Zoom = Point & {scale: number}

export const whole: Zoom = {scale: 1, x: 0, y: 0}

const between = (value: number, least: number, most: number) => Math.min(most, Math.max(least, value))

/** The size at which all of a picture is in the frame. */
export function fitted(picture: Size | undefined, frame: Size): Size {
  if (!picture?.width || !picture.height) return frame
  const scale = Math.min(frame.width / picture.width, frame.height / picture.height)
  return {width: picture.width * scale, height: picture.height * scale}
}

/** No edge of the picture comes further in than it has to. */
export function inFrame({scale, x, y}: Zoom, drawn: Size, frame: Size): Zoom {
  const room = (side: keyof Size) => Math.max(0, (drawn[side] * scale - frame[side]) / 2)
  return {scale, x: between(x, -room('width'), room('width')), y: between(y, -room('height'), room('height'))}
}

/** What lay at `from` comes to lie at `to`. A long receipt can be made as wide as the frame. */
export function zoomed(zoom: Zoom, by: number, from: Point, to: Point, drawn: Size, frame: Size): Zoom {
  const scale = between(zoom.scale * by, 1, Math.max(5, frame.width / drawn.width))
  const kept = (axis: keyof Point) => to[axis] - ((from[axis] - zoom[axis]) * scale) / zoom.scale
  return inFrame({scale, x: kept('x'), y: kept('y')}, drawn, frame)
}
