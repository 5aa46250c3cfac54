namespace PvCommon.Encryption;

/// <summary>Scrambles bytes with a repeating key; doing it twice restores them. It keeps no secret: use AES for that.</summary>
public static class XorEncrypt
{
    /// <summary>The place in the key follows the place in the input array.</summary>
    public static void Encrypt(byte[] inData, int inOffset, int inCount, byte[] key, byte[] outData, int outOffset)
    {
        var period = Math.Max(key.Length, 1);
        for (var i = 0; i < inCount; i++)
        {
            outData[outOffset + i] = (byte)(inData[inOffset + i] ^ key[(inOffset + i) % period]);
        }
    }

    public static void Encrypt(byte[] inData, byte[] key, byte[] outData) => Encrypt(inData, 0, inData.Length, key, outData, 0);

    public static void Encrypt(byte[] inValue, string password, byte[] outValue) => Encrypt(inValue, GetKey(password), outValue);

    internal static byte[] GetKey(string password) => ICryptoTransformFactory.Derive(password, "scramble"u8, 16);
}
