/*
 * Checks the AES transforms against a fixed cipher text and the XOR transform against its key
 * sequence. The inputs are zero bytes, so XOR output shows the key bytes themselves, and the place
 * where the key starts can be read off directly.
 */
using PvCommon.Encryption;

namespace PvCommon.Tests.Base.Encryption;

public class TransformTests
{
    [Fact]
    public void AesTakesKeyAndVectorFromPasswordAndSalt()
    {
        var salt = "12345678"u8.ToArray();
        using var encryptor = ICryptoTransformFactory.CreateAesEncryptor("secret", salt);
        using var decryptor = ICryptoTransformFactory.CreateAesDecryptor("secret", salt);
        // One full block gives 32 bytes, since the padding adds a block of its own.
        var cipher = encryptor.TransformFinalBlock(new byte[16], 0, 16);

        Assert.Equal("20ab993c362437d0866dc591601775ec8b4b796d7f92f72882dd02928f2897ea", Convert.ToHexStringLower(cipher));
        Assert.Equal(new byte[16], decryptor.TransformFinalBlock(cipher, 0, cipher.Length));
        // Eight salt bytes are accepted, seven are refused.
        Assert.Throws<ArgumentException>(() => ICryptoTransformFactory.CreateAesEncryptor("secret", salt[1..]));
    }

    [Fact]
    public void TheXorKeyFollowsThePlaceInTheInput()
    {
        var output = new byte[20];
        // Reading starts at input index 1, so the key starts at its second byte: 2, 3, then round
        // to 1. The fourth output byte stays untouched.
        XorEncrypt.Encrypt(new byte[4], 1, 3, [1, 2, 3], output, 0);
        Assert.Equal([2, 3, 1, 0], output[..4]);

        XorEncrypt.Encrypt(new byte[20], "secret", output);
        // Transforming only bytes 10 to 19 must equal the tail of the whole, as the key follows
        // the input offset.
        Assert.Equal(output[10..], new XorTransform("secret").TransformFinalBlock(new byte[20], 10, 10));
        Assert.NotEqual(output[10..], new XorTransform("other").TransformFinalBlock(new byte[20], 10, 10));
    }
}
