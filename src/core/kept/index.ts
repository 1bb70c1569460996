export { forgetSeller, ownerId, ownPlace, ownPlaces, type KeptPlace } from './place';
