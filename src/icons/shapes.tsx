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

/** The hole in a price tag: a second outline, to be drawn with the even-odd rule. */
export const tagHole = 'M5.8 4a1.8 1.8 0 1 0 0 3.6a1.8 1.8 0 1 0 0-3.6z';

/** A cogwheel without its hole: 20 by 20. */
export const cog =
  'M8.214 3.335L8.592 1.111L11.41 1.111L11.79 3.335L13.45 4.024L15.29 2.718L17.28 4.71L15.98 6.55L16.66 8.214L18.89 8.592L18.89 11.41L16.66 11.79L15.98 13.45L17.28 15.29L15.29 17.28L13.45 15.98L11.79 16.66L11.41 18.89L8.592 18.89L8.214 16.66L6.55 15.98L4.71 17.28L2.718 15.29L4.024 13.45L3.335 11.79L1.111 11.41L1.111 8.592L3.335 8.214L4.024 6.55L2.718 4.71L4.71 2.718L6.55 4.024z';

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

/** 36 by 33. */
export const heart = 'M18 30.5 4.7 17.2A8.7 8.7 0 0 1 17 4.9l1 1 1-1a8.7 8.7 0 0 1 12.3 12.3z';

/** 16.8 by 20. */
export function Bin() {
  return (
    <>
      <Path d="m2.4 4.8.9 12.5a2 2 0 0 0 2 1.85h6.2a2 2 0 0 0 2-1.85l.9-12.5z" />
      <Path d="M.8 4.8h15.2M5.4 4.8v-2a2 2 0 0 1 2-2h2a2 2 0 0 1 2 2v2M6.6 8.9v6M10.2 8.9v6" fill="none" />
    </>
  );
}

/** A telephone handset: 16 by 16. */
export const handset =
  'M3.1 1.6 4.9 1.2q.9-.2 1.3.6l1.1 2.4q.4.8-.3 1.4L5.7 6.7c.8 1.6 2 2.8 3.6 3.6l1.1-1.3q.6-.7 1.4-.3l2.4 1.1q.8.4.6 1.3l-.4 1.8q-.2 1-1.2 1C7 13.9 2.1 9 2.1 2.8q0-1 1-1.2z';

interface PageProps {
  x: number;
  y: number;
  width: number;
  height: number;
  fold: number;
}

/** A page with its upper right corner folded over. */
export function Page({ x, y, width, height, fold }: PageProps) {
  const side = height - fold - 2;
  return (
    <>
      <Path
        d={`M${x + 2} ${y}h${width - fold - 2}l${fold} ${fold}v${side}a2 2 0 0 1-2 2h${4 - width}a2 2 0 0 1-2-2v${4 - height}a2 2 0 0 1 2-2z`}
      />
      <Path d={`M${x + width - fold} ${y}v${fold - 2}a2 2 0 0 0 2 2h${fold - 2}`} fill="none" />
    </>
  );
}

/** A bold letter Q: 14 by 16. */
export const letterQ =
  'M7 .9a6.8 6.8 0 1 1 0 13.6A6.8 6.8 0 1 1 7 .9zM7 3.9a3.8 3.8 0 1 0 0 7.6A3.8 3.8 0 1 0 7 3.9zM7.5 9.7l2.2-2 4.2 4.5-2.2 2z';

/** A mouse pointer, its tip at 0, 0: 11 by 16. */
export const pointer = 'M0 0v13.5l3.3-3 2.2 5.3 2.7-1.1-2.2-5.2 4.7-.2z';
