// Remote applications find these by name from the start. Their code is fetched when one is first drawn.
import './globals'
