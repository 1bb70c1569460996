interface Point {
  x: number;
  y: number;
}

/** Draws one line after the other, in the notation of SVG, and shows how far it has come. */
export function createPen(show: (line: string) => void) {
  let line = '';
  const draw = (more: string) => show((line += more));
  const at = ({ x, y }: Point) => `${x.toFixed(1)} ${y.toFixed(1)}`;
  return {
    // A line to where it begins, so that a dot can be seen.
    put: (point: Point) => draw(`M${at(point)}L${at(point)}`),
    move: (point: Point) => draw(`L${at(point)}`),
    /** Gives the finished line. */
    lift() {
      const drawn = line;
      show((line = ''));
      return drawn;
    },
  };
}
