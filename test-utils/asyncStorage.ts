import storageMock from '@react-native-async-storage/async-storage/jest/async-storage-mock'

// The package's own mock lacks the default export that the cloud libraries import.
export default storageMock
