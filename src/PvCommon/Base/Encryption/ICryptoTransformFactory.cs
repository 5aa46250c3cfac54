using System.Security.Cryptography;

namespace PvCommon.Encryption;

/// <summary>Makes AES transforms from a password. Give each file a salt of its own: the starting vector comes from it too.</summary>
public sealed class ICryptoTransformFactory
{
    private const int LeastSaltLength = 8;

    public static ICryptoTransform CreateAesEncryptor(string password, byte[] saltBytes)
    {
        using var aes = CreateAes(password, saltBytes);
        return aes.CreateEncryptor();
    }

    public static ICryptoTransform CreateAesDecryptor(string password, byte[] saltBytes)
    {
        using var aes = CreateAes(password, saltBytes);
        return aes.CreateDecryptor();
    }

    /// <summary>Sets the cipher's key and starting vector, in the sizes that it has now.</summary>
    public static void GenerateKeyFromPassword(string password, byte[] saltBytes, SymmetricAlgorithm symmetricAlgorithm)
    {
        var keyLength = symmetricAlgorithm.KeySize / 8;
        var bytes = Derive(password, saltBytes, keyLength + symmetricAlgorithm.BlockSize / 8);
        (symmetricAlgorithm.Key, symmetricAlgorithm.IV) = (bytes[..keyLength], bytes[keyLength..]);
    }

    internal static byte[] Derive(string password, ReadOnlySpan<byte> saltBytes, int length) =>
        saltBytes.Length >= LeastSaltLength
            ? Rfc2898DeriveBytes.Pbkdf2(password, saltBytes, 1000, HashAlgorithmName.SHA1, length)
            : throw new ArgumentException($"The salt must have at least {LeastSaltLength} bytes.", nameof(saltBytes));

    private static Aes CreateAes(string password, byte[] saltBytes)
    {
        var aes = Aes.Create();
        (aes.KeySize, aes.Mode, aes.Padding) = (128, CipherMode.CBC, PaddingMode.PKCS7);
        GenerateKeyFromPassword(password, saltBytes, aes);
        return aes;
    }
}
