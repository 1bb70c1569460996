import Intercom, { IntercomContent } from '@intercom/intercom-react-native';

export interface MessengerUser {
  email: string;
  userId: string;
}

/** What the support team sees of the user. What isn't given stays. */
export interface MessengerProfile {
  name?: string;
  email?: string;
  customAttributes?: Record<string, string | number | boolean>;
}

/** The support messenger. Every call rejects when the service refuses it. */
export const messenger = {
  logIn: (user: MessengerUser) => Intercom.loginUserWithUserAttributes(user).then(done),
  update: (profile: MessengerProfile) => Intercom.updateUser(profile).then(done),
  open: () => Intercom.present().then(done),
  openArticle: (id: string) => Intercom.presentContent(IntercomContent.articleWithArticleId(id)).then(done),
  openCollections: (ids: string[]) =>
    Intercom.presentContent(IntercomContent.helpCenterCollectionsWithIds(ids)).then(done),
  presentCarousel: (id: string) =>
    Intercom.presentContent(IntercomContent.carouselWithCarouselId(id)).then(done),
  logOut: () => Intercom.logout().then(done),
};

function done() {}
