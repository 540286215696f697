import {Path} from 'react-native-svg'
import {PageDrawing} from './PageDrawing'

/** An opened carton with nothing in it. */
export const EmptyPicture = () => (
  <PageDrawing>
    {front => (
      <>
        <Path
          d="M22 34a7 7 0 0 1 2-13.700a9 9 0 0 1 17-2.300a7.500 7.500 0 0 1 5 14.500q-1 1.500-4 1.500z"
          fill="#E6ECF5"
        />
        <Path
          d="M111 26a5 5 0 0 1 1.500-9.800a6.500 6.500 0 0 1 12.200-1.600a5.400 5.400 0 0 1 3.300 10.400q-1 1-3 1z"
          fill="#E6ECF5"
        />
        <Path d="M43 46L73 35L103 46L73 57z" fill="#A9C6FF" />
        <Path d="M43 46L73 57V91L46 80.500q-3-1.200-3-4.500z" fill={front} />
        <Path d="M103 46L73 57V91L100 80.500q3-1.200 3-4.500z" fill="#BCD3FF" />
        <Path d="M43 46L73 57L64 68.500L33.500 57.500z" fill="#F4F8FF" />
        <Path d="M103 46L73 57L82 68.500L112.500 57.500z" fill="#DDE9FF" />
        <Path d="M43 46L73 35L65 25.500L35 36z" fill="#DDE9FF" />
        <Path d="M103 46L73 35L81 25.500L111 36z" fill="#EAF2FF" />
        <Path
          d="M73 8v9M58.500 12l4.500 7.500M87.500 12L83 19.500"
          stroke="#A9C6FF"
          strokeWidth="2.500"
          strokeLinecap="round"
        />
      </>
    )}
  </PageDrawing>
)
