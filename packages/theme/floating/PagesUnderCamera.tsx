import type {ReactNode} from 'react'

type PagesUnderCameraProps = {children: ReactNode}

/** Everywhere but on an iPhone, a page may go while the system's camera lies over its sheet. */
export const PagesUnderCamera = ({children}: PagesUnderCameraProps) => children
