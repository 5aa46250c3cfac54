using System.Text;

namespace GeneratedCommon.Serialization;

/// <summary>Turns values into bytes, text and streams and back, in whichever format the factory stands for.</summary>
public static class SerializerExtensions
{
    private static readonly UTF8Encoding Utf8 = new(encoderShouldEmitUTF8Identifier: false);

    public static void Serialize(this ISerializerFactory factory, object? value, Stream stream)
    {
        using var serializer = factory.GetSerializer();
        serializer.Serialize(value);
        stream.Write(serializer.Full);
    }

    /// <summary>The value's bytes; those that it keeps itself, where it does.</summary>
    public static byte[] SerializeToBytes(this ISerializerFactory factory, object? value, bool indent = false)
    {
        var cache = value as ICachedSerializable;
        if (cache is { IsCached: true, SerializedData: { } cached })
        {
            return cached;
        }

        using var serializer = factory.GetSerializer(indent);
        serializer.Serialize(value);
        var data = serializer.Full.ToArray();
        if (cache is not null)
        {
            cache.SerializedData = data;
            cache.IsCached = true;
        }

        return data;
    }

    public static string? SerializeToString(this ISerializerFactory factory, object? value, bool indent = false) =>
        value is null ? null : Utf8.GetString(factory.SerializeToBytes(value, indent));

    public static object? Deserialize(this ISerializerFactory factory, Type type, ArraySegment<byte> data)
    {
        using var deserializer = factory.GetDeserializer(data);
        return deserializer.Deserialize(type);
    }

    public static object? Deserialize(this ISerializerFactory factory, Type type, byte[]? data) =>
        data is null ? null : factory.Deserialize(type, new ArraySegment<byte>(data));

    public static object? Deserialize(this ISerializerFactory factory, Type type, Stream stream) => factory.Deserialize(type, stream.ReadToEnd());

    /// <summary>The value; the empty value of <typeparamref name="T"/> where the data hold none.</summary>
    public static T? Deserialize<T>(this ISerializerFactory factory, ArraySegment<byte> data) =>
        factory.Deserialize(typeof(T), data) is { } value ? (T)value : default;

    /// <inheritdoc cref="Deserialize{T}(ISerializerFactory, ArraySegment{byte})"/>
    public static T? Deserialize<T>(this ISerializerFactory factory, byte[] data) => factory.Deserialize<T>(new ArraySegment<byte>(data));

    /// <inheritdoc cref="Deserialize{T}(ISerializerFactory, ArraySegment{byte})"/>
    public static T? Deserialize<T>(this ISerializerFactory factory, Stream stream) => factory.Deserialize<T>(stream.ReadToEnd());

    public static async Task<object?> DeserializeAsync(this ISerializerFactory factory, Type type, Stream stream) =>
        factory.Deserialize(type, await stream.ReadToEndAsync().ConfigureAwait(false));

    /// <inheritdoc cref="Deserialize{T}(ISerializerFactory, ArraySegment{byte})"/>
    public static async Task<T?> DeserializeAsync<T>(this ISerializerFactory factory, Stream stream) =>
        factory.Deserialize<T>(await stream.ReadToEndAsync().ConfigureAwait(false));

    public static object? DeserializeFromBytes(this ISerializerFactory factory, byte[]? data, Type type) => factory.Deserialize(type, data);

    public static object? DeserializeFromBytes(this ISerializerFactory factory, ArraySegment<byte> data, Type type) => factory.Deserialize(type, data);

    /// <summary>The value; data without one are an error where <typeparamref name="T"/> can't be null.</summary>
    public static T? DeserializeFromBytes<T>(this ISerializerFactory factory, byte[]? data) => (T?)factory.DeserializeFromBytes(data, typeof(T));

    /// <inheritdoc cref="DeserializeFromBytes{T}(ISerializerFactory, byte[])"/>
    public static T? DeserializeFromBytes<T>(this ISerializerFactory factory, ArraySegment<byte> data) =>
        (T?)factory.DeserializeFromBytes(data, typeof(T));

    public static object? DeserializeFromString(this ISerializerFactory factory, string? data, Type type) =>
        data is null ? null : factory.DeserializeFromBytes(Utf8.GetBytes(data), type);

    public static T? DeserializeFromString<T>(this ISerializerFactory factory, string? data) =>
        data is null ? default : factory.DeserializeFromBytes<T>(Utf8.GetBytes(data));
}
