// biome-ignore lint/style/noRestrictedImports: for the version alone.
import { Platform } from 'react-native';

/** For people to send on: no part of it is translated. */
export function formatErrorReport(error: unknown, componentStack?: string | null): string {
  const { name, message, stack } = errorParts(error);
  return [
    '=== [Orvanta App Error Report] ===',
    `Timestamp: ${new Date().toISOString()}`,
    `Platform: android (v${Platform.Version ?? 'unknown'})`,
    `Message: ${name || 'Error'}: ${message || 'Unknown error'}`,
    ...section('JavaScript Stack Trace', stack),
    ...section('React Component Stack', componentStack),
  ].join('\n');
}

/** Anything can be thrown, a text too. */
export function errorParts(error: unknown): Partial<Error> {
  return error instanceof Error ? error : {};
}

function section(title: string, stack: string | null | undefined): string[] {
  return stack ? ['', `--- ${title} ---`, stack.trim()] : [];
}
