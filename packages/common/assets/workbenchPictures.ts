/**
 * Each row is a file without extension, its width and its height.
 */
export const workbenchPictures = {
  spring_festival_banner: ['images/spring_festival_banner', 702, 120],
} as const
