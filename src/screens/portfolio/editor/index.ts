export { ArtworkEditor } from './ArtworkEditor';
