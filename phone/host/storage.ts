/*
 * Backs the app's SQLite and secret modules with one in-memory database and one map. Both belong
 * to the createStorage call, so each NativeDatabase made from it sees the same tables. A statement
 * is prepared through a database, then run, and only then are its rows read.
 */
import { DatabaseSync, type SQLInputValue, type StatementSync } from 'node:sqlite';

/** What the app keeps: a real database, and the phone's safe for secrets. */
export function createStorage() {
  const database = new DatabaseSync(':memory:');
  const secrets = new Map<string, string>();

  class NativeStatement {
    private statement?: StatementSync;
    private rows: unknown[] = [];

    prepare(sql: string) {
      this.statement = database.prepare(sql, { returnArrays: true });
    }

    async runAsync(_database: object, values: Record<string, SQLInputValue>) {
      // All rows are fetched here at once, and the values are bound in the order of the object's
      // keys.
      this.rows = this.statement?.all(...Object.values(values)) ?? [];
      // The first row leaves the list here: of three rows, stepAsync gives the second, and
      // getAllAsync after it the third alone.
      return { lastInsertRowId: 0, changes: 0, firstRowValues: this.rows.shift() ?? [] };
    }

    async stepAsync() {
      return this.rows.shift();
    }

    async getAllAsync() {
      return this.rows;
    }

    async getColumnNamesAsync() {
      return this.statement?.columns().map(({ name }) => name);
    }

    async resetAsync() {}
    async finalizeAsync() {}
  }

  class NativeDatabase {
    async initAsync() {}

    async execAsync(sql: string) {
      database.exec(sql);
    }

    async prepareAsync(statement: NativeStatement, sql: string) {
      statement.prepare(sql);
    }
  }

  const ExpoSQLite = { NativeDatabase, NativeStatement, defaultDatabaseDirectory: '/data' };
  const ExpoSecureStore = {
    getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
    setValueWithKeyAsync: async (value: string, key: string) => void secrets.set(key, value),
    deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
  };
  return { secrets, modules: { ExpoSQLite, ExpoSecureStore } };
}
