import {useMemo} from 'react'
import Svg, {Path} from 'react-native-svg'
import {encode} from 'uqr'

type QrCodeProps = {value: string; size: number}

/** Scanners need the white around the code, so it is part of the size. */
export function QrCode({value, size}: QrCodeProps) {
  const {data, size: side} = useMemo(() => encode(value, {ecc: 'M', border: 2}), [value])
  const squares = data.flatMap((row, y) => row.map((dark, x) => (dark ? `M${x} ${y}h1v1h-1z` : ''))).join('')
  return (
    <Svg width={size} height={size} viewBox={`0 0 ${side} ${side}`}>
      <Path d={squares} fill="#000" />
    </Svg>
  )
}
