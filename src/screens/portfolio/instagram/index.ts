export { InstagramPosts } from './InstagramPosts';
