import { bodyArt, workshop } from './kinds';
import { ListingsForm } from './ListingsForm';

export const BodyArtistInfo = () => <ListingsForm kind={bodyArt} />;

export const WorkShop = () => <ListingsForm kind={workshop} />;
