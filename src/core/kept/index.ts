export { forgetSeller, ownerId, ownPlace, ownPlaces, type Place } from './place';
