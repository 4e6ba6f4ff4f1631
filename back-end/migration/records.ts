/** An upload that was taken over, by which the same one is recognised when it arrives again. */
export interface MigrationRecord {
  userId: number;
  /** Of everything that was sent. */
  hash: string;
  soldierIds: number[];
}

export interface MigrationData {
  migrations: MigrationRecord[];
}
