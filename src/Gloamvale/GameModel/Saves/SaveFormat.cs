using System.Security.Cryptography;
using GeneratedCommon.Serialization;

namespace Pelvane.Gloamvale.Game;

/// <summary>Turns a record into the bytes of a save file and back.</summary>
/// <remarks>The record is followed by zeros up to a full block, by the hash of all that, and the whole is enciphered.</remarks>
public sealed class SaveFormat(ISerializerFactory serializer, SaveCipherSettings settings)
{
    private readonly AesCryptography? _cipher = settings.AesKey == "" ? null : new(settings);

    public byte[] Serialize(object? record) => Seal(Pack(record));

    /// <exception cref="NewerDataException">The data are whole, but this version doesn't know all that they hold.</exception>
    /// <exception cref="FormatException">The data are damaged.</exception>
    public T? Deserialize<T>(byte[] data)
    {
        var content = Open(data);
        try
        {
            return serializer.DeserializeFromBytes<T>(content);
        }
        catch (Exception exception)
        {
            throw new NewerDataException("The data were saved by a newer version of the game. Update the game to go on with them.", exception);
        }
    }

    /// <summary>The quick half of <see cref="Serialize"/>, after which the record may change.</summary>
    internal byte[] Pack(object? record) => serializer.SerializeToBytes(record);

    /// <summary>The slow half, for any thread.</summary>
    internal byte[] Seal(byte[] data)
    {
        var length = (data.Length + AesCryptography.BlockLength - 1) / AesCryptography.BlockLength * AesCryptography.BlockLength;
        var content = new byte[length + SHA256.HashSizeInBytes];
        data.CopyTo(content, 0);
        SHA256.HashData(content.AsSpan(0, length), content.AsSpan(length));
        return _cipher?.Encrypt(content) ?? content;
    }

    private ArraySegment<byte> Open(byte[] data)
    {
        if (data.Length > SHA256.HashSizeInBytes && data.Length % AesCryptography.BlockLength == 0)
        {
            var content = _cipher?.Decrypt(data) ?? data;
            var length = content.Length - SHA256.HashSizeInBytes;
            if (SHA256.HashData(content.AsSpan(0, length)).AsSpan().SequenceEqual(content.AsSpan(length)))
            {
                return new(content, 0, length);
            }
        }

        throw new FormatException("Invalid Storage Data. ");
    }
}
