package tv.lumo.android

import android.util.Base64
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.security.KeyFactory
import java.security.PrivateKey
import java.security.Signature
import java.security.spec.PKCS8EncodedKeySpec

private const val DER_OCTET_STRING = 0x04
private const val DER_SEQUENCE = 0x30

/** What precedes the key in PKCS #8: version 0, and the algorithm rsaEncryption without parameters. */
private val PKCS8_RSA_HEADER = intArrayOf(
  0x02, 0x01, 0x00,
  0x30, 0x0d, 0x06, 0x09, 0x2a, 0x86, 0x48, 0x86, 0xf7, 0x0d, 0x01, 0x01, 0x01, 0x05, 0x00
).map { it.toByte() }.toByteArray()

/** Signs with the system's RSA, off the JavaScript thread. */
class AndroidSigner : Module() {
  override fun definition() = ModuleDefinition {
    Name("AndroidSigner")

    AsyncFunction("sign") { message: String, privateKeyPem: String, algorithm: String ->
      val signature = Signature.getInstance(algorithm)
      signature.initSign(readKey(privateKeyPem))
      signature.update(message.toByteArray(Charsets.UTF_8))
      Base64.encodeToString(signature.sign(), Base64.NO_WRAP)
    }
  }
}

/** The key arrives as PKCS #1, and the key factory reads only PKCS #8. */
private fun readKey(pem: String): PrivateKey {
  val pkcs1 = Base64.decode(pem.lines().filterNot { it.startsWith("-----") }.joinToString(""), Base64.DEFAULT)
  val pkcs8 = encodeDer(DER_SEQUENCE, PKCS8_RSA_HEADER + encodeDer(DER_OCTET_STRING, pkcs1))
  return KeyFactory.getInstance("RSA").generatePrivate(PKCS8EncodedKeySpec(pkcs8))
}

/** For contents of 256 to 65535 bytes, which holds for RSA keys from 512 bits up. */
private fun encodeDer(tag: Int, content: ByteArray): ByteArray =
  byteArrayOf(tag.toByte(), 0x82.toByte(), (content.size shr 8).toByte(), content.size.toByte()) + content
