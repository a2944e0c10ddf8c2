// The dresses that the magic globe gives Tivvy, as she wears them. Number 1 is the one she came in.
import { anchored, numbered, spots } from '../../places.ts';
import { gown } from '../../shapes/gowns.ts';

/** Size, scale on her, and where the corner lies from the middle of her chest. */
const sizes: readonly (readonly [width: number, height: number, scale: number, x: number, y: number])[] = spots(
  '237 235 0.686 -82 -40, 237 235 0.67 -80 -40, 238 244 0.67 -80 -46, 237 235 0.67 -80 -40, 236 235 0.67 -80 -40, 236 216 0.67 -80 -27, 236 243 0.67 -80 -45, 238 245 0.67 -81 -46',
);

export default numbered('_237', sizes, ([width, height, scale, x, y], index) =>
  anchored(width, height, [-x / scale, -y / scale], scale * 0.99, gown(index + 2)),
);
