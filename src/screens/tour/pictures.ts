/** Of the app itself. */
export const pictures = {
  screenshotAttach: require('@/assets/images/screenshotAttach.png'),
  screenshotTwo: require('@/assets/images/screenshotTwo.png'),
};
