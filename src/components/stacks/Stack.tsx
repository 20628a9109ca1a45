import {
  Children,
  Fragment,
  isValidElement,
  type PropsWithChildren,
  type ReactElement,
  type ReactNode,
} from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

type StackLayout = Pick<
  ViewStyle,
  'flex' | 'alignItems' | 'justifyContent' | 'marginTop' | 'marginBottom'
>;

export type StackProps = StackLayout & {
  children?: ReactNode;
  /** Placed between each two neighbours. */
  spacer?: ReactElement;
  style?: StyleProp<ViewStyle>;
};

/**
 * The children that will be drawn, in order: absent ones left out, fragments replaced by what they
 * hold. Keys follow the original places, so a child keeps its state when a sibling comes or goes.
 */
function presentChildren(children: ReactNode): ReactNode[] {
  const unwrap = (child: ReactNode) =>
    isValidElement<PropsWithChildren>(child) && child.type === Fragment
      ? child.props.children
      : child;
  return Children.map(children, unwrap) ?? [];
}

export function Stack({ children, spacer, style, ...layout }: StackProps) {
  const given = Object.entries(layout).filter(([, value]) => value !== undefined);
  return (
    <View style={[style, Object.fromEntries(given)]}>
      {presentChildren(children).map((child, index) => (
        <Fragment key={isValidElement(child) ? child.key : index}>
          {index > 0 && spacer}
          {child}
        </Fragment>
      ))}
    </View>
  );
}
