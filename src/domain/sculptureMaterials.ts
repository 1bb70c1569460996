/** As the seller's record lists them. The portfolio offers those that the seller uses. */
export const sculptureMaterials = [
  'Aluminum',
  'Bronze',
  'Copper',
  'Copper Metal & Glass',
  'Corten Steel',
  'Glass',
  'Marble',
  'Metal',
  'Mixed Material',
  'Porcelain',
  'Resin',
  'Stainless Steel',
  'Steel',
  'Stone',
  'Wood',
  'Wrought Iron',
];
