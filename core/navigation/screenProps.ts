import type { RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

/** The same as the interface, in the form that the framework accepts. */
type Params = Pick<ReactNavigation.RootParamList, keyof ReactNavigation.RootParamList>;

/** What a screen is given: `function Login({ navigation, route }: ScreenProps<'Login'>)`. */
export interface ScreenProps<Name extends keyof Params> {
  navigation: NativeStackNavigationProp<Params, Name>;
  route: RouteProp<Params, Name>;
}
