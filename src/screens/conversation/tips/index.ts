export { KeyWordPopMessage } from './KeyWordPopMessage';
export { tipsApply } from './rules';
export { useKeywordTips } from './useKeywordTips';
