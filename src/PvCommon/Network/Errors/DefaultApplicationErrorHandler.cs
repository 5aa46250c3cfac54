using GeneratedCommon.Serialization;

namespace GeneratedCommon.Api;

/// <summary>An error response is four zero bytes, followed by an <see cref="ApplicationError"/>.</summary>
public sealed class DefaultApplicationErrorHandler(ISerializerFactory factory, Func<ConfirmRetryArg, Task<bool>>? confirmRetryAsync)
    : ApplicationErrorHandler(null, null, confirmRetryAsync)
{
    private static readonly byte[] Prefix = new byte[4];

    /// <summary>Writes the body of an error response.</summary>
    public static void Serialize(ApplicationError error, ISerializerFactory factory, Stream stream)
    {
        stream.Write(Prefix);
        factory.Serialize(error, stream);
    }

    /// <inheritdoc cref="Serialize(ApplicationError, ISerializerFactory, Stream)"/>
    public static async Task SerializeAsync(ApplicationError error, ISerializerFactory factory, Stream stream)
    {
        await stream.WriteAsync(Prefix);
        await stream.WriteAsync(factory.SerializeToBytes(error));
    }

    /// <inheritdoc cref="Serialize(ApplicationError, ISerializerFactory, Stream)"/>
    public void Serialize(ApplicationError error, Stream stream) => Serialize(error, factory, stream);

    public override Exception? ToException(byte[]? error) => error is null
        ? null
        : factory.Deserialize<ApplicationError>(new ArraySegment<byte>(error, Prefix.Length, error.Length - Prefix.Length)).ToException();

    public override bool HasError(byte[] response) => response.AsSpan().StartsWith(Prefix);
}
