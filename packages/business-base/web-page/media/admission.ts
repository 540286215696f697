export type LongPressOptions = {
  enabled?: boolean
  /** In milliseconds. */
  longPressDelay?: number
  /** Expressions with "*" as a wildcard, found anywhere in the address. None: every page. */
  allowedUrlPatterns?: string[]
  currentUrl?: string
}

function matches(pattern: string, address: string) {
  try {
    return pattern !== '' && new RegExp(pattern.replace(/\*/g, '.*')).test(address)
  } catch {
    return false
  }
}

/** Whether the page is watched for long presses. It grants nothing: what a page may ask for goes by its origin. */
export const isAdmitted = ({enabled = true, allowedUrlPatterns = [], currentUrl = ''}: LongPressOptions) =>
  enabled && (!allowedUrlPatterns.length || allowedUrlPatterns.some(pattern => matches(pattern, currentUrl)))
