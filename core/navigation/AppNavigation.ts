import type { ParamsArgument, RouteName } from './Routes';

/**
 * Methods that both a screen's navigation object and `NavigationService` have. Use this type for functions that accept
 * either.
 */
export interface AppNavigation {
  navigate<Name extends RouteName>(name: Name, ...params: ParamsArgument<Name>): void;
  replace<Name extends RouteName>(name: Name, ...params: ParamsArgument<Name>): void;
  goBack(): void;
  readonly currentRouteName: string | undefined;
}
