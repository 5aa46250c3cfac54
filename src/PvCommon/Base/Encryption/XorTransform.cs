using System.Security.Cryptography;

namespace PvCommon.Encryption;

/// <summary><see cref="XorEncrypt"/> as a transform. It has no blocks, so a <see cref="CryptoStream"/> can't use it.</summary>
public sealed class XorTransform(string password) : ICryptoTransform
{
    private readonly byte[] _key = XorEncrypt.GetKey(password);

    public bool CanReuseTransform => true;

    public bool CanTransformMultipleBlocks => true;

    public int InputBlockSize => throw new NotSupportedException("This transform has no blocks.");

    public int OutputBlockSize => InputBlockSize;

    public int TransformBlock(byte[] inputBuffer, int inputOffset, int inputCount, byte[] outputBuffer, int outputOffset)
    {
        XorEncrypt.Encrypt(inputBuffer, inputOffset, inputCount, _key, outputBuffer, outputOffset);
        return inputCount;
    }

    public byte[] TransformFinalBlock(byte[] inputBuffer, int inputOffset, int inputCount)
    {
        var output = new byte[inputCount];
        TransformBlock(inputBuffer, inputOffset, inputCount, output, 0);
        return output;
    }

    public void Dispose()
    {
    }
}
