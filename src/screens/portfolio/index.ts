export { Portfolio } from './Portfolio';
export { PortfolioDetails } from './PortfolioDetails';
export { FollowersModal, SavedArts } from './savers';
export { PortfolioItem } from './sorting';
