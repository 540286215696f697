export const documentsDirectory = '/documents'
