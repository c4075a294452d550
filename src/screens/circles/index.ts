export { CoverPhoto } from './CoverPhoto'
export { CroppedPhotoFrame } from './CroppedPhotoFrame'
export { WizardFrame } from './WizardFrame'
export * from './routes'
