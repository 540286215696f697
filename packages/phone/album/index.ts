import {CameraRoll} from '@react-native-camera-roll/camera-roll'
import type {SaveToAlbum} from './types'

export const saveToAlbum: SaveToAlbum = async file => CameraRoll.saveAsset(file, {type: 'photo'})
