export { ownerId, ownPlace, ownPlaces, type KeptPlace } from './place';
