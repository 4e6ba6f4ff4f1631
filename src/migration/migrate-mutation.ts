/*
 * Declares the migration request and derives the converters' result types from its variables, so a
 * changed input shape shows up when types are checked.
 */
import { graphql, type VariablesOf } from '@/frame/data/graphql';

export const migrateMutation = graphql(`
  mutation Migrate($data: MigrateInput!) {
    migrate(data: $data) {
      id
    }
  }
`);

type MigrateInput = VariablesOf<typeof migrateMutation>['data'];

export type SoldierVariableData = MigrateInput['soldiers'][number];
export type VacationVariableData = MigrateInput['vacations'][number];
export type VacationScheduleVariableData = MigrateInput['vacationSchedules'][number];
