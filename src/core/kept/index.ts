export { ownerId, ownPlace, ownPlaces, type Place } from './place';
