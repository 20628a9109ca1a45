import { type DimensionValue, useColorScheme, View } from 'react-native';

type BaseSkeletonProps = {
  width?: DimensionValue;
  height?: DimensionValue;
  radius?: number;
  shouldAddMargin?: boolean;
};

/** Grey by the system's scheme: placeholders are also drawn where no theme has loaded yet. */
function useShape({
  width = 32,
  height = 32,
  radius = 8,
  shouldAddMargin = true,
}: BaseSkeletonProps) {
  const backgroundColor = useColorScheme() === 'dark' ? 'rgb(51, 51, 51)' : 'rgb(235, 235, 235)';
  const margin = shouldAddMargin ? 8 : 0;
  return {
    width,
    height,
    backgroundColor,
    borderRadius: radius,
    marginRight: margin,
    marginBottom: margin,
  };
}

export const BaseSkeleton = (props: BaseSkeletonProps) => (
  <View testID="skeleton" style={useShape(props)} />
);

type SkeletonProps = Omit<BaseSkeletonProps, 'radius'> & { borderRadius?: number };
type SizedSkeletonProps = SkeletonProps & { size?: number };

export function SkeletonRow({
  width = 200,
  height = 14,
  borderRadius = 4,
  ...margin
}: SkeletonProps) {
  return (
    <View testID="skeleton" style={useShape({ ...margin, width, height, radius: borderRadius })} />
  );
}

export function SkeletonShape({
  size = 40,
  width = size,
  height = size,
  borderRadius = 5,
  ...margin
}: SizedSkeletonProps) {
  return (
    <View testID="skeleton" style={useShape({ ...margin, width, height, radius: borderRadius })} />
  );
}

export function SkeletonSquare(props: Omit<SizedSkeletonProps, 'borderRadius'>) {
  return <SkeletonShape {...props} borderRadius={0} />;
}

export const Skeleton = { Row: SkeletonRow, Square: SkeletonSquare, Shape: SkeletonShape };
