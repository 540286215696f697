import {Path} from 'react-native-svg'
import {PageDrawing} from '../empty-box/PageDrawing'

/** A sheet that has come with a warning. */
export const FailedPicture = () => (
  <PageDrawing>
    {front => (
      <>
        <Path d="M51 14h32l19 19v46a7 7 0 0 1-7 7H51a7 7 0 0 1-7-7V21a7 7 0 0 1 7-7z" fill={front} />
        <Path d="M83 14l19 19H88a5 5 0 0 1-5-5z" fill="#A9C6FF" />
        <Path d="M56 42h22M56 54h28M56 66h16" stroke="#A9C6FF" strokeWidth="4" strokeLinecap="round" />
        <Path d="M101 58a15 15 0 1 1 0 30a15 15 0 0 1 0-30z" fill="#FF9D45" />
        <Path d="M101 65v9M101 81v.100" stroke="#fff" strokeWidth="4" strokeLinecap="round" />
      </>
    )}
  </PageDrawing>
)
