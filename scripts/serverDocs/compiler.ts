import path from 'node:path';
import { API, type Checker, type Type } from 'typescript/sync';

/** Runs `read` with the compiler's view of `ServerFunctions`, to which every contract has added its functions. */
export function withServerFunctions<Result>(read: (checker: Checker, functions: Type) => Result): Result {
  const api = new API();
  try {
    const { checker, program } = api
      .createSnapshot({ openProjects: [path.resolve('tsconfig.json')] })
      .getProjects()[0]!;
    const file = program.getSourceFile(path.resolve('src/core/server/functions.ts'))!;
    const functions = [...checker.getSymbolOfSourceFile(file.fileName)!.getExports().values()].find(
      ({ name }) => name === 'ServerFunctions',
    )!;
    return read(checker, checker.getDeclaredTypeOfSymbol(functions));
  } finally {
    api.close();
  }
}
