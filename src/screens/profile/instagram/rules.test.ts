import { config } from '@/core/config';

import { endingOf, redirectUri } from './rules';

test.each([
  [`${redirectUri}?code=abc&state=mine#_`, { code: 'abc' }],
  [`${redirectUri}?a=1&state=mine&code=a%2Fb`, { code: 'a%2Fb' }],
  [`${redirectUri}?code=abc&state=another`, 'closed'],
  [`${redirectUri}?code=abc`, 'closed'],
  [`${redirectUri}?error=access_denied&state=mine`, 'closed'],
  [`${config.sellerStageUrl}/login`, 'closed'],
  [`${config.instagramUrl}/accounts/manage_access/`, 'refused'],
  [`${config.instagramUrl}/accounts/login?next=${redirectUri}`, undefined],
])('%s', (address, ending) => expect(endingOf(address, 'mine')).toEqual(ending));
