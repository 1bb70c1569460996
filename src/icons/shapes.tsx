import { Circle, Path, Polygon, type PathProps } from 'react-native-svg';

interface StarProps extends Omit<PathProps, 'd'> {
  x: number;
  y: number;
  r: number;
}

/** A five-pointed star around x, y. */
export function Star({ x, y, r, ...paint }: StarProps) {
  const points = Array.from({ length: 10 }, (_, i) => {
    const reach = i % 2 ? r / 2 : r;
    const angle = (i * Math.PI) / 5;
    return `${(x + reach * Math.sin(angle)).toFixed(2)},${(y - reach * Math.cos(angle)).toFixed(2)}`;
  });
  return <Polygon points={points.join(' ')} {...paint} />;
}

/** A price tag on a 20 by 20 grid, its hole towards the upper left. */
export const tag =
  'M1 3a2 2 0 0 1 2-2h6.6a2 2 0 0 1 1.4.6l7.4 7.4a2 2 0 0 1 0 2.8l-6.6 6.6a2 2 0 0 1-2.8 0L1.6 11A2 2 0 0 1 1 9.6z';

/** Two people, the second one partly behind the first: 23 by 15. */
export function TwoPeople() {
  return (
    <>
      <Path d="M16 1a3.3 3.3 0 1 1 0 6.5M17.3 9.6c3 .3 4.9 2 4.9 4.65h-4" fill="none" />
      <Circle cx={8} cy={4.25} r={3.5} />
      <Path d="M.75 14.25c0-3.2 3-4.75 7.25-4.75s7.25 1.55 7.25 4.75z" />
    </>
  );
}
