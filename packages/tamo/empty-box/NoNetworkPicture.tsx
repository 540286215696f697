import {TOKEN} from '@tamo/theme/foundation'
import {Path} from 'react-native-svg'
import {PageDrawing} from './PageDrawing'

/** A router that has lost its signal. */
export const NoNetworkPicture = () => (
  <PageDrawing>
    {front => (
      <>
        <Path d="M43 62L35 27M103 62L111 27" stroke="#A9C6FF" strokeWidth="4" strokeLinecap="round" />
        <Path d="M36 60h74a7 7 0 0 1 7 7v12a7 7 0 0 1-7 7H36a7 7 0 0 1-7-7V67a7 7 0 0 1 7-7z" fill={front} />
        <Path d="M41 73h14M62 73h6" stroke="#A9C6FF" strokeWidth="4" strokeLinecap="round" />
        <Path d="M104 69a4 4 0 1 1 0 8a4 4 0 0 1 0-8z" fill="#FF9D45" />
        <Path
          d="M52 25a30 30 0 0 1 42 0M59 34a20 20 0 0 1 28 0M66 43a10 10 0 0 1 14 0"
          fill="none"
          stroke="#CFE0FF"
          strokeWidth="5"
          strokeLinecap="round"
        />
        <Path d="M55 48L91 12" stroke={TOKEN.bg} strokeWidth="10" strokeLinecap="round" />
        <Path d="M55 48L91 12" stroke="#6A9EFD" strokeWidth="4.500" strokeLinecap="round" />
      </>
    )}
  </PageDrawing>
)
