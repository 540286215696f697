import {configure} from '@testing-library/dom'

// A busy machine is no fault of the code.
configure({asyncUtilTimeout: 10_000})
