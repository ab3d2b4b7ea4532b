/** What the customer typed is a pattern, in any mix of cases; a text that is no valid pattern is taken as it stands. */
export function matches(typed: string, description: string, value: string): boolean {
  const pattern = patternOf(typed)
  return pattern.test(description) || pattern.test(value)
}

function patternOf(typed: string): RegExp {
  try {
    return new RegExp(typed, 'i')
  } catch {
    return new RegExp(typed.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'), 'i')
  }
}
