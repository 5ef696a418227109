package tv.lumo.android

import android.os.Build
import org.junit.Assert.assertEquals
import org.junit.Assert.assertFalse
import org.junit.Test
import org.junit.runner.RunWith
import org.robolectric.RobolectricTestRunner

@RunWith(RobolectricTestRunner::class)
class AndroidIdentityTest {
  @Test
  fun `a Wi-Fi address that Android makes up for a network doesn't identify the box`() {
    assertEquals(Build.VERSION.SDK_INT >= 29, isRandom(byteArrayOf(0xDA.toByte(), 0x11, 0, 0, 0, 1)))
    assertFalse(isRandom(byteArrayOf(0x9C.toByte(), 0x11, 0, 0, 0, 1)))
  }
}
