import path from 'node:path';
import { API, type Checker, type Type } from 'typescript/sync';

type FindType = (path: string, name: string) => Type;

/**
 * Runs `read` with the compiler's view of `ServerFunctions`, to which every contract has added its functions, and with a
 * way to any other type that a file exports.
 */
export function withServerFunctions<Result>(
  read: (checker: Checker, functions: Type, findType: FindType) => Result,
): Result {
  const api = new API();
  try {
    const { checker, program } = api
      .createSnapshot({ openProjects: [path.resolve('tsconfig.json')] })
      .getProjects()[0]!;
    const findType: FindType = (file, name) => {
      const { fileName } = program.getSourceFile(path.resolve(file))!;
      const exported = [...checker.getSymbolOfSourceFile(fileName)!.getExports().values()];
      return checker.getDeclaredTypeOfSymbol(exported.find((symbol) => symbol.name === name)!);
    };
    return read(checker, findType('src/core/server/functions.ts', 'ServerFunctions'), findType);
  } finally {
    api.close();
  }
}
