/*
 * Checks the score and the outcome sent for runs of six questions, with different statuses already
 * known.
 */
import { outcomeToSend, scoreOf } from './rules';

/**
 * Puts the right answers first: 4 gives four times true, then twice false.
 */
const answered = (right: number) => Array.from({ length: 6 }, (_, index) => index < right);

test.each([
  { right: 6, known: 'start', score: '100.00', sent: 'passed' },
  { right: 6, known: 'failed', score: '100.00', sent: 'passed' },
  { right: 5, known: 'start', score: '83.33', sent: 'failed' },
  { right: 4, known: undefined, score: '66.67', sent: 'failed' },
  { right: 0, known: 'failed', score: '0.00', sent: undefined },
] as const)('$right right, known as $known: $score %, sends $sent', ({ right, known, score, sent }) => {
  expect(scoreOf(answered(right)).toFixed(2)).toBe(score);
  expect(outcomeToSend(answered(right), known)).toBe(sent);
});
