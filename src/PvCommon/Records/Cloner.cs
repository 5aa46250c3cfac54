/*
 * Copies records along the type descriptions from TypeRepository. Clone picks the way by the kind
 * of RecordTypeInfo, and CloneArray and CloneRecord call it again for elements and fields.
 * ShallowCopyTo hands over the field values of a single record. It shares TryFill with
 * CloneRecord: a list that the target already holds is refilled, and the field is set only when
 * that isn't possible.
 */
using System.Collections;

namespace GeneratedCommon.Reflection;

/// <summary>Copies records with all that lies in them.</summary>
public static class Cloner
{
    public static object? Clone(object? value) =>
        value is null ? null
        : TypeRepository.TryGet(value.GetType(), out var info) ? Clone(value, info)
        : throw new InvalidOperationException($"{value.GetType()} can't be copied, because it isn't a record.");

    public static T? Clone<T>(T? value) => (T?)Clone(value, TypeRepository.Get(typeof(T)));

    /// <summary>
    /// Null is sorted out first, so the later arms can cast and ask for the type. A base must come
    /// before ComplexTypeInfo, because the copy needs the class and fields of the value's own type,
    /// not of the declared one.
    /// </summary>
    public static object? Clone(object? value, RecordTypeInfo info) => info switch
    {
        _ when value is null || info.IsSimple || info is EnumTypeInfo => value,
        ArrayTypeInfo array => CloneArray((IList)value, array),
        NullableTypeInfo optional => Clone(value, optional.ElementType),
        AliasTypeInfo alias => alias.GetAlias(Clone(((ITypeAlias)value).Value, alias.OriginalType)),
        { IsBase: true } => CloneRecord(value, (ComplexTypeInfo)TypeRepository.Get(value.GetType())),
        ComplexTypeInfo record => CloneRecord(value, record),
        _ => throw new InvalidOperationException($"{info.Type} can't be copied."),
    };

    /// <summary>Copies the fields, but not what lies in them. Lists that the target holds are filled; other fields are replaced.</summary>
    public static void ShallowCopyTo(IRecordAccessor source, IRecordAccessor target)
    {
        foreach (var field in ((ComplexTypeInfo)TypeRepository.Get(source.GetType())).SpanFields)
        {
            var value = source.Get(field.Index);
            // Null fails TryFill and so is set, which overwrites what the target held.
            if (!TryFill(target, field, value))
            {
                target.Set(field.Index, value);
            }
        }
    }

    private static Array CloneArray(IList items, ArrayTypeInfo info)
    {
        var copy = info.GetArray(items.Count)!;
        for (var i = 0; i < items.Count; i++)
        {
            copy.SetValue(Clone(items[i], info.ElementType), i);
        }

        return copy;
    }

    private static object CloneRecord(object value, ComplexTypeInfo info)
    {
        var instance = info.GetInstance()!;
        var (source, target) = (info.GetAccessor(value)!, info.GetAccessor(instance)!);
        foreach (var field in info.SpanFields)
        {
            // A null member is skipped, so the field keeps what GetInstance gave it.
            if (source.Get(field.Index) is { } member && !TryFill(target, field, member))
            {
                target.Set(field.Index, Clone(member, field.Type));
            }
        }

        return instance;
    }

    /// <summary>Fills a list that the record made itself; arrays can't be filled.</summary>
    private static bool TryFill(IRecordAccessor target, RecordFieldInfo field, object? value)
    {
        // Arrays are lists of fixed size and end here, as do null and a target field without a
        // list; the caller then sets the field.
        if (value is not IList { IsFixedSize: false } items || target.Get(field.Index) is not IList list)
        {
            return false;
        }

        list.Clear();
        foreach (var item in items)
        {
            list.Add(item);
        }

        return true;
    }
}
