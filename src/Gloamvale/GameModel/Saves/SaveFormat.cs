using System.Security.Cryptography;
using System.Text;
using GeneratedCommon.Serialization;

namespace Pelvane.Gloamvale.Game;

/// <summary>Turns a record into the bytes of a save file and back.</summary>
/// <remarks>
/// The record is followed by zeros up to a full block, by the hash of all that and of the name of the record's type, and the
/// whole is enciphered. So no file is taken for one of another kind, and none can be read once its type has another name.
/// </remarks>
public sealed class SaveFormat(ISerializerFactory serializer, SaveCipherSettings settings)
{
    private const string NotReadable = "Invalid Storage Data. ";

    private readonly AesCryptography? _cipher = settings.AesKey == "" ? null : new(settings);

    public byte[] Serialize<T>(T? record) => Seal<T>(Pack(record));

    /// <exception cref="NewerDataException">The data are whole, but this version doesn't know all that they hold.</exception>
    /// <exception cref="FormatException">The data are damaged, or a record of another kind.</exception>
    public T? Deserialize<T>(byte[] data)
    {
        var content = Open<T>(data, out var isOld);
        T? record;
        try
        {
            record = serializer.DeserializeFromBytes<T>(content);
        }
        catch (Exception exception)
        {
            throw isOld
                ? new FormatException(NotReadable, exception)
                : new NewerDataException("The data were saved by a newer version of the game. Update the game to go on with them.", exception);
        }

        // Other records may fit the fields by chance, but have no version there.
        var isOther = isOld && record is SyncResult { DataVersionInternal: null } or Backup { SyncResult.DataVersionInternal: null };
        return isOther ? throw new FormatException(NotReadable) : record;
    }

    /// <summary>The quick half of <see cref="Serialize"/>, after which the record may change.</summary>
    internal byte[] Pack(object? record) => serializer.SerializeToBytes(record);

    /// <summary>The slow half, for any thread.</summary>
    internal byte[] Seal<T>(byte[] data)
    {
        var length = (data.Length + AesCryptography.BlockLength - 1) / AesCryptography.BlockLength * AesCryptography.BlockLength;
        var content = new byte[length + SHA256.HashSizeInBytes];
        data.CopyTo(content, 0);
        Hash(content.AsSpan(0, length), typeof(T).Name).CopyTo(content, length);
        return _cipher?.Encrypt(content) ?? content;
    }

    private static byte[] Hash(ReadOnlySpan<byte> record, string kind) => SHA256.HashData([.. record, .. Encoding.UTF8.GetBytes(kind)]);

    /// <param name="data">The whole file.</param>
    /// <param name="isOld">Whether the file is from before the seals told the kind.</param>
    private ArraySegment<byte> Open<T>(byte[] data, out bool isOld)
    {
        if (data.Length > SHA256.HashSizeInBytes && data.Length % AesCryptography.BlockLength == 0)
        {
            var content = _cipher?.Decrypt(data) ?? data;
            var length = content.Length - SHA256.HashSizeInBytes;
            var (record, seal) = (content[..length], content[length..]);
            isOld = seal.SequenceEqual(Hash(record, kind: ""));
            if (isOld || seal.SequenceEqual(Hash(record, typeof(T).Name)))
            {
                return new(content, 0, length);
            }
        }

        throw new FormatException(NotReadable);
    }
}
