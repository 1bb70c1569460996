/**
 * Defines the shape of a quiz question and the list the quiz runs through. The quiz asks them in
 * list order, and the result page goes through the same list again to match each flag by position.
 * `correctIndex` counts from 1 while arrays count from 0: the commission question has 2, which
 * means `answers[1]`, "20%".
 */
export interface Question {
  /**
   * Must differ from the other questions, because the result page uses the text as the React key
   * of its row.
   */
  question: string;
  /**
   * Exactly three, in line with the values `correctIndex` can take. Reordering them means changing
   * `correctIndex` too.
   */
  answers: [string, string, string];
  /** The right answer's place, counted from 1. */
  correctIndex: 1 | 2 | 3;
  /** Explains the right answer once the seller has given one. */
  reply: string;
}

/**
 * The length sets the number of steps, the progress and the score, so a question can be added here
 * alone. The commission appears twice: as 20% in its own question and in the $1000 example, where
 * 1000 less 200 leaves $800. A new rate has to change both.
 */
export const QuestionsList: Question[] = [
  {
    question: 'What is Quellary?',
    answers: [
      'A platform through which artists anywhere in the world reach jobs, talk to clients and get paid.',
      'A creative agency that hires artists for its own projects.',
      'A company that manages artists and plans their careers.',
    ],
    correctIndex: 1,
    reply:
      'Quellary is a platform through which artists anywhere in the world reach jobs, talk to clients and get paid.',
  },
  {
    question: 'What commission does Quellary take?',
    answers: ['10%', '20%', '30%'],
    correctIndex: 2,
    reply: 'Quellary takes a commission of 20% from the invoiced amount.',
  },
  {
    question: 'How do you show your work to clients?',
    answers: [
      'I send them my personal portfolio with my brand name and contact details.',
      'I send them to my own website, or ask them to search for me on the web.',
      'I send them to my Quellary page, where my portfolios show no contact details or brand names.',
    ],
    correctIndex: 3,
    reply:
      'Send clients to your Quellary page, where your portfolios show no contact details or brand names.',
  },
  {
    question: 'A client pays $1000 for your work. How much do you get?',
    answers: ['$500', '$800', '$1000'],
    correctIndex: 2,
    reply: 'You get $800: $1,000 less 20% commission.',
  },
  {
    question: 'What do you need to do after a site visit or a phone call with a client?',
    answers: [
      'Nothing, we can carry on as we like.',
      'Continue the conversation by email.',
      'Bring the conversation back to Quellary.',
    ],
    correctIndex: 3,
    reply:
      'Bring the conversation back to Quellary. This keeps the payment protected, for the client and for you.',
  },
  {
    question: 'How do you receive the money for the jobs you win?',
    answers: [
      'I send the client an invoice of my own.',
      'The client pays me through another payment service.',
      'I use the “Make an Offer” button on Quellary. Payments outside the platform are not allowed.',
    ],
    correctIndex: 3,
    reply: 'Use the “Make an Offer” button on Quellary. Payments outside the platform are not allowed.',
  },
];
