import { environment } from './environment';
import { settings } from './settings';

/** Fixed for the life of the process: which environment this build talks to, and as whom. */
export const config = { ...settings, ...environment };

export const appName = { name: 'qly', displayName: 'qly' };

const choose = <Value>(staging: Value, production: Value) => (config.TEST_MODE ? staging : production);

/** The addresses of this build's own environment. */
export const sites = {
  seller: choose(config.sellerStageUrl, config.sellerProdUrl),
  public: choose(config.publicStageUrl, config.publicProdUrl),
  relayMailDomain: choose(config.relayMailStageDomain, config.relayMailProdDomain),
  documents: choose(config.documentsStageUrl, config.documentsProdUrl),
};

export const analyticsToken = choose(config.mixpanel_stage, config.mixpanel_prod);
