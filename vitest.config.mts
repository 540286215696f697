import {defineConfig} from 'vitest/config'

export default defineConfig({
  resolve: {
    alias: [{find: /^react-native$/, replacement: 'react-native-web'}],
    extensions: ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.js', '.json'],
  },
  define: {__DEV__: 'true'},
  test: {
    include: ['{src,packages,remotes,backend,simulator,scripts}/**/*.test.{ts,tsx}'],
    environment: 'jsdom',
    server: {deps: {inline: [/react-native/, /@react-navigation/]}},
  },
})
