import {PageDrawing} from '@tamo/tamo/empty-box/PageDrawing'
import {Path} from 'react-native-svg'

/** A phone whose Bluetooth can't be used. */
export const NoBluetoothPicture = () => (
  <PageDrawing>
    {front => (
      <>
        <Path d="M58 10h30a8 8 0 0 1 8 8v60a8 8 0 0 1-8 8H58a8 8 0 0 1-8-8V18a8 8 0 0 1 8-8z" fill={front} />
        <Path
          d="M62 37l21 19-11 10V27l11 10-21 19"
          fill="none"
          stroke="#6A9EFD"
          strokeWidth="4"
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Path d="M99 60a14 14 0 1 1 0 28a14 14 0 0 1 0-28z" fill="#FF9D45" />
        <Path d="M94 69l10 10M104 69L94 79" stroke="#fff" strokeWidth="3.5" strokeLinecap="round" />
      </>
    )}
  </PageDrawing>
)
