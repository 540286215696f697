/*
 * Draws a red and gold banner for the season as SVG, with lanterns on the left, words in the
 * middle and a button on the right. File name and size come from the list of workbench pictures.
 * Ground and rounded corners follow that size, but words and button stand at fixed places up to
 * 672 across, so a narrower banner would cut them off.
 */
import {workbenchPictures} from '../../packages/common/assets/workbenchPictures'
import {box, disc, fall, type Picture, picture, slope, symbol, words} from './svg'

const gold = '#FFE3A3'

/**
 * `x` and `y` are the centre and `r` is half the width. The cord comes first, so that the body
 * covers its middle. The body is filled with "lamp", which the picture has to define.
 */
const lantern = (x: number, y: number, r: number) =>
  [
    box(x - 1, 0, 2, y + r * 1.6, 0, gold),
    box(x - r * 0.4, y - r * 0.98, r * 0.8, r * 1.96, 3, gold),
    `<ellipse cx="${x}" cy="${y}" rx="${r}" ry="${r * 0.82}" fill="url(#lamp)"/>`,
    ...[0.28, 0.68].map(
      part => `<ellipse cx="${x}" cy="${y}" rx="${r * part}" ry="${r * 0.82}" fill="none" stroke="${gold}"/>`,
    ),
    box(x - 3, y + r * 1.2, 6, r * 0.55, 3, gold),
  ].join('')

/** The workbench's banner for an activity that brings no picture of its own, and its path. */
export function activityBanner(): [string, Picture] {
  const [file, width, height] = workbenchPictures.spring_festival_banner
  // The group opened with the clip path is closed by the last string, so new shapes belong between
  // them.
  const drawn = picture(
    width,
    height,
    `<defs>${slope('ground', '#D81E2C', '#FF6A3D')}${fall('lamp', '#FFA24D', '#F5452F')}${fall('gold', '#FFF6DC', '#FFD37A')}`,
    `<clipPath id="card">${box(0, 0, width, height, 16, '#000')}</clipPath></defs><g clip-path="url(#card)">`,
    box(0, 0, width, height, 0, 'url(#ground)'),
    disc(70, 60, 104, '#FFFFFF', 0.07),
    disc(width - 80, 110, 130, '#FFFFFF', 0.09),
    lantern(58, 52, 30),
    lantern(118, 36, 19),
    words('春节备货季', 312, 60, 44, 'url(#gold)'),
    words('年货提前订 · 旺季不断货', 312, 96, 21),
    symbol('sparkle:fill', 470, 30, 22, gold),
    symbol('sparkle:fill', 158, 88, 14, gold),
    box(526, 35, 146, 50, 25, 'url(#gold)'),
    words('去备货', 590, 69, 24, '#C9171F'),
    symbol('caret-right:bold', 644, 60, 20, '#C9171F'),
    '</g>',
  )
  return [`packages/common/src/assets/${file}`, drawn]
}
