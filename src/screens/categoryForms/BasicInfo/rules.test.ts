import { answersOf, fieldsOf, mandatoryIn, withSkills } from './rules';

const seller = {
  seller_id: 1,
  service_id: '47,1',
  full_location: 'Perth',
  description: '',
  profile_name: null,
};

test('a new skill is sorted in by its digits, a dropped one leaves the others where they stand', () => {
  expect(withSkills(['47', '1'], ['47', '1', '32'])).toEqual(['1', '32', '47']);
  expect(withSkills(['47', '1', '32'], ['47', '32'])).toEqual(['47', '32']);
});

test('a city that was only typed leaves the stored one alone', () => {
  const answers = answersOf(seller);
  expect(fieldsOf(answers)).toMatchObject({ full_location: 'Perth', service_id: '47,1' });
  expect(fieldsOf({ ...answers, place: { text: 'Pert' } })).not.toHaveProperty('full_location');
});

test('nobody is asked for what they can’t change, or for a name that the server never had', () => {
  expect(mandatoryIn(answersOf(seller), seller)).toEqual([
    'skills',
    'deposit',
    'cover',
    'description',
    'idProof',
  ]);
  expect(mandatoryIn(answersOf(seller), { ...seller, is_visible: 1 })).toEqual([
    'skills',
    'deposit',
    'cover',
  ]);
});
