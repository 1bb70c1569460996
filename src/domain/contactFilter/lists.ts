/** Where video calls are held. */
export const meetingHosts = ['meet.google.com', 'zoom.us', 'teams.live.com', 'webex.com'] as const;

const ownSites = ['quellary', 'tessaro', 'quellarymail'] as const;

/** Places to meet, to pass on large files and to buy paint: a first answer to a client may name them. */
export const workingAddresses = [
  ...ownSites,
  'zoom.us',
  'google.com',
  'teams',
  'meet',
  'dropbox.com',
  'we.tl',
  'wetransfer.com',
  'icloud-content.com',
  'icloud.com',
  'mediafire.com',
  '1drv.ms',
  'onedrive',
  'eckersleys.com.au',
  'dulux.com.au',
] as const;

/** What phones share of the same services. */
export const workingHosts = ['maps.app.goo.gl', 'photos.app.goo.gl'] as const;
export const projectHosts = [...workingHosts, 'youtu.be'] as const;

/** What an order under way needs besides: references, colour charts, materials and carriers. */
export const projectAddresses = [
  ...workingAddresses,
  'webex.com',
  'pinterest.com',
  'pin.it',
  'youtube.com',
  'wescover.com',
  'wescover.co',
  'artworkarchive.com',
  'ralcolorchart.com',
  'fedex.com',
  'ups.com',
  'dhl.com',
  'dhlexpress.com',
  'naugahyde.com',
  'sherwin-williams.com',
  'benjaminmoore.com',
  'ppgpaints.com',
  'vimeo.com',
  'intercom',
] as const;

/** Words that show a deal moving off the platform. */
export const offPlatformWords = [
  'facebook',
  'fb',
  'instagram',
  'insta',
  ...meetingHosts,
  'webex',
  'cash',
  'paypal',
  'venmo',
  'apple wallet',
  'apple pay',
  'gpay',
  'google pay',
  'chime',
  'zelle',
  'cashapp',
  'cash app',
  'facebook pay',
  'fb pay',
  'whatsapp',
] as const;
