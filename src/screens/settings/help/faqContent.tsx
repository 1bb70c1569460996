/*
 * Holds the questions and answers that the FAQ page lists, with the answers as ready-made
 * elements. Two small components give paragraphs and links their look, so an entry carries little
 * more than its wording. The elements are created once, when the module is loaded, and are used
 * again whenever the page renders.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { layoutStyles } from '@/core/theme';
import { text } from '@/core/theme/text';

import { ArticleLink } from './ArticleLink';

/**
 * These have to stand above faqContent: the first entry reads styles.list while the module loads,
 * and a const further down couldn't be read yet.
 */
const styles = StyleSheet.create({
  text: text('bodyRegular', 'paraSizeThree', 'fontColorOne'),
  list: { gap: 5, paddingLeft: 12 },
});

/**
 * Needed before faqContent as well, since the entries refer to it as soon as they are built.
 */
const Paragraph = ({ children }: { children: ReactNode }) => <Text style={styles.text}>{children}</Text>;

/**
 * The style is left out of the props and set after the spread, so the links in the answers look
 * alike.
 */
const Link = (link: Omit<ComponentProps<typeof ArticleLink>, 'style'>) => (
  <ArticleLink {...link} style={layoutStyles.semiBoldTxt} />
);

interface Entry {
  /**
   * Serves as the React key on the FAQ page, so it has to be unique. The position in the array,
   * not this number, decides the order.
   */
  key: number;
  title: string;
  /**
   * One Paragraph can stand alone; several need a fragment around them.
   */
  data: ReactNode;
}

/**
 * Some facts occur more than once and must be kept in step: the commission of 20% is in entries 1
 * and 8 and on the page about how Quellary works, and the “Not For Me” button is in entries 3 and
 * 7. The 20% in entry 9 is the smallest deposit, a different figure that doesn't follow the
 * commission. A {' '} before a link keeps the space that JSX would drop at the line break, while
 * the full stop after the link in entry 1 goes without one, so that it sits right behind the
 * label.
 */
export const faqContent: Entry[] = [
  {
    key: 1,
    title: 'What does Quellary’s commission pay for?',
    data: (
      <>
        <Paragraph>Quellary takes 20% of every job. It pays for:</Paragraph>
        <View style={styles.list}>
          <Paragraph>- Support for you and your customers.</Paragraph>
          <Paragraph>- Marketing, so that customers find you.</Paragraph>
          <Paragraph>
            - Protection, through insurance cover and{' '}
            <Link
              label="Quellary Pay"
              article="6324006-introduction-to-quellary-pay"
              title="Introduction to Quellary Pay"
            />
            .
          </Paragraph>
          <Paragraph>- The upkeep of the platform.</Paragraph>
        </View>
        <Paragraph>Build the 20% into your quote, so that what is left is what you want to earn.</Paragraph>
      </>
    ),
  },
  {
    key: 2,
    title: 'I have created my profile. Why is it not active yet?',
    data: (
      <>
        <Paragraph>
          We review your profile as soon as it is 100% complete and accurate. The review takes 5-7 days.
        </Paragraph>
        <Paragraph>
          If you are accepted, we tell you by notification or e-mail. In busy locations it may take longer.
        </Paragraph>
      </>
    ),
  },
  {
    key: 3,
    title: 'A customer has sent me an enquiry. What do I do next?',
    data: (
      <>
        <Paragraph>
          Talk the job through with the customer. Then send a quote or an invoice, or press the “Not For Me”
          button of the order if the job isn’t for you.
        </Paragraph>
        <Paragraph>Take a deposit before you begin any design work.</Paragraph>
      </>
    ),
  },
  {
    key: 4,
    title: 'How do I make an offer?',
    data: (
      <Paragraph>
        An offer is a quote or an invoice that you send to the customer on Quellary.{' '}
        <Link
          label="Learn more about making an offer to a customer."
          article="6478374-artist-step-by-step-instructions-on-how-to-create-make-an-offer"
          title="How to Make An Offer"
        />
      </Paragraph>
    ),
  },
  {
    key: 5,
    title: 'What is Quellary Pay?',
    data: (
      <>
        <Paragraph>Quellary Pay is how customers pay you here. The payments run through Stripe.</Paragraph>
        <Paragraph>What a customer has paid is held until they release it to you.</Paragraph>
      </>
    ),
  },
  {
    key: 6,
    title: 'Do I have to pay Stripe’s fees?',
    data: (
      <Paragraph>
        No. There is no fee for you, and none is taken from your share.{' '}
        <Link
          label="Learn more about connecting to Stripe."
          article="6324583-artist-how-do-i-connect-a-bank-account-to-stripe"
          title="Connect Bank Account to Stripe"
        />
      </Paragraph>
    ),
  },
  {
    key: 7,
    title: 'May I decline a job?',
    data: <Paragraph>Yes. Press the “Not For Me” button of the order to decline the job.</Paragraph>,
  },
  {
    key: 8,
    title: 'Do I work for Quellary?',
    data: (
      <>
        <Paragraph>
          No. Quellary is a marketplace, not an agency, and the artists on it are independent contractors.
        </Paragraph>
        <Paragraph>Quellary takes a commission of 20% on every job.</Paragraph>
      </>
    ),
  },
  {
    key: 9,
    title: 'When should I take a deposit?',
    data: (
      <Paragraph>
        Before any work, and design is work, too. Take at least 20%, and send your quote early, so that the
        deposit doesn’t hold you up.
      </Paragraph>
    ),
  },
];
