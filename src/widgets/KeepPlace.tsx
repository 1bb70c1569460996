/** Around long lists. Phones leave what a hidden screen shows as it is. */
export { Fragment as KeepPlace } from 'react';
