using System.Text;
using Org.BouncyCastle.Crypto.Engines;
using Org.BouncyCastle.Crypto.Modes;
using Org.BouncyCastle.Crypto.Parameters;

namespace Pelvane.Gloamvale.Game;

/// <summary>Rijndael with blocks of 256 bits, chained. In spite of the name it isn't AES, whose blocks are half as long.</summary>
public sealed class AesCryptography(SaveCipherSettings settings)
{
    /// <summary>In bits.</summary>
    public const int BlockSize = 256;

    /// <summary>In bytes.</summary>
    internal const int BlockLength = BlockSize / 8;

    private readonly ParametersWithIV _parameters = new(
        new KeyParameter(Encoding.UTF8.GetBytes(settings.AesKey)),
        Encoding.UTF8.GetBytes(settings.AesInitVector));

    /// <summary>Fills the last block with zeros.</summary>
    public byte[] Encrypt(byte[] data)
    {
        var blocks = new byte[(data.Length + BlockLength - 1) / BlockLength * BlockLength];
        data.CopyTo(blocks, 0);
        return Process(blocks, forEncryption: true);
    }

    /// <summary>Leaves the zeros at the end.</summary>
    public byte[] Decrypt(byte[] data) => Process(data, forEncryption: false);

    /// <summary>Gives Base64.</summary>
    public string Encrypt(string text) => Convert.ToBase64String(Encrypt(Encoding.UTF8.GetBytes(text)));

    /// <summary>Takes Base64, and leaves the zeros at the end.</summary>
    public string Decrypt(string base64) => Encoding.UTF8.GetString(Decrypt(Convert.FromBase64String(base64)));

    private byte[] Process(byte[] data, bool forEncryption)
    {
        var cipher = new CbcBlockCipher(new RijndaelEngine(BlockSize));
        cipher.Init(forEncryption, _parameters);
        var result = new byte[data.Length];
        for (var i = 0; i < data.Length; i += BlockLength)
        {
            cipher.ProcessBlock(data, i, result, i);
        }

        return result;
    }
}
