import storageMock from '@react-native-async-storage/async-storage/jest/async-storage-mock'

// The package's own mock has no default export, which the cloud libraries ask for.
export default storageMock
