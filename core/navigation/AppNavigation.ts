import type { ParamsArgument, RouteName } from './Routes';

/** What a screen's navigation object and `NavigationService` share, for code that is handed either. */
export interface AppNavigation {
  navigate<Name extends RouteName>(name: Name, ...params: ParamsArgument<Name>): void;
  replace<Name extends RouteName>(name: Name, ...params: ParamsArgument<Name>): void;
  goBack(): void;
  readonly currentRouteName: string | undefined;
}
