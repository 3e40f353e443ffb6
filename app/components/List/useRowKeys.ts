import { useMemo } from 'react';

/** A row keeps its key when others come or go above it. The same record can stand in a list more than once. */
export const useRowKeys = <Row>(rows: readonly Row[] | null | undefined, keyOf?: (row: Row, index: number) => string) =>
  useMemo(() => {
    if (!keyOf) return undefined;
    const counts = new Map<string, number>();
    const keys = rows?.map((row, index) => {
      const key = String(keyOf(row, index));
      const count = counts.get(key) ?? 0;
      counts.set(key, count + 1);
      return count ? `${key} ${count}` : key;
    });
    return (_: Row, index: number) => keys![index];
  }, [rows, keyOf]);
