using System.Buffers.Binary;
using System.Security.Cryptography;

namespace PvCommon.Encryption;

/// <summary>Enciphers and deciphers with AES in counter mode, so that any byte can be read without those before it.</summary>
/// <remarks>
/// Every file needs a salt of its own: two files under one password and salt give each other away. Neither a wrong
/// password nor a changed file is noticed.
/// </remarks>
/// <param name="baseStream">Holds the enciphered bytes; it is disposed with this stream.</param>
/// <param name="encryptor">From <see cref="CreateEncryptor"/>, for both directions; it is disposed with this stream.</param>
public sealed class SeekableAesStream(Stream baseStream, ICryptoTransform encryptor) : Stream
{
    public override bool CanRead => baseStream.CanRead;

    public override bool CanSeek => baseStream.CanSeek;

    public override bool CanWrite => baseStream.CanWrite;

    public override long Length => baseStream.Length;

    public override long Position
    {
        get => baseStream.Position;
        set => baseStream.Position = value;
    }

    public static ICryptoTransform CreateEncryptor(string password, byte[] saltBytes)
    {
        using var aes = Aes.Create();
        (aes.KeySize, aes.Mode, aes.Padding) = (128, CipherMode.ECB, PaddingMode.None);
        ICryptoTransformFactory.GenerateKeyFromPassword(password, saltBytes, aes);
        return aes.CreateEncryptor();
    }

    public override void Flush() => baseStream.Flush();

    public override long Seek(long offset, SeekOrigin origin) => baseStream.Seek(offset, origin);

    public override void SetLength(long value) => baseStream.SetLength(value);

    public override int Read(byte[] buffer, int offset, int count)
    {
        var position = Position;
        var read = baseStream.Read(buffer, offset, count);
        ApplyKeyStream(buffer.AsSpan(offset, read), position);
        return read;
    }

    public override void Write(byte[] buffer, int offset, int count)
    {
        var copy = buffer.AsSpan(offset, count).ToArray();
        ApplyKeyStream(copy, Position);
        baseStream.Write(copy);
    }

    protected override void Dispose(bool disposing)
    {
        if (disposing)
        {
            encryptor.Dispose();
            baseStream.Dispose();
        }

        base.Dispose(disposing);
    }

    private void ApplyKeyStream(Span<byte> data, long position)
    {
        var size = encryptor.InputBlockSize;
        var (counter, key) = (new byte[size], new byte[size]);
        for (var i = 0; i < data.Length; i++)
        {
            var (block, place) = Math.DivRem(position + i, size);
            if (i == 0 || place == 0)
            {
                BinaryPrimitives.WriteInt64LittleEndian(counter, block + 1);
                encryptor.TransformBlock(counter, 0, size, key, 0);
            }

            data[i] ^= key[place];
        }
    }
}
