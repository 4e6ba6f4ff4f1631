/** The side of a photo on the home screen: smaller inside a frame. */
export const getProfileSize = ({ isProfileProduct }: { isProfileProduct: boolean }) =>
  isProfileProduct ? 60 : 80;

/** The side of the frame around a photo. */
export const getProfileThemeSize = ({ imageSize }: { imageSize: number }) => (220 * imageSize) / 120;
