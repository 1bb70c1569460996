import { config, sites } from '@/core/config';

/** Where Instagram sends the artist back to, with a code for the server. */
export const redirectUri = `${sites.seller}/instagram`;

/** The server compares the address as it is written here: it isn't encoded. */
export const authorizeLink = (state: string) =>
  `${config.instagramApiUrl}/oauth/authorize?client_id=${config.instagramClientId}&redirect_uri=${redirectUri}&scope=user_profile,user_media&response_type=code&state=${state}`;

const logInPages = [`${config.sellerStageUrl}/login`, `${config.sellerProdUrl}/login`];

function queryOf(address: string) {
  const pairs = address.split('#')[0].matchAll(/[?&]([^=&]+)=([^&]*)/g);
  return Object.fromEntries([...pairs].map(([, key, value]) => [key, value]));
}

export type Ending = { code: string } | 'closed' | 'refused';

/**
 * How an address ends the visit to Instagram; nothing while it goes on. Only an answer to the app's own question
 * counts, which is known by its `state`: otherwise a foreign page could connect somebody else's account.
 */
export function endingOf(address: string, state: string): Ending | undefined {
  if (address.startsWith(redirectUri)) {
    const query = queryOf(address);
    return query.code && query.state === state ? { code: query.code } : 'closed';
  }
  if (logInPages.includes(address)) return 'closed';
  return address.startsWith(`${config.instagramUrl}/accounts/manage_access`) ? 'refused' : undefined;
}
