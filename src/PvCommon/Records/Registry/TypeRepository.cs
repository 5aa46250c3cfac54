using System.Collections.Concurrent;
using System.Runtime.CompilerServices;

namespace GeneratedCommon.Reflection;

/// <summary>The process-wide table from a type to its description.</summary>
/// <remarks>Records register themselves in their static constructors; arrays, enumerations and the like are described when first asked for.</remarks>
public static class TypeRepository
{
    private static readonly ConcurrentDictionary<Type, RecordTypeInfo> Table =
        new(BuiltIn().Select(info => KeyValuePair.Create(info.Type, info)), default(TypeEqualityComparer));

    /// <summary>Adds a description; the first one for a type stays.</summary>
    public static void Register(Type type, RecordTypeInfo info) => Table.TryAdd(type, info);

    /// <summary>The description of a type; a collection is described as the array of its elements.</summary>
    public static RecordTypeInfo Get(Type type)
    {
        if (TryGet(type, out var info))
        {
            return info;
        }

        var sequence = IsSequence(type) ? type : type.GetInterfaces().FirstOrDefault(IsSequence);
        return sequence is null
            ? throw new ArgumentException($"type {type.FullName} not found")
            : Get(sequence.GetGenericArguments()[0].MakeArrayType());
    }

    public static bool TryGet(Type type, [System.Diagnostics.CodeAnalysis.NotNullWhen(true)] out RecordTypeInfo? info)
    {
        if (Table.TryGetValue(type, out info))
        {
            return true;
        }

        if (GetCompoundType(type) is { } compound)
        {
            info = Table.GetOrAdd(type, compound);
            return true;
        }

        info = FindPureType(type);
        return info is not null;
    }

    /// <summary>The first loaded type with this simple name.</summary>
    /// <remarks>For development tools only: stored data must never choose a type.</remarks>
    public static Type? FindType(string name) =>
        AppDomain.CurrentDomain.GetAssemblies().SelectMany(assembly => assembly.GetTypes()).FirstOrDefault(type => type.Name == name);

    /// <inheritdoc cref="FindType"/>
    public static RecordTypeInfo? Find(string name) => FindType(name) is { } type ? Get(type) : null;

    private static RecordTypeInfo? GetCompoundType(Type type)
    {
        if (type.IsArray)
        {
            return new ArrayTypeInfo(Get(type.GetElementType()!));
        }

        if (type.IsEnum)
        {
            return new EnumTypeInfo(type);
        }

        if (Nullable.GetUnderlyingType(type) is { } underlying)
        {
            return new NullableTypeInfo(Get(underlying));
        }

        if (type.Name == nameof(Null))
        {
            return EmptyTypeInfo.Instance;
        }

        return type.GetAliasOrigin() is { } origin ? new AliasTypeInfo(type, Get(origin)) : null;
    }

    /// <summary>Lets a record type register itself.</summary>
    private static RecordTypeInfo? FindPureType(Type type)
    {
        if (type.Namespace == nameof(System))
        {
            return null;
        }

        try
        {
            RuntimeHelpers.RunClassConstructor(type.TypeHandle);
        }
        catch (TypeInitializationException exception)
        {
            throw new InvalidOperationException($"Type error: the {type.Name} is not supported.", exception.InnerException);
        }

        return Table.GetValueOrDefault(type);
    }

    private static bool IsSequence(Type type) => type.IsGenericType && type.GetGenericTypeDefinition() == typeof(IEnumerable<>);

    private static IEnumerable<RecordTypeInfo> BuiltIn() =>
    [
        new PrimitiveTypeInfo<byte>(),
        new PrimitiveTypeInfo<sbyte>(),
        new PrimitiveTypeInfo<short>(),
        new PrimitiveTypeInfo<ushort>(),
        new PrimitiveTypeInfo<int>(),
        new PrimitiveTypeInfo<uint>(),
        new PrimitiveTypeInfo<long>(),
        new PrimitiveTypeInfo<ulong>(),
        new PrimitiveTypeInfo<bool>(),
        new PrimitiveTypeInfo<DateTime>(),
        new PrimitiveTypeInfo<DateTimeOffset>(),
        new PrimitiveTypeInfo<TimeSpan>(),
        new PrimitiveTypeInfo<float>(),
        new PrimitiveTypeInfo<double>(),
        new PrimitiveTypeInfo<decimal>(),
        new SimpleTypeInfo<string>(),
    ];

    /// <summary>A value type, so that it also serves a compact dictionary.</summary>
    public readonly struct TypeEqualityComparer : IEqualityComparer<Type>
    {
        public bool Equals(Type? x, Type? y) => x == y;

        public int GetHashCode(Type obj) => obj.GetHashCode();
    }
}
