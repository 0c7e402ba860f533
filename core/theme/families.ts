import { appColors } from './colors';
import { isNarrowPhone } from './dimensions';
import { spacing } from './spacing';

/**
 * The entries of `globalStyles` that follow a pattern. Their names are put together here and typed
 * with the same pattern, so a misspelt one fails the type check.
 */

type SizeCode = 'L' | '' | 'SM' | 'XS';
type SideCode = 'All' | 'H' | 'V';
type CornerCode = 'TL' | 'TR' | 'BL' | 'BR';

const sizes: Record<SizeCode, number> = {
  L: spacing.L,
  '': spacing.M,
  SM: spacing.SM,
  XS: spacing.XS,
};

const table = <Name extends string, Style>(entries: [Name, Style][]) =>
  Object.fromEntries(entries) as Record<Name, Style>;

const keys = <Key extends string>(record: Record<Key, unknown>) => Object.keys(record) as Key[];

function spacingFamily<Kind extends 'padding' | 'margin'>(kind: Kind) {
  const sides: Record<SideCode, string> = { All: '', H: 'Horizontal', V: 'Vertical' };
  type Property = Kind | `${Kind}Horizontal` | `${Kind}Vertical`;
  return table(
    keys(sizes).flatMap((size) =>
      keys(sides).map((side): [`${Kind}${SizeCode}${SideCode}`, { [P in Property]?: number }] => [
        `${kind}${size}${side}`,
        { [`${kind}${sides[side]}`]: sizes[size] } as { [P in Property]?: number },
      ]),
    ),
  );
}

export const spacingStyles = { ...spacingFamily('padding'), ...spacingFamily('margin') };

type CornerRadius = 30 | 24 | 20 | 16 | 12 | 10 | 8;
type FullRadius = 48 | 44 | 40 | 36 | CornerRadius;

const cornerRadii: CornerRadius[] = [30, 24, 20, 16, 12, 10, 8];
const fullRadii: FullRadius[] = [48, 44, 40, 36, ...cornerRadii];
const cornerProperties = {
  TL: 'borderTopLeftRadius',
  TR: 'borderTopRightRadius',
  BL: 'borderBottomLeftRadius',
  BR: 'borderBottomRightRadius',
} as const;

/** The content is clipped to the rounded shape. */
interface RadiusStyle {
  overflow: 'hidden';
  borderRadius?: number;
  borderTopLeftRadius?: number;
  borderTopRightRadius?: number;
  borderBottomLeftRadius?: number;
  borderBottomRightRadius?: number;
}

export const radiusStyles = {
  ...table(
    fullRadii.map((radius): [`bordrRadius${FullRadius}`, RadiusStyle] => [
      `bordrRadius${radius}`,
      { borderRadius: radius, overflow: 'hidden' },
    ]),
  ),
  ...table(
    keys(cornerProperties).flatMap((corner) =>
      cornerRadii.map((radius): [`bordr${CornerCode}Radius${CornerRadius}`, RadiusStyle] => [
        `bordr${corner}Radius${radius}`,
        { [cornerProperties[corner]]: radius, overflow: 'hidden' },
      ]),
    ),
  ),
};

export const borderStyles = {
  bordrWidthAll: { borderWidth: 1, borderColor: appColors.borderColor },
  bordrTWidth: { borderTopWidth: 1, borderColor: appColors.borderColor },
  bordrRWidth: { borderRightWidth: 1, borderColor: appColors.borderColor },
  bordrBWidth: { borderBottomWidth: 1, borderColor: appColors.borderColor },
  bordrLWidth: { borderLeftWidth: 1, borderColor: appColors.borderColor },
} as const;

const square = (side: number) => ({ width: side, height: side });
const squareByPhone = (narrow: number, usual: number) => square(isNarrowPhone ? narrow : usual);

export const iconStyles = {
  icon120: square(120),
  icon100: square(100),
  icon80: square(80),
  icon64: square(64),
  icon60: square(60),
  icon56: square(56),
  icon50: square(50),
  icon48: square(48),
  icon44: square(44),
  icon40: square(40),
  icon36: square(36),
  icon30: square(30),
  icon24: square(24),
  icon20: square(20),
  icon16: square(16),
  icon12: square(12),
  icon10: square(10),
  // The two numbers are the narrow phone's side and the usual one, not width and height.
  icon44x48: squareByPhone(44, 48),
  icon40x44: squareByPhone(40, 44),
  icon36x40: squareByPhone(36, 40),
  icon30x36: squareByPhone(30, 36),
  icon24x30: squareByPhone(24, 30),
  icon20x24: squareByPhone(20, 24),
  icon16x20: squareByPhone(16, 20),
};

interface PositionStyle {
  position: 'absolute';
  zIndex: number;
  top?: number;
  right?: number;
  bottom?: number;
  left?: number;
}

const cornerEdges = {
  TL: ['top', 'left'],
  TR: ['top', 'right'],
  BR: ['bottom', 'right'],
  BL: ['bottom', 'left'],
} as const;
const positionSizes: Record<SizeCode | '0', number> = { ...sizes, '0': 0 };
const above: PositionStyle = { position: 'absolute', zIndex: 999 };

export const positionStyles = {
  positionAbsZIndex: above,
  ...table(
    keys(cornerEdges).flatMap((corner) =>
      keys(positionSizes).map((size): [`position${CornerCode}${SizeCode | '0'}`, PositionStyle] => {
        const [vertical, horizontal] = cornerEdges[corner];
        const distance = positionSizes[size];
        return [
          `position${corner}${size}`,
          { ...above, [vertical]: distance, [horizontal]: distance },
        ];
      }),
    ),
  ),
};
