// Shared packages have to be in place before anything that uses them is read.
import('./browser')
